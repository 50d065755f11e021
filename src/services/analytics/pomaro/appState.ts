import { AppState, type AppStateStatus, type NativeEventSubscription } from "react-native";
import { logger, SystemClock } from "./config";

/** Hands each published event to each of its listeners, at once. */
export abstract class Notifiable<Event, Listener> {
  private readonly listeners: Listener[] = [];

  addListener(listener: Listener) {
    this.listeners.push(listener);
  }

  enqueue(event: Event) {
    for (const listener of this.listeners) this.notifyEach(event, listener);
  }

  protected abstract notifyEach(event: Event, listener: Listener): void;
}

export type AppStateEvent = { appState: "foreground" | "background"; timestamp: number };
export type AppStateListener = { onAppStateChanged: (event: AppStateEvent) => void };

/** Tells when the app comes to the front and leaves it. */
export abstract class AppStatePublisher extends Notifiable<AppStateEvent, AppStateListener> {
  /** Publishes the current state at once. */
  abstract start(): void;

  protected notifyEach(event: AppStateEvent, listener: AppStateListener) {
    listener.onAppStateChanged(event);
  }
}

/** Passes the app's comings and goings on to the library's parts. */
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

/** One kind of event of one target, to subscribe to and to let go. */
export abstract class DisposableEventListenerWrapper<Handler, Subscription> {
  constructor(
    private readonly target: EventTarget<Handler, Subscription>,
    private readonly eventType: "change",
  ) {}

  setup = (handler: Handler): Subscription => this.target.addEventListener(this.eventType, handler);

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
    this.started = true;
    this.statusListener.setup((status) => this.handleStatus(status));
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
