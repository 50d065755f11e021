import { AppState } from "react-native";
import { ENV } from "./env";

type Parcel = { service: string; record: object };

const WAIT_MS = 400;

let waiting: Parcel[] = [];
let timer: ReturnType<typeof setTimeout> | undefined;

function send() {
  clearTimeout(timer);
  timer = undefined;
  if (waiting.length === 0) return;
  const parcels = waiting;
  waiting = [];
  fetch(`${ENV.ANALYTICS_URL}/batch`, {
    method: "POST",
    headers: { "Content-Type": "application/json" },
    body: JSON.stringify(parcels),
    keepalive: true,
  }).catch(() => {});
}

AppState.addEventListener("change", (state) => {
  if (state !== "active") send();
});

/**
 * Hands a record to one of the outside services. Nobody waits for them, and their failures stay theirs. Records travel
 * together: a list that scrolls tells of dozens of cards, and a request for each would make it stutter.
 */
export function postToService(service: string, record: object) {
  waiting.push({ service, record });
  timer ??= setTimeout(send, WAIT_MS);
}
