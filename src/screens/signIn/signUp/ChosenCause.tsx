import { StyleSheet, View } from 'react-native';

import { AlertBar } from '@/components/messages/AlertBar';
import { Text } from '@/components/texts/Text';
import { WhitelabelSwitcher } from '@/components/layout/WhitelabelSwitcher';
import { Analytics } from '@/core/analytics/Analytics';
import { navigate } from '@/core/navigation/navigationRef';
import { ROUTES } from '@/core/navigation/routes';
import { useAppSelector } from '@/core/store';
import { CauseStrings } from '@/strings/causes';
import { globalStyles } from '@/theme/textStyles';

const { chosenCause, changeCause } = CauseStrings.causeSelect;

type ChangeCauseBarProps = { causeName: string; onPress: () => void };

/** Says which cause the new account will support, with the way back to the search. */
const ChangeCauseBar = ({ causeName, onPress }: ChangeCauseBarProps) => (
  // The bar takes all the room that its parent has to give.
  <View>
    <AlertBar
      containerStyle={globalStyles.secondaryBackground}
      linkText={changeCause}
      onLinkPress={onPress}
    >
      <Text style={[globalStyles.tinyRegularFont, globalStyles.colorInk500, styles.sentence]}>
        {chosenCause(causeName)}
      </Text>
    </AlertBar>
  </View>
);

type ChosenCauseProps = {
  causeName: string;
  /** The category of the screen's events. */
  area: 'signUp' | 'signUpOptions' | 'signUpAdditionalInformation';
  /** The visitor is about to go back to the search. */
  onLeave?: () => void;
};

/** The bar as the sign-up screens show it. The partner editions have no causes to choose between. */
export function ChosenCause({ causeName, area, onLeave }: ChosenCauseProps) {
  const isCreatingUser = useAppSelector((state) => state.createAccountViewState.isCreatingUser);
  return (
    <WhitelabelSwitcher
      quillburyComponent={
        <ChangeCauseBar
          causeName={causeName}
          onPress={() => {
            if (isCreatingUser) return;
            Analytics[area]('tappedChangeCause');
            onLeave?.();
            navigate(ROUTES.SignUpCauseSearch);
          }}
        />
      }
    />
  );
}

const styles = StyleSheet.create({ sentence: { flexShrink: 1 } });
