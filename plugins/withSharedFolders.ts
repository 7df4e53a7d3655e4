import { withDangerousMod, type ConfigPlugin } from 'expo/config-plugins';

import { writeXmlResource } from './edits.mjs';

const FOLDERS = `<paths>
  <cache-path name="cache" path="/" />
  <external-cache-path name="external_cache" path="/" />
</paths>
`;

/**
 * Takes the place of the share sheet's own list. A picture of the screen is kept in whichever cache
 * has more room, and that list lacks the one on the memory card.
 */
const withSharedFolders: ConfigPlugin = (config) =>
  withDangerousMod(config, [
    'android',
    (project) => {
      writeXmlResource(project.modRequest.platformProjectRoot, 'share_download_paths', FOLDERS);
      return project;
    },
  ]);

export default withSharedFolders;
