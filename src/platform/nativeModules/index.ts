import { NativeEventEmitter, NativeModules } from 'react-native';

import { standIns } from './standIns';
import type { OwnNativeModules, PushEventSource } from './types';

export type * from './types';

/** The modules are supplied apart from this project, so a build may lack any of them. */
const { QuillburyBridge, Bridge, PushNotificationEventBridgeManager } = NativeModules;

export const nativeModules: OwnNativeModules = {
  QuillburyBridge: QuillburyBridge ?? standIns.QuillburyBridge,
  Bridge: Bridge ?? standIns.Bridge,
  PushNotificationEventBridgeManager: PushNotificationEventBridgeManager
    ? (new NativeEventEmitter(PushNotificationEventBridgeManager) as PushEventSource)
    : standIns.PushNotificationEventBridgeManager,
};
