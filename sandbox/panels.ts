/*
 * Simulates panels that a client drives through JSON requests over a WebSocket. Each request names
 * an operation, and its result or error returns under the same id, while `find`, `notice` and
 * `closed` events are pushed separately. A command arrives enciphered through `write`, is logged
 * and carried out by `obey`, and is answered by `reply` as a notice. Queued mishaps bend this path
 * at the connection, at a command or at the later online report. A panel's `client` decides who
 * may write to it, who gets its notices and whether a scan lists it.
 */
import type { WebSocket } from 'ws';

import { decipher, encipher } from './cipher';

type Command = { cmd: string } & Record<string, string>;

type Panel = {
  id: string;
  name: string;
  /** The Bluetooth service that the panel advertises. */
  service: string;
  commands: Command[];
  /** While a client is connected, a scan doesn't find the panel. */
  client?: WebSocket;
  /** A report from a time when no client was connected. The next client gets it. */
  pendingReport?: () => void;
};

/** A fault that happens once, at the next command `cmd`. "connect" and "DeviceOnline" count as commands here. */
export type Mishap = { cmd: string; act: 'refuse' | 'silent' | 'twice' | 'drop' };

const notifyCharacteristic = 'c298e090-71a7-421e-a2c5-0f99c5489c99';
const networks = ['Yakamoz Ofis', 'Yakamoz Misafir', 'Komşu Kafe'];

const panel = (name: string, service: string): Panel => ({ id: `id-${name}`, name, service, commands: [] });

/**
 * Builds new objects on each call, so the connections and command logs of one `createPanels` never
 * leak into another.
 */
const panelsNearby = () => [
  panel('OS4-10417', 'd0db3208-e5a2-4d9b-9119-06371afc72d5'),
  panel('OS4-10418', 'd0db3208-e5a2-4d9b-9119-06371afc72d5'),
  panel('', 'd0db3208-e5a2-4d9b-9119-06371afc72d5'),
  panel('OS2-20233', '8cadeb76-dce4-4716-9f20-fd91c28cbb7a'),
  panel('OSX-30871', '73fa7970-132a-4b26-af11-84302cc06baf'),
];

/** After these commands the panel joins its network, and reports that it is online. */
const joinCommands = ['SetWifi', 'SetDHCP', 'SetStaticIP'];

/** Simulated smart panels in Bluetooth range, for the browser build and the phone tests, which have no Bluetooth. */
export function createPanels() {
  const panels = panelsNearby();
  const mishaps: Mishap[] = [];

  // Without a socket the message is dropped silently, so callers needn't check whether a panel
  // still has a client.
  const tell = (socket: WebSocket | undefined, message: object) => socket?.send(JSON.stringify(message));
  const notify = ({ id, client }: Panel, text: string) => {
    const value = { peripheral: id, characteristic: notifyCharacteristic, value: [...Buffer.from(text)] };
    tell(client, { event: 'notice', value });
  };
  // The event goes out before `client` is cleared, because it is addressed through that field.
  const release = (panel: Panel) => {
    tell(panel.client, { event: 'closed', value: panel.id });
    panel.client = undefined;
  };

  // Takes the first matching mishap out of the queue. Two entries for the same command therefore
  // hit its next two occurrences, one each.
  function mishapAt(name: string) {
    const at = mishaps.findIndex(({ cmd }) => cmd === name);
    return at < 0 ? undefined : mishaps.splice(at, 1)[0].act;
  }

  // Returns the mishap so that `obey` can tell a refusal from an accepted command. The default
  // `results` holds one undefined value, which still yields one notice, without a `result` member.
  // With "twice", the results a, b go out as a, b, a, b.
  function reply(
    panel: Panel,
    cmd: string,
    accepted: boolean,
    results: (string | undefined)[] = [undefined],
  ) {
    const act = mishapAt(cmd);
    if (act === 'drop') release(panel);
    if (act === 'drop' || act === 'silent') return act;
    const status = accepted && act !== 'refuse' ? 1 : 0;
    for (const result of act === 'twice' ? [...results, ...results] : results)
      notify(panel, encipher(JSON.stringify({ cmd, status, result })));
    return act;
  }

  function obey(panel: Panel, command: Command) {
    const { cmd, name, password } = command;
    panel.commands.push(command);
    // The password is read from the log instead of being stored. Until one has been set this is
    // undefined, which no password string matches.
    const code = panel.commands.findLast((each) => each.cmd === 'SetDevicePassword')?.password;
    if (cmd === 'StopBLE') release(panel);
    else if (cmd === 'GetWifiList') reply(panel, cmd, true, networks);
    else if (cmd === 'SetDeviceName') reply(panel, cmd, name !== '');
    else if (cmd === 'SetDevicePassword') reply(panel, cmd, /^\d{4}$/.test(password));
    else if (cmd === 'VerifyDevicePassword') reply(panel, cmd, password === code);
    else if (reply(panel, cmd, true) !== 'refuse' && joinCommands.includes(cmd)) {
      // A mishap for "DeviceOnline" is taken when the report runs, so a report that is kept for
      // the next client meets it only then.
      const report = () => void reply(panel, 'DeviceOnline', true, [`cloud-${panel.name}`]);
      // The client is checked when the timer fires, not when the command arrives, since it may
      // have disconnected within the 200 ms. `unref` keeps the timer from holding the process
      // open.
      setTimeout(() => (panel.client ? report() : (panel.pendingReport = report)), 200).unref();
    }
  }

  function find(id: unknown) {
    const found = panels.find((each) => each.id === id);
    if (!found) throw new Error('Peripheral not found');
    return found;
  }

  const operations: Record<string, (socket: WebSocket, ...values: any[]) => unknown> = {
    state: () => 'on',
    scan(socket, service) {
      for (const { id, name, ...panel } of panels) {
        if (panel.service !== service || panel.client) continue;
        const advertising = { localName: name, serviceUUIDs: [service] };
        // The first event carries the name only inside `advertising`, and the second repeats it at
        // the top level, so a client has to cope with a find that lacks `name`.
        tell(socket, { event: 'find', value: { id, advertising } });
        tell(socket, { event: 'find', value: { id, name, advertising } });
      }
    },
    open(socket, id) {
      const panel = find(id);
      const act = mishapAt('connect');
      // This promise never settles, so `serve` never answers the request, and the panel stays free
      // for others.
      if (act === 'silent') return new Promise(() => {});
      if (act === 'refuse' || panel.client) throw new Error('Connection refused');
      panel.client = socket;
      // `setImmediate` lets the answer to `open` go out first. Otherwise the client would hear of
      // the closing before the connection.
      if (act === 'drop') return void setImmediate(release, panel);
      // Panels also send this plain text, which the application has to ignore.
      notify(panel, 'NON');
      if (panel.pendingReport) setImmediate(panel.pendingReport);
      panel.pendingReport = undefined;
    },
    close(socket, id) {
      if (find(id).client !== socket) throw new Error('Not connected');
      release(find(id));
    },
    write(socket, id, _service, _characteristic, value: number[]) {
      const panel = find(id);
      if (panel.client !== socket) throw new Error('Not connected');
      obey(panel, JSON.parse(decipher(String.fromCharCode(...value))));
    },
  };

  return {
    serve(socket: WebSocket) {
      // Operations may throw or return a promise; either kind of failure becomes an `error`
      // answer. An undefined result is sent as null, because JSON would leave the member out.
      socket.on('message', async (text) => {
        const { id, operation, values } = JSON.parse(String(text));
        try {
          tell(socket, { id, result: (await operations[operation](socket, ...values)) ?? null });
        } catch (error) {
          tell(socket, { id, error: (error as Error).message });
        }
      });
      // The socket is gone, so its panels are freed directly, without the `closed` event that
      // `release` sends.
      socket.on('close', () =>
        panels.filter(({ client }) => client === socket).forEach((panel) => (panel.client = undefined)),
      );
    },
    fail: (mishap: Mishap) => void mishaps.push(mishap),
    // Grouped by panel, and in order of arrival only within each panel.
    commands: () => panels.flatMap(({ commands }) => commands),
    /** Mishaps that haven't happened yet. */
    mishaps: () => mishaps,
  };
}
