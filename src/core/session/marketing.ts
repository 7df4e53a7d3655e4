import { marketing } from '@/platform/marketing';

import { reportFailure } from '../analytics/reportFailure';
import { ApiClient } from '../api/ApiClient';

/** Tells the marketing platform who is signed in, or with null that nobody is. */
export async function updateIterableUserEmail(email: string | null) {
  try {
    const toggles = await ApiClient.getFeatureToggles();
    if (toggles['send-data-to-iterable']) marketing.setEmail(email);
  } catch (error) {
    reportFailure('Failed to update Iterable email', error);
  }
}
