import { cleanupAsync } from '@testing-library/react-native/pure';

// At once. The library's own waits for a turn, in which a busy machine catches up on timers and
// effects that the test had no need to wait for.
afterEach(cleanupAsync);
