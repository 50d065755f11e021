import { wait } from "@/lib/async";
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

/** Reading the device's locale is slow, so the first screen renders before it. */
const START_DELAY_MS = 1000;

/** Turns events into complete records for the event gateway. */
export class EventPipeline extends Notifiable<EventRecord, EventRecordListener> implements AppStateListener {
  private context: DeviceContext | undefined;
  /** Steps run one at a time, because two at once would each start a session. */
  private lastStep = wait(START_DELAY_MS);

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
    // Read before queueing: the user may sign out meanwhile.
    const userState = this.snapshotManager.readUserState();
    this.run(async () => {
      await this.updateSession(timestamp);
      const { id, identity, userProfile, session } = await this.snapshotManager.take(await userState);
      this.context ??= this.contextProvider.get();
      const { context } = this;
      const { deviceId } = identity;
      const snapshot = { snapshotId: id, deviceId, userProfile, session, context };
      this.enqueue({ eventName, eventProperties, timestamp, ...snapshot });
    });
  }

  /** The locale and time zone may change while the app is in the background. */
  onAppStateChanged({ appState, timestamp }: AppStateEvent) {
    if (appState === "background") return;
    this.context = undefined;
    this.run(() => this.updateSession(timestamp));
  }

  protected notifyEach(record: EventRecord, listener: EventRecordListener) {
    listener.onReady(record);
  }

  private async updateSession(timestamp: number) {
    const elapsed = timestamp - (await this.preferences.getLastEventTimestamp());
    await this.sessionManager.grantNewSessionIfNeeded(timestamp, elapsed);
    await this.preferences.setLastEventTimestamp(timestamp);
  }

  private run(step: () => Promise<void>) {
    this.lastStep = this.lastStep.then(step).catch((error) => logger.error(`Event lost: ${error}`));
  }
}
