export * from './scale';
export { TokenThemes } from './tokenThemes';
