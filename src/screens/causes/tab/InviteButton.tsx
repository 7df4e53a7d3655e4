import { Button } from '@/components/buttons/Button';
import { Analytics } from '@/core/analytics/Analytics';
import { navigate } from '@/core/navigation/navigationRef';
import { ROUTES } from '@/core/navigation/routes';

export const INVITE_BUTTON_HEIGHT = 56;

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
    boxHeight={INVITE_BUTTON_HEIGHT}
    style={{ alignSelf: 'flex-start' }}
  />
);
