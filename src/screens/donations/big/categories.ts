/*
 * Holds the fixed list of donation categories, each joining a title from the app's strings, the
 * name of a picture and the hashes of its retailers. Nothing is fetched here: a CategoryRow takes
 * one entry and turns the hashes into retailers when it is pressed. Reordering the array reorders
 * what members see.
 */
import { BigDonationScreenStrings } from '@/strings/bigDonations';

import type { CategoryPictureName } from './categoryPictures';

/**
 * The titles are read from here as the module loads, so the list keeps the strings it found at
 * that moment.
 */
const titles = BigDonationScreenStrings.categories;

/**
 * One entry of the list. The hashes are readonly because they are shared constants; code that
 * needs a mutable array has to copy them, as loadRetailers does.
 */
export type BigDonationCategory = {
  /**
   * More than a label: CategoryRow also uses it as the viewKey of its RevealItem, as the group
   * name of the tiles and in the analytics event. Keep titles distinct, so that the rows can be
   * told apart there.
   */
  title: string;
  /**
   * Has to be one of the known picture names, which the compiler checks. It need not resemble the
   * title: home insurance uses 'homeAndGarden' and travel insurance 'backpack', while 'insurance'
   * belongs to car insurance.
   */
  icon: CategoryPictureName;
  /** Of the retailers. */
  hashes: readonly string[];
};

/** What members buy once a year, in the order in which it is shown. */
export const BIG_DONATION_CATEGORIES: readonly BigDonationCategory[] = [
  {
    title: titles.mobiles,
    icon: 'appDownload',
    hashes: [
      'e09c82a25de41fc8571b9eb82b0c9a5851aa8b55',
      'ec26d5952d7d250b2cdc60ae98c5ae3cdc9f846b',
      '3b3b24546ecf3d015be2891b8c5715d8a0c07a55',
      'c94ca2c4ca15cebf612323427655c72c2cd02ab2',
    ],
  },
  {
    title: titles.homeInsurance,
    icon: 'homeAndGarden',
    hashes: [
      '883e721f32a3bc4c13db7614bf4b0d1bd37e5580',
      '90760fc2c47d91b3f466ac51050879f021962622',
      '7cb7b209e6d8db526e5ed6fae02bebbde4acf358',
      '424421233928f2f80ac4740f0a41b8c76ce631f4',
    ],
  },
  {
    title: titles.carInsurance,
    icon: 'insurance',
    hashes: [
      '05d1645a361da202ebe4d1aedbea0ca2325a661a',
      '979fe78833e193c1f6a2a137196bc789fff776f7',
      '9d4abcba49d2f23c36cb1e752585188a20162a38',
      '2963143f3b2e51f976d861217ff2da43fef741ea',
    ],
  },
  {
    title: titles.travelInsurance,
    icon: 'backpack',
    hashes: [
      '8e792f86438d8943cee85372270a7db75de5631a',
      '1f82cd8f0eabf16f730da8e98da5c3a27e1890d8',
      '4c91cd78044ed6bc95f4b27d10915ca08ca86422',
      '8e3850b1fa003d061390968ce259dd1c141710a4',
    ],
  },
  {
    title: titles.petInsurance,
    icon: 'dog',
    hashes: [
      'ea0708a17dc871ac02f402370e3eee1cece68b66',
      '902bf903f1f84f6c927c57412ca06d0c6f776ceb',
      '534c88b3ee179492db1644fe0b380ffe266dc319',
      '03bb8c4c3d644adaf74f8711ba7db285f0100f5a',
    ],
  },
  {
    title: titles.carSales,
    icon: 'car',
    hashes: [
      'b7d4702857b5b2633013952381a51edd8fc9e43d',
      'ae0aada6199aafe2f6880b337835c7d0e8db598e',
      '6f5fd02c2660b8d511989048d2a179f14fd2afc7',
      '4d9532001420c46bbfc13a14341a10eeac74d937',
    ],
  },
  {
    title: titles.travel,
    icon: 'travel',
    hashes: [
      'a1bab026be7a98402f3d1251077968ed64b673ce',
      '325f4603223ff93ba75403dc6198a280faa16025',
      '4e1a169caeaaa97ec6374294cb2d2ad2b900fd63',
      '19131e67fc38c142d35ef513740ba9701b5e294c',
    ],
  },
  {
    title: titles.broadband,
    icon: 'broadband',
    hashes: [
      '240fd95c98746da3d81602b37aa925fca3cfe448',
      '7c0ada81011b5de488cce6ba368e111082be1e87',
      '5d37d6948fc8054fe4177b3a2deac2b760e0ea1c',
      'db2914ba4baa1df0878cf15e581f57d936728190',
    ],
  },
  {
    title: titles.energy,
    icon: 'lightBulb',
    hashes: [
      'ce050024a9b76c3eae27104475af2cf74bf7570f',
      '40dfaec9dc390b1f8dbb10c1f998d71f898f4bb0',
      'a116f88b0e5e465e6618eafbe405bbf60f335a36',
      '9881f2043b672d1ae30fb3e2ed80855c015144a0',
    ],
  },
  {
    title: titles.finance,
    icon: 'finance',
    hashes: [
      '942154e5cb1d3b3fda020bc2383d2af09a43de09',
      'eb4b0f0766e97f3dbc70e739aa1cc58f0e36f2cf',
      'a4b85e0d2516dd19f95c9ad640ccc0b6326f630d',
      '98294e008498c83d0b831329202d907f4bf73d11',
    ],
  },
];
