/*
 * Gathers what a donation confirmation needs from two sources: the editorial copy and the details
 * of the donation itself. Each source has its own loading flag, availability flag and data, so
 * either can arrive first. Until then the data fields hold blank values, which is why readers need
 * the availability flags to tell a blank from a real answer.
 */
import type { DonationConfirmationCopy } from '../../api/ContentCacheClient';
import { ACTIONS } from '../actions';
import { replaceField, sliceReducer } from '../slice';

export type DonationDetails = {
  anonymous: boolean;
  firstName: string;
  donationUri: string;
  causeName: string;
  causeUri: string;
  retailer: string;
  /**
   * Taken over from donationAmount without conversion, so 2550 stays 2550 and means £25.50.
   */
  amountInPence: number;
};

/** A donation as the service confirms it. */
type ConfirmedDonation = {
  uri: string;
  donationAmount: number;
  user: { anonymous: boolean; firstName: string };
  cause: { name: string; uri: string };
  retailer: { name: string };
};

export type DonationConfirmationState = {
  contentStackContentLoading: boolean;
  donationDetailsLoading: boolean;
  contentStackContentAvailable: boolean;
  contentStackContent: DonationConfirmationCopy;
  donationDetailsAvailable: boolean;
  donationDetails: DonationDetails;
};

const replace = replaceField<DonationConfirmationState>();

export const donationConfirmation = sliceReducer<DonationConfirmationState>(
  {
    contentStackContentLoading: false,
    donationDetailsLoading: false,
    contentStackContentAvailable: false,
    contentStackContent: {
      header: '',
      body: '',
      footer: '',
      button: '',
      messageTitle: '',
      messageBody: '',
      addLink: false,
    },
    donationDetailsAvailable: false,
    donationDetails: {
      anonymous: false,
      firstName: '',
      donationUri: '',
      causeName: '',
      causeUri: '',
      retailer: '',
      amountInPence: 0,
    },
  },
  {
    [ACTIONS.DonationConfirmationStackLoading]: replace('contentStackContentLoading'),
    // Marks the copy as available in the same step as storing it. The loading flag is not touched;
    // it changes through its own action.
    [ACTIONS.SetDonationConfirmationStackContent]: (
      state,
      contentStackContent: DonationConfirmationCopy,
    ) => ({ ...state, contentStackContentAvailable: true, contentStackContent }),
    [ACTIONS.DonationDetailsLoading]: replace('donationDetailsLoading'),
    // Flattens the nested user, cause and retailer into one level. All three must be present in
    // the payload, because their fields are read without a check.
    [ACTIONS.SetDonationDetails]: (
      state,
      { uri, donationAmount, user, cause, retailer }: ConfirmedDonation,
    ) => ({
      ...state,
      donationDetailsAvailable: true,
      donationDetails: {
        anonymous: user.anonymous,
        firstName: user.firstName,
        donationUri: uri,
        causeName: cause.name,
        causeUri: cause.uri,
        retailer: retailer.name,
        amountInPence: donationAmount,
      },
    }),
  },
);
