import { AppState } from "react-native";
import { getUniqueDeviceId } from "./deviceInfo";
import { watchDocument } from "./liveDocuments";
import { deliverInBackground, type PushMessage } from "./pushMessaging";
import { keyValueStorage } from "./storage/keyValueStorage";

type Listener<Value> = (value: Value) => void;
type Push = { sentAt: number; way: "arriving" | "opened" | "launching"; message: PushMessage };

const LAST_KEY = "last-push";

const arrived = new Set<Listener<PushMessage>>();
const opened = new Set<Listener<PushMessage>>();
const dataArrived = new Set<Listener<string>>();

let isRunning = false;
let isFirst = true;
let stopWatching: (() => void) | undefined;
let launching: PushMessage | null = null;
let announceFirst = () => {};
const first = new Promise<void>((resolve) => {
  announceFirst = resolve;
});

const tell = <Value>(listeners: Set<Listener<Value>>, value: Value) => {
  for (const listener of listeners) listener(value);
};

function arrive(message: PushMessage) {
  if (AppState.currentState === "background") return deliverInBackground(message);
  tell(arrived, message);
  const { data, tavio_data } = message;
  tell(dataArrived, JSON.stringify({ ...(data as object), tavio_data }));
}

function receive(pushes: Push[], isFirst: boolean) {
  for (const { sentAt, way, message } of pushes) {
    // Another window of the app may have taken it already.
    if (sentAt <= (keyValueStorage.getNumber(LAST_KEY) ?? 0)) continue;
    // It is for the window that it starts.
    if (way === "launching" && !isFirst) continue;
    keyValueStorage.set(LAST_KEY, sentAt);
    if (way === "arriving") {
      if (isFirst) deliverInBackground(message);
      else arrive(message);
    } else if (isFirst) launching = message;
    else tell(opened, message);
  }
}

const hasListeners = () => arrived.size + opened.size + dataArrived.size > 0;

/** Pushes wait with the push service for as long as this runs nowhere: what was tapped then has started the app. */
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
    announceFirst();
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

/** Pushes that come while the app is in front. */
export const onPush = createSubscription(arrived);
/** Pushes that somebody taps while the app runs. */
export const onPushOpened = createSubscription(opened);
/** The data of each push that comes while the app is in front, as JSON text. */
export const onPushData = createSubscription(dataArrived);

/** The push that started the app, handed out once. It is known when somebody listens to the others. */
export async function takeLaunchingPush(): Promise<PushMessage | null> {
  await first;
  const message = launching;
  launching = null;
  return message;
}
