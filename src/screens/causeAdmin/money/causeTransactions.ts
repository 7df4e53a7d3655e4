/** A cause's donations as its administrators read them: with who raised them, and how far they are. */
import type { Transaction } from '@/core/api/transactionPages';
import type { MappedTransaction } from '@/core/store/slices/causeTransactions';
import { describeDonation, displayStatus, statusMapper } from '@/screens/donations';

const causeStatusMapper = { ...statusMapper, paid: 'Paid', tobepaid: 'To be paid' };

export function causeTransactionMapper(transaction: Transaction): MappedTransaction {
  const { transactionType, status, userName, reason } = transaction;
  const isFromShop = transactionType === null || transactionType === 'Retailer';
  return {
    ...transaction,
    ...describeDonation(transaction),
    status: displayStatus(status, causeStatusMapper),
    transactionType: isFromShop ? 'Shop' : transactionType,
    // Where members read the name of the shop.
    retailerName: userName ?? '',
    retailerLogo: '',
    comments: reason,
  };
}
