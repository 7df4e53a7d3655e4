import ExpoModulesCore
import WebKit

/// An iPhone's web views keep cookies of their own, which React Native doesn't reach.
public final class WebCookiesModule: Module {
  public func definition() -> ModuleDefinition {
    Name("WebCookies")

    AsyncFunction("clear") { () async in
      await WKWebsiteDataStore.default().removeData(
        ofTypes: [WKWebsiteDataTypeCookies],
        modifiedSince: .distantPast)
    }
  }
}
