/*
 * Shows the day's picture as a button and swaps it for the clicked picture at the first press.
 * What a press leads to is left to the caller's onPress.
 */
import { useState } from 'react';

import { Pressable } from '@/components/buttons/Pressable';
import type { CampaignDayEntry } from '@/core/store/slices/campaignSupport';
import { Picture } from '@/platform/picture';
import { EggHuntStrings } from '@/strings/retailers';

/**
 * Both pictures are fitted into this box, so the swap does not move the layout.
 */
const SIZE = { width: 50, height: 50 };

type EasterEggProps = { campaignData: CampaignDayEntry; onPress?: () => void };

/** The picture that a member finds on the page of the day's retailer. */
export function EasterEgg({ campaignData, onPress }: EasterEggProps) {
  // Nothing sets this back to false, so the clicked picture stays until the component is
  // unmounted.
  const [isPressed, setIsPressed] = useState(false);
  const { static_image_url, clicked_image_url } = campaignData;
  return (
    <Pressable
      testID="CampaignImageButton"
      role="button"
      aria-label={EggHuntStrings.accessibility.picture}
      onPress={() => {
        // The picture changes at once, without waiting for whatever onPress starts.
        setIsPressed(true);
        onPress?.();
      }}
    >
      <Picture
        source={{ uri: isPressed ? clicked_image_url : static_image_url }}
        resizeMode="contain"
        style={SIZE}
      />
    </Pressable>
  );
}
