import { Button } from '@/components/buttons/Button';
import { Analytics } from '@/core/analytics/Analytics';
import { navigate } from '@/core/navigation/navigationRef';
import { ROUTES } from '@/core/navigation/routes';
import { spacing } from '@/theme';

const openInvitation = () => {
  Analytics.cause('tappedInvitePeopleToJoin');
  navigate(ROUTES.CauseReferralModalTrayStack);
};

/** Opens the tray from which a member invites others to support the cause. */
export const InviteButton = ({ text }: { text: string }) => (
  <Button
    testID="QRAndReferrals-InviteButton"
    type="secondary"
    hugType="mini"
    text={text}
    onPress={openInvitation}
    style={{ minHeight: 56, paddingVertical: spacing[8], alignSelf: 'flex-start' }}
  />
);
