export const BigDonationScreenStrings = {
  categories: {
    mobiles: 'Mobiles & Sim only',
    homeInsurance: 'Home insurance',
    carInsurance: 'Car insurance',
    travelInsurance: 'Travel insurance',
    petInsurance: 'Pet insurance',
    carSales: 'Car sales',
    travel: 'Travel',
    broadband: 'Broadband & TV',
    energy: 'Energy',
    finance: 'Finance',
  },
  header: 'Do a “one-off” shop',
  subtitle:
    'Raise up to £80 on your essential annual shops\u00a0like Insurance, Travel and Broadband.',
};
