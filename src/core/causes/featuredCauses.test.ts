import { fakeService } from '../http/testing';
import { setupStore } from '../store';
import { getFeaturedCauses } from './featuredCauses';

const listed = (cause_hash: string) => ({
  cause_name: `Cause ${cause_hash}`,
  cause_hash,
  cause_image: { uid: 'l', filename: 'a picture.png' },
});

const load = async (causes: Record<string, object>) => {
  fakeService(({ url }) => {
    if (url.includes('mobile_app_featured_cause_list')) {
      const entry = { featured_causes: ['a', 'b'].map(listed) };
      return { Items: [{ payload: { S: JSON.stringify({ entry }) } }] };
    }
    const hash = /cause\/(\w)$/.exec(url)?.[1];
    if (!hash) return {};
    return causes[hash] ? { details: { cause: causes[hash] } } : { status: 404, data: {} };
  });
  return setupStore().dispatch(getFeaturedCauses('SignUp'));
};

test('featured causes carry their figures, in the order of the content', async () => {
  const featuredCauses = await load({
    a: { numberOfSupporters: 1234, donationTotal: 5.5 },
    b: { locations: { search: { formattedLocation: 'Leeds' } } },
  });
  expect(featuredCauses).toMatchObject([
    { name: 'Cause a', supporters: '1,234', amount: 5.5 },
    { name: 'Cause b', supporters: '0', amount: 0, location: 'Leeds' },
  ]);
  expect(featuredCauses[0].image).toMatch(/\/assets\/l\/a%20picture\.png$/);
});

test('featured causes are all there or none is', async () => {
  jest.spyOn(console, 'debug').mockImplementation(() => {});
  await expect(load({ a: {} })).rejects.toBeDefined();
});
