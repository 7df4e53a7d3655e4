import type { ComponentType, ReactNode, Ref } from 'react';
import type { ScrollView, ScrollViewProps, ViewProps } from 'react-native';

/** Stands around the whole app. On iOS it puts previous, next and done above the keyboard. */
export type KeyboardProviderType = ComponentType<{ children: ReactNode }>;

/** Scrolls a form so that the field being typed into stays above the keyboard. */
export type FormScrollViewType = ComponentType<ScrollViewProps & { ref?: Ref<ScrollView> }>;

/** Follows the Escape key of a keyboard, by which people expect to close what lies on top. */
export type UseEscapeKey = (onPress?: () => void) => void;

/** An area whose content moves up when the keyboard covers its end. */
export type KeyboardAreaType = ComponentType<ViewProps>;
