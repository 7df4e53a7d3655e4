import { createServer } from 'node:http';

/** An answer that is not simply JSON with status 200. */
export class Reply {
  constructor(status, body, headers = {}) {
    Object.assign(this, { status, body, headers });
  }
}

export const html = (body, status = 200) =>
  new Reply(status, body, { 'Content-Type': 'text/html; charset=utf-8' });

/** A text for a web page. */
export const escape = (text) =>
  String(text ?? '').replace(/[&<>"]/g, (sign) => `&#${sign.charCodeAt(0)};`);

const STATUS_TEXTS = {
  400: 'Bad Request',
  401: 'Unauthorized',
  403: 'Forbidden',
  404: 'Not Found',
  409: 'Conflict',
  500: 'Internal Server Error',
  503: 'Service Unavailable',
};

let requestNumber = 0;
const nextRequestId = () => `r${++requestNumber}`;

/** The envelope in which the main API and its neighbours answer. */
export const details = (fields) => ({ details: { ...fields, xRequestId: nextRequestId() } });

/** The part of a list that a request asks for. */
export const pageOf = (all, { page = '1', perPage = '20' }) =>
  all.slice((Number(page) - 1) * Number(perPage), Number(page) * Number(perPage));

export class ServiceError extends Error {
  constructor(status, message, detail = message) {
    super(message);
    this.reply = new Reply(status, {
      error: {
        code: status,
        status: STATUS_TEXTS[status] ?? 'Error',
        message,
        details: { message: detail, xRequestId: nextRequestId() },
      },
    });
  }
}

/** The routes, closed to requests that lack what the service wants in this header. */
export const withHeader = (name, wanted, routes) =>
  routes.map(([address, handler]) => [
    address,
    (call) => {
      if (call.headers[name.toLowerCase()] === wanted) return handler(call);
      throw new ServiceError(401, `${name} is missing or wrong`);
    },
  ]);

/** ["GET user/:id", handler] becomes a method, a pattern and the names of its parameters. */
function compile([address, handler]) {
  const [method, path] = address.split(' ');
  const names = [];
  const pattern = path
    .replace(/[.*+?^${}()|[\]\\]/g, '\\$&')
    .replace(/:(\w+)(\\\*)?/g, (_, name, rest) => {
      names.push(name);
      return rest ? '(.+)' : '([^/]+)';
    });
  return { method, pattern: new RegExp(`^${pattern}$`), names, handler };
}

export function createRouter(mounts) {
  const services = Object.entries(mounts)
    .map(([prefix, { name, routes }]) => ({ prefix, name, routes: routes.map(compile) }))
    // The web site is mounted at the root and takes what no other service wants.
    .sort((one, other) => other.prefix.length - one.prefix.length);

  return (method, pathname) => {
    const service = services.find(({ prefix }) => pathname.startsWith(prefix));
    if (!service) return undefined;
    const path = pathname.slice(service.prefix.length).replace(/^\/+/, '');
    for (const route of service.routes) {
      const match = route.method === method && route.pattern.exec(path);
      if (match) {
        const params = Object.fromEntries(
          route.names.map((name, index) => [name, decodeURIComponent(match[index + 1])]),
        );
        return { service: service.name, handler: route.handler, params };
      }
    }
    return { service: service.name, params: {} };
  };
}

async function readBody(request) {
  const chunks = [];
  for await (const chunk of request) chunks.push(chunk);
  const text = Buffer.concat(chunks).toString('utf8');
  if (!text) return undefined;
  try {
    return JSON.parse(text);
  } catch {
    return text;
  }
}

const CORS = {
  'Access-Control-Allow-Origin': '*',
  'Access-Control-Allow-Methods': 'GET, POST, PUT, DELETE, OPTIONS',
  'Access-Control-Max-Age': '86400',
};

function send(response, result) {
  const reply =
    result instanceof Reply ? result : new Reply(200, result === undefined ? {} : result);
  const isJson = !reply.headers['Content-Type'];
  response.writeHead(reply.status, {
    ...CORS,
    'Cache-Control': 'no-store',
    'Content-Type': 'application/json; charset=utf-8',
    ...reply.headers,
  });
  response.end(isJson ? JSON.stringify(reply.body) : reply.body);
}

/**
 * Serves `route` on loopback. `faults(request)` may delay the answer, refuse it, or tell that the
 * connection breaks: "away" before the service has done anything, "lost" after it.
 * Every request is passed to `record` once it has been answered.
 */
export function serve({ port, route, context, faults, record }) {
  const server = createServer(async (request, response) => {
    if (request.method === 'OPTIONS') {
      const wanted = request.headers['access-control-request-headers'] ?? '*';
      response.writeHead(204, { ...CORS, 'Access-Control-Allow-Headers': wanted });
      response.end();
      return;
    }
    const url = new URL(request.url, 'http://127.0.0.1');
    const found = route(request.method, url.pathname);
    const call = {
      at: new Date().toISOString(),
      service: found?.service ?? 'none',
      method: request.method,
      path: url.pathname + url.search,
      headers: request.headers,
      body: await readBody(request),
    };
    let result;
    let fault;
    try {
      fault = await faults(call);
      if (fault !== 'away') {
        if (!found?.handler) throw new ServiceError(404, `There is nothing at ${url.pathname}`);
        result = await found.handler({
          ...context,
          ...call,
          params: found.params,
          query: Object.fromEntries(url.searchParams),
        });
      }
    } catch (error) {
      result = error.reply ?? new ServiceError(500, String(error?.stack ?? error)).reply;
    }
    if (fault) {
      record({ ...call, status: 0 });
      response.destroy();
      return;
    }
    record({ ...call, status: result instanceof Reply ? result.status : 200 });
    send(response, result);
  });

  return new Promise((resolve, reject) => {
    server.once('error', reject);
    server.listen(port, '127.0.0.1', () => resolve(server));
  });
}
