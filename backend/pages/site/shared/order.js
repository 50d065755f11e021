import { getUserId, request } from "./bridge.js";
import { createId } from "./createId.js";

/** So long the server knows a key. */
const KEEP_MS = 24 * 60 * 60 * 1000;

/** They speak of the session or of the way to the service, not of the order. */
const SAY_NOTHING = [401, 408, 429];
/** The service itself refuses with a reason. After any other failure it may have acted, and only the answer been lost. */
const isRefused = ({ status, hasReason }) => status < 500 && !SAY_NOTHING.includes(status) && hasReason;

/**
 * This window's own comes first: another window may have finished it since, and here it still looks open. The device
 * remembers it for the next visit.
 */
const MEMORIES = [sessionStorage, localStorage];

/** What stays on the device names no card. */
const getPlace = async (name) => `open-order ${await getUserId()} ${name}`;

function readOpen(memory, place) {
  const known = JSON.parse(memory.getItem(place) ?? "{}");
  return Date.now() - known.since < KEEP_MS ? known : undefined;
}

/**
 * Sends what is paid for under a key that lasts until its fate is known here, also past the page itself: ordered again
 * after a lost answer, be it with other details, it is finished and not done twice. Orders of another name are others.
 * Tells whether it has only finished an earlier one.
 */
export async function order(name, path, body) {
  const place = await getPlace(name);
  const known = MEMORIES.map((memory) => readOpen(memory, place)).find(Boolean);
  const current = known ?? { key: createId(), since: Date.now() };
  for (const memory of MEMORIES) memory.setItem(place, JSON.stringify(current));
  const close = () => {
    for (const memory of MEMORIES) if (readOpen(memory, place)?.key === current.key) memory.removeItem(place);
  };
  try {
    const answer = await request("POST", path, body, current.key);
    close();
    return answer?.data?.isEarlier ?? known !== undefined;
  } catch (error) {
    if (!isRefused(error)) throw new Error("주문 결과를 확인하지 못했어요. 다시 눌러도 한 번만 주문돼요.");
    close();
    throw error;
  }
}

/** What is ordered under this name after that is another order. */
export async function beginAnother(name) {
  const place = await getPlace(name);
  for (const memory of MEMORIES) memory.removeItem(place);
}
