/*
 * Lists messages by placement, each with its priority and what it shows. The ids of the placements
 * come from the shared settings.
 */
import { PLACEMENTS } from '../settings.mjs';

const open = (data) => ({ type: 'openUrl', data });

/** The marketing platform's messages for administrators, by the tab that shows them. */
export const createMessages = ({ site }) => {
  // Elements are spread last, so a message may bring its own mediaUrl.
  const message = (messageId, placementId, priorityOrder, elements) => ({
    metadata: { messageId, placementId, campaignId: 7000, isProof: false, priorityOrder },
    elements: { mediaUrl: '', ...elements },
  });
  // Puts the placement's id in second place: ['posters', 1, {...}] becomes message('posters',
  // placementId, 1, {...}).
  const placement = (placementId, ...embeddedMessages) => ({
    placementId,
    embeddedMessages: embeddedMessages.map(([id, ...rest]) => message(id, placementId, ...rest)),
  });

  // Messages are not sorted by priority: figures, with 2, stands before posters, with 1. Insights
  // has no messages but keeps its place with an empty list.
  return [
    placement(
      PLACEMENTS.dashboard,
      [
        'figures',
        2,
        {
          title: 'Your month in numbers',
          body: 'See what your supporters raised.',
          defaultAction: open('qby://cause-data-playback'),
        },
      ],
      [
        'posters',
        1,
        {
          title: 'Spring fundraising pack',
          body: 'Posters and ideas for your cause.',
          defaultAction: open(`${site}/account/resources/`),
          buttons: [
            { id: 'pack', title: 'See the pack', action: open(`${site}/account/resources/`) },
            { id: 'invite', title: 'Invite', action: open('qby://cause-referral-qr') },
          ],
        },
      ],
    ),
    placement(PLACEMENTS.insights),
    placement(PLACEMENTS.tools, [
      'thanks',
      1,
      { title: 'Thank you', body: 'Your cause is in good hands.', buttons: [] },
    ]),
  ];
};
