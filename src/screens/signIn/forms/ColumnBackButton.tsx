import { useNavigation, type NavigationProp, type ParamListBase } from '@react-navigation/native';
import { useLayoutEffect } from 'react';
import { StyleSheet } from 'react-native';

import { BackButton } from '@/components/buttons/BackButton';
import { spacing } from '@/theme';

/** Stands at the head of a form's column on tablets, in place of the stack's header. */
export function ColumnBackButton() {
  const navigation = useNavigation<NavigationProp<ParamListBase>>();
  useLayoutEffect(() => {
    navigation.setOptions({ headerShown: false });
    return () => navigation.setOptions({ headerShown: true });
  }, [navigation]);

  return <BackButton showLabel style={styles.button} onPress={() => navigation.goBack()} />;
}

const styles = StyleSheet.create({
  button: { alignSelf: 'flex-start', marginBottom: spacing[24] },
});
