import { PLATFORM } from "./env";
import { postToService } from "./postToService";

let running: { screen: string; startedAt: number } | undefined;

/** The performance service's trace of the screen in front; it exists on Android only. */
export const screenTrace = {
  async start(screen: string) {
    if (PLATFORM !== "android") return;
    if (running)
      postToService("performance/screen", { ...running, duration: Date.now() - running.startedAt });
    running = { screen, startedAt: Date.now() };
  },
};
