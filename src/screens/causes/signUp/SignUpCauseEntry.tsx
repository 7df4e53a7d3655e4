import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useStore } from 'react-redux';

import { useInfiniteLoad } from '@/components/useInfiniteLoad';
import { Analytics } from '@/core/analytics/Analytics';
import { errorToText } from '@/core/analytics/failure';
import { Event, Level } from '@/core/analytics/tables';
import { useScreenDisplayedEvent } from '@/core/analytics/tracking';
import type { CauseHit } from '@/core/api/retailers';
import { navigate } from '@/core/navigation/navigationRef';
import { ROUTES } from '@/core/navigation/routes';
import type { RootState } from '@/core/store';
import { KeyboardArea } from '@/platform/keyboard';
import { colors } from '@/theme';

import { searchForCause } from '../searchForCause';
import { CauseSearchContent } from './CauseSearchContent';
import { CauseSearchHeader } from './CauseSearchHeader';

const MINIMUM_LENGTH = 2;

const idsOf = (hits: CauseHit[]) => hits.map(({ id }) => id);

const track = (event: string, data: object) => Analytics.search(event, { ...data }, 'cause');

type SignUpCauseEntryProps = { route: { params?: { enableCausePartnership?: boolean } } };

/** Finds causes by name while the visitor types. */
export function SignUpCauseEntry({ route }: SignUpCauseEntryProps) {
  const isPartner = route.params?.enableCausePartnership ?? false;
  const store = useStore<RootState>();
  const [query, setQuery] = useState('');
  const [shownQuery, setShownQuery] = useState('');
  const [isTooShort, setIsTooShort] = useState(false);
  const [hasFailed, setHasFailed] = useState(false);

  /** The partners may arrive after the page has opened. */
  const getFilter = () =>
    isPartner
      ? {
          filterType: 'partnerUri',
          filter: store.getState().whitelabelPartnerships.partnershipUris.join(','),
        }
      : undefined;

  const loadPage = async (page: number, searchTerm: string, isOvertaken: () => boolean) => {
    setHasFailed(false);
    if (searchTerm.length < MINIMUM_LENGTH) return null;
    try {
      const found = await searchForCause(searchTerm, page, getFilter());
      if (isOvertaken()) return null;
      if (page > 1) {
        track(Event.SearchShowMore, {
          searchTerm,
          returnedResults: idsOf(found.results),
          searchResultPosition: page,
        });
      }
      setShownQuery(searchTerm);
      return found;
    } catch (error) {
      if (!isOvertaken()) {
        const report = {
          searchTerm,
          searchResultPosition: page,
          message: 'An error was thrown when requesting cause results',
          error: errorToText(error),
        };
        Analytics.search(Event.Monitoring, report, 'cause', Level.Error);
      }
      throw error;
    }
  };

  const [loadingPage, isCompleted, causes, nextPage, totalCount, load, reset] = useInfiniteLoad(
    loadPage,
    () => setHasFailed(true),
  );

  useScreenDisplayedEvent('search', 'cause');

  const changeText = (text: string) => {
    setQuery(text);
    setIsTooShort(false);
    track(Event.SearchBoxEntry, { searchTerm: text });
    load(1, true, text);
  };
  const submit = () => {
    track(Event.SearchButtonClick, { searchTerm: query });
    if (query.length < MINIMUM_LENGTH) setIsTooShort(true);
    else load(1, true, query);
  };
  const clear = () => {
    reset();
    track(Event.SearchBoxClear, { searchTerm: query });
  };
  const openCause = ({ id, name, hash }: CauseHit, position: number) => {
    track(Event.SearchResultClick, {
      searchTerm: query,
      causeId: id,
      returnedResults: idsOf(causes),
      searchResultPosition: position + 1,
    });
    navigate(ROUTES.SignUpCauseInfo, { name, causeHash: hash });
  };

  return (
    <View style={styles.screen}>
      <CauseSearchHeader
        input={query}
        onChangeText={changeText}
        onSubmitEditing={submit}
        displayEntryTooShort={isTooShort}
        clearData={clear}
      />
      <KeyboardArea style={styles.results}>
        <CauseSearchContent
          causes={causes}
          isLoading={loadingPage !== undefined}
          displayLoadingContent={loadingPage === 1}
          hasFailed={hasFailed}
          isCompleted={isCompleted}
          searchQuery={shownQuery}
          totalCountOfResults={totalCount}
          nextPage={nextPage}
          requestLoadData={() => load(nextPage, false, query)}
          onRetry={() => load(1, true, query)}
          onItemClicked={openCause}
        />
      </KeyboardArea>
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: colors.monoCanvas },
  results: { flex: 1 },
});
