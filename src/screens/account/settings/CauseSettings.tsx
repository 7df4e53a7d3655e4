/*
 * Four rows lead to the web pages where a cause is managed. The first two addresses are built for
 * the cause that the store holds as active, so they follow each new choice, while transfer and
 * closing use one address whatever the cause. `WebPageRow` does the tracking and the opening.
 */
import { createCauseUrl } from '@/core/links/accountUrls';
import { useAppSelector } from '@/core/store';
import { CauseStrings } from '@/strings/causes';
import {
  CAUSE_SETTINGS_DISABLE_CAUSE,
  CAUSE_SETTINGS_EDIT_CAUSE,
  CAUSE_SETTINGS_EMAIL_PREF,
  CAUSE_SETTINGS_TRANSFER_CAUSE,
} from '@/theme/assets';

import { WebPageRow } from './rows';
import { useAccountUrls } from './useAccountUrls';

const { causeSettings: strings } = CauseStrings;

/** Where the member manages the administered cause that is on view: on the web site. */
export function CauseSettings() {
  // Undefined while no cause is active. A press on the edit row then opens nothing, but the
  // transfer row still works, as the settings test shows.
  const causeId = useAppSelector((state) => state.adminCauses.activeCause?.id);
  const { editPaymentDetails, edit, transfer, disable } = useAccountUrls();
  return (
    <>
      <WebPageRow
        iconName={CAUSE_SETTINGS_EMAIL_PREF}
        firstLineText={strings.editPaymentDetailsInfo}
        url={createCauseUrl(editPaymentDetails, causeId)}
        event="viewEditPaymentDetails"
      />
      <WebPageRow
        iconName={CAUSE_SETTINGS_EDIT_CAUSE}
        firstLineText={strings.editYourCauseInfo}
        url={createCauseUrl(edit, causeId)}
        event="viewEditYourCause"
      />
      <WebPageRow
        iconName={CAUSE_SETTINGS_TRANSFER_CAUSE}
        firstLineText={strings.transferYourCauseInfo}
        url={transfer}
        event="viewTransferYourCause"
      />
      <WebPageRow
        iconName={CAUSE_SETTINGS_DISABLE_CAUSE}
        firstLineText={strings.closeYourCauseInfo}
        url={disable}
        event="viewCloseYourCause"
      />
    </>
  );
}
