/*
 * Loads a content entry for a reference, picks the video id out of its first block that has a
 * video, and reports a failure before passing it on to `useLoaded`.
 */
import { ifLoaded } from '@/components/loading/Loaded';
import { useLoaded } from '@/components/loading/useLoaded';
import { reportFailure } from '@/core/analytics/reportFailure';
import { ContentCacheClient, type ModularTemplateEntry } from '@/core/api/ContentCacheClient';

type Video = { embedId?: string };

/** The id of the video of a content entry. A page does without it until it is there. */
export function useHowToVideo(reference: string, isIOSImproveDRTrayExperiment: boolean) {
  const video = useLoaded(async (id) => {
    try {
      const { modularBlocks } =
        await ContentCacheClient.getContentByTypeAndId<ModularTemplateEntry>(
          'mobile_app_modular_template',
          id,
        );
      const block = modularBlocks.find((candidate) => candidate.video);
      // Without a video block, or with an empty video list, this line throws on purpose of the
      // `catch` below, which treats odd content like a failed request.
      const [{ embedId }] = block!.video.video as Video[];
      return embedId;
    } catch (error) {
      reportFailure('Error fetching Donation Reminder screen MoreInfoTab video', error, {
        isIOSImproveDRTrayExperiment,
      });
      // Thrown again so that `useLoaded` sees a failure and not a loaded value of undefined.
      throw error;
    }
  }, reference);
  return ifLoaded(video);
}
