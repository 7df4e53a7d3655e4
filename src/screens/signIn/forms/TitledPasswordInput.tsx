/*
 * Turns TitledInput into a password field with a link at its right end that shows or hides the
 * text. Whether the text is hidden is state of this component; the text itself stays with the
 * form, which passes value and onChangeText through.
 */
import { useState, type ComponentProps } from 'react';

import { Link } from '@/components/buttons/Link';
import { TitledInput } from '@/components/forms/TitledInput';
import { LoginScreenStrings, PasswordToggleInputStrings } from '@/strings/signIn';
import { globalStyles } from '@/theme/textStyles';

const { accessibility } = PasswordToggleInputStrings;

type TitledPasswordInputProps = Pick<
  ComponentProps<typeof TitledInput>,
  | 'titleText'
  | 'subtitleText'
  | 'onChangeText'
  | 'onFocus'
  | 'onBlur'
  | 'onSubmitEditing'
  | 'containerStyle'
  | 'inputStyle'
  | 'containerStyleFocused'
  | 'inputStyleFocused'
  | 'inputRef'
  | 'errorMessage'
  | 'containerStyleErrored'
  | 'inputStyleErrored'
  | 'editable'
  | 'disabledContainerStyle'
  | 'value'
  | 'placeholder'
  | 'placeholderTextColor'
  | 'returnKeyType'
> & {
  /** The password is being chosen: password managers then propose one, and keep it. */
  isNew?: boolean;
  /** Given whether the text is hidden now. */
  onChangePasswordVisibility?: (isHidden: boolean) => void;
};

/** The password field of the sign-in forms. */
export function TitledPasswordInput({
  isNew = false,
  onChangePasswordVisibility,
  ...inputProps
}: TitledPasswordInputProps) {
  const [isHidden, setIsHidden] = useState(true);

  // The callback gets the state that follows the press, not the one before it: the first press on
  // a hidden text passes false, the next one true.
  const toggleVisibility = () => {
    onChangePasswordVisibility?.(!isHidden);
    setIsHidden(!isHidden);
  };

  // The form's props are spread first, so what is set after them wins. Password managers read
  // autoComplete and textContentType, which is why both follow isNew.
  return (
    <TitledInput
      {...inputProps}
      secureTextEntry={isHidden}
      autoCapitalize="none"
      autoComplete={isNew ? 'new-password' : 'current-password'}
      textContentType={isNew ? 'newPassword' : 'password'}
      autoCorrect={false}
      clearable
      rightAlignComponent={
        <Link
          testID="TogglePasswordVisibility"
          accessibilityLabel={isHidden ? accessibility.showPassword : accessibility.hidePassword}
          text={isHidden ? LoginScreenStrings.showPassword : LoginScreenStrings.hidePassword}
          iconName={isHidden ? 'show' : 'hide'}
          iconAlign="right"
          textStyle={globalStyles.preminiRegularFont}
          onPress={toggleVisibility}
        />
      }
    />
  );
}
