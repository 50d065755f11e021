/*
 * Wires the analytics parts together and exposes them as a plain object of four bound functions.
 * `init` builds the configuration, waits for the subclass's `prepare`, then assembles storage,
 * managers, event pipeline and HTTP queue, and sets `isReady` last. Until then, profile changes
 * and events are dropped with a debug message rather than held back. Once ready, events go to the
 * pipeline, whose finished records a listener turns into queued requests, while app state changes
 * reach the pipeline through the publisher and a lifecycle manager.
 */
import { Platform } from "react-native";
import { type AppStatePublisher, LifecycleManager, MobileAppSatePublisher } from "./appState";
import { buildConfig, logger, type nullish, type PomaroConfig, type PomaroOptions } from "./config";
import { Analytics, FetchClient, HttpApiService, SavableHttpQueueClient } from "./delivery";
import { type ContextProvider, type CorePlatform, MobileContextProvider, MobilePlatform } from "./device";
import { EventPipeline, type PomaroEvent } from "./EventPipeline";
import { IdentityManager, SessionManager, SnapshotManager, UserProfileManager } from "./managers";
import { MobilePerformanceStorage, type PomaroStorage, StoragePreferences, StorageRecord } from "./storage";

/** Collects events and sends them to the event gateway. Subclasses provide the platform. */
export abstract class PomaroCore {
  /**
   * Set before the first await in `init`, so a second call made during assembly is turned away.
   */
  initializing = false;
  isReady = false;

  abstract readonly platform: CorePlatform;
  abstract readonly httpClient: FetchClient;
  abstract readonly storage: PomaroStorage;
  abstract readonly contextProvider: ContextProvider;
  abstract readonly appStatePublisher: AppStatePublisher;

  private userProfileManager: UserProfileManager | undefined;
  private identityManager: IdentityManager | undefined;
  private eventPipeline: EventPipeline | undefined;

  protected abstract prepare(config: PomaroConfig): Promise<void>;

  async init(apiKey: string, options: PomaroOptions = {}): Promise<void> {
    // A repeated call resolves without effect, and its key and options are ignored. After a failed
    // attempt both flags are false, so `init` may be called again.
    if (this.initializing || this.isReady) return logger.debug("PomaroCore already provided.");
    this.initializing = true;
    try {
      const config = buildConfig(options);
      // The logger starts at level None, so messages sent before this line are dropped.
      logger.enable(config.logLevel);
      logger.info(`Configuration: ${JSON.stringify(config)}`);
      await this.prepare(config);
      await this.assemble(apiKey, config);
      this.isReady = true;
      logger.info("Pomaro!");
    } catch (error) {
      this.isReady = false;
      // Must come before `disable`, which would silence it. The error isn't rethrown: the caller's
      // promise resolves even when the start failed.
      logger.error(`Cannot init PomaroCore: reason=${error}`);
      logger.disable();
    } finally {
      this.initializing = false;
    }
  }

  /** A blank value removes the entry. */
  setUserProfile(key: string, value: string | nullish) {
    if (!this.isReady) return logger.debug("PomaroCore is not ready.");
    // Trimming only decides whether the value is blank: " a " is stored with its spaces, while "
    // " removes the entry.
    if (value?.trim()) return this.changeProfile((profile) => profile.set(key, value));
    this.changeProfile((profile) => profile.remove(key));
    logger.debug("Implicitly removed tag due to null, undefined, or empty string value.");
  }

  removeUserProfile(key: string) {
    if (!this.isReady) return logger.debug("PomaroCore is not ready.");
    this.changeProfile((profile) => profile.remove(key));
  }

  logEvent(event: PomaroEvent) {
    if (this.isReady) this.eventPipeline?.logEvent(event);
    else logger.debug("PomaroCore is not ready.");
  }

  /**
   * Callers don't wait for the write, so a storage failure shows up in the log only.
   */
  private changeProfile(change: (profile: UserProfileManager) => Promise<void>) {
    if (!this.userProfileManager) return;
    change(this.userProfileManager).catch((error) => logger.error(`Profile not stored: ${error}`));
  }

  private async assemble(apiKey: string, config: PomaroConfig) {
    const { storage } = this;
    const preferences = new StoragePreferences(storage);
    const client = new SavableHttpQueueClient(new StorageRecord("http-request", storage), this.httpClient);
    // The service's constructor gives the API key to the client. That has to happen before
    // `resume`, because stored requests don't contain the key.
    const dispatcher = new Analytics(new HttpApiService(apiKey, config.serverUrl, client));

    this.userProfileManager = new UserProfileManager(new StorageRecord("user-profile", storage));
    this.identityManager = new IdentityManager(preferences);
    const sessions = new SessionManager(config, preferences);
    const snapshots = new SnapshotManager(config, this.identityManager, sessions, this.userProfileManager);
    // Reads the stored identity, profile and session for a first snapshot before the pipeline gets
    // the manager. If this fails, `init` fails too.
    await snapshots.init();

    this.eventPipeline = new EventPipeline(preferences, this.contextProvider, sessions, snapshots);
    this.eventPipeline.addListener(dispatcher);
    // Waits until stored requests are queued, not until they are sent. Doing this before events
    // are accepted keeps older requests ahead of new ones, and keeps a new one from being read
    // back and queued twice.
    await client.resume();

    const lifecycle = new LifecycleManager();
    this.appStatePublisher.addListener(lifecycle);
    lifecycle.addListener(this.eventPipeline);
    // Comes last because `start` publishes the current state synchronously, and a listener added
    // afterwards would miss it.
    this.appStatePublisher.start();
  }
}

class MobileCore extends PomaroCore {
  readonly platform = new MobilePlatform(Platform.OS);
  readonly httpClient = new FetchClient();
  readonly storage = new MobilePerformanceStorage();
  /**
   * Field initializers run from top to bottom, so `platform` has to stay above this line.
   */
  readonly contextProvider = new MobileContextProvider(this.platform);
  readonly appStatePublisher = new MobileAppSatePublisher();

  protected async prepare() {}
}

export function createInstance() {
  const core = new MobileCore();
  // Binding keeps `this` intact when a caller takes a function out of the object.
  return {
    init: core.init.bind(core),
    setUserProfile: core.setUserProfile.bind(core),
    removeUserProfile: core.removeUserProfile.bind(core),
    logEvent: core.logEvent.bind(core),
  };
}
