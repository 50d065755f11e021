/*
 * Turns React Native's app states into foreground and background events and puts them in the queue
 * of the base class. start() first subscribes to changes, then enqueues the present state, since a
 * subscription reports only later changes.
 */
import { AppState, type AppStateStatus } from "react-native";
import { type AppStateEvent, AppStatePublisher } from "@/services/analytics/pomaro/core/AppStatePublisher";
import { logger } from "@/services/analytics/pomaro/core/logger";
import { SystemClock } from "@/services/analytics/pomaro/core/SystemClock";
import { AppStateStatusEventListener } from "./AppStateStatusEventListener";

/** What lies between, such as a phone call over the app, tells nothing. */
const APP_STATES: Partial<Record<AppStateStatus, AppStateEvent["appState"]>> = {
  active: "foreground",
  background: "background",
};

export class MobileAppSatePublisher extends AppStatePublisher {
  private started = false;

  constructor(private readonly statusListener = new AppStateStatusEventListener()) {
    super();
  }

  start() {
    if (this.started) return;
    // Set before the setup, so that a repeated start() adds no second listener.
    this.started = true;
    this.statusListener.setup((status) => this.handleStatus(status));
    // Here anything but "active" counts as background, even "inactive", which handleStatus skips.
    const appState = AppState.currentState === "active" ? "foreground" : "background";
    this.enqueue({ appState, timestamp: SystemClock.now() });
  }

  private handleStatus(status: AppStateStatus) {
    const timestamp = SystemClock.now();
    logger.debug(`App state: ${status} at ${timestamp}`);
    const appState = APP_STATES[status];
    if (appState) this.enqueue({ appState, timestamp });
  }
}
