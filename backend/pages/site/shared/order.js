import { request } from "./bridge.js";

/** So long the server knows a key. */
const KEEP_MS = 24 * 60 * 60 * 1000;

const createKey = () => crypto.randomUUID?.() ?? `${Date.now()}-${Math.random()}`;

/**
 * Sends what is paid for under a key that lasts until its fate is known, also past the page itself: ordered again
 * after a lost answer it is finished, not done twice. Another order at the same place is a new one. Tells whether it
 * has only finished an earlier order.
 */
export async function order(path, body, method = "POST") {
  const place = `open-order ${path}`;
  const content = `${method} ${JSON.stringify(body)}`;
  const known = JSON.parse(localStorage.getItem(place) ?? "{}");
  const isEarlier = known.content === content && Date.now() - known.since < KEEP_MS;
  const key = isEarlier ? known.key : createKey();
  if (!isEarlier) localStorage.setItem(place, JSON.stringify({ content, key, since: Date.now() }));
  try {
    await request(method, path, body, key);
  } catch (error) {
    // After any other failure it may have been done, and only the answer been lost.
    if (error.status < 500) localStorage.removeItem(place);
    throw error;
  }
  localStorage.removeItem(place);
  return isEarlier;
}
