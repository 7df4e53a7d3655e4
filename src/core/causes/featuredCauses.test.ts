/*
 * Runs the featured causes thunk against a faked service and a fresh store, then looks at the
 * resulting state. The fake serves the list of causes a and b, and answers for each cause only if
 * the test supplied its details.
 */
import { fakeService } from '../http/testing';
import { setupStore } from '../store';
import { getFeaturedCausesData } from './featuredCauses';

const listed = (cause_hash: string) => ({
  cause_name: `Cause ${cause_hash}`,
  cause_hash,
  cause_logo: { uid: 'l', filename: 'a logo.png' },
  cause_image: null,
});

const load = async (causes: Record<string, object>) => {
  fakeService(({ url }) => {
    if (url.includes('mobile_app_featured_cause_list')) {
      const entry = { featured_causes: ['a', 'b'].map(listed) };
      return { Items: [{ payload: { S: JSON.stringify({ entry }) } }] };
    }
    // Matches one-character hashes at the end of the address, which is why the causes are called a
    // and b.
    const hash = /cause\/(\w)$/.exec(url)?.[1];
    if (!hash) return {};
    return causes[hash] ? { details: { cause: causes[hash] } } : { status: 404, data: {} };
  });
  const store = setupStore();
  // A rejection is swallowed here so that the state left behind can still be examined.
  await store.dispatch(getFeaturedCausesData('SignUp')).catch(() => {});
  return store.getState();
};

test('featured causes carry their figures, in the order of the content', async () => {
  const { featuredCauses } = await load({
    a: { numberOfSupporters: 1234, donationTotal: 5.5 },
    b: { locations: { search: { formattedLocation: 'Leeds' } } },
  });
  expect(featuredCauses).toMatchObject({
    contentLoading: false,
    contentAvailable: true,
    content: [
      { name: 'Cause a', supporters: '1,234', amount: 5.5, image: null },
      { name: 'Cause b', supporters: '0', amount: 0, location: 'Leeds' },
    ],
  });
  expect(featuredCauses.content[0].logo).toMatch(/\/assets\/l\/a%20logo\.png$/);
});

test('featured causes are all there or none is', async () => {
  jest.spyOn(console, 'debug').mockImplementation(() => {});
  // With b answering 404, the good answer for a must not be shown alone.
  const { appState, featuredCauses } = await load({ a: {} });
  expect(featuredCauses).toMatchObject({ contentLoading: false, contentAvailable: false });
  expect(appState.initialNavigationState.fatalError).toBe(false);
});
