/*
 * Accepts WebSocket upgrades and passes messages on to channels. `open` has to register a path
 * before `accept` can serve it; the greeting found there then calls `join`, and `send` reaches
 * whoever is in the channel at that moment.
 */
import type { IncomingMessage } from 'node:http';
import type { Duplex } from 'node:stream';
import { type WebSocket, WebSocketServer } from 'ws';
import { Refusal } from './refusal';

/**
 * Lies in the range 4000 to 4999, which WebSocket leaves to applications.
 */
const NOT_ADMITTED = 4401;
/**
 * In bytes, 1,048,576. `ws` closes a connection that sends a larger message.
 */
const LARGEST_MESSAGE = 1024 ** 2;

type Greeting = (socket: WebSocket, address: URL) => void;

/** Carries messages between browser windows: sockets join channels, and what is sent to a channel reaches them all. */
export class Hub {
  readonly #server = new WebSocketServer({ noServer: true, maxPayload: LARGEST_MESSAGE });
  readonly #greetings = new Map<string, Greeting>();
  readonly #channels = new Map<string, Set<WebSocket>>();

  /** Opens a WebSocket address under /api. `greet` decides which channels the newcomer joins, or throws. */
  open(path: string, greet: Greeting) {
    this.#greetings.set(path, greet);
  }

  join(channel: string, socket: WebSocket) {
    const members = this.#channels.get(channel) ?? new Set();
    this.#channels.set(channel, members.add(socket));
    // Without this, `send` would go on writing to closed sockets.
    socket.once('close', () => members.delete(socket));
  }

  send(channel: string, message: unknown) {
    // Serialised once for all members. A channel that nobody has joined is skipped silently.
    const text = JSON.stringify(message);
    for (const socket of this.#channels.get(channel) ?? []) socket.send(text);
  }

  accept(request: IncomingMessage, connection: Duplex, head: Buffer) {
    const address = new URL(request.url ?? '/', 'http://sandbox');
    // `/api/live?x=1` looks up `/live`: the query is not part of the path, but reaches the
    // greeting through `address`.
    const greet = this.#greetings.get(address.pathname.replace(/^\/api/, ''));
    if (!greet) return connection.end('HTTP/1.1 404 Not Found\r\n\r\n');
    this.#server.handleUpgrade(request, connection, head, (socket) => {
      // An "error" event without a listener would be thrown and could end the process.
      socket.on('error', () => socket.terminate());
      try {
        greet(socket, address);
      } catch (error) {
        // A refusal is an expected answer, so only other errors are logged. The socket is closed
        // either way.
        if (!(error instanceof Refusal)) console.error(error);
        socket.close(NOT_ADMITTED);
      }
    });
  }

  close() {
    for (const socket of this.#server.clients) socket.terminate();
  }
}
