/*
 * Runs the whole app in a test renderer and lets a test use it by visible text and accessible
 * names. openApp prepares the spies and timers, loads the app's entry file, and renders the
 * component registered there. Since rendering happens without act, the functions poll through
 * waitFor, which also sends the layout events that native views would send. Finish with close,
 * which unmounts the app and stops its timers.
 */
import type { ComponentType } from "react";
import { AppRegistry, AppState, type AppStateStatus, DeviceEventEmitter } from "react-native";
import { create, type ReactTestInstance } from "react-test-renderer";

const WINDOW = { x: 0, y: 0, width: 390, height: 844 };
const INSETS = { top: 24, right: 0, bottom: 24, left: 0 };
const TIMEOUT_MS = 120_000;

const pause = (ms: number) => new Promise((resolve) => setTimeout(resolve, ms));
const isHost = ({ type }: ReactTestInstance) => typeof type === "string";

/** The closest ancestor that handles `event`. */
function findListener(part: ReactTestInstance | null, event: string): ReactTestInstance | null {
  // Climbs from the part itself towards the root, and gives null when no one handles the event.
  return !part || typeof part.props[event] === "function" ? part : findListener(part.parent, event);
}

/** Returns a function that clears all timers, since the next test file may run in the same process. */
function watchTimers() {
  const running = new Set<ReturnType<typeof setTimeout>>();
  let isCleared = false;
  for (const name of ["setTimeout", "setInterval"] as const) {
    const start = globalThis[name] as typeof setTimeout;
    const startWatched = (...query: Parameters<typeof setTimeout>) => {
      const timer = start(...query);
      // The app's code may still start timers after the clearing; those are stopped at once.
      if (isCleared) clearTimeout(timer);
      else running.add(timer);
      return timer;
    };
    Object.assign(globalThis, { [name]: startWatched });
  }
  return () => {
    isCleared = true;
    // Also stops intervals, since Node's clearTimeout accepts both kinds. Clearing a timer that
    // has already fired has no effect.
    for (const timer of running) clearTimeout(timer);
  };
}

/** Starts the whole app as on a phone. Returns functions to read and use it. */
export function openApp() {
  // Render without `act`, as on a phone.
  Object.assign(globalThis, { IS_REACT_ACT_ENVIRONMENT: false });
  const register = jest.spyOn(AppRegistry, "registerComponent");
  const watchState = jest.mocked(AppState.addEventListener);
  const stateListeners = new Set<(state: AppStateStatus) => void>();
  // Collects the app's state listeners, so that leaveAndReturn can call them. Other kinds of
  // events are ignored.
  watchState.mockImplementation((kind, listener) => {
    if (kind === "change") stateListeners.add(listener);
    return { remove: () => stateListeners.delete(listener) } as unknown as ReturnType<typeof watchState>;
  });
  // Must come before the app is loaded, or timers started by its modules would go unwatched.
  const endTimers = watchTimers();
  // Required here and not imported above, because the spy on registerComponent has to be in place
  // when the entry file registers the app.
  require("../../index");
  const [, getApp] = register.mock.calls.find(([name]) => name === "zorlicharacter") ?? [];
  const App = getApp?.() as ComponentType;
  const app = create(<App />);

  // Parts that have had their layout events, held weakly so that removed ones can be collected.
  const laidOut = new WeakSet();
  /** Sends the layout events of native views. */
  function layOut() {
    // toJSON gives null while nothing is rendered, and reading the root could then throw.
    const parts = app.toJSON() ? app.root.findAll(isHost) : [];
    for (const { instance, type, props } of parts) {
      // Without an instance the props object is the key, so a part that renders with new props is
      // laid out again.
      const key = instance ?? props;
      if (laidOut.has(key)) continue;
      laidOut.add(key);
      props.onInsetsChange?.({ nativeEvent: { insets: INSETS, frame: WINDOW } });
      // Scroll views and views that must not be collapsed get the window's height of 844, and
      // other parts get 120.
      const isFullHeight = String(type) === "RCTScrollView" || props.collapsable === false;
      const layout = { ...WINDOW, height: isFullHeight ? WINDOW.height : 120 };
      props.onLayout?.({ nativeEvent: { layout }, currentTarget: instance, persist() {} });
    }
  }

  function getText(part: ReactTestInstance | string): string {
    return typeof part === "string" ? part : part.children.map(getText).join("");
  }
  const readScreen = () => (app.toJSON() ? getText(app.root) : "");

  // Looks every 30 ms until find returns something truthy, and throws after two minutes with the
  // last 1500 characters on screen. Layout events go out before each look, because content may
  // appear only after them.
  async function waitFor<Found>(what: string, find: () => Found | undefined | false | null): Promise<Found> {
    for (const end = Date.now() + TIMEOUT_MS; Date.now() < end; await pause(30)) {
      layOut();
      const found = find();
      if (found) return found;
    }
    throw new Error(`Timeout: ${what}. On screen: ${readScreen().slice(-1500)}`);
  }

  // Takes the last match in tree order, which is the innermost or the most recently stacked one.
  const find = (what: string, matches: (part: ReactTestInstance) => boolean) =>
    waitFor(what, () => app.toJSON() && app.root.findAll(matches).at(-1));

  const getName = ({ props }: ReactTestInstance) => props.accessibilityLabel ?? props["aria-label"];

  return {
    find,
    waitFor,
    /** Text of the element with this accessible name. */
    read(name: string) {
      // Reads at once without waiting; an element that isn't there gives an empty text.
      const part = app.root.findAll((part) => isHost(part) && getName(part) === name).at(-1);
      return part ? getText(part) : "";
    },
    see: (text: string) => waitFor(text, () => readScreen().includes(text)),
    async press(name: string) {
      // The accessible name counts first, and the element's whole text only if it has none.
      const isNamed = (part: ReactTestInstance) => isHost(part) && (getName(part) ?? getText(part)) === name;
      const button = await waitFor(`a button ${name}`, () => {
        const listener = findListener(app.root.findAll(isNamed).at(-1) ?? null, "onPress");
        // A disabled button counts as not found yet, so press waits until it is enabled.
        return listener?.props.disabled ? null : listener;
      });
      const touch = { pageX: 10, pageY: 10, locationX: 1, locationY: 1 };
      button.props.onPress({ nativeEvent: touch, preventDefault() {}, stopPropagation() {}, persist() {} });
    },
    async write(label: string, text: string) {
      const isField = (part: ReactTestInstance) =>
        String(part.type) === "TextInput" && getName(part) === label;
      const field = await find(`a field ${label}`, isField);
      const selection = { start: text.length, end: text.length };
      // The events follow the order of real typing: focus, change, then the new cursor position at
      // the end of the text.
      field.props.onFocus?.({ nativeEvent: {} });
      field.props.onChange?.({ nativeEvent: { text, selection } });
      field.props.onChangeText?.(text);
      field.props.onSelectionChange?.({ nativeEvent: { selection } });
      // Waits until the field shows the text, so that the next step sees the updated state.
      await find(`${text} in ${label}`, (part) => isField(part) && part.props.value === text);
    },
    pressBack: () => DeviceEventEmitter.emit("hardwareBackPress"),
    leaveAndReturn() {
      for (const state of ["inactive", "background", "active"] as const) {
        // Set before the listeners run, so that code reading currentState agrees with the state
        // they receive.
        AppState.currentState = state;
        // Loops over a copy, because a listener may add or remove listeners while it runs.
        for (const listener of [...stateListeners]) listener(state);
      }
    },
    close() {
      app.unmount();
      endTimers();
    },
  };
}
