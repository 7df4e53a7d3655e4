/*
 * Checks how a campaign is chosen by its reference and flattened for the store, using one fixture
 * of two campaigns for both tests.
 */
import { processCampaignSupportData } from './campaignSupport';

const file = (url: string) => ({ fileConnection: { edges: [{ node: { url } }] } });
/**
 * The first campaign has no connection to days at all. The second has an edge without a node, a
 * filled picture and a picture without edges, which exercises the fallbacks.
 */
const data = {
  all_campaign_support: {
    items: [
      { content_reference: 'winter' },
      {
        content_reference: 'egg-hunt',
        daily_campaign_paramsConnection: {
          edges: [
            { node: null },
            {
              node: {
                day_number: 1,
                hover_image: file('https://pictures.example/egg.png'),
                clicked_image: { fileConnection: { edges: [] } },
              },
            },
          ],
        },
      },
    ],
  },
};

test('the campaign of a reference is flattened, with its days', () => {
  // Two edges leave one day, because the null node is dropped. toMatchObject ignores fields not
  // named here, yet still compares the length of daily_params.
  expect(processCampaignSupportData(data, 'egg-hunt')).toMatchObject({
    content_reference: 'egg-hunt',
    event_name: '',
    daily_params: [
      {
        day_number: 1,
        hover_image_url: 'https://pictures.example/egg.png',
        clicked_image_url: '',
        retailer_hash: '',
      },
    ],
  });
});

test('without a reference the first campaign counts, with an unknown one none', () => {
  expect(processCampaignSupportData(data)?.content_reference).toBe('winter');
  expect(processCampaignSupportData(data, 'summer')).toBeUndefined();
  expect(processCampaignSupportData(undefined)).toBeUndefined();
});
