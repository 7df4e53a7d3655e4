/*
 * Lays out a cause's page for tablets, with a large header that scrolls and a sticky one outside
 * the scroll view. useStickyHeader links them: it takes the scroll events and the large header's
 * layout, and gives the position props for the sticky one. Both headers get the same logo and
 * support button.
 */
import { Animated, StyleSheet, View } from 'react-native';

import { pictureAt } from '@/core/helpers/pictureAt';
import { colors } from '@/theme';

import { TabletHeader } from '../pieces/TabletHeader';
import { TabletStickyHeader } from '../pieces/TabletStickyHeader';
import { useStickyHeader } from '../pieces/useStickyHeader';
import { Information, type CauseInfoProps } from './Information';
import { SupportCauseButton } from './SupportCauseButton';

export function TabletCauseInfo({ cause, isLoading, onSupport, ...facts }: CauseInfoProps) {
  const { onScroll, onHeaderLayout, position } = useStickyHeader();
  // While loading, the store may still hold an earlier cause, so its logo is held back here, as
  // are the header's texts below.
  const logoUrl = isLoading ? undefined : pictureAt(cause.logo);
  const button = <SupportCauseButton hugType="tiny" onPress={onSupport} />;
  // The amount and the supporters go in as bare numbers in text form, whereas the phone page
  // passes finished phrases.
  const header = {
    name: cause.name,
    location: cause.location,
    amountRaised: String(cause.amountRaised),
    supporters: String(cause.supporters ?? 0),
    logoUrl,
  };
  return (
    <View style={styles.page}>
      <TabletStickyHeader {...position} logoUrl={logoUrl} button={button} />
      <Animated.ScrollView
        bounces={false}
        showsVerticalScrollIndicator={false}
        scrollEventThrottle={16}
        onScroll={onScroll}
        contentContainerStyle={styles.content}
      >
        <TabletHeader
          cause={isLoading ? undefined : header}
          emphasis="amount"
          button={button}
          onLayout={onHeaderLayout}
        />
        <Information cause={cause} isLoading={isLoading} {...facts} />
      </Animated.ScrollView>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, overflow: 'hidden' },
  content: { flexGrow: 1, backgroundColor: colors.white },
});
