import { Notifiable } from "./Notifiable";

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
