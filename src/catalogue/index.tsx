import { storage } from '@/platform/storage';

import { view } from './view';

/** Shows every shared component by itself, in place of the app. */
export function CatalogueRoot() {
  const UI = view.getUI({ storage });
  return <UI />;
}
