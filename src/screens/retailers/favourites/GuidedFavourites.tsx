/*
 * Loads the categories from the content service and leads the member through them, one carousel
 * page for each. GuidedFavourites holds the loading and the way out: until there are categories it
 * has no wizard to show, and if they fail it offers a retry under the same close row. Wizard turns
 * the categories into pages and reports which one is displayed. The retailers are not fetched
 * here; each page loads its own, so one can fail while the others work.
 */
import { ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { CloseButton } from '@/components/buttons/CloseButton';
import { Breakpoint } from '@/components/layout/Breakpoint';
import { useLayout } from '@/components/layout/useLayout';
import { FullScreenErrorRetry } from '@/components/loading/FullScreenErrorRetry';
import { Loaded } from '@/components/loading/Loaded';
import { useLoaded } from '@/components/loading/useLoaded';
import type { ViewableItemsChanged } from '@/components/carousels/PaginatedCarousel';
import { SequenceMessage, type SequenceMessageItem } from '@/components/carousels/SequenceMessage';
import { Text } from '@/components/texts/Text';
import { Analytics } from '@/core/analytics/Analytics';
import type { EventName } from '@/core/analytics/events';
import { reportFailure } from '@/core/analytics/reportFailure';
import { queryContent } from '@/core/api/queryContent';
import { GuidedFavouritesStrings } from '@/strings/favourites';
import { borderWidth, colors, spacing } from '@/theme';
import { globalStyles } from '@/theme/textStyles';

import { GuidedFavouritesCategory, type GuidedCategory } from './GuidedFavouritesCategory';
import { CLOSE_BUTTON_HEIGHT, HEADER_MOBILE_HEIGHT, HEADER_TABLET_HEIGHT } from './layout';

/**
 * Oldest first, and this is also the order of the pages, as the items are not sorted again.
 */
const GET_GUIDED_FAVOURITES_PAGE_CATEGORIES = `
  query GetGuidedFavouritesPage {
    all_guided_favourites_retailer_category(order_by: created_at_ASC) {
      total
      items {
        category_title
        icon_name
        retailer_hashes
      }
    }
  }
`;

/**
 * Its keys must match the fields named in the query text; the compiler cannot compare the two.
 */
type Answer = { all_guided_favourites_retailer_category: { items: GuidedCategory[] } };

async function loadCategories() {
  try {
    const answer = await queryContent<Answer>(GET_GUIDED_FAVOURITES_PAGE_CATEGORIES);
    return answer.all_guided_favourites_retailer_category.items;
  } catch (error) {
    // Reported here and thrown on, so that useLoaded learns of the failure too. Without the throw
    // the loader would resolve to undefined, as if it had succeeded.
    reportFailure('Error fetching categories data on guided favourites', error);
    throw error;
  }
}

/** The member chooses favourite retailers, one category after another. */
export function GuidedFavourites({ navigation }: { navigation: { goBack: () => void } }) {
  const { top } = useSafeAreaInsets();
  const categories = useLoaded(loadCategories);
  // Both ways out pass through here, so closing and finishing differ in the event alone. The
  // finishing event is spelt with a capital W, unlike the others of the wizard.
  const leave = (event: EventName) => {
    Analytics.favorites(event);
    navigation.goBack();
  };
  const close = () => leave('wizardTappedClose');
  // Has a close row of its own, since the wizard's header is not drawn without categories and the
  // member must still get out.
  const failure = (
    <View style={[styles.screen, { paddingTop: top }]}>
      <CloseRow onPress={close} />
      <FullScreenErrorRetry isLoading={categories.isLoading} onPress={categories.reload} />
    </View>
  );
  return (
    <Loaded of={categories} failure={failure}>
      {(items) => (
        <Wizard categories={items} onClose={close} onFinish={() => leave('WizardTappedFinish')} />
      )}
    </Loaded>
  );
}

type WizardProps = { categories: GuidedCategory[]; onClose: () => void; onFinish: () => void };

function Wizard({ categories, onClose, onFinish }: WizardProps) {
  const { top } = useSafeAreaInsets();

  // Gets the pages now in view and those whose visibility has just changed. During a swipe two
  // pages are in view, and the first of them counts as the one shown.
  const reportPage: ViewableItemsChanged<SequenceMessageItem> = ({ viewableItems, changed }) => {
    const [shown] = viewableItems;
    // Skips the moment when the next page peeps in: 0 in view, 1 changed, and 0 < 1. Once page 0
    // has left, 1 is in view and 0 changed, so 1 is reported. Going back, page 0 is reported as
    // soon as it reappears. The test is on the item and not on its index, because index 0 is a
    // valid page.
    if (!shown || !changed[0] || shown.index! < changed[0].index!) return;
    Analytics.favorites('wizardDisplayed', {
      nextScreenIndex: shown.index,
      categoryTitle: categories[shown.index!].category_title,
    });
  };

  // Pages are made in the order of the categories, so a page's index also finds its category in
  // reportPage. Reordering one without the other would report wrong titles.
  return (
    <View style={[styles.screen, { paddingTop: top }]}>
      <WizardHeader onClose={onClose} />
      <SequenceMessage
        sequenceDataArray={categories.map((category) => ({
          media: <GuidedFavouritesCategory {...category} />,
        }))}
        withHeader={false}
        backText={GuidedFavouritesStrings.back}
        nextText={GuidedFavouritesStrings.next}
        finishText={GuidedFavouritesStrings.finish}
        onBackPress={() => Analytics.favorites('wizardTappedBack')}
        onNextPress={() => Analytics.favorites('wizardTappedNext')}
        onFinishTextPress={onFinish}
        onViewableItemsChanged={reportPage}
        backgroundColor={colors.monoCanvas}
        containerStyle={styles.page}
      />
    </View>
  );
}

function CloseRow({ onPress }: { onPress: () => void }) {
  const { isWide } = useLayout();
  return (
    <View style={[styles.closeRow, isWide && styles.closeRowTablet]}>
      <CloseButton onPress={onPress} containerStyle={styles.close} />
    </View>
  );
}

function WizardHeader({ onClose }: { onClose: () => void }) {
  const { breakpoint, isWide } = useLayout();
  // The text box is at most 460 wide, so from 480 on there is room left beside it: at 480 it is
  // 20, shared by both sides once the box is centred.
  const isCentred = breakpoint >= Breakpoint.Breakpoint480;
  return (
    <View style={styles.header}>
      <CloseRow onPress={onClose} />
      <ScrollView
        alwaysBounceVertical={false}
        style={styles.texts}
        contentContainerStyle={[
          styles.box,
          isCentred && styles.boxCentred,
          isWide && styles.boxTablet,
        ]}
      >
        <Text role="heading" style={[styles.title, isWide && styles.titleTablet]}>
          {GuidedFavouritesStrings.title}
        </Text>
        <Text style={[styles.subtitle, isWide && styles.subtitleTablet]}>
          {GuidedFavouritesStrings.subtitle}
        </Text>
      </ScrollView>
    </View>
  );
}

/**
 * Where a tablet style joins a common one it stands later in the array and wins, as boxTablet does
 * over the minimum height and vertical padding of box.
 */
const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: colors.white },
  // The carousel sets its pages down, but these begin right below the header.
  page: { marginTop: -spacing[24] },
  // With large letters it would leave the brands no room.
  header: { maxHeight: '50%', borderBottomWidth: borderWidth[1], borderBottomColor: colors.ink100 },
  texts: { flexGrow: 0 },
  closeRow: { height: CLOSE_BUTTON_HEIGHT, flexDirection: 'row', alignItems: 'center' },
  closeRowTablet: { paddingLeft: spacing[16] },
  close: { marginVertical: 0 },
  box: {
    width: '100%',
    maxWidth: 460,
    // Large fonts need more.
    minHeight: HEADER_MOBILE_HEIGHT,
    justifyContent: 'center',
    paddingVertical: spacing[8],
    paddingHorizontal: spacing[16],
  },
  boxCentred: { alignSelf: 'center' },
  boxTablet: {
    minHeight: HEADER_TABLET_HEIGHT,
    alignItems: 'center',
    paddingVertical: spacing[32],
  },
  title: { ...globalStyles.baseSemiBoldFont, ...globalStyles.colorInk500 },
  titleTablet: { ...globalStyles.largeSemiBoldFont, textAlign: 'center' },
  subtitle: {
    ...globalStyles.miniRegularFont,
    ...globalStyles.colorInk400,
    marginTop: spacing[4],
  },
  subtitleTablet: { maxWidth: 300, textAlign: 'center' },
});
