/** What full stamp cards can win: the draw is on the first of the next month. */
const PRIZES = [
  ['First prize', 'A £1,000 donation for your cause', 'prize-1.png'],
  ['Second prize', 'A £250 donation for your cause', 'prize-2.png'],
  ['Third prize', 'A £100 donation for your cause', 'prize-3.png'],
];

/**
 * Date.UTC carries month 12 over into January, so 15 December 2024 gives "2025-01-01". Working in
 * UTC throughout keeps the machine's time zone from moving the day. On the first of a month the
 * answer is already the first of the following one.
 */
const nextDraw = (today) =>
  new Date(Date.UTC(today.getUTCFullYear(), today.getUTCMonth() + 1, 1)).toISOString().slice(0, 10);

/**
 * The clock is read once per call, so the date stays as it was when this content was built.
 */
export const createPrizeDraw = ({ site, now }) => ({
  prize_draw_info: {
    'prize-draw-info-premium-stampcards-page': {
      uid: 'prize-draw',
      titleText: 'Win £1,000 for your cause',
      datePrefixText: 'Next prize draw:',
      date: nextDraw(now()),
      paragraphText: 'Fill a Stamp card to take part.',
      cards: [
        {
          cards: PRIZES.map(([cardTitle, subTitle, picture], index) => ({
            uid: `prize-${index + 1}`,
            cardTitle,
            subTitle: `<p>${subTitle}</p>`,
            backgroundMedia: {
              backgroundImage: { file: { url: `${site}/assets/quillbury/${picture}` } },
            },
          })),
        },
      ],
    },
  },
});
