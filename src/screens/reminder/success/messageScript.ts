/*
 * The fixed script of the iOS chat, as data without any logic: a record from round number to the
 * messages of that round, in order. Rounds two and three open with a 'user' message, which stands
 * for the answer that closed the round before.
 */
import { makeImagePath } from '@/core/content/pictures';
import { IOSDRSuccessOnboardingStrings } from '@/strings/reminder';
import { DR_ENABLE_IOS_TRAY_PREVIEW } from '@/theme/assets';

const { messages } = IOSDRSuccessOnboardingStrings;

/**
 * A number is a bundled asset; an object names a picture by its address, which may be null.
 */
export type PictureSource = number | { uri: string | null };

/**
 * `type` tells the kinds apart, so checking it gives access to the picture fields.
 */
export type ChatMessage =
  | { type: 'system'; content: string }
  | { type: 'user'; content: string }
  | { type: 'image'; source: PictureSource; aspectRatio: number; fullSize?: PictureSource };

/** The rounds of the chat, counted from 1, each up to the member's answer. */
export const messageScript: Record<number, ChatMessage[]> = {
  1: [
    { type: 'system', content: messages.one },
    { type: 'system', content: messages.two },
    {
      type: 'image',
      source: DR_ENABLE_IOS_TRAY_PREVIEW,
      aspectRatio: 104 / 59,
      fullSize: {
        uri: makeImagePath({ uid: 'blt74c6d56858c0137c', filename: 'mobile-device.png' }),
      },
    },
  ],
  2: [
    { type: 'user', content: messages.three },
    { type: 'system', content: messages.four },
    { type: 'system', content: messages.five },
  ],
  3: [
    { type: 'user', content: messages.six },
    { type: 'system', content: messages.seven },
    { type: 'system', content: messages.eight },
  ],
};
