/*
 * Plays the in-store login and the card service behind it. The login turns an ordinary session
 * into a token made of the member's id, and the card service finds the member by that token alone,
 * without looking at the session again. Cards are kept on the member, so a deleted card stays
 * deleted for later requests.
 */
import { ServiceError } from '../http.mjs';
import { memberOf } from './sessions.mjs';

export const instoreLogin = {
  name: 'in-store login',
  routes: [['POST auth', (call) => ({ userToken: { token: `instore-${memberOf(call).id}` } })]],
};

const SAMPLE_CARDS = [
  {
    id: 'c1',
    card_number: '************4242',
    expiry_month: 4,
    expiry_year: 2029,
    active: true,
    scheme: 'VISA',
  },
  {
    id: 'c2',
    card_number: '************0078',
    expiry_month: 11,
    expiry_year: 2028,
    active: false,
    scheme: 'MASTERCARD',
  },
];

/** The card-linked-offers service knows a member by the token that the in-store login gave. */
function ownerOf({ headers, world }) {
  // Compares the whole header, so the text has to be exactly what the login gave with "Bearer " in
  // front: member 12 sends "Bearer instore-12".
  const owner = world.members.find(({ id }) => headers.authorization === `Bearer instore-${id}`);
  if (!owner) throw new ServiceError(401, 'Unknown token');
  return owner;
}

function cardsOf(call) {
  const owner = ownerOf(call);
  // Each member gets an own copy of the list on first use; deleting from a shared list would take
  // the card from everybody.
  return (owner.paymentCards ??= [...SAMPLE_CARDS]);
}

const stores = ({ retailers }) => retailers.filter(({ id }) => id % 5 === 0).slice(0, 8);

export const instoreApi = {
  name: 'card-linked offers',
  routes: [
    ['GET card', (call) => cardsOf(call)],
    [
      'DELETE card/:id',
      (call) => {
        const own = cardsOf(call);
        const index = own.findIndex(({ id }) => id === call.params.id);
        if (index < 0) throw new ServiceError(404, 'Card not found');
        own.splice(index, 1);
        return {};
      },
    ],
    [
      'GET retailer',
      (call) => {
        // Called only for its 401, as the shops are the same for all members.
        ownerOf(call);
        return stores(call.world).map(({ id, name, logoUri }) => ({
          id,
          title: name,
          images: { logo: logoUri },
        }));
      },
    ],
    [
      'GET member-offers',
      (call) => {
        const { hasGaps, hasTextIds } = ownerOf(call);
        // The rate follows from the id: shop 10 gets 1 + 4 = 5 and shop 15 gets 1 + 3 = 4.
        const items = stores(call.world).map(({ id }) => ({
          trading_name_id: hasTextIds ? String(id) : id,
          highest_rebate_rate: { value: 1 + (id % 6) },
        }));
        return hasGaps ? {} : { _embedded: { items } };
      },
    ],
  ],
};
