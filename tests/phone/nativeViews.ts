/*
 * Takes React's calls to create, copy and join views, and keeps the latest tree of each root for
 * the tests to search. React collects new nodes in a set, and they become visible to `treeOf` only
 * when `completeRoot` receives it. Events go the opposite way: `emit` hands a node's handle to the
 * handler that React has registered, so nothing can be emitted before that registration.
 */
import { phoneScreen } from './nativeModules';

/** A native view, as React describes it. */
export type Node = {
  tag: number;
  name: string;
  props: Record<string, any>;
  /** Identifies the view to React in events. */
  handle: unknown;
  children: Node[];
};

type Give = (...edges: number[]) => void;

type Tell = (event: string, message?: object) => void;

/** Keeps the tree of views that React builds, and sends their events to React. */
export function nativeViews(run: (task: () => void) => void, tell: Tell) {
  const measured = new Set<number>();
  const trees: Record<number, Node[]> = {};
  const messages: string[] = [];
  let handleEvent: (handle: unknown, type: string, payload: object) => void;

  const emit = ({ handle }: Node, type: string, payload: object) =>
    run(() => handleEvent(handle, type, payload));

  // On the screen of 780, a keyboard of 300 begins at 480. A height of 0 reports that it was
  // hidden.
  const keyboard = (height: number) =>
    tell(height ? 'keyboardDidShow' : 'keyboardDidHide', {
      endCoordinates: { screenX: 0, screenY: phoneScreen.height - height, width: phoneScreen.width, height },
    });

  /** Every view is as large as the screen, and a map is ready at once. */
  const measure = (nodes: Node[]) => {
    for (const node of nodes) {
      // A map gets only `topMapReady`, even if it also asks for its layout.
      const first = node.name === 'RNMapsMapView' ? 'topMapReady' : node.props.onLayout && 'topLayout';
      // Copies of a node keep its tag, so each view is reported once. Otherwise a layout event
      // that causes a new render would lead to another layout event, without end.
      if (first && !measured.has(node.tag)) {
        measured.add(node.tag);
        emit(node, first, { layout: { x: 0, y: 0, ...phoneScreen }, target: node.tag });
      }
      measure(node.children);
    }
  };

  const manager = {
    createNode: (tag: number, name: string, _root: number, props: object | null, handle: unknown): Node => ({
      tag,
      name,
      props: props ?? {},
      handle,
      children: [],
    }),
    // React passes only the props that changed: `{ a: 1, b: 2 }` with `{ b: 3 }` gives `{ a: 1, b:
    // 3 }`. The copy shares the children's array with the original.
    cloneNodeWithNewProps: (node: Node, props: object) => ({ ...node, props: { ...node.props, ...props } }),
    cloneNodeWithNewChildren: (node: Node) => ({ ...node, children: [] }),
    cloneNodeWithNewChildrenAndProps: (node: Node, props: object) => ({
      ...node,
      props: { ...node.props, ...props },
      children: [],
    }),
    createChildSet: () => [],
    appendChild: (parent: Node, child: Node) => void parent.children.push(child),
    appendChildToSet: (set: Node[], child: Node) => void set.push(child),
    completeRoot: (root: number, set: Node[]) => {
      trees[root] = set;
      // Waits a turn, so that React can finish its commit before the layout events reach it.
      setImmediate(() => measure(set));
    },
    registerEventHandler: (handler: typeof handleEvent) => (handleEvent = handler),
    measure: (_node: Node, give: Give) => give(0, 0, phoneScreen.width, 100, 0, 0),
    measureInWindow: (_node: Node, give: Give) => give(0, 0, phoneScreen.width, 100),
    setIsJSResponder: () => {},
    /** Only called for a view that React has removed, such as a field that had the focus. */
    findShadowNodeByTag_DEPRECATED: () => null,
    dispatchCommand: (node: Node, name: string, [text]: string[]) => {
      if (name === 'postMessage') messages.push(text);
      // The field loses the focus first and the keyboard closes after it, both in a later turn,
      // because the command may arrive while React is still at work.
      if (name === 'blur')
        setImmediate(() => {
          emit(node, 'topBlur', { target: node.tag });
          keyboard(0);
        });
    },
    sendAccessibilityEvent: () => {},
    unstable_DefaultEventPriority: 32,
    unstable_DiscreteEventPriority: 2,
    unstable_ContinuousEventPriority: 8,
    unstable_IdleEventPriority: 268435456,
    unstable_getCurrentEventPriority: () => 32,
  };

  // A root without a finished tree gives an empty list, so an early search finds nothing instead
  // of failing.
  return { manager, emit, keyboard, messages, treeOf: (root: number) => trees[root] ?? [] };
}
