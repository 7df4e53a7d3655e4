import { ApiClient } from '../api/ApiClient';
import type { Id } from '../api/requests';

/**
 * Moves the member to a cause, and gives it as the account has it. The service may have done so although
 * its answer was lost: then the account tells.
 */
export async function changeCause(causeId: Id) {
  try {
    return await ApiClient.changeCause(causeId);
  } catch (failure) {
    const account = await ApiClient.getUserData().catch(() => null);
    if (account?.userDataResponse.cause.id !== causeId) throw failure;
    return account.userDataResponse.cause;
  }
}
