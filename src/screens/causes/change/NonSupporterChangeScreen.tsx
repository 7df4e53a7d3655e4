/*
 * Leads a member through stages: an explanation, the change itself, and a message of success from
 * which they enter the app. Going back leads to a spinner and signs them out. The stage picks the
 * component to show, while the cause comes from the store, where the progress stage or a change
 * made elsewhere puts it. Both ways of changing end in the same enter function.
 */
import type { ParamListBase } from '@react-navigation/native';
import type { StackNavigationProp } from '@react-navigation/stack';
import { useCallback, useEffect, useEffectEvent, useLayoutEffect, useRef, useState } from 'react';

import { BackButton } from '@/components/buttons/BackButton';
import { useLayout } from '@/components/layout/useLayout';
import { FullScreenSpinner } from '@/components/loading/FullScreenSpinner';
import { Analytics } from '@/core/analytics/Analytics';
import { useScreenDisplayedEvent } from '@/core/analytics/tracking';
import { AppConfig } from '@/core/config/AppConfig';
import { setInitialNavigationState } from '@/core/appState/actions';
import { logout } from '@/core/session/end';
import { navigateToOverride } from '@/core/session/enter';
import { beginEntry } from '@/core/session/entries';
import { evaluatePartnerships, isNonSupporter } from '@/core/session/partnerGate';
import { useAppDispatch, useAppSelector } from '@/core/store';
import { systemBack } from '@/platform/systemBack';
import { renewFavourites } from '@/screens/retailers';
import { ModalStrings } from '@/strings/shared';
import { CHANGE_CAUSE_HERO } from '@/theme/assets';
import { globalHeaderOptions, HeaderType } from '@/theme/navigationStyles';

import { CauseChangedModal } from './CauseChangedModal';
import { ChangeCauseProgress } from './ChangeCauseProgress';
import { NonSupporterExplanation } from './NonSupporterExplanation';

/** Members who change to one of the edition's causes on the web site need not do so here again. */
function useChangeElsewhere(isAwaited: boolean, enter: () => void) {
  const dispatch = useAppDispatch();
  const memberId = useAppSelector((state) => String(state.appState.user.id));
  const cause = useAppSelector((state) => state.appState.cause);
  // Kept from the first render and not updated, so later causes are compared with the one the
  // member arrived with.
  const [refused] = useState(cause.hash);
  // The screen creates a new enter function on each render. Wrapped like this, it can stay out of
  // the dependencies and does not restart the check.
  const enterNow = useEffectEvent(enter);

  useEffect(() => {
    if (!isAwaited || cause.hash === refused) return;
    // Cleared when the cause or the stage changes or the screen goes away, so that an answer about
    // an earlier cause lets nobody in.
    let isCurrent = true;
    evaluatePartnerships(memberId)
      .then((partnerships) => isNonSupporter(dispatch, cause, partnerships))
      .then((isStopped) => {
        if (isCurrent && !isStopped) enterNow();
      });
    return () => {
      isCurrent = false;
    };
  }, [isAwaited, cause, refused, memberId, dispatch]);
}

/**
 * The first three follow one another, and "leaving" can be reached from each of them.
 */
type Stage = 'explaining' | 'changing' | 'changed' | 'leaving';

type NonSupporterChangeScreenProps = { navigation: StackNavigationProp<ParamListBase> };

/**
 * Where a partner edition sends a member who supports none of its causes: they change to its own
 * cause, or go back and are signed out.
 */
export function NonSupporterChangeScreen({ navigation }: NonSupporterChangeScreenProps) {
  const dispatch = useAppDispatch();
  const { pageMargin } = useLayout();
  const cause = useAppSelector((state) => state.appState.cause);
  const deepLink = useAppSelector((state) => state.appState.initialDeepLinkState);
  const [stage, setStage] = useState<Stage>('explaining');
  // A ref, because it has to hold at once: a second press can come before React has rendered the
  // new stage, and would still see the old state.
  const isLeaving = useRef(false);

  useScreenDisplayedEvent('coBrandNonSupporter');

  // The ref is set before anything else, so one departure is recorded and one logout dispatched
  // however often back is pressed.
  const goBack = useCallback(() => {
    if (isLeaving.current) return;
    isLeaving.current = true;
    Analytics.coBrandNonSupporter('clickedBack');
    setStage('leaving');
    dispatch(logout());
  }, [dispatch]);

  useEffect(() => {
    const listening = systemBack.onBackPress(() => {
      goBack();
      // Claims the press, so the system's own way back does not run as well.
      return true;
    });
    return () => listening.remove();
  }, [goBack]);

  // A layout effect, so that the header changes before the new stage is painted. The header
  // belongs to the explanation; the success message brings its own way back.
  useLayoutEffect(() => {
    navigation.setOptions({
      ...globalHeaderOptions(HeaderType.WHITE),
      headerShown: stage === 'explaining',
      headerLeft: () => (
        <BackButton testID="Back" showLabel onPress={goBack} style={{ marginStart: pageMargin }} />
      ),
    });
  }, [goBack, navigation, stage, pageMargin]);

  // Runs after the new cause is in the store, so the success stage finds its logo there.
  const complete = () => {
    Analytics.coBrandNonSupporter('displayedChangeCauseSuccess');
    // The answer may come while the member is being signed out.
    if (!isLeaving.current) setStage('changed');
  };

  const enter = () => {
    // They came with the rates for the former cause.
    dispatch(renewFavourites(cause.isRegisteredCharity)).catch(() => {});
    // A link that the app was opened with takes precedence and leads to its screen. Otherwise the
    // new navigation state lets the member in. In both cases a failed renewal of the favourites is
    // ignored and does not hold up the entry.
    const { screen, param } = deepLink;
    if (screen) {
      navigateToOverride(screen, param, dispatch, beginEntry());
      return;
    }
    const entered = { appIsLoading: false, isNonSupporter: false };
    dispatch(setInitialNavigationState({ ...entered, pushNotificationPermission: true }));
  };
  // Awaited during the explanation alone. The progress stage changes the cause in the store as
  // well, and were this still listening, it could take the member into the app past the message of
  // success.
  useChangeElsewhere(stage === 'explaining', enter);

  switch (stage) {
    case 'explaining':
      return <NonSupporterExplanation onConfirm={() => setStage('changing')} />;
    case 'changing':
      return <ChangeCauseProgress onPressBack={goBack} onComplete={complete} />;
    case 'changed':
      return (
        <CauseChangedModal
          modalVisible
          headerText={ModalStrings.successHeaderText}
          causeName={AppConfig.defaultCauseName}
          descriptionText={ModalStrings.successDescriptionText}
          buttonText={ModalStrings.continue}
          headerImage={CHANGE_CAUSE_HERO}
          causeLogo={cause.logoHttps}
          onContinuePress={() => {
            Analytics.coBrandNonSupporter('clickedChangeCauseSuccessContinue');
            enter();
          }}
          onBackPress={goBack}
        />
      );
    case 'leaving':
      return <FullScreenSpinner />;
  }
}
