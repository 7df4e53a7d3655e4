import { Button } from '@/components/buttons/Button';
import { Analytics } from '@/core/analytics/Analytics';
import { navigate } from '@/core/navigation/navigationRef';
import { ROUTES } from '@/core/navigation/routes';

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
    boxHeight={56}
    style={{ alignSelf: 'flex-start' }}
  />
);
