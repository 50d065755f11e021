/*
 * Reports opened views through postToService(). start() decides once whether the session counts,
 * and startView() sends nothing without a session. The user is kept apart from it, so it can be
 * set before or after the start.
 */
import { ENV } from "./env";
import { postToService } from "./postToService";

export type RumConfig = {
  clientToken: string;
  env: string;
  trackingConsent: "granted" | "pending" | "not_granted";
  logsConfiguration: object;
  rumConfiguration: {
    applicationId: string;
    longTaskThresholdMs: number;
    nativeCrashReportEnabled: boolean;
    /** Per cent of the sessions that are recorded. */
    sessionSampleRate: number;
    trackErrors: boolean;
    trackInteractions: boolean;
    trackResources: boolean;
  };
  service: string;
  site: string;
  /** Tells which over-the-air update runs. */
  versionSuffix?: string;
};
type RumUser = { id: string; email?: string; name?: string; profileId?: string };

let user: RumUser | undefined;
let session: { applicationId: string; service: string; env: string; version: string } | undefined;

/** Real-user monitoring: which views were open. */
export const rum = {
  /** Draws whether this session is recorded. */
  start({ env, rumConfiguration, service, versionSuffix }: RumConfig) {
    const { applicationId, sessionSampleRate } = rumConfiguration;
    // A suffix is appended with a hyphen: 1.2.0 and "b3" give 1.2.0-b3.
    const version = versionSuffix ? `${ENV.APP_VERSION}-${versionSuffix}` : ENV.APP_VERSION;
    // The draw lies from 0 to just under 100, so a rate of 0 records no session and 100 records
    // every one.
    const isRecorded = Math.random() * 100 < sessionSampleRate;
    session = isRecorded ? { applicationId, service, env, version } : undefined;
  },
  setUser(next: RumUser) {
    user = next;
  },
  addToUser(info: Partial<RumUser>) {
    // Ignored without a user, since the info may lack the id.
    if (user) user = { ...user, ...info };
  },
  clearUser() {
    user = undefined;
  },
  startView(name: string) {
    // Of the user, only the id is sent.
    if (session) postToService("rum/view", { ...session, name, userId: user?.id });
  },
};
