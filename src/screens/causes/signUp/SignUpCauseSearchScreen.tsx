/*
 * Opens the choice of a cause with a heading, a search bar that leads to the real search, and the
 * featured causes below. Partner editions fetch their own texts first and show a spinner until
 * that request has ended, well or badly. The causes come from the store, which an action
 * dispatched here fills, and a partner edition narrows them to its default cause. Header and
 * causes are the two rows of one outer list.
 */
import { useEffect, useState } from 'react';
import { FlatList, StyleSheet, View } from 'react-native';

import { useLayout } from '@/components/layout/useLayout';
import { DummySearchBar } from '@/components/search/DummySearchBar';
import { FullScreenSpinner } from '@/components/loading/FullScreenSpinner';
import { Loaded } from '@/components/loading/Loaded';
import { useLoaded } from '@/components/loading/useLoaded';
import { Text } from '@/components/texts/Text';
import { reportFailure } from '@/core/analytics/reportFailure';
import { useScreenDisplayedEvent } from '@/core/analytics/tracking';
import { AppConfig } from '@/core/config/AppConfig';
import { ContentCacheClient } from '@/core/api/ContentCacheClient';
import { getFeaturedCausesData } from '@/core/causes/featuredCauses';
import { navigate } from '@/core/navigation/navigationRef';
import { ROUTES } from '@/core/navigation/routes';
import { useAppDispatch, useAppSelector } from '@/core/store';
import { ACTIONS } from '@/core/store/actions';
import { getMarketingTermsContent } from '@/core/session/terms';
import { CauseSearchResultsStrings, SignUpCauseSearchStrings } from '@/strings/causes';
import { colors, spacing } from '@/theme';
import { globalStyles } from '@/theme/textStyles';

import { FeaturedCausesContent } from './FeaturedCausesContent';

/**
 * Each text may be missing or null by itself, and the whole entry may be null; the standard
 * wording then steps in.
 */
type PartnerTexts = Partial<
  Record<'header' | 'subHeader' | 'searchPlaceholder', string | null>
> | null;

/** A partner edition has texts of its own; undefined while they are on their way. */
function usePartnerTexts(isPartner: boolean) {
  // Three states: undefined is still loading, null means standard texts, and an object holds the
  // partner's. Other editions start at null and so never see the spinner.
  const [texts, setTexts] = useState<PartnerTexts | undefined>(isPartner ? undefined : null);
  useEffect(() => {
    if (!isPartner) return;
    const type = 'signup_cause_search_strings';
    ContentCacheClient.getContentByTypeAndId<PartnerTexts>(type, `${type}_${AppConfig.appName}`)
      .then((entry) => setTexts(entry ?? null))
      .catch((error) => {
        const message = 'Error fetching signup cause search strings content data';
        reportFailure(message, error);
        // A failure has to end in null too, since undefined would leave the visitor with the
        // spinner for good.
        setTexts(null);
      });
  }, [isPartner]);
  return texts;
}

type SignUpCauseSearchScreenProps = { route: { params?: { enableCausePartnership?: boolean } } };

/** Where a visitor begins to choose the cause that they will support. */
export function SignUpCauseSearchScreen({ route }: SignUpCauseSearchScreenProps) {
  const enableCausePartnership = route.params?.enableCausePartnership ?? false;
  const dispatch = useAppDispatch();
  const { content } = useAppSelector((state) => state.featuredCauses);
  const texts = usePartnerTexts(enableCausePartnership);

  useScreenDisplayedEvent('signUpCauseSearch');
  // The load only signals progress or failure to Loaded; the causes themselves are read from the
  // store above.
  const featured = useLoaded(() => dispatch(getFeaturedCausesData(ROUTES.SignUpCauseSearch)));
  // Requests the marketing terms as soon as the screen appears, though nothing on it displays
  // them.
  useEffect(() => {
    dispatch(getMarketingTermsContent(ROUTES.SignUpCauseSearch));
  }, [dispatch]);

  // Stands below all the hooks, so their order is the same with and without the spinner. The
  // effects above run while it shows.
  if (texts === undefined) return <FullScreenSpinner />;

  // At most one cause is left for a partner, even if the store holds the hash twice. If none
  // matches, the list is empty and the section draws nothing.
  const causes = enableCausePartnership
    ? content.filter(({ causeHash }) => causeHash === AppConfig.defaultCauseHash).slice(0, 1)
    : content;
  // The fallbacks work text by text: with a partner header but a null subHeader, only the latter
  // is the standard one. An empty string counts as a text and stays. The placeholder gets no
  // causes, which makes it show the loader.
  const sections = [
    <FeaturedCausesHeader
      key="band"
      header={texts?.header ?? SignUpCauseSearchStrings.header}
      subHeader={texts?.subHeader ?? SignUpCauseSearchStrings.subHeader}
      placeHolder={texts?.searchPlaceholder ?? CauseSearchResultsStrings.placeholder}
      enableCausePartnership={enableCausePartnership}
    />,
    <Loaded key="causes" of={featured} placeholder={<FeaturedCausesContent />}>
      {() => <FeaturedCausesContent causes={causes} hideHeader={enableCausePartnership} />}
    </Loaded>,
  ];
  return (
    // A list, because the grid of causes is one and may not lie in a plain scroll view.
    <FlatList
      data={sections}
      renderItem={({ item }) => item}
      keyExtractor={(_, index) => String(index)}
      bounces={false}
      showsVerticalScrollIndicator={false}
      style={styles.page}
    />
  );
}

type FeaturedCausesHeaderProps = {
  header: string;
  subHeader: string;
  placeHolder: string;
  enableCausePartnership: boolean;
};

/**
 * The coloured band at the top. Its search bar takes no typing here: a press activates the cause
 * search in the store and then opens the entry screen.
 */
function FeaturedCausesHeader({
  header,
  subHeader,
  placeHolder,
  enableCausePartnership,
}: FeaturedCausesHeaderProps) {
  const dispatch = useAppDispatch();
  const { pageMargin } = useLayout();
  return (
    <View style={[styles.band, { paddingHorizontal: pageMargin }]}>
      <ChooseACause header={header} subHeader={subHeader} />
      <DummySearchBar
        placeholderText={placeHolder}
        onPress={() => {
          dispatch({ type: ACTIONS.ActivateCauseSearch });
          // The flag must travel along, because the entry screen limits its search to partners by
          // this parameter alone.
          navigate(ROUTES.SignUpCauseSearchEntry, { enableCausePartnership });
        }}
      />
    </View>
  );
}

const ChooseACause = ({ header, subHeader }: { header: string; subHeader: string }) => (
  <>
    <Text role="heading" style={[globalStyles.zunyxlLightFont, globalStyles.colorInk500]}>
      {header}
    </Text>
    <Text style={styles.subHeader}>{subHeader}</Text>
  </>
);

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: colors.monoCanvas },
  band: { paddingTop: spacing[8], paddingBottom: spacing[24], backgroundColor: colors.secondary },
  subHeader: {
    ...globalStyles.tinyRegularFont,
    ...globalStyles.colorInk500,
    marginTop: spacing[8],
    marginBottom: spacing[24],
  },
});
