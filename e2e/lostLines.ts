import type { BrowserContext, WebSocketRoute } from "@playwright/test";

/** What becomes of the next request for an answer: its line is cut before or after the server has it. */
export type LineFault = "before" | "after" | "midway" | "mute";

const NAMESPACES = "(?:v3|v1/character)/chats|games|party-chats";
const REQUESTS =
  "send|sendUserTalkMessage|sendPlayingMessage|startPartyChat|proceed|retry|reroll|continue|autoPlay|watch|intervene";
const ANSWER_EVENT = /^42\/[^,]+,\["characterMessage/;
const isRequest = (message: string, names: string) =>
  new RegExp(`^42/(?:${NAMESPACES}),\\d+\\["(?:${names})"`).test(message);

/** Lets one window's chats meet the faults of a bad line. */
export async function addLineFaults(context: BrowserContext) {
  const cuts = new Set<() => void>();
  let isDown = false;
  const state = {
    next: undefined as LineFault | undefined,
    /** What the fault waits for. */
    requests: REQUESTS,
    lines: new Set<WebSocketRoute>(),
    /** So much later than all else comes what is told of answers. */
    answerDelayMs: 0,
    /** Cuts all lines; none can be made until it is called with false. */
    setDown(next: boolean) {
      isDown = next;
      if (isDown) for (const cut of cuts) cut();
    },
  };
  await context.routeWebSocket(/socket\.io/, (line) => {
    if (isDown) return void line.close();
    state.lines.add(line);
    let isMute = false;
    const server = line.connectToServer();
    const cut = () => {
      isMute = true;
      cuts.delete(cut);
      state.lines.delete(line);
      void line.close();
      void server.close();
    };
    cuts.add(cut);
    server.onMessage((message) => {
      const send = () => {
        if (!isMute) line.send(message);
      };
      if (state.answerDelayMs > 0 && ANSWER_EVENT.test(String(message)))
        setTimeout(send, state.answerDelayMs);
      else send();
    });
    line.onMessage((message) => {
      const fault = isRequest(String(message), state.requests) ? state.next : undefined;
      if (fault) state.next = undefined;
      if (fault === "before") return cut();
      server.send(message);
      if (fault === "after") {
        isMute = true;
        setTimeout(cut, 50);
      }
      if (fault === "midway") setTimeout(cut, 150);
      // The receipt never comes, though the line stands.
      if (fault === "mute") isMute = true;
    });
  });
  return state;
}
