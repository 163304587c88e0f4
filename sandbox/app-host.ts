import { createReadStream, existsSync, statSync } from 'node:fs';
import { request as forward, type IncomingMessage, type ServerResponse } from 'node:http';
import { connect } from 'node:net';
import { extname, join, normalize } from 'node:path';
import { type Duplex, pipeline } from 'node:stream';
import { WebSocketServer } from 'ws';
import { isLocalRequest } from './this-machine';

/** Serves the app itself: everything that is not under /api, /site or /media. */
export interface AppHost {
  serve(request: IncomingMessage, response: ServerResponse): void;
  upgrade(request: IncomingMessage, connection: Duplex, head: Buffer): void;
}

const refuseUpgrade: AppHost['upgrade'] = (_request, connection) =>
  void connection.end('HTTP/1.1 404 Not Found\r\n\r\n');

/** For those who only ask the server. */
export const NO_APP: AppHost = {
  serve: (_request, response) => void response.writeHead(404).end(),
  upgrade: refuseUpgrade,
};

const TYPES: Record<string, string> = {
  '.html': 'text/html; charset=utf-8',
  '.js': 'text/javascript; charset=utf-8',
  '.json': 'application/json',
  '.css': 'text/css; charset=utf-8',
  '.map': 'application/json',
  '.svg': 'image/svg+xml',
  '.webp': 'image/webp',
  '.png': 'image/png',
  '.jpg': 'image/jpeg',
  '.ico': 'image/x-icon',
  '.woff2': 'font/woff2',
  '.ttf': 'font/ttf',
  '.wasm': 'application/wasm',
};

/** The exported browser build. An address that names no file is a route of the app. */
export function buildHost(folder: string): AppHost {
  return {
    serve(request, response) {
      const path = readPath(request.url);
      if (!path) return void response.writeHead(400).end();
      const wanted = join(folder, path);
      const isFile = existsSync(wanted) && statSync(wanted).isFile();
      if (!isFile && extname(path)) return void response.writeHead(404).end();
      const file = isFile ? wanted : join(folder, 'index.html');
      response.writeHead(200, {
        'content-type': TYPES[extname(file)] ?? 'application/octet-stream',
        'cache-control': path.startsWith('/_expo/') ? 'max-age=31536000, immutable' : 'no-cache',
      });
      // A plain pipe would leave the file open when the visitor goes, and throw when it can't be read.
      pipeline(createReadStream(file), response, () => {});
    },
    upgrade: refuseUpgrade,
  };
}

/** Without steps that lead out of the folder. An address that isn't well written gives nothing. */
function readPath(url = '/'): string | null {
  try {
    return normalize(decodeURIComponent(new URL(url, 'http://app').pathname));
  } catch {
    return null;
  }
}

/**
 * A running Metro server. With `live`, the page reloads as files are saved; without it the page's development
 * sockets are taken and never spoken to, so that nothing changes under a test. Metro opens files in the developer's
 * editor and trusts whoever gets through here, so nobody else does.
 */
export function metroHost(address: string, live: boolean): AppHost {
  const metro = new URL(address);
  const silence = new WebSocketServer({ noServer: true });
  const headersFor = ({ headers: { origin: _, ...headers } }: IncomingMessage) => ({
    ...headers,
    host: metro.host,
  });
  return {
    serve(request, response) {
      if (!isLocalRequest(request)) return void response.writeHead(403).end();
      const onward = forward(
        {
          host: metro.hostname,
          port: metro.port,
          path: request.url,
          method: request.method,
          headers: headersFor(request),
        },
        (answer) => {
          response.writeHead(answer.statusCode ?? 502, answer.headers);
          answer.pipe(response);
        },
      );
      onward.on('error', () => {
        if (!response.headersSent) response.writeHead(502, { 'content-type': 'text/plain' });
        response.end(`Metro does not answer at ${address}`);
      });
      response.on('close', () => onward.destroy());
      request.pipe(onward);
    },
    upgrade(request, connection, head) {
      if (!isLocalRequest(request)) return void connection.end('HTTP/1.1 403 Forbidden\r\n\r\n');
      if (!live) {
        return silence.handleUpgrade(request, connection, head, (socket) =>
          socket.on('error', () => socket.terminate()),
        );
      }
      const onward = connect(Number(metro.port), metro.hostname, () => {
        const headers = Object.entries({ ...headersFor(request), origin: metro.origin });
        onward.write(
          `GET ${request.url} HTTP/1.1\r\n${headers.map(([name, value]) => `${name}: ${value}\r\n`).join('')}\r\n`,
        );
        onward.write(head);
        onward.pipe(connection).pipe(onward);
      });
      onward.on('error', () => connection.destroy());
      connection.on('error', () => onward.destroy());
    },
  };
}
