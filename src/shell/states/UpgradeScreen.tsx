/*
 * Covers the app with a card whose one button opens the link that came with the texts. The content
 * arrives as a prop and is passed through unchanged; without it nothing is drawn, though the visit
 * is still reported to analytics.
 */
import { useEffect, type ComponentProps } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { Pressable } from '@/components/buttons/Pressable';
import { useLayout } from '@/components/layout/useLayout';
import { Text } from '@/components/texts/Text';
import { Analytics } from '@/core/analytics/Analytics';
import { FontAwesome } from '@/platform/icons';
import { links } from '@/platform/links';
import { legacyColors } from '@/theme/legacyColors';

/**
 * The four belong together: the card has no default text or link for a field that is left out.
 */
type UpgradeContent = { title: string; message: string; buttonText: string; link: string };
type Props = {
  upgradeContent?: UpgradeContent;
  icon?: ComponentProps<typeof FontAwesome>['name'];
};

/** Asks for a newer version of the app, in the words that the service supplies. */
export function UpgradeScreen({ upgradeContent, icon = 'arrow-circle-up' }: Props) {
  const { width, height } = useLayout();
  const { top } = useSafeAreaInsets();

  // The empty dependency list gives one report for each mount, however often the layout or the
  // content changes.
  useEffect(() => {
    Analytics.upgrade();
  }, []);

  // Has to follow the hooks above, since `upgradeContent` may be there on one render and absent on
  // the next.
  if (!upgradeContent) return null;
  const { title, message, buttonText, link } = upgradeContent;
  // The layer is 64 taller than the measured height: 800 gives 864. The card's `marginTop`
  // replaces the 16 of its `margin` at the top only, so a top inset of 47 puts it 79 down, clear
  // of the status bar.
  return (
    <View style={[styles.layer, { width, height: height + 64 }]}>
      <View style={[styles.card, { marginTop: top + 32 }]}>
        <View style={styles.row}>
          <View style={styles.icon}>
            <FontAwesome name={icon} size={55} color={legacyColors.row_border} />
          </View>
          <View style={styles.texts}>
            <Text style={styles.title}>{title}</Text>
            <Text style={styles.message}>{message}</Text>
          </View>
        </View>
        <View style={styles.actions}>
          <Pressable
            accessibilityRole="button"
            style={styles.button}
            onPress={() => links.openURL(link)}
          >
            <Text style={styles.buttonText}>{buttonText}</Text>
          </Pressable>
        </View>
      </View>
    </View>
  );
}

/**
 * The texts take what the icon leaves. On a layer 360 wide the card gets 328 and the row 296; less
 * 96 for the icon and 32 for the right margin, 168 remain for title and message.
 */
const styles = StyleSheet.create({
  layer: {
    position: 'absolute',
    backgroundColor: legacyColors.page_background,
  },
  card: {
    margin: 16,
    backgroundColor: legacyColors.text_light,
    elevation: 2,
    borderRadius: 4,
  },
  row: { flexDirection: 'row', margin: 16 },
  icon: { width: 96, height: 96, alignItems: 'center', justifyContent: 'center' },
  texts: { flex: 1, marginRight: 32 },
  title: { fontSize: 24, fontWeight: 'bold', marginTop: 16, marginBottom: 2 },
  message: { fontSize: 16, lineHeight: 24 },
  actions: { alignItems: 'flex-end', marginHorizontal: 16, marginBottom: 8 },
  button: { width: 80, height: 40, alignItems: 'center', justifyContent: 'center' },
  buttonText: { color: legacyColors.secondary, fontWeight: 'bold', fontSize: 16 },
});
