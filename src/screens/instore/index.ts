export { InStorePage } from './InStorePage';
