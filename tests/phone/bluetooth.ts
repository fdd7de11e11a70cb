/*
 * Imitates the phone's Bluetooth module over one WebSocket to the server's `/ble` path. Each
 * request carries an id, and the message that answers with this id calls the waiting callback; a
 * message with an event goes to that event's listeners instead. `start` must come first, because
 * scanning, opening, closing and writing all send through the socket that it opens.
 */
import { WebSocket } from 'ws';

type Work = (...values: any[]) => void;

/** The phone's Bluetooth, which finds the panels of the sandbox. A scan finds nothing while the location is off. */
export function bluetooth(server: string, run: (task: () => void) => void, location: { on: boolean }) {
  const listeners: Record<string, Set<Work>> = { find: new Set(), closed: new Set(), notice: new Set() };
  const waiting: Work[] = [];
  let socket: WebSocket | undefined;

  const listen = (event: string) => (listener: Work) => {
    listeners[event]?.add(listener);
    return { remove: () => listeners[event]?.delete(listener) };
  };
  // Listeners for a closed connection receive the id wrapped as `{ peripheral: id }`; the others
  // get the value as it came.
  const tell = (event: string, value: unknown) =>
    run(() =>
      listeners[event].forEach((listener) => listener(event === 'closed' ? { peripheral: value } : value)),
    );
  const ask = (operation: string, values: unknown[], answer: Work) => {
    // `push` returns the new length, so the id is the callback's index: 0 for the first request, 1
    // for the second. Entries stay in the list, which keeps later ids unique.
    const id = waiting.push(answer) - 1;
    socket!.send(JSON.stringify({ id, operation, values }));
  };
  const connect = (answer: Work) => {
    // Only the first `http` is replaced, so `https` turns into `wss`.
    socket = new WebSocket(`${server.replace('http', 'ws')}/ble`);
    socket.on('open', () => run(() => answer(null)));
    socket.on('message', (text) => {
      // A message without an error passes `null`, which the callbacks take as success.
      const { id, error = null, event, value } = JSON.parse(String(text));
      if (event) tell(event, value);
      else run(() => waiting[id](error));
    });
  };

  return {
    start: (_options: object, answer: Work) => connect(answer),
    checkState: (answer: Work) => answer('on'),
    scan: ({ serviceUUIDs }: { serviceUUIDs: string[] }, answer: Work) =>
      location.on ? ask('scan', serviceUUIDs, answer) : answer(null),
    stopScan: (answer: Work) => answer(null),
    connect: (id: string, _options: object, answer: Work) =>
      ask('open', [id], (error) => {
        answer(error);
        // After the error of a failed connection attempt, the phone also reports a disconnect.
        if (error) setImmediate(tell, 'closed', id);
      }),
    disconnect: (id: string, _force: boolean, answer: Work) => ask('close', [id], answer),
    retrieveServices: (_id: string, _services: string[], answer: Work) => answer(null, {}),
    startNotification: (_id: string, _service: string, _characteristic: string, answer: Work) => answer(null),
    requestMTU: (_id: string, size: number, answer: Work) => answer(null, size),
    writeWithoutResponse(
      id: string,
      service: string,
      characteristic: string,
      value: number[],
      ...rest: any[]
    ) {
      // The callback is the last argument, whatever optional ones stand before it.
      ask('write', [id, service, characteristic, value], rest.at(-1));
    },
    onDidUpdateState: listen('state'),
    onDiscoverPeripheral: listen('find'),
    onDisconnectPeripheral: listen('closed'),
    onDidUpdateValueForCharacteristic: listen('notice'),
  };
}
