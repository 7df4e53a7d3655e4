/** The sandbox in a process of its own, which says where it is and ends with its parent. */
import { startSandbox } from '../../sandbox/server.mjs';

const { site } = await startSandbox({ port: 0 });
console.log(site);
process.stdin.on('end', () => process.exit()).resume();
