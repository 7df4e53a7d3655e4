export { searchForCause } from './searchForCause';
