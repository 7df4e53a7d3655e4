/*
 * Fetches the content entry and the transaction that a confirmation is made of, and picks the
 * words that suit the transaction's status. loadConfirmation comes first; its two results are what
 * findStatusCopy takes.
 */
import { ApiClient } from '@/core/api/ApiClient';
import { queryContent } from '@/core/api/queryContent';
import type { Transaction } from '@/core/api/transactionPages';

import { isTransactionId } from '../claims';
import { displayStatus } from '../transactions';

export const GET_MOBILE_CONFIRMATION_DETAILS = `
  query GetMobileConfirmationDetails {
    all_mobile_donation_confirmation {
      total
      items {
        title
        content_reference
        donation_status {
          main_title
          reward_title
          status_key
          status_title
          status_description
        }
        eligible_amount {
          title
          description
        }
        system {
          branch
          created_at
          updated_at
          created_by
          updated_by
          uid
          version
          content_type_uid
          locale
        }
      }
    }
  }
`;

/** What the content service says about donations of one status. Descriptions are HTML. */
export type DonationStatusCopy = {
  /**
   * Compared with what displayStatus returns, not with the transaction's raw status.
   */
  status_key: string;
  main_title?: string;
  status_title?: string;
  status_description?: string;
  reward_title?: string;
};

export type DonationConfirmationEntry = {
  donation_status?: DonationStatusCopy[];
  eligible_amount?: { title?: string; description?: string } | null;
};

type ConfirmationDetails = {
  all_mobile_donation_confirmation?: { items?: DonationConfirmationEntry[] } | null;
};

/**
 * Gives undefined without a transaction, an entry or a matching key, so callers must cope with
 * having no words. If two items share a key, the first wins.
 */
export function findStatusCopy(entry?: DonationConfirmationEntry, transaction?: Transaction) {
  if (!transaction) return undefined;
  const status = displayStatus(transaction.status);
  return entry?.donation_status?.find(({ status_key }) => status_key === status);
}

/** Both are asked for side by side, and neither is of use alone. Their clients report failures. */
export async function loadConfirmation(transactionId?: string) {
  // Stops before either request is sent; as the function is async, callers see a rejected promise.
  if (!isTransactionId(transactionId)) throw new Error('No donation is named');
  const [details, transaction] = await Promise.all([
    queryContent<ConfirmationDetails>(GET_MOBILE_CONFIRMATION_DETAILS),
    ApiClient.getTransactionDetailById(transactionId),
  ]);
  // Just the first item counts. An empty list leaves entry undefined, and the transaction is still
  // returned.
  return { transaction, entry: details.all_mobile_donation_confirmation?.items?.[0] };
}
