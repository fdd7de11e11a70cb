import { expect, password, test as base } from '../app';
import { startNative } from './native';
import { groundAt } from './nativeModules';
import type { Node } from './nativeViews';

type Label = string | RegExp;

const pause = (milliseconds: number) => new Promise((done) => setTimeout(done, milliseconds));

/** The styles that an animation sets on a view. They aren't among the view's props. */
const animated = (handle: any): Record<string, unknown> =>
  handle.memoizedProps?.jestAnimatedStyle?.value ?? {};

const covered = ({ props, handle }: Node) =>
  (animated(handle).display ?? props.display) === 'none' ||
  props.importantForAccessibility === 'no-hide-descendants';

const disabled = ({ props }: Node) => props.accessibilityState?.disabled;

const without = (isLeftOut: (node: Node) => boolean, nodes: Node[]): Node[] =>
  nodes.flatMap((node) => (isLeftOut(node) ? [] : [node, ...without(isLeftOut, node.children)]));

/** Includes the views that other screens cover. */
const everything = (nodes: Node[]): Node[] => nodes.flatMap((node) => [node, ...everything(node.children)]);

const textOf = ({ name, props, children }: Node): string =>
  name === 'RCTRawText' ? props.text : children.map(textOf).join('');

/** A view's own text, its label and its placeholder. */
const readings = (node: Node): string[] =>
  [node.name === 'RCTText' && textOf(node), node.props.accessibilityLabel, node.props.placeholder].filter(
    Boolean,
  );

const isField = ({ name }: Node) => name === 'AndroidTextInput';
const isWebView = ({ name }: Node) => name === 'RNCWebView';

/** A phone that runs the application, with the actions of its user. */
function phoneAt(server: string, pauses: number[]) {
  const native = startNative(server, pauses);

  const screen = () => without(covered, native.tree());
  const texts = () => screen().flatMap(readings).join(' | ');
  const check = () => expect(native.errors.splice(0), 'The application failed').toEqual([]);

  /** The topmost view of that label. */
  const find = (label: Label, fits: (node: Node) => boolean = () => true, among = screen()) =>
    among.findLast(
      (node) =>
        fits(node) &&
        readings(node).some((text) => (label instanceof RegExp ? label.test(text) : text === label)),
    );

  async function until<T>(look: () => T | undefined | false, complaint: string): Promise<T> {
    for (const end = Date.now() + 30_000; Date.now() < end; await pause(20)) {
      check();
      const found = look();
      if (found) return found;
    }
    throw new Error(`${complaint}. The screen shows: ${texts()}`);
  }

  const see = (label: Label, fits?: (node: Node) => boolean) =>
    until(() => find(label, fits), `"${label}" isn't there`);

  let count = 0;
  /** By default, touches another place each time: the application ignores the second press of a double press. */
  async function touch(node: Node, x = 100 * ++count, y = 5) {
    const finger = { identifier: 1, target: node.tag, pageX: x, pageY: y, locationX: x, locationY: y };
    const send = (type: string, touches: object[]) =>
      native.emit(node, type, {
        ...finger,
        timestamp: performance.now(),
        touches,
        targetTouches: touches,
        changedTouches: [finger],
      });
    send('topTouchStart', [finger]);
    await pause(30);
    send('topTouchEnd', []);
    await pause(200);
  }

  /**
   * Waits until the control is enabled: its choices may still be loading. A field's title has the same label and is
   * never disabled, so it must not be pressed instead.
   */
  const press = async (label: Label) => {
    const enabled = () => {
      const tree = native.tree();
      const node = find(label, undefined, without(covered, tree));
      return node && without(disabled, tree).includes(node) && node;
    };
    await touch(await until(enabled, `"${label}" can't be pressed`));
  };

  const maps = () => everything(native.tree()).filter(({ name }) => name === 'RNMapsMapView');

  return {
    see,
    press,
    maps,
    /** Presses the map at a point. With `pin` the press hits the marker, and the map reports the marker's position. */
    async pressMap(x: number, y: number, pin?: 'pin') {
      const map = await until(() => maps()[0], 'There is no map');
      await touch(map, x, y);
      if (!pin) return native.emit(map, 'topPress', { coordinate: groundAt({ x, y }) });
      const marker = await until(() => maps()[0].children[0], 'The map has no marker');
      const { coordinate } = marker.props;
      native.emit(marker, 'topPress', { action: 'marker-press', coordinate });
    },
    gone: (label: Label) => until(() => !find(label), `"${label}" is still there`),
    async type(label: Label, text: string) {
      const node = await see(label, isField);
      native.emit(node, 'topFocus', { target: node.tag });
      native.keyboard(300);
      native.emit(node, 'topChange', { text, eventCount: 1, target: node.tag });
      await pause(30);
    },
    /** Sends a message from the page in a web view to the application. */
    async postFromPage(label: Label, text: string) {
      native.emit(await see(label, isWebView), 'topMessage', { data: text });
    },
    /** Ends the process of a web view's page, as Android does when it needs the memory. */
    async endPage(label: Label) {
      native.emit(await see(label, isWebView), 'topRenderProcessGone', { didCrash: false });
    },
    postedToPages: native.messages,
    openedElsewhere: native.opened,
    /** The phone's back button while the keyboard is open. It only closes the keyboard: the field keeps its focus. */
    async hideKeyboard() {
      native.keyboard(0);
      await pause(30);
    },
    /** The phone's own back button. */
    async back() {
      native.tell('hardwareBackPress');
      await pause(200);
    },
    async signIn(email = 'deniz@cinarli.example') {
      await this.type('E-Posta Adresiniz', email);
      await this.type('Parolanız', password);
      await this.press('GİRİŞ YAP');
    },
    /** Starts to add a device to a premise of the first customer, up to the first step that only its type has. */
    async startDevice(
      premise: string,
      type: string,
      fields: object = { 'Cihaz Adı': 'Kiler', 'Seri Numarası': '77' },
    ) {
      await this.signIn();
      const way = ['Müşteriler', 'Nazlı Çelebioğlu', 'Mekanlar', premise, 'Cihazlar'];
      for (const label of [...way, 'YENİ CİHAZ EKLE', 'BAŞLA', 'Cihaz Tipi', type]) await this.press(label);
      for (const [field, text] of Object.entries(fields)) await this.type(field, text);
      await this.press('DEVAM');
    },
    start: () => native.start('KorvaneIntegrator'),
    stop() {
      native.stop();
      check();
    },
  };
}

/** Gives each test a `phone` that runs the phone's bundle: `await phone.press('Müşteriler')`. */
export const test = base.extend<{ phone: ReturnType<typeof phoneAt> }>({
  phone: async ({ server, sandbox: _emptied, pauses }, give) => {
    const phone = phoneAt(server, pauses);
    phone.start();
    await give(phone);
    phone.stop();
  },
});
