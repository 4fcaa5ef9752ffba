/** The screen: it keeps the tree of nodes that the app draws, and tells the app of touches. */
const { fonts, lost } = require('./notes');

let tree = [];
let dispatch;
const listeners = [];

/** Goes through thousands of nodes at each drawing and each look, so it leaves nothing to clear away. */
function visit(nodes, above, fits, found) {
  for (const node of nodes) {
    node.above = above;
    if (fits(node)) found.push(node);
    visit(node.children, node, fits, found);
  }
  return found;
}

/** The nodes that fit. */
const find = (fits) => visit(tree, undefined, fits, []);

/** The nodes that lie around one that was found, the nearest first. */
function* around({ above }) {
  for (let node = above; node; node = node.above) yield node;
}

const textOf = ({ name, props, children }) =>
  name === 'RCTRawText' ? props.text : children.map(textOf).join('');

const tell = ({ handle }, event, payload) => dispatch(handle, event, payload);

// Every view is as large as the others, which is enough for lists to draw some rows.
const frame = { x: 0, y: 0, width: 390, height: 400 };
const sizes = [frame.x, frame.y, frame.width, frame.height];
const insets = { top: 47, right: 0, bottom: 34, left: 0 };
/** By their tags: a view is measured when it is drawn for the first time. */
const measured = new Set();

function measure() {
  const isNew = ({ tag, name, props }) =>
    (props.onLayout || name === 'RNCSafeAreaProvider') && !measured.has(tag);
  for (const node of find(isNew)) {
    measured.add(node.tag);
    setTimeout(() => {
      if (node.name === 'RNCSafeAreaProvider') tell(node, 'topInsetsChange', { insets, frame });
      if (node.props.onLayout) tell(node, 'topLayout', { layout: frame });
    });
  }
}

const copy = (node, props, children) => ({
  ...node,
  props: { ...node.props, ...props },
  children: [...children],
});
const nothing = () => {};

/** What React Native's renderer expects below it. */
globalThis.nativeFabricUIManager = {
  createNode(tag, name, _root, props, handle) {
    const font = props?.fontFamily;
    // It isn't drawn anew when its font comes.
    if (font && !fonts.has(font)) lost.push(`A text stays in the phone's own font, not in ${font}`);
    return { tag, name, handle, props: props ?? {}, children: [] };
  },
  cloneNode: (node) => copy(node, {}, node.children),
  cloneNodeWithNewChildren: (node, children = []) => copy(node, {}, children),
  cloneNodeWithNewProps: (node, props) => copy(node, props, node.children),
  cloneNodeWithNewChildrenAndProps: (node, props) => copy(node, props, []),
  appendChild: (parent, child) => void parent.children.push(child),
  createChildSet: () => [],
  appendChildToSet: (set, child) => void set.push(child),
  completeRoot(_root, drawn) {
    tree = drawn;
    measure();
    listeners.forEach((listener) => listener());
  },

  registerEventHandler: (handler) => void (dispatch = handler),
  unstable_DefaultEventPriority: 32,
  unstable_DiscreteEventPriority: 2,
  unstable_getCurrentEventPriority: () => 32,

  measure: (_node, answer) => answer(...sizes, 0, 0),
  measureInWindow: (_node, answer) => answer(...sizes),
  measureLayout: (_node, _other, _failed, answer) => answer(...sizes),
  getBoundingClientRect: () => sizes,

  setNativeProps: nothing,
  dispatchCommand: nothing,
  sendAccessibilityEvent: nothing,
  setIsJSResponder: nothing,
};

module.exports = {
  find,
  around,
  textOf,
  tell,
  onDraw: (listener) => void listeners.push(listener),
};
