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
  /** Given whether the text is hidden now. */
  onChangePasswordVisibility?: (isHidden: boolean) => void;
};

/** The password field of the sign-in forms. */
export function TitledPasswordInput({
  onChangePasswordVisibility,
  ...inputProps
}: TitledPasswordInputProps) {
  const [isHidden, setIsHidden] = useState(true);

  const toggleVisibility = () => {
    onChangePasswordVisibility?.(!isHidden);
    setIsHidden(!isHidden);
  };

  return (
    <TitledInput
      {...inputProps}
      secureTextEntry={isHidden}
      autoCapitalize="none"
      autoComplete="current-password"
      textContentType="password"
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
