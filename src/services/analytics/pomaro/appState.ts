/*
 * Turns React Native's app status into foreground and background events and passes them on to
 * listeners. `MobileAppSatePublisher` subscribes to the status once, maps each change and enqueues
 * the result. A `LifecycleManager` registered as its listener repeats the event to its own
 * listeners, so later parts depend on the manager rather than on the platform. Delivery is
 * synchronous and nothing is replayed, so listeners must be added before `start`.
 */
import { AppState, type AppStateStatus, type NativeEventSubscription } from "react-native";
import { logger, SystemClock } from "./config";

/** Passes each event to all listeners synchronously. */
export abstract class Notifiable<Event, Listener> {
  private readonly listeners: Listener[] = [];

  addListener(listener: Listener) {
    this.listeners.push(listener);
  }

  enqueue(event: Event) {
    // Listeners run in the order they were added. One that throws keeps the event from those after
    // it.
    for (const listener of this.listeners) this.notifyEach(event, listener);
  }

  protected abstract notifyEach(event: Event, listener: Listener): void;
}

export type AppStateEvent = { appState: "foreground" | "background"; timestamp: number };
export type AppStateListener = { onAppStateChanged: (event: AppStateEvent) => void };

export abstract class AppStatePublisher extends Notifiable<AppStateEvent, AppStateListener> {
  /** Publishes the current state, then each change. */
  abstract start(): void;

  protected notifyEach(event: AppStateEvent, listener: AppStateListener) {
    listener.onAppStateChanged(event);
  }
}

export class LifecycleManager
  extends Notifiable<AppStateEvent, AppStateListener>
  implements AppStateListener
{
  onAppStateChanged(event: AppStateEvent) {
    this.enqueue(event);
  }

  protected notifyEach(event: AppStateEvent, listener: AppStateListener) {
    listener.onAppStateChanged(event);
  }
}

type EventTarget<Handler, Subscription> = {
  addEventListener: (type: "change", handler: Handler) => Subscription;
};

export abstract class DisposableEventListenerWrapper<Handler, Subscription> {
  constructor(
    private readonly target: EventTarget<Handler, Subscription>,
    private readonly eventType: "change",
  ) {}

  setup = (handler: Handler): Subscription => this.target.addEventListener(this.eventType, handler);

  /**
   * Takes the value that `setup` returned, since the way to unsubscribe differs between targets.
   */
  abstract dispose(subscription: Subscription): void;
}

class AppStateStatusEventListener extends DisposableEventListenerWrapper<
  (status: AppStateStatus) => void,
  NativeEventSubscription
> {
  constructor() {
    super(AppState, "change");
  }

  dispose(subscription: NativeEventSubscription) {
    subscription.remove();
  }
}

/** "inactive" is ignored: iOS also reports it during phone calls. */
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
    // A second subscription would publish each change twice.
    if (this.started) return;
    this.started = true;
    this.statusListener.setup((status) => this.handleStatus(status));
    // The first event is stricter than later ones: a current state other than "active", "inactive"
    // included, counts as background here, whereas `handleStatus` skips statuses without a
    // mapping.
    const appState = AppState.currentState === "active" ? "foreground" : "background";
    this.enqueue({ appState, timestamp: SystemClock.now() });
  }

  private handleStatus(status: AppStateStatus) {
    const timestamp = SystemClock.now();
    logger.debug(`App state: ${status} at ${timestamp}`);
    // Going from active to inactive and back publishes "foreground" twice with no "background"
    // between, so listeners must accept repeated states.
    const appState = APP_STATES[status];
    if (appState) this.enqueue({ appState, timestamp });
  }
}
