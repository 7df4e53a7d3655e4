/** The widest that the playback's texts and controls are drawn. */
export const COLUMN_WIDTH = 480;

/** Of the row of controls below the status bar. */
export const CLOSE_BUTTON_HEIGHT = 48;

/** Across the circle that the pages are shown in. */
export const CIRCLE_SIZE = 506;
