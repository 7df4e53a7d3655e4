/*
 * Connects the search field, the search itself and the list of hits. useSearch owns the state and
 * gives out one part for the header, one for the results and a function that reports an opened
 * hit. Each request passes through the callback here, which adds the partner filter when the route
 * asks for it.
 */
import { useCallback } from 'react';
import { StyleSheet, View } from 'react-native';

import { useSearch } from '@/components/search/useSearch';
import { ApiClient } from '@/core/api/ApiClient';
import type { CauseHit } from '@/core/api/causes';
import { navigate } from '@/core/navigation/navigationRef';
import { ROUTES } from '@/core/navigation/routes';
import { useAppSelector } from '@/core/store';
import { KeyboardArea } from '@/platform/keyboard';
import { colors } from '@/theme';

import { searchForCause } from '../searchForCause';
import { CauseSearchContent } from './CauseSearchContent';
import { CauseSearchHeader } from './CauseSearchHeader';

type SignUpCauseEntryProps = { route: { params?: { enableCausePartnership?: boolean } } };

/** Finds causes by name while the visitor types; in a partnership, only the partners' causes. */
export function SignUpCauseEntry({ route }: SignUpCauseEntryProps) {
  const isPartner = route.params?.enableCausePartnership ?? false;
  const partnershipUris = useAppSelector((state) => state.whitelabelPartnerships.partnershipUris);
  // Uses the list in the store when it has entries and otherwise asks the API, again for each
  // search as long as the store stays empty. The URIs 'a' and 'b' become the filter 'a,b'.
  const findPartnersOnly = async () => {
    // Without the list the search would find nothing: it waits for it, and fails with it.
    const uris = partnershipUris.length > 0 ? partnershipUris : await ApiClient.getPartnerships();
    return { filterType: 'partnerUri', filter: uris.join(',') };
  };
  // Outside a partnership the filter is undefined and no partner list is fetched.
  const { header, results, reportOpening } = useSearch<CauseHit>('cause', async (text, page) =>
    searchForCause(text, page, isPartner ? await findPartnersOnly() : undefined),
  );

  // Kept stable because it reaches the memoised hit cards as part of their onPress; a new function
  // on each render would redraw them all.
  const openCause = useCallback(
    ({ id, name, hash }: CauseHit, position: number) => {
      reportOpening({ causeId: id }, position);
      navigate(ROUTES.SignUpCauseInfo, { name, causeHash: hash });
    },
    [reportOpening],
  );

  return (
    <View style={styles.screen}>
      <CauseSearchHeader {...header} />
      <KeyboardArea style={styles.results}>
        <CauseSearchContent results={results} onItemClicked={openCause} />
      </KeyboardArea>
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: colors.monoCanvas },
  results: { flex: 1 },
});
