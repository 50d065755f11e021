/*
 * Decides when a session ends and keeps the current one in the preferences. The manager holds no
 * session itself: each call reads or writes the stored one, so a change is visible to the next
 * `get`.
 */
import { uuid } from "@/lib/uuid";
import type { Session, StoragePreferences } from "@/services/analytics/pomaro/delivery/StoragePreferences";
import type { PomaroConfig } from "./config";
import { logger } from "./logger";
import { SECONDS } from "./SystemClock";

/**
 * Returned by `get` while no session is stored. It isn't written back, so
 * `grantNewSessionIfNeeded` still sees that one is missing.
 */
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
    // The limit is inclusive: with a timeout of 1,800,000 ms, exactly that much elapsed time opens
    // a session, while 1,799,999 keeps a stored one. Storage is read only if the time alone
    // doesn't decide.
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
