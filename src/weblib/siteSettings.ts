/** What the operator of the site decides. */
export const siteSettings = {
  socialPages: {
    facebook: 'https://quillbury.example/social/facebook',
    instagram: 'https://quillbury.example/social/instagram',
    twitter: 'https://quillbury.example/social/twitter',
    youtube: 'https://quillbury.example/social/youtube',
  },
  helpCentre: 'https://help.quillbury.example/hc/en-gb',
  searchEngineSite: 'https://zodarizovo.example/',
  adviceSite: { title: 'Fundraising advice', address: 'https://advice.quillbury.example/' },
  appStoreNumber: '1000000001',
  appStoreProviderToken: '100001',
  copyrightText: [
    '© 2026 quillbury. The name and logo of quillbury are trade marks. All rights reserved.',
    'Registered office: 1 Quill Street, Exampleton, EX1 1QB.',
    'Company number 01234567. Telephone 01632 960000.',
  ],
  copyrightFunnelFooterText: '© 2026 quillbury. All rights reserved.',
};
