/*
 * Gathers records in a queue and posts them together as one JSON array. The first record starts
 * the timer and later ones don't extend it; leaving the active state sends at once.
 */
import { AppState } from "react-native";
import { ENV } from "./env";

type Entry = { service: string; record: object };

const BATCH_DELAY_MS = 400;

let queue: Entry[] = [];
let timer: ReturnType<typeof setTimeout> | undefined;

function send() {
  clearTimeout(timer);
  timer = undefined;
  if (queue.length === 0) return;
  // The queue is swapped before the request, so new records join the next batch.
  const entries = queue;
  queue = [];
  fetch(`${ENV.ANALYTICS_URL}/batch`, {
    method: "POST",
    headers: { "Content-Type": "application/json" },
    body: JSON.stringify(entries),
    keepalive: true,
  }).catch(() => {});
}

AppState.addEventListener("change", (state) => {
  if (state !== "active") send();
});

/** Sends a record to an analytics service and ignores errors. Records are sent in batches. */
export function postToService(service: string, record: object) {
  queue.push({ service, record });
  timer ??= setTimeout(send, BATCH_DELAY_MS);
}
