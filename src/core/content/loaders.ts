/** Content that is asked for when a screen needs it. */
import { Analytics } from '../analytics/Analytics';
import { Level } from '../analytics/tables';
import { httpClient } from '../api/httpClient';

/** The animation's own data, or null when it cannot be had. */
export async function getLottieAnimation(url: string): Promise<object | null> {
  try {
    return (await httpClient.get<object>(url)).data;
  } catch (err) {
    Analytics.monitoring(Level.Error, { message: 'Lottie Animation - failed to load', err });
    return null;
  }
}
