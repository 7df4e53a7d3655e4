/*
 * Lays out a full page from top to bottom: a `Header` with a back arrow, a divider, and the
 * children in the space that is left. It doesn't navigate itself; the arrow only calls `onBack`.
 */
import type { ComponentProps, ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { NavigationStrings } from '@/strings/navigation';
import { colors } from '@/theme';

import { centredColumn } from '../layout/centredColumn';
import { Divider } from '../lists/Divider';
import { Header } from './Header';

type HeadedPageProps = Pick<ComponentProps<typeof Header>, 'title' | 'titleStyle'> & {
  onBack: () => void;
  children: ReactNode;
};

/** A page below a bar of its own, with its title and the arrow that leads back. */
export function HeadedPage({ onBack, children, ...header }: HeadedPageProps) {
  // Applied as padding and not as margin, so the page's white background also fills the strip
  // above the header.
  const { top } = useSafeAreaInsets();
  return (
    <View style={[styles.page, { paddingTop: top }]}>
      <View style={styles.header}>
        <Header {...header}>
          <Header.HeaderAction
            icon="arrow-left"
            accessibilityLabel={NavigationStrings.back}
            onPress={onBack}
          />
        </Header>
      </View>
      <View>
        <Divider type="solid" />
      </View>
      <View style={styles.content}>{children}</View>
    </View>
  );
}

/**
 * Only the header gets the column style. The divider stands outside it and so isn't held to the
 * column's width.
 */
const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: colors.white },
  header: centredColumn(512),
  content: { flex: 1 },
});
