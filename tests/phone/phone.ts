import { expect, password, test as base } from '../app';
import { startNative } from './native';
import { groundAt } from './nativeModules';
import type { Node } from './nativeViews';

type Label = string | RegExp;

const pause = (milliseconds: number) => new Promise((done) => setTimeout(done, milliseconds));

/** What an animation has made of a view's style; it goes past React. */
const animated = (handle: any): Record<string, unknown> =>
  handle.memoizedProps?.jestAnimatedStyle?.value ?? {};

const covered = ({ props, handle }: Node) =>
  (animated(handle).display ?? props.display) === 'none' ||
  props.importantForAccessibility === 'no-hide-descendants';

const visible = (nodes: Node[]): Node[] =>
  nodes.flatMap((node) => (covered(node) ? [] : [node, ...visible(node.children)]));

/** Also what lies behind other screens. */
const everything = (nodes: Node[]): Node[] => nodes.flatMap((node) => [node, ...everything(node.children)]);

const textOf = ({ name, props, children }: Node): string =>
  name === 'RCTRawText' ? props.text : children.map(textOf).join('');

/** A view's own text, its label, and what stands in an empty field. */
const readings = (node: Node): string[] =>
  [node.name === 'RCTText' && textOf(node), node.props.accessibilityLabel, node.props.placeholder].filter(
    Boolean,
  );

const isField = ({ name }: Node) => name === 'AndroidTextInput';
const isWebView = ({ name }: Node) => name === 'RNCWebView';

/** A phone that runs the application, and the hand that holds it. */
function phoneAt(server: string, pauses: number[]) {
  const native = startNative(server, pauses);

  const screen = () => visible(native.tree());
  const texts = () => screen().flatMap(readings).join(' | ');
  const check = () => expect(native.errors.splice(0), 'The application failed').toEqual([]);

  /** The topmost view of that label. */
  const find = (label: Label, fits: (node: Node) => boolean = () => true) =>
    screen().findLast(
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

  async function touch(node: Node, x = 5, y = 5) {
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

  const press = async (label: Label) => touch(await see(label));

  const maps = () => everything(native.tree()).filter(({ name }) => name === 'RNMapsMapView');

  return {
    see,
    press,
    maps,
    /** What a map reports of a press: the ground's place, or that of a marker whose pin was hit. */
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
    /** The page in a web view tells the application something. */
    async tellFromPage(label: Label, text: string) {
      native.emit(await see(label, isWebView), 'topMessage', { data: text });
    },
    /** The phone needs the memory of the page in a web view. */
    async endPage(label: Label) {
      native.emit(await see(label, isWebView), 'topRenderProcessGone', { didCrash: false });
    },
    toldPages: native.messages,
    shownElsewhere: native.shown,
    /** The back button does no more than that while the keyboard is there: the field keeps its focus. */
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
    /** Begins to add a device to a premise of the first customer, up to the first step of its own type. */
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

/** `await phone.press('Müşteriler')`: the bundle that phones get, run without a phone. */
export const test = base.extend<{ phone: ReturnType<typeof phoneAt> }>({
  phone: async ({ server, sandbox: _emptied, pauses }, give) => {
    const phone = phoneAt(server, pauses);
    phone.start();
    await give(phone);
    phone.stop();
  },
});
