/** Heights of the wizard's parts. */
export const HEADER_MOBILE_HEIGHT = 112;
export const HEADER_TABLET_HEIGHT = 160;
export const CLOSE_BUTTON_HEIGHT = 48;
