/*
 * Fetches the feature flags through the base client; a refusal, a failed request and an unreadable
 * body all give undefined.
 */
import { Baseclient } from './Baseclient';

export class ApiV3Client extends Baseclient {
  /** Nothing when they cannot be had. */
  async fetchFeatureFlags(): Promise<Record<string, boolean> | undefined> {
    try {
      const response = await this.get({ path: '/feature-toggles' });
      return response.ok ? (await response.json()).details.flags : undefined;
    } catch {
      return undefined;
    }
  }
}
