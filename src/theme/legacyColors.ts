/** The palette of the first app design, still used by the root theme and the upgrade screen. */
export const legacyColors = {
  primary: '#00bebe',
  secondary: '#ff007d',
  text_primary: '#515e67',
  text_light: '#fff',
  background: '#fff',
  page_background: '#f0f0f0',
  row_border: '#dadada',
  remove_icon: '#ea4f3d',
};
