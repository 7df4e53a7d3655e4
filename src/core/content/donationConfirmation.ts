/*
 * Sets up the loading of the donation confirmation texts into the store; loadContent supplies the
 * connection check, loading flag and error handling.
 */
import { ContentCacheClient } from '../api/ContentCacheClient';
import { ACTIONS } from '../store/actions';
import { loadContent } from './loadContent';

export const getDonationConfirmationCopy = loadContent({
  loading: ACTIONS.DonationConfirmationStackLoading,
  content: ACTIONS.SetDonationConfirmationStackContent,
  failure: 'ContentCache donation conf - caught exception',
  load: () => ContentCacheClient.getDonationConfirmationCopy(),
});
