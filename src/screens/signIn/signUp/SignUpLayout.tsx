import { useNavigation, usePreventRemove } from '@react-navigation/native';
import { useEffect, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { ReactiveComponent } from '@/components/layout/ReactiveComponent';
import { Text } from '@/components/texts/Text';
import { loginEnd } from '@/core/appState/actions';
import { useAppDispatch, useAppSelector } from '@/core/store';
import { resetAllFields } from '@/core/store/slices/createAccountViewState';
import { FormScrollView } from '@/platform/keyboard';
import { spacing } from '@/theme';
import { globalStyles } from '@/theme/textStyles';

import { ColumnBackButton } from '../forms/ColumnBackButton';
import { useErrorInView } from '../forms/useErrorInView';
import { OnceTermsLoaded } from './OnceTermsLoaded';

/**
 * The screens share one busy state and one error text: each leaves them clean for the next. Nobody goes
 * back while the account is being made, or a second one would follow.
 */
export function useFormReset() {
  const dispatch = useAppDispatch();
  const navigation = useNavigation();
  const isCreatingUser = useAppSelector((state) => state.createAccountViewState.isCreatingUser);
  usePreventRemove(isCreatingUser, ({ data: { action } }) => {
    // The app itself shows something else, such as the page of a link.
    if (action.type === 'RESET') navigation.dispatch(action);
  });
  useEffect(() => {
    // A log-in that is still on its way may be overtaken here, and would never let go of its own form.
    dispatch(loginEnd());
    return () => {
      dispatch(resetAllFields());
    };
  }, [dispatch]);
}

type SignUpLayoutProps = {
  title: string;
  /** Of the column on tablets. */
  columnWidth: number;
  children: ReactNode;
};

export function SignUpLayout({ title, columnWidth, children }: SignUpLayoutProps) {
  const errorMessage = useAppSelector((state) => state.createAccountViewState.errorMessage);
  const scrollView = useErrorInView(errorMessage);
  const form = (
    <>
      <Text role="heading" style={[globalStyles.largeSemiBoldFont, globalStyles.colorInk500]}>
        {title}
      </Text>
      <OnceTermsLoaded>{children}</OnceTermsLoaded>
    </>
  );
  return (
    <FormScrollView
      ref={scrollView}
      showsVerticalScrollIndicator={false}
      style={globalStyles.whiteBackgroundColor}
      contentContainerStyle={styles.content}
    >
      <ReactiveComponent
        breakpoint375={<View style={styles.phone}>{form}</View>}
        breakpoint768={
          <View style={[styles.tablet, { width: columnWidth }]}>
            <ColumnBackButton />
            {form}
          </View>
        }
      />
    </FormScrollView>
  );
}

const styles = StyleSheet.create({
  content: { flexGrow: 1 },
  phone: { padding: spacing[16], paddingBottom: spacing[40], gap: spacing[24] },
  tablet: {
    flexGrow: 1,
    alignSelf: 'center',
    justifyContent: 'center',
    paddingVertical: spacing[40],
    gap: spacing[24],
  },
});
