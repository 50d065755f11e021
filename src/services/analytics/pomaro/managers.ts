import { uuid } from "@/lib/uuid";
import { logger, type PomaroConfig, SECONDS } from "./config";
import type { Session, StoragePreferences, StorageRecord } from "./storage";

class Identity {
  constructor(readonly deviceId: string) {}

  equals(other: Identity) {
    return this === other || this.deviceId === other.deviceId;
  }

  clone() {
    return new Identity(this.deviceId);
  }
}

export class IdentityManager {
  constructor(private readonly preferences: StoragePreferences) {}

  async get(): Promise<Identity> {
    return new Identity(await this.preferences.getDeviceId());
  }
}

const EMPTY_SESSION: Session = { id: "00000000-0000-0000-0000-000000000000", timestamp: 0 };

/** A session lasts until the app has been quiet for a while. */
export class SessionManager {
  constructor(
    private readonly config: PomaroConfig,
    private readonly preferences: StoragePreferences,
  ) {
    logger.info("SessionManager initialized.");
  }

  async get(): Promise<Session> {
    return (await this.preferences.getSession()) ?? EMPTY_SESSION;
  }

  /** `elapsed` milliseconds have passed since the last activity. Tells whether a session was opened. */
  async grantNewSessionIfNeeded(timestamp: number, elapsed: number): Promise<boolean> {
    const timeout = this.config.sessionTimeoutInMillis;
    const isNeeded = elapsed >= timeout || !(await this.preferences.getSession());
    logger.info(`New session?: diff=${elapsed / SECONDS} secs, timeout=${timeout / SECONDS} secs`);
    if (isNeeded) await this.createNewSession(timestamp);
    return isNeeded;
  }

  async createNewSession(timestamp: number): Promise<Session> {
    const session = { id: uuid(), timestamp };
    await this.preferences.setSession(session);
    logger.info(`New session created: ${session.id}[${timestamp}]`);
    return session;
  }
}

/** What is known of the person; it outlives a restart. */
export class UserProfileManager {
  constructor(private readonly record: StorageRecord) {}

  async get(): Promise<Record<string, string>> {
    const entries = Object.entries(await this.record.all());
    return Object.fromEntries(entries.filter(([, value]) => typeof value === "string"));
  }

  set = (key: string, value: string) => this.record.set(key, value);
  remove = (key: string) => this.record.remove(key);

  /** The same text for the same profile, in whatever order it was stored. */
  async serialize(): Promise<string> {
    const profile = await this.get();
    const keys = Object.keys(profile).sort();
    return keys.map((key) => `${key}=${profile[key]}`).join("|");
  }
}

type Owner = { identity: Identity; userProfile: Record<string, string>; profileText: string };
type Snapshot = Owner & { id: string; session: Session };

/** Under which device, person and session events happen. Events that share all three share a snapshot. */
export class SnapshotManager {
  /** Newest first. */
  private snapshots: Snapshot[] = [];

  constructor(
    private readonly config: PomaroConfig,
    private readonly identityManager: IdentityManager,
    private readonly sessionManager: SessionManager,
    private readonly userProfileManager: UserProfileManager,
  ) {}

  async init() {
    await this.take(await this.readOwner());
  }

  /** Whose device it is at the moment of the call. */
  async readOwner(): Promise<Owner> {
    const [identity, userProfile, profileText] = await Promise.all([
      this.identityManager.get(),
      this.userProfileManager.get(),
      this.userProfileManager.serialize(),
    ]);
    return { identity, userProfile, profileText };
  }

  async take(owner: Owner): Promise<Snapshot> {
    const session = await this.sessionManager.get();
    const known = this.snapshots.find(
      (each) =>
        each.session.id === session.id &&
        each.profileText === owner.profileText &&
        each.identity.equals(owner.identity),
    );
    if (known) return known;
    const snapshot = { ...owner, id: uuid(), session };
    this.snapshots = [snapshot, ...this.snapshots].slice(0, this.config.snapshotCapacity);
    return snapshot;
  }
}
