/*
 * Draws the invite button according to the state of the invitation: a skeleton while it loads,
 * nothing if it failed, and otherwise a button with the title from the invitation.
 */
import { StyleSheet } from 'react-native';

import { Button } from '@/components/buttons/Button';
import { Loaded } from '@/components/loading/Loaded';
import { LoadingContent } from '@/components/loading/LoadingContent';
import { Skeleton } from '@/components/loading/Skeleton';
import { Analytics } from '@/core/analytics/Analytics';
import { navigate } from '@/core/navigation/navigationRef';
import { ROUTES } from '@/core/navigation/routes';
import { borderRadius } from '@/theme';

import type { CausePageProps } from './types';

/**
 * Shared by button and loading shape, so that what lies below stays put when one replaces the
 * other.
 */
const HEIGHT = 56;

/**
 * The event is not awaited, so the tray opens without delay.
 */
const openInvitation = () => {
  Analytics.cause('tappedInvitePeopleToJoin');
  navigate(ROUTES.CauseReferralModalTrayStack);
};

/**
 * Has no Skeleton of its own, because LoadingCauseHeader places it inside a larger one.
 * InviteButton adds one where it stands alone.
 */
export const LoadingInviteButton = () => (
  <LoadingContent visible duration={1500} containerStyle={styles.loading} />
);

/** Opens the tray from which a member invites others. Without an invitation there is no button. */
export const InviteButton = ({ invitation }: Pick<CausePageProps, 'invitation'>) => (
  <Loaded
    of={invitation}
    placeholder={
      <Skeleton>
        <LoadingInviteButton />
      </Skeleton>
    }
    failure={null}
  >
    {({ ctaTitle }) => (
      <Button
        testID="QRAndReferrals-InviteButton"
        type="secondary"
        hugType="mini"
        text={ctaTitle}
        onPress={openInvitation}
        boxHeight={HEIGHT}
        style={styles.button}
      />
    )}
  </Loaded>
);

const styles = StyleSheet.create({
  loading: { width: 192, height: HEIGHT, borderRadius: borderRadius[2] },
  button: { alignSelf: 'flex-start' },
});
