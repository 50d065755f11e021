import type { Socket } from "socket.io";

const ID_LENGTH = 100;

function isValidField([name, value]: [string, unknown]) {
  if (/^is[A-Z]/.test(name)) return typeof value === "boolean";
  return typeof value === "string" && (name !== "requestId" || value.length <= ID_LENGTH);
}

/**
 * Drops invalid fields from socket requests and adds a missing acknowledgement callback. Exceptions in listeners would
 * stop the backend.
 */
export function normalizeSocketRequests(socket: Socket) {
  socket.use((event, next) => {
    const [, request] = event;
    const acknowledge = event.at(-1);
    const fields = Object.entries(request ?? {}).filter(isValidField);
    event.splice(
      1,
      event.length,
      Object.fromEntries(fields),
      typeof acknowledge === "function" ? acknowledge : () => {},
    );
    next();
  });
}
