/*
 * Shows the user avatar in the catalogue with a choice of its sizes.
 */
import { about, choice, controls } from '@/catalogue/controls';
import type { Presentation, Story } from '@/catalogue/framework';
import { AvatarSize, UserAvatar } from '@/components/pictures/UserAvatar';

/**
 * A numeric enum also maps its values back to their names, so `Object.values` gives both. The
 * filter keeps the numbers and drops names such as 'Size72'.
 */
const sizes = Object.values(AvatarSize).filter((size) => typeof size === 'number');

export default {
  title: 'Atoms/UserAvatar',
  component: UserAvatar,
  parameters: about('A component used for displaying user avatar'),
  argTypes: controls(choice('size', sizes, 'The size of the avatar', { required: true })),
} satisfies Presentation<typeof UserAvatar>;

export const Basic: Story<typeof UserAvatar> = { args: { size: AvatarSize.Size72 } };
