/** Names, addresses and answers that belong to the service rather than to the app's wording. */
export const serviceDetails = {
  sampleEmail: 'name@example.com',
  errorReportEmail: 'app-errors@quillbury.example',
  webSiteAsTyped: 'www.quillbury.example',

  brandsWithoutReminder: ['Skylark Flights', 'Harbour Stays', 'The Wine Ledger'],
  wellKnownRetailers: [
    'Marrow & Thyme',
    'Green Pantry',
    'Bright Circuit',
    'Thistle & Wool',
    'Fernway Travel',
    'Paws & Whistle',
    'Pagewright Books',
  ],

  reminderAnswers: {
    whatItIs:
      'The Donation Reminder is a browser extension for Safari. It pops up when a donation is available on the website you’re visiting. It only works with iOS 15 and iPadOS 15 devices.',
    partOfTheApp:
      'Yes. Please keep the app installed on your device, as it powers your Donation Reminders.',
    updateNeeded:
      'Yes, you need the latest version of the app. You can update it from the App Store.',
  },

  streakAnswers: {
    whatStreaks:
      'Your streak is the number of days in a row that you’ve visited the Streaks page. Visit it every day to increase your streak and earn a stamp. If you miss a day, your streak starts again.',
    whyStreaks:
      'Visiting every day helps you to keep the app in mind for when you next shop online.',
    whatStamps:
      'You get a stamp for each day that you add to your streak. 5 stamps fill a Stamp card, which you can enter into the monthly prize draw for a £1,000 donation to your cause.',
  },
};
