import { withMainActivity, type ConfigPlugin } from 'expo/config-plugins';

import { replaceIn } from './edits.mjs';

const START = `    super.onCreate(null)
  }
`;

const LINKS = `    // Reopened from the recent apps, or after the system had ended it.
    val isFromHistory = (intent.flags and Intent.FLAG_ACTIVITY_LAUNCHED_FROM_HISTORY) != 0
    if (isFromHistory || savedInstanceState != null) intent = Intent(Intent.ACTION_MAIN)
${START}
  override fun onNewIntent(intent: Intent) {
    // The app's script asks for it, if it isn't running yet.
    setIntent(intent)
    super.onNewIntent(intent)
  }
`;

/**
 * Android launches a reopened app with what had launched it before, and React Native takes the link
 * in it for a new one. If the member comes by another link, that one arrives only afterwards.
 */
const withNewLinksOnly: ConfigPlugin = (config) =>
  withMainActivity(config, (activity) => {
    const file = activity.modResults;
    replaceIn(
      file,
      'import android.os.Build\n',
      'import android.content.Intent\nimport android.os.Build\n',
    );
    replaceIn(file, START, LINKS);
    return activity;
  });

export default withNewLinksOnly;
