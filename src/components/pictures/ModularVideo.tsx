import { View } from 'react-native';

import { AppConfig } from '@/core/config/AppConfig';
import { WebView } from '@/platform/webView';
import { ModularTemplateStrings } from '@/strings/content';

type ModularVideoProps = {
  /** The video's id at the player. */
  data: { embedId?: string | null };
  platform: { width: number };
  autoPlay?: boolean;
  fullScreen?: boolean;
};

/** The player gives its page for computers to this one, which has no links out of the video. */
const USER_AGENT =
  'Mozilla/5.0 (Macintosh; Intel Mac OS X 10_14_6) AppleWebKit/537.36 (KHTML, like Gecko) ' +
  'Chrome/77.0.3865.90 Safari/537.36';

const ASPECT_RATIO = 16 / 9;

function playerPage(embedId: string, autoPlay: boolean): string {
  const query =
    `autoplay=${autoPlay ? 1 : 0}` + '&playsinline=1&modestbranding=1&controls=0&fs=0&fullscreen=0';
  const address = `${AppConfig.videoPlayerBase}${encodeURIComponent(embedId)}?${query}`;
  return (
    '<body style="margin:0;padding:0">' +
    `<iframe title="${ModularTemplateStrings.video}" src="${address.replace(/&/g, '&amp;')}" allow="autoplay" frameborder="0" ` +
    'style="position:absolute;border:0;width:100%;height:100%"></iframe></body>'
  );
}

/** An embedded video, as wide as it is told and 16:9. */
export function ModularVideo({
  data,
  platform,
  autoPlay = false,
  fullScreen = true,
}: ModularVideoProps) {
  if (!data.embedId) return null;
  return (
    // A web view fills the box it is in.
    <View
      style={{ width: platform.width, maxWidth: '100%', height: platform.width / ASPECT_RATIO }}
    >
      <WebView
        testID="VideoWebView"
        accessibilityLabel={ModularTemplateStrings.video}
        // The player refuses to play on a page without an address.
        source={{ html: playerPage(data.embedId, autoPlay), baseUrl: AppConfig.mainWebsiteUrl }}
        userAgent={USER_AGENT}
        mediaPlaybackRequiresUserAction={!autoPlay}
        allowsInlineMediaPlayback={!fullScreen}
      />
    </View>
  );
}
