/*
 * Answers who an event belongs to: which device, which user profile and which session.
 * SnapshotManager asks the other managers, which read their storage anew each time, and folds the
 * answers into a snapshot with an id of its own. The user state is read apart from the session,
 * which is looked up only when a snapshot is taken. A new session must therefore be stored before
 * take() if the snapshot is to carry it.
 */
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

/**
 * Stands in while no session is stored. It is one shared object, so callers must not change it.
 */
const EMPTY_SESSION: Session = { id: "00000000-0000-0000-0000-000000000000", timestamp: 0 };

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

  /** Starts a session if `elapsed` (ms since the last event) exceeds the timeout. Returns whether it did. */
  async grantNewSessionIfNeeded(timestamp: number, elapsed: number): Promise<boolean> {
    const timeout = this.config.sessionTimeoutInMillis;
    // Reaching the timeout is enough: with 1,800,000, an elapsed time of 1,799,999 keeps the
    // session and 1,800,000 replaces it. The storage is read only below the timeout, where a
    // missing session also calls for a new one.
    const isNeeded = elapsed >= timeout || !(await this.preferences.getSession());
    logger.info(`New session?: diff=${elapsed / SECONDS} secs, timeout=${timeout / SECONDS} secs`);
    if (isNeeded) await this.createNewSession(timestamp);
    return isNeeded;
  }

  async createNewSession(timestamp: number): Promise<Session> {
    const session = { id: uuid(), timestamp };
    // Waits for the write, so that a get() after this method resolves can find the new session.
    await this.preferences.setSession(session);
    logger.info(`New session created: ${session.id}[${timestamp}]`);
    return session;
  }
}

export class UserProfileManager {
  constructor(private readonly record: StorageRecord) {}

  async get(): Promise<Record<string, string>> {
    const entries = Object.entries(await this.record.all());
    // Entries that are not strings are dropped, whatever the storage returns.
    return Object.fromEntries(entries.filter(([, value]) => typeof value === "string"));
  }

  set = (key: string, value: string) => this.record.set(key, value);
  remove = (key: string) => this.record.remove(key);

  /** Equal profiles have equal texts, regardless of their order. */
  async serialize(): Promise<string> {
    const profile = await this.get();
    const keys = Object.keys(profile).sort();
    return keys.map((key) => `${key}=${profile[key]}`).join("|");
  }
}

type UserState = { identity: Identity; userProfile: Record<string, string>; profileText: string };
type Snapshot = UserState & { id: string; session: Session };

/** Events with the same device, user profile and session share one snapshot. */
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
    await this.take(await this.readUserState());
  }

  async readUserState(): Promise<UserState> {
    const [identity, userProfile, profileText] = await Promise.all([
      this.identityManager.get(),
      this.userProfileManager.get(),
      this.userProfileManager.serialize(),
    ]);
    return { identity, userProfile, profileText };
  }

  /**
   * Reuses a snapshot if session id, profile text and device all match. Nothing is awaited between
   * the search and the store below, so overlapping calls with equal state cannot both miss and
   * create two.
   */
  async take(userState: UserState): Promise<Snapshot> {
    const session = await this.sessionManager.get();
    const known = this.snapshots.find(
      (each) =>
        each.session.id === session.id &&
        each.profileText === userState.profileText &&
        each.identity.equals(userState.identity),
    );
    if (known) return known;
    const snapshot = { ...userState, id: uuid(), session };
    // The oldest snapshots fall out. With a capacity of 2, adding C to [B, A] leaves [C, B], and a
    // return to the state of A gets a new id. A hit does not move a snapshot forward.
    this.snapshots = [snapshot, ...this.snapshots].slice(0, this.config.snapshotCapacity);
    return snapshot;
  }
}
