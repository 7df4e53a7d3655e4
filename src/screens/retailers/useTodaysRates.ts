import { useNewDay } from '@/components/loading/useNewDay';
import { ApiClient } from '@/core/api/ApiClient';
import { useAppSelector } from '@/core/store';
import type { RetailerRates } from '@/core/store/slices/retailerCategories';

/**
 * For lists that may stay open for days. One request asks for the rates of all their retailers, and
 * `show` puts those into what is on view, where nothing else changes.
 */
export function useTodaysRates(
  /** A placeholder has 0 for a hash. */
  retailers: { hash: string | 0 }[],
  show: (rates: RetailerRates) => void,
) {
  const registeredCharity = useAppSelector((state) => state.appState.cause.isRegisteredCharity);
  const causeHash = useAppSelector((state) => state.appState.cause.hash);
  useNewDay(async () => {
    const hashes = new Set(retailers.flatMap(({ hash }) => hash || []));
    if (hashes.size === 0) return;
    const answer = await ApiClient.getRetailerBulkData([...hashes], registeredCharity);
    show(
      Object.fromEntries(
        answer.map(({ hash, retailer }) => [hash, retailer?.headlineRates ?? null]),
      ),
    );
  }, causeHash);
}
