/** For offers without a picture of their own. Each is loaded when it is first needed. */
const PICTURES: (() => number)[] = [
  () => require('../../assets/images/campaignCards/option1.png'),
  () => require('../../assets/images/campaignCards/option2.png'),
  () => require('../../assets/images/campaignCards/option3.png'),
  () => require('../../assets/images/campaignCards/option4.png'),
  () => require('../../assets/images/campaignCards/option5.png'),
  () => require('../../assets/images/campaignCards/option6.png'),
  () => require('../../assets/images/campaignCards/option7.png'),
  () => require('../../assets/images/campaignCards/option8.png'),
  () => require('../../assets/images/campaignCards/option9.png'),
  () => require('../../assets/images/campaignCards/option10.png'),
  () => require('../../assets/images/campaignCards/option11.png'),
  () => require('../../assets/images/campaignCards/option12.png'),
  () => require('../../assets/images/campaignCards/option13.png'),
  () => require('../../assets/images/campaignCards/option14.png'),
  () => require('../../assets/images/campaignCards/option15.png'),
];

/**
 * Math.random stays below 1, so with 15 entries the index runs from 0 to 14; a draw of 0.99 gives
 * 14.85 and thus 14. The final call runs the chosen require alone. Each call draws anew, so a
 * caller that needs the same picture across renders must keep the result.
 */
export const pickFallbackPicture = () => PICTURES[Math.floor(Math.random() * PICTURES.length)]();
