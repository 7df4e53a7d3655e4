/** Addresses that belong to the service rather than to the app's wording. */
export const serviceDetails = {
  sampleEmail: 'name@example.com',
  errorReportEmail: 'app-errors@quillbury.example',
  webSiteAsTyped: 'www.quillbury.example',
};
