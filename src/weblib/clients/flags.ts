import { FlagrHelper } from '../../core/flags/flagClient';
import { request } from './http';

// The app's own way to send is missing on a server.
FlagrHelper.configureFlagr({
  post: (url, body) =>
    request({
      url,
      method: 'POST',
      headers: { 'Content-Type': 'application/json' },
      body: JSON.stringify(body),
    }),
});

export { FlagrHelper };
