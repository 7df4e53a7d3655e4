import type { ViewProps, ViewStyle } from 'react-native';

/**
 * A browser still reaches what is only out of sight with its Tab key. The content stays visible
 * until it has closed; phones know no such style and pass it over.
 */
const reach = (isOpen: boolean) =>
  ({
    visibility: isOpen ? 'visible' : 'hidden',
    transitionProperty: 'visibility',
    transitionDuration: '500ms',
  }) as ViewStyle;

/** For the box of content that stays drawn while it is closed: keeps everybody out of it. */
export const closable = (isOpen: boolean): ViewProps => ({
  'aria-hidden': !isOpen,
  style: reach(isOpen),
});
