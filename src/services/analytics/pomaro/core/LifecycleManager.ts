import type { AppStateEvent, AppStateListener } from "./AppStatePublisher";
import { Notifiable } from "./Notifiable";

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
