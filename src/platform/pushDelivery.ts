import { AppState } from "react-native";
import { getUniqueDeviceId } from "./deviceInfo";
import { watchDocument } from "./liveDocuments";
import { deliverInBackground, type PushMessage } from "./pushMessaging";
import { keyValueStorage } from "./storage/keyValueStorage";

type Listener<Value> = (value: Value) => void;
type Push = { sentAt: number; way: "arriving" | "opened" | "launching"; message: PushMessage };

const LAST_KEY = "last-push";

const messageListeners = new Set<Listener<PushMessage>>();
const openListeners = new Set<Listener<PushMessage>>();
const dataListeners = new Set<Listener<string>>();

let isRunning = false;
let isFirst = true;
let stopWatching: (() => void) | undefined;
let initialMessage: PushMessage | null = null;
let resolveFirst = () => {};
const first = new Promise<void>((resolve) => {
  resolveFirst = resolve;
});

const emit = <Value>(listeners: Set<Listener<Value>>, value: Value) => {
  for (const listener of listeners) listener(value);
};

function handleMessage(message: PushMessage) {
  if (AppState.currentState === "background") return deliverInBackground(message);
  emit(messageListeners, message);
  const { data, tavio_data } = message;
  emit(dataListeners, JSON.stringify({ ...(data as object), tavio_data }));
}

function receive(pushes: Push[], isFirst: boolean) {
  for (const { sentAt, way, message } of pushes) {
    // Another browser tab may have handled it.
    if (sentAt <= (keyValueStorage.getNumber(LAST_KEY) ?? 0)) continue;
    // Only the window that was just started handles it.
    if (way === "launching" && !isFirst) continue;
    keyValueStorage.set(LAST_KEY, sentAt);
    if (way === "arriving") {
      if (isFirst) deliverInBackground(message);
      else handleMessage(message);
    } else if (isFirst) initialMessage = message;
    else emit(openListeners, message);
  }
}

const hasListeners = () => messageListeners.size + openListeners.size + dataListeners.size > 0;

/** Without a running app, the push service keeps messages until the next start. */
async function start() {
  if (isRunning) return;
  isRunning = true;
  const id = await getUniqueDeviceId();
  if (!hasListeners()) {
    isRunning = false;
    return;
  }
  stopWatching = watchDocument("pushes", id, (data) => {
    receive((data?.pushes as Push[] | undefined) ?? [], isFirst);
    isFirst = false;
    resolveFirst();
  });
}

function stopWithoutListeners() {
  if (hasListeners() || !stopWatching) return;
  stopWatching();
  stopWatching = undefined;
  isRunning = false;
}

const createSubscription =
  <Value>(listeners: Set<Listener<Value>>) =>
  (listener: Listener<Value>): (() => void) => {
    listeners.add(listener);
    void start();
    return () => {
      listeners.delete(listener);
      stopWithoutListeners();
    };
  };

/** Messages that arrive while the app is in the foreground. */
export const onPush = createSubscription(messageListeners);
/** Messages that the user presses while the app is running. */
export const onPushOpened = createSubscription(openListeners);
/** Data of the messages that arrive in the foreground, as JSON. */
export const onPushData = createSubscription(dataListeners);

/** The message that started the app. Returned only once, and only after another listener was added. */
export async function takeLaunchingPush(): Promise<PushMessage | null> {
  await first;
  const message = initialMessage;
  initialMessage = null;
  return message;
}
