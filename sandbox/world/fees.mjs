import { block, INK, text } from './blocks.mjs';

/** What the content service says about the fees of each partner edition. */
export const createFees = ({ edition, site }) => ({
  mobile_app_modular_template: {
    [`charges_and_fees_${edition}`]: {
      uid: 'fees',
      contentReference: `charges_and_fees_${edition}`,
      page: { backgroundColour: 'ffffff', closeIconColour: INK },
      modularBlocks: [
        text('title', 'Our fees'),
        text(
          'bodyText',
          'Using the app costs you nothing. We keep a small part of each commission to run the service.',
        ),
        block('horizontalLine', { colour: 'd9e1e4' }),
        text('subtitle', 'For every £10 of commission'),
        text('bodyText', '£8 goes to your cause, and £2 keeps the lights on.'),
        block('linkButton', { buttonText: 'Read more', buttonLink: `${site}/terms/` }),
      ],
    },
  },
});
