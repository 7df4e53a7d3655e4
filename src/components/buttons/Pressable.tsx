import type { ComponentProps, KeyboardEvent } from 'react';
// eslint-disable-next-line no-restricted-imports
import { Platform, Pressable as PlainPressable, View, type ViewProps } from 'react-native';

/** By itself a browser's stand-in hears Space on buttons alone, and on links not even Enter. */
function pressByKey(event: KeyboardEvent<HTMLElement>) {
  const { key, repeat, target, currentTarget } = event;
  const role = currentTarget.getAttribute('role');
  const isMissed = role === 'link' ? key === 'Enter' : key === ' ' && role !== 'button';
  if (!isMissed || target !== currentTarget) return;
  // Space would scroll the page.
  event.preventDefault();
  if (!repeat) currentTarget.click();
}

const isBrowser = Platform.OS === 'web';
const keys = isBrowser ? { onKeyDown: pressByKey } : undefined;

/** For words that are pressed within a text, which a browser's Tab key would pass over too. */
export const pressableWords: object | undefined = isBrowser ? { ...keys, tabIndex: 0 } : undefined;

/**
 * Whatever is pressed is made of this. Without `onPress` it is a plain view, so that nobody hears of a
 * button that does nothing.
 */
export function Pressable({ onPress, ...props }: ComponentProps<typeof PlainPressable>) {
  if (onPress) return <PlainPressable {...keys} {...props} onPress={onPress} />;

  const { ref, testID, style, children, onLayout } = props;
  const still = { pressed: false };
  return (
    <View
      ref={ref}
      testID={testID}
      onLayout={onLayout as ViewProps['onLayout']}
      style={typeof style === 'function' ? style(still) : style}
    >
      {typeof children === 'function' ? children(still) : children}
    </View>
  );
}
