/*
 * Catalogue entry for a notification built from an Iterable embedded message. The story assembles
 * a message with the two parts `elements` and `metadata`, mostly from sample data generators, and
 * renders it inside the app frame.
 */
import { controls, fn, property } from '@/catalogue/controls';
import type { Presentation, Story } from '@/catalogue/framework';
import { boolean, integer, number, sentence, url, uuid, words } from '@/catalogue/sampleData';
import { withAppFrame } from '@/catalogue/withAppFrame';
import { getPictureAddress } from '@/platform/picture/getPictureAddress';
import { IterableNotification } from '@/screens/causeAdmin/messages/IterableNotification';
import { CAUSE_STATS_IMAGE_BACKGROUND_HALF } from '@/theme/assets';

export default {
  title: 'Molecules/IterableNotification',
  component: IterableNotification,
  argTypes: controls(
    property('message', 'The iterable embedded message to render'),
    fn('onFollow', 'Called with the address that a press leads to', {
      action: 'processDestinationUrl',
    }),
  ),
  decorators: [withAppFrame],
} satisfies Presentation<typeof IterableNotification>;

/**
 * A function rather than a constant, so each use gets its own object and its own `url()` call:
 * three in all, two for the buttons and one for the default action.
 */
const openUrl = () => ({ type: 'openUrl', data: url() });

/**
 * The generators run when the module loads, so the message stays the same across renders.
 */
export const Basic: Story<typeof IterableNotification> = {
  args: {
    message: {
      elements: {
        title: words(3),
        body: sentence(),
        mediaUrl: getPictureAddress(CAUSE_STATS_IMAGE_BACKGROUND_HALF),
        buttons: ['1', '2'].map((id) => ({ id, title: words(2), action: openUrl() })),
        defaultAction: openUrl(),
      },
      metadata: {
        campaignId: number(),
        isProof: boolean(),
        messageId: uuid(),
        placementId: number(),
        priorityOrder: integer(1, 10),
      },
    },
  },
};
