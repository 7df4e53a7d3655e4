/*
 * Serves a folder over HTTP for as long as the caller keeps it open. A path with an extension is
 * read as a file and any other gets `index.html`, so `/account` opens the app while a missing
 * `/a.png` gives 404.
 */
import { createServer } from 'node:http';
import { readFile } from 'node:fs/promises';
import { extname, join, normalize } from 'node:path';
import { gzipSync } from 'node:zlib';

const TYPES = {
  '.css': 'text/css',
  '.gif': 'image/gif',
  '.html': 'text/html; charset=utf-8',
  '.ico': 'image/x-icon',
  '.js': 'text/javascript',
  '.json': 'application/json',
  '.png': 'image/png',
  '.ttf': 'font/ttf',
  '.wasm': 'application/wasm',
};

/** Serves a bundled app on loopback; every address that is no file is the app itself. */
export async function serveSite(folder, port = 0) {
  // Keeps each compressed file until the server closes, so later changes on disk aren't served.
  const zipped = new Map();
  const server = createServer(async (request, response) => {
    const path = normalize(decodeURIComponent(new URL(request.url, 'http://x').pathname));
    const isFile = extname(path) !== '';
    try {
      const file = join(folder, isFile ? path : 'index.html');
      if (!zipped.has(file)) zipped.set(file, gzipSync(await readFile(file), { level: 1 }));
      const type = TYPES[isFile ? extname(path) : '.html'] ?? 'application/octet-stream';
      response.writeHead(200, { 'Content-Type': type, 'Content-Encoding': 'gzip' });
      response.end(zipped.get(file));
    } catch {
      response.writeHead(404).end();
    }
  });
  // Port 0 lets the system choose, so the address is read only after listening has begun.
  await new Promise((resolve) => server.listen(port, '127.0.0.1', resolve));
  return {
    url: `http://localhost:${server.address().port}`,
    close: () => {
      // Ends kept-alive connections too, which would otherwise hold the server open.
      server.closeAllConnections();
      server.close();
    },
  };
}
