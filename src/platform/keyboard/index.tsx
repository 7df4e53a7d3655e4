/*
 * Wires up the phone's keyboard handling. The iOS toolbar is the one difference between systems:
 * the provider draws it, and both the form and the area leave its height free.
 */
import type { Ref } from 'react';
import { Platform } from 'react-native';
import {
  KeyboardAvoidingView,
  KeyboardAwareScrollView,
  KeyboardProvider as Provider,
  KeyboardToolbar,
  type KeyboardAwareScrollViewRef,
} from 'react-native-keyboard-controller';

import type {
  FormScrollViewType,
  KeyboardAreaType,
  KeyboardProviderType,
  UseEscapeKey,
} from './types';

const isIos = Platform.OS === 'ios';
const TOOLBAR_HEIGHT = 42;
/**
 * Added to the toolbar: on iOS a field keeps 24 + 42 = 66 points from the keyboard, elsewhere 24.
 */
const ROOM_BELOW_FIELD = 24;

export const KeyboardProvider: KeyboardProviderType = ({ children }) => (
  <Provider>
    {children}
    {isIos && <KeyboardToolbar />}
  </Provider>
);

/**
 * `props` comes last, so a caller's own value replaces the defaults set here.
 */
export const FormScrollView: FormScrollViewType = ({ ref, ...props }) => (
  <KeyboardAwareScrollView
    ref={ref as Ref<KeyboardAwareScrollViewRef>}
    // Buttons take a tap while the keyboard is open.
    keyboardShouldPersistTaps="handled"
    bottomOffset={ROOM_BELOW_FIELD + (isIos ? TOOLBAR_HEIGHT : 0)}
    {...props}
  />
);

export const KeyboardArea: KeyboardAreaType = (props) => (
  <KeyboardAvoidingView
    behavior="padding"
    automaticOffset
    keyboardVerticalOffset={isIos ? TOOLBAR_HEIGHT : 0}
    {...props}
  />
);

/** Phones have their own ways back. */
export const useEscapeKey: UseEscapeKey = () => {};
