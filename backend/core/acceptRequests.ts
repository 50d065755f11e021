import type { Socket } from "socket.io";

const ID_LENGTH = 100;

function isWellFormed([name, value]: [string, unknown]) {
  if (/^is[A-Z]/.test(name)) return typeof value === "boolean";
  return typeof value === "string" && (name !== "requestId" || value.length <= ID_LENGTH);
}

/**
 * Live requests carry texts and flags, and mostly somebody who waits for the answer. All else counts as missing:
 * a listener that throws would end the backend for everybody.
 */
export function acceptRequests(socket: Socket) {
  socket.use((event, next) => {
    const [, request] = event;
    const waiting = event.at(-1);
    const fields = Object.entries(request ?? {}).filter(isWellFormed);
    event.splice(
      1,
      event.length,
      Object.fromEntries(fields),
      typeof waiting === "function" ? waiting : () => {},
    );
    next();
  });
}
