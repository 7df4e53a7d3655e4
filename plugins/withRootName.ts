/*
 * Makes both native hosts start the component called `name`, and hands an iPhone's component its
 * launch data. It chains three mods, each wrapping the config that the one before returned; two
 * edit source text through `replaceIn`, the last changes the parsed Info.plist. The iOS edits need
 * one another: Info.plist names a class whose Swift source the app delegate edit puts in.
 */
import {
  withAppDelegate,
  withInfoPlist,
  withMainActivity,
  type ConfigPlugin,
} from 'expo/config-plugins';

import { replaceIn } from './edits.mjs';

type SceneManifest = {
  UISceneConfigurations: {
    UIWindowSceneSessionRoleApplication: { UISceneDelegateClassName: string }[];
  };
};

const WINDOW = '  var window: UIWindow?\n';

const SCENE = `
/// iOS tells the app's window alone how the app was launched.
@objc(SceneDelegate)
class SceneDelegate: ExpoAppSceneDelegate {
  override func scene(
    _ scene: UIScene,
    willConnectTo session: UISceneSession,
    options: UIScene.ConnectionOptions
  ) {
    super.scene(scene, willConnectTo: session, options: options)
    let links = options.urlContexts.map { $0.url } + options.userActivities.compactMap { $0.webpageURL }
    var launchOptions: [String: Any] = [:]
    launchOptions["UIApplicationLaunchOptionsURLKey"] = links.first?.absoluteString
    launchOptions["UIApplicationLaunchOptionsRemoteNotificationKey"] =
      options.notificationResponse?.notification.request.content.userInfo
    // In time: the root component isn't drawn before this method ends.
    let rootView = window?.rootViewController?.view as? RCTSurfaceHostingProxyRootView
    rootView?.appProperties = ["launchOptions": launchOptions]
  }
}
`;

/**
 * The hosts of a fresh native project start "main"; ours start the component that index.ts names.
 * An iPhone's also tells it how it was launched.
 */
const withRootName: ConfigPlugin<string> = (config, name) => {
  config = withMainActivity(config, (activity) => {
    const call = 'getMainComponentName(): String = ';
    replaceIn(activity.modResults, `${call}"main"`, `${call}"${name}"`);
    return activity;
  });
  config = withAppDelegate(config, (delegate) => {
    const file = delegate.modResults;
    // The anchor is written back after the new property, because the replacement takes its place.
    // With the name "shop" the class gains `let reactNativeFactoryModuleName = "shop"` just above
    // `window`.
    replaceIn(file, WINDOW, `  let reactNativeFactoryModuleName = "${name}"\n${WINDOW}`);
    replaceIn(file, '\nclass ReactNativeDelegate', `${SCENE}\nclass ReactNativeDelegate`);
    return delegate;
  });
  return withInfoPlist(config, (info) => {
    const manifest = info.modResults.UIApplicationSceneManifest as SceneManifest;
    // The cast checks nothing at run time, so the project must already have a scene manifest with
    // a window configuration; the first one is changed.
    const [scene] = manifest.UISceneConfigurations.UIWindowSceneSessionRoleApplication;
    scene.UISceneDelegateClassName = 'SceneDelegate';
    return info;
  });
};

export default withRootName;
