/*
 * Shows a voucher's code and expiry in a full-width frame; both values are plain strings that the
 * controls can edit.
 */
import { controls, property } from '@/catalogue/controls';
import { inFrame, type Presentation, type Story } from '@/catalogue/framework';
import { OfferDetails } from '@/components/cards/OfferDetails';

export default {
  title: 'Molecules/OfferDetails',
  component: OfferDetails,
  decorators: [inFrame({ width: '100%' })],
  argTypes: controls(
    property('code', 'code for voucher'),
    property('expiry', 'expiry for voucher'),
  ),
} satisfies Presentation<typeof OfferDetails>;

/**
 * The expiry here is a bare date, without a time of day.
 */
export const Basic: Story<typeof OfferDetails> = {
  args: { code: 'B189-279-280-3864', expiry: '2022-07-30' },
};
