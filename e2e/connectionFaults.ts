import type { BrowserContext, WebSocketRoute } from "@playwright/test";

/** Fault of the next request for an answer: the connection is lost before or after the server receives it. */
export type ConnectionFault = "before" | "after" | "midway" | "mute";

const NAMESPACES = "(?:v3|v1/character)/chats|games|party-chats";
const REQUESTS =
  "send|sendUserTalkMessage|sendPlayingMessage|startPartyChat|proceed|retry|reroll|continue|autoPlay|watch|intervene";
const ANSWER_EVENT = /^42\/[^,]+,\["characterMessage/;
const isRequest = (message: string, names: string) =>
  new RegExp(`^42/(?:${NAMESPACES}),\\d+\\["(?:${names})"`).test(message);

/** Simulates connection faults for the chats of one window. */
export async function addConnectionFaults(context: BrowserContext) {
  const cuts = new Set<() => void>();
  let isDown = false;
  const state = {
    next: undefined as ConnectionFault | undefined,
    /** Events that trigger the fault. */
    requests: REQUESTS,
    sockets: new Set<WebSocketRoute>(),
    /** Delay of answer events. */
    answerDelayMs: 0,
    /** Closes all connections. New ones fail until it is called with false. */
    setDown(next: boolean) {
      isDown = next;
      if (isDown) for (const cut of cuts) cut();
    },
  };
  await context.routeWebSocket(/socket\.io/, (socket) => {
    if (isDown) return void socket.close();
    state.sockets.add(socket);
    let isMuted = false;
    const server = socket.connectToServer();
    const cut = () => {
      isMuted = true;
      cuts.delete(cut);
      state.sockets.delete(socket);
      void socket.close();
      void server.close();
    };
    cuts.add(cut);
    server.onMessage((message) => {
      const send = () => {
        if (!isMuted) socket.send(message);
      };
      if (state.answerDelayMs > 0 && ANSWER_EVENT.test(String(message)))
        setTimeout(send, state.answerDelayMs);
      else send();
    });
    socket.onMessage((message) => {
      const fault = isRequest(String(message), state.requests) ? state.next : undefined;
      if (fault) state.next = undefined;
      if (fault === "before") return cut();
      server.send(message);
      if (fault === "after") {
        isMuted = true;
        setTimeout(cut, 50);
      }
      if (fault === "midway") setTimeout(cut, 150);
      // The connection stays open, but the confirmation never arrives.
      if (fault === "mute") isMuted = true;
    });
  });
  return state;
}
