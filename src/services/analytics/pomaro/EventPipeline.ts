import { wait } from "@/lib/wait";
import { type AppStateEvent, type AppStateListener, Notifiable } from "./appState";
import { logger, SystemClock } from "./config";
import type { ContextProvider, DeviceContext } from "./device";
import type { SessionManager, SnapshotManager } from "./managers";
import type { StoragePreferences } from "./storage";

export type PomaroEvent = { eventName: string; eventProperties: Record<string, unknown> };

/** One event as the gateway receives it. */
export type EventRecord = PomaroEvent & {
  timestamp: number;
  snapshotId: string;
  deviceId: string;
  userProfile: Record<string, string>;
  session: { id: string; timestamp: number };
  context: DeviceContext;
  requestTimestamp?: number;
};
export type EventRecordListener = { onReady: (record: EventRecord) => void };

/** Until then the first screen has the processor for itself: the device's language alone takes a tenth of its time. */
const START_MS = 1000;

/** Makes of each event the whole record that is delivered. */
export class EventPipeline extends Notifiable<EventRecord, EventRecordListener> implements AppStateListener {
  private context: DeviceContext | undefined;
  /** One after another: two events at once would each open a session. */
  private work = wait(START_MS);

  constructor(
    private readonly preferences: StoragePreferences,
    private readonly contextProvider: ContextProvider,
    private readonly sessionManager: SessionManager,
    private readonly snapshotManager: SnapshotManager,
  ) {
    super();
  }

  logEvent({ eventName, eventProperties }: PomaroEvent) {
    const timestamp = SystemClock.now();
    // Read now: whoever signs out next has still done this.
    const owner = this.snapshotManager.readOwner();
    this.run(async () => {
      await this.noteActivity(timestamp);
      const { id, identity, userProfile, session } = await this.snapshotManager.take(await owner);
      this.context ??= this.contextProvider.get();
      const { context } = this;
      const circumstances = { snapshotId: id, deviceId: identity.deviceId, userProfile, session, context };
      this.enqueue({ eventName, eventProperties, timestamp, ...circumstances });
    });
  }

  /**
   * Coming back begins a session when the last one is over. Language and time zone may have changed meanwhile: the next
   * event asks for them anew, for the answer takes long while the app starts.
   */
  onAppStateChanged({ appState, timestamp }: AppStateEvent) {
    if (appState === "background") return;
    this.context = undefined;
    this.run(() => this.noteActivity(timestamp));
  }

  protected notifyEach(record: EventRecord, listener: EventRecordListener) {
    listener.onReady(record);
  }

  private async noteActivity(timestamp: number) {
    const elapsed = timestamp - (await this.preferences.getLastEventTimestamp());
    await this.sessionManager.grantNewSessionIfNeeded(timestamp, elapsed);
    await this.preferences.setLastEventTimestamp(timestamp);
  }

  private run(step: () => Promise<void>) {
    this.work = this.work.then(step).catch((error) => logger.error(`Event lost: ${error}`));
  }
}
