/*
 * Groups events by identity, profile and session under a shared snapshot id. A caller first fixes
 * the owner with `readOwner`, then passes it to `take`, which adds the current session and either
 * finds a matching snapshot or creates one. Snapshots live in memory, so a new manager starts with
 * none.
 */
import { uuid } from "@/lib/uuid";
import type { Session } from "@/services/analytics/pomaro/delivery/StoragePreferences";
import type { PomaroConfig } from "./config";
import type { Identity } from "./Identity";
import type { IdentityManager } from "./IdentityManager";
import type { SessionManager } from "./SessionManager";
import type { UserProfileManager } from "./UserProfileManager";

/**
 * `profileText` is the serialized form of `userProfile`, so that profiles can be compared as plain
 * strings.
 */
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
    // The session is read now, not when the owner was read, so a session opened in between is the
    // one that counts.
    const session = await this.sessionManager.get();
    const known = this.snapshots.find(
      (each) =>
        each.session.id === session.id &&
        each.profileText === owner.profileText &&
        each.identity.equals(owner.identity),
    );
    // A match keeps its place in the list, so age since creation, not last use, decides what is
    // dropped.
    if (known) return known;
    const snapshot = { ...owner, id: uuid(), session };
    // With a capacity of 10, the eleventh snapshot pushes out the oldest. If that combination
    // occurs again, it gets a new id.
    this.snapshots = [snapshot, ...this.snapshots].slice(0, this.config.snapshotCapacity);
    return snapshot;
  }
}
