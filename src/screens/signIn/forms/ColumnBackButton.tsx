import { useNavigation, type NavigationProp, type ParamListBase } from '@react-navigation/native';
import { useLayoutEffect } from 'react';
import { StyleSheet } from 'react-native';

import { BackButton } from '@/components/buttons/BackButton';
import { Pressable } from '@/components/buttons/Pressable';
import { NavigationStrings } from '@/strings/navigation';
import { spacing } from '@/theme';

/** Stands at the head of a form's column on tablets, in place of the stack's header. */
export function ColumnBackButton() {
  const navigation = useNavigation<NavigationProp<ParamListBase>>();
  useLayoutEffect(() => {
    navigation.setOptions({ headerShown: false });
    return () => navigation.setOptions({ headerShown: true });
  }, [navigation]);

  return (
    <Pressable
      role="button"
      aria-label={NavigationStrings.back}
      hitSlop={12}
      style={styles.button}
      onPress={() => navigation.goBack()}
    >
      <BackButton showLabel />
    </Pressable>
  );
}

const styles = StyleSheet.create({
  button: { alignSelf: 'flex-start', marginBottom: spacing[24] },
});
