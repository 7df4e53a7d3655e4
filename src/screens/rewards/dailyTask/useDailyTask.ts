/*
 * Loads the daily task for the current day and returns the load for the caller to draw. The kind
 * of the loaded task then drives two effects. One asks for the task again when focus, a setting or
 * the favourites change, the other reports to analytics what is on show.
 */
import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent, useState } from 'react';
import { useStore } from 'react-redux';

import { ifLoaded } from '@/components/loading/Loaded';
import { useLoaded } from '@/components/loading/useLoaded';
import { useOnView } from '@/components/loading/useOnView';
import { Analytics } from '@/core/analytics/Analytics';
import type { EventName } from '@/core/analytics/events';
import { useAppSelector, type RootState } from '@/core/store';

import { DailyTaskType, makeDailyTaskLoader } from './dailyTask';

const { EnableDR, EnablePushNotifications, AddFavourites } = DailyTaskType;

/** Of the kinds of task that end once the member has done them. */
const DISPLAYED_EVENTS = new Map<string | undefined, EventName>([
  [EnableDR, 'streaksDailyTaskEnableDRDisplayed'],
  [EnablePushNotifications, 'streaksDailyTaskEnablePushDisplayed'],
  [AddFavourites, 'streaksDailyTaskFavouritesDisplayed'],
]);

/**
 * Local day without the time, so coming back on the same day sets an equal string and causes no
 * new render.
 */
const today = () => new Date().toDateString();

/** The member may do the task elsewhere: whatever can end it has it checked again. */
export function useDailyTask() {
  // The store itself, so that the loader reads the state at the moment it runs.
  const store = useStore<RootState>();
  const isReminderOn = useAppSelector((state) => state.appState.DREnabled);
  const pushPermission = useAppSelector((state) => state.appState.pushNotificationPermission);
  const hasFavourites = useAppSelector((state) => state.userFavourites.length > 0);
  const isFocused = useIsFocused();
  // React calls the function once, so one loader serves this component for as long as it is
  // mounted.
  const [load] = useState(makeDailyTaskLoader);
  const [day, setDay] = useState(today);
  useOnView(() => setDay(today()));
  const task = useLoaded(() => load(store.getState()), day);

  const shown = ifLoaded(task);
  const kind = shown?.entry?.dailyTask;
  const isFallback = shown?.fallback !== undefined;

  // Calls the latest reload without making it a dependency, which could run the effect again
  // whenever the function changes.
  const recheck = useEffectEvent(task.reload);
  useEffect(() => {
    // The two settings and the favourites are not read here. They stand in the dependencies only
    // to trigger the check, and kinds outside the map skip it.
    if (isFocused && DISPLAYED_EVENTS.has(kind)) recheck();
  }, [kind, isFocused, isReminderOn, pushPermission, hasFavourites]);

  useEffect(() => {
    // A fallback goes before the kind. Since both dependencies are plain values, a new task object
    // of the same kind is not reported again.
    const event = isFallback ? 'streaksDailyTaskRetailerDisplayed' : DISPLAYED_EVENTS.get(kind);
    if (event) Analytics.experimentAction(event);
  }, [kind, isFallback]);

  return task;
}
