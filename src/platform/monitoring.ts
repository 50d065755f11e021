/*
 * Posts viewed screens and the time spent on them to a service. The user and the session are
 * shared module state: views are dropped until `rum.start` has chosen to record, and they carry
 * the id of whoever is set at that moment. Screen times don't depend on that choice.
 */
import { ENV, PLATFORM } from "./env";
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
    /** In percent. */
    sessionSampleRate: number;
    trackErrors: boolean;
    trackInteractions: boolean;
    trackResources: boolean;
  };
  service: string;
  site: string;
  /** Label of the running update. */
  versionSuffix?: string;
};
type RumUser = { id: string; email?: string; name?: string; profileId?: string };

let user: RumUser | undefined;
let session: { applicationId: string; service: string; env: string; version: string } | undefined;

/** Real user monitoring. */
export const rum = {
  /** Decides at random whether to record the session. */
  start({ env, rumConfiguration, service, versionSuffix }: RumConfig) {
    const { applicationId, sessionSampleRate } = rumConfiguration;
    const version = versionSuffix ? `${ENV.APP_VERSION}-${versionSuffix}` : ENV.APP_VERSION;
    // `Math.random()` stays below 1, so a rate of 100 records every session, 0 records none and 20
    // about one in five.
    const isRecorded = Math.random() * 100 < sessionSampleRate;
    // Starting again without being chosen also ends an earlier recording.
    session = isRecorded ? { applicationId, service, env, version } : undefined;
  },
  setUser(next: RumUser) {
    user = next;
  },
  addToUser(info: Partial<RumUser>) {
    // Without a user there is nothing to add to, and the info is dropped.
    if (user) user = { ...user, ...info };
  },
  clearUser() {
    user = undefined;
  },
  startView(name: string) {
    if (session) postToService("rum/view", { ...session, name, userId: user?.id });
  },
};

let currentTrace: { screen: string; startedAt: number } | undefined;

/** Measures screens for the performance service. Android only. */
export const screenTrace = {
  async start(screen: string) {
    if (PLATFORM !== "android") return;
    // A screen's time is known only when the next one starts: from 1000 to 4500 makes a duration
    // of 3500.
    if (currentTrace)
      postToService("performance/screen", { ...currentTrace, duration: Date.now() - currentTrace.startedAt });
    currentTrace = { screen, startedAt: Date.now() };
  },
};
