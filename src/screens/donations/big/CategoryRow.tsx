/*
 * Shows a donation category as a header that opens and closes over its retailer tiles. A press
 * toggles the row and, while no retailers are held or on their way, raises a request number that
 * mounts a fresh CategoryRetailers, whose useLoaded is given load. The ref isServed links the two:
 * load writes it and the press handler reads it to decide whether to ask again. Failures are
 * reported in loadRetailers and rethrown, so that load can put the ref back.
 */
import { useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSharedValue } from 'react-native-reanimated';

import { Pressable } from '@/components/buttons/Pressable';
import { useLayout } from '@/components/layout/useLayout';
import { closable } from '@/components/overlays/closable';
import { Icon } from '@/components/pictures/Icon';
import { Loaded } from '@/components/loading/Loaded';
import { Loader } from '@/components/loading/Loader';
import { useLoaded } from '@/components/loading/useLoaded';
import { useNewDay } from '@/components/loading/useNewDay';
import { RevealItem } from '@/components/lists/RevealItem';
import { Text } from '@/components/texts/Text';
import { Analytics } from '@/core/analytics/Analytics';
import { reportFailure } from '@/core/analytics/reportFailure';
import { Category, Level } from '@/core/analytics/tables';
import { ApiClient } from '@/core/api/ApiClient';
import { oneByOne } from '@/core/helpers/oneByOne';
import { navigate } from '@/core/navigation/navigationRef';
import { ROUTES } from '@/core/navigation/routes';
import { SHOW_RETAILERS } from '@/core/store/slices/retailerDetails';
import type { Retailer } from '@/core/api/retailers';
import { reportChangeAlone, RetailerTiles, useStarPress } from '@/screens/retailers';
import { colors, height, spacing } from '@/theme';
import { globalStyles } from '@/theme/textStyles';

import { LineDrawing } from '../LineDrawing';
import type { BigDonationCategory } from './categories';
import { CATEGORY_PICTURES } from './categoryPictures';

const TARGET = SHOW_RETAILERS.TargetBigDonationsScreen;

/**
 * Needs nothing but its arguments, so it lives outside the components and stays the same function
 * on each render.
 */
function openRetailer(name: string, hash: string) {
  Analytics.submit(Category.BigDonations, 'bigDonationsTappedRetailer', Level.Info, {
    name,
    hash,
  });
  navigate(ROUTES.RetailerScreen, { hash, name, targetScreen: TARGET });
}

function Retailers({ retailers, title }: { retailers: Retailer[]; title: string }) {
  const pressStar = useStarPress(reportChangeAlone);
  // The tiles are told the width that is left inside the side padding. If spacing[16] is 16, a
  // layout 375 wide gives 375 - 32 = 343. Change this together with paddingHorizontal in
  // styles.tiles.
  const { width } = useLayout();
  return (
    <View style={styles.tiles}>
      <RetailerTiles
        retailers={retailers}
        width={width - 2 * spacing[16]}
        groupName={title}
        onPress={openRetailer}
        onFavouritePress={(hash) => pressStar({ hash })}
      />
    </View>
  );
}

async function loadRetailers(hashes: readonly string[]) {
  try {
    // The hashes are readonly constants shared by the whole app, so the client is given a copy.
    const items = await ApiClient.getRetailerBulkData([...hashes], false);
    // An item whose retailer is null or undefined becomes an empty array and drops out: three
    // items, one of them without a retailer, give two retailers.
    return items.flatMap(({ retailer }) => retailer ?? []);
  } catch (error) {
    reportFailure('Big Donations - error fetching retailers', error);
    // Rethrown after the report because load relies on the failure. Swallowing it here would
    // resolve to undefined, and load would then read a length from that.
    throw error;
  }
}

/** All categories may have been opened. */
const renewInTurn = oneByOne();

type CategoryRetailersProps = { title: string; load: () => Promise<Retailer[]> };

/**
 * Mounted under the request number as its key, so a new request replaces the instance and starts
 * with new loading state. Closing the row does not unmount it, since the number never goes back to
 * 0.
 */
function CategoryRetailers({ title, load }: CategoryRetailersProps) {
  const retailers = useLoaded(load);
  // Lists in several rows may be mounted when the day changes. They all hand their renewal to the
  // one renewInTurn of the module instead of starting it themselves.
  useNewDay(() => renewInTurn(retailers.renew));
  return (
    <View style={styles.content}>
      <Loaded
        of={retailers}
        placeholder={
          <View style={styles.loading}>
            <Loader size={height[16]} color={colors.ink500} />
          </View>
        }
      >
        {(items) => <Retailers retailers={items} title={title} />}
      </Loaded>
    </View>
  );
}

/** A category that fetches its retailers when it is opened, until it has some. */
export function CategoryRow({ category }: { category: BigDonationCategory }) {
  const { title, icon, hashes } = category;
  const [isOpen, setIsOpen] = useState(false);
  // Carries the same state as isOpen for RevealItem, as a Reanimated shared value. The press
  // handler must set both, or the chevron and the revealed content would disagree.
  const reveal = useSharedValue<boolean | number>(false);
  // 0 means that nothing has been asked for, and then no CategoryRetailers is mounted.
  const [request, setRequest] = useState(0);
  /** The retailers are there, or on their way. */
  const isServed = useRef(false);

  // Sets isServed before it waits, so a press during the fetch does not start another. On a first
  // load that brings an empty list the flag goes false, true, false, and the next press raises
  // request from 1 to 2. If a renewal fails after retailers had come, the flag goes back to true
  // and the row does not ask again.
  const load = async () => {
    const wasServed = isServed.current;
    isServed.current = true;
    try {
      const retailers = await loadRetailers(hashes);
      isServed.current = retailers.length > 0;
      return retailers;
    } catch (error) {
      // Retailers that cannot be renewed stay.
      isServed.current = wasServed;
      throw error;
    }
  };

  const onPressCategory = () => {
    reveal.set(!isOpen);
    setIsOpen(!isOpen);
    // A ref, not state, so the handler sees what load wrote last even if the row has not rendered
    // since. The event below is therefore sent only with presses that make a request, not with
    // each opening or closing.
    if (isServed.current) return;
    setRequest(request + 1);
    // The service reads the field by this spelling.
    Analytics.submit(Category.BigDonations, 'bigDonationsTappedCategory', Level.Info, {
      cateogry: title,
    });
  };

  return (
    <View>
      <Pressable
        role="button"
        aria-expanded={isOpen}
        onPress={onPressCategory}
        activeOpacity={0.6}
        style={styles.header}
      >
        <LineDrawing shapes={CATEGORY_PICTURES[icon]} />
        <Text style={styles.title}>{title}</Text>
        <Icon
          iconSet="zuny-icons"
          name={isOpen ? 'chevron-up' : 'chevron-down'}
          size={14}
          color={colors.ink500}
        />
      </Pressable>
      <View {...closable(isOpen)}>
        <RevealItem open={reveal} viewKey={title}>
          {request > 0 && <CategoryRetailers key={request} title={title} load={load} />}
        </RevealItem>
      </View>
    </View>
  );
}

/**
 * The loading view takes the same height[16] as the size of the Loader inside it.
 */
const styles = StyleSheet.create({
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing[16],
    paddingVertical: spacing[12],
    paddingHorizontal: spacing[16],
    backgroundColor: colors.white,
  },
  title: { ...globalStyles.miniSemiBoldFont, ...globalStyles.colorInk500, flex: 1 },
  content: { backgroundColor: colors.white },
  loading: { height: height[16], alignItems: 'center' },
  tiles: { paddingHorizontal: spacing[16], paddingBottom: spacing[16] },
});
