/*
 * Supplies content that is incomplete on purpose, under ids of its own, so that it sits beside the
 * complete entries. createContent merges the first function's result into its table by type and
 * id, and spreads the second's over the landing pages. The card without-content reaches a member
 * through starts.card, which makeMember copies into the campaign card fields of udo.
 */
import { block, text } from './blocks.mjs';

/**
 * Has the same shape as asset in content.mjs. The message without buttons gives its picture by url
 * instead.
 */
const picture = (filename) => ({ uid: 'quillbury', filename });

/** Entries in which the content team has left out what it may, or has got something wrong. */
export const createGaps = ({ site }) => ({
  single_page_message: {
    'without-buttons': {
      content: {
        title: 'A word of thanks',
        paragraph: 'Every order counts. Thank you for each of yours.',
        mediaType: 'image',
        image: { phone: { url: `${site}/assets/quillbury/welcome-raise.png` } },
        callToAction: { appLink: 'qby://home' },
      },
    },
  },
  mobile_app_campaign_card: { 'without-content': { uid: 'without-content' } },
  mobile_app_modular_template: {
    // It was taken back.
    'without-entry': null,
    'with-gaps': {
      uid: 'with-gaps',
      modularBlocks: [
        text('title', 'Half a page'),
        block('callToAction', { type: 'primary', destination: 'qby://home' }),
        block('carousel', {
          loop: true,
          cards: [{ title: { text: 'One card' }, primaryButton: { destination: 'qby://home' } }],
        }),
        // No animation.
        block('animation', { image: picture('promo-gifts.png') }),
        block('imageColumns', {
          columns: ['promo-gifts.png', 'slide-food.png', 'welcome-shop.png'].map((filename) => ({
            title: 'A gift',
            image: picture(filename),
          })),
        }),
        text('bodyText', 'The end of the page'),
      ],
    },
  },
});

/** Pages of one picture. */
export const createLandingPagesWithGaps = () => ({
  'wrong-heading': {
    uid: 'wrong-heading',
    heading: { en: 'Not a text' },
    description: 'The rest of the page is as it should be.',
    image: picture('slide-food.png'),
    destination: 'qby://offers',
  },
});
