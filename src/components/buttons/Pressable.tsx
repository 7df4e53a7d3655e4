import type { ComponentProps, KeyboardEvent } from 'react';
import {
  Platform,
  // eslint-disable-next-line no-restricted-imports
  Pressable as PlainPressable,
  View,
  type PressableStateCallbackType,
  type ViewProps,
} from 'react-native';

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

type PressableProps = ComponentProps<typeof PlainPressable> & {
  /** While it is pressed. */
  activeOpacity?: number;
};

/**
 * Whatever is pressed is made of this. Without `onPress` it is a plain view, so that nobody hears of a
 * button that does nothing.
 */
export function Pressable({ onPress, activeOpacity, style, ...props }: PressableProps) {
  const styleIn = (state: PressableStateCallbackType) => [
    typeof style === 'function' ? style(state) : style,
    activeOpacity !== undefined && state.pressed && { opacity: activeOpacity },
  ];
  if (onPress) return <PlainPressable {...keys} {...props} onPress={onPress} style={styleIn} />;

  const { ref, testID, children, onLayout } = props;
  const still = { pressed: false };
  return (
    <View
      ref={ref}
      testID={testID}
      onLayout={onLayout as ViewProps['onLayout']}
      style={styleIn(still)}
    >
      {typeof children === 'function' ? children(still) : children}
    </View>
  );
}
