/*
 * Shows the like button with a count that grows by one per press, from 0 to 1 to 2.
 */
import { useState } from 'react';

import { controls, property } from '@/catalogue/controls';
import type { Presentation, Story } from '@/catalogue/framework';
import { ActivityLike } from '@/components/buttons/ActivityLike';

export default {
  title: 'Atoms/ActivityLike',
  component: ActivityLike,
  argTypes: controls(property('likeCount', 'The number of likes')),
} satisfies Presentation<typeof ActivityLike>;

/**
 * The count and the handler follow the spread, so they win over args of the same name.
 */
export const Basic: Story<typeof ActivityLike> = (args) => {
  const [likes, setLikes] = useState(0);
  return <ActivityLike {...args} likeCount={likes} onPress={() => setLikes(likes + 1)} />;
};
