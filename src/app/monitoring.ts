/*
 * Starts monitoring with a configuration that is fixed but for the label of the installed code
 * update, then names the signed-in user if there is one. An error in any of these steps is caught
 * and logged, not passed to the caller.
 */
import { getUpdateMetadata } from "@/platform/codePush";
import { bundleId } from "@/platform/deviceInfo";
import { ENV } from "@/platform/env";
import { type RumConfig, rum } from "@/platform/monitoring";
import { useCurrentUserStore } from "@/services/session/useCurrentUserStore";
import { unionLogger } from "@/services/unionLogger";

const datadogConfig: RumConfig = {
  clientToken: ENV.DATADOG_FE_APP_CLIENT_TOKEN,
  env: ENV.ENV,
  trackingConsent: "granted",
  logsConfiguration: {},
  rumConfiguration: {
    applicationId: process.env.EXPO_PUBLIC_RUM_APPLICATION_ID ?? "6f1f5c0a-52c4-4c1e-9a35-0d7c6f1f2b11",
    longTaskThresholdMs: 100,
    nativeCrashReportEnabled: true,
    sessionSampleRate: 1,
    trackErrors: true,
    trackInteractions: true,
    trackResources: true,
  },
  service: bundleId,
  site: "US1",
};

export async function startMonitoring() {
  try {
    const update = await getUpdateMetadata();
    // Has to happen before rum.start receives the object. A label "v12" gives "codepush.v12";
    // without a label the field stays unset.
    if (update?.label) datadogConfig.versionSuffix = `codepush.${update.label}`;
    // Read after the await, so this is the user of that moment. Later sign-ins are not followed
    // here.
    const { currentUser } = useCurrentUserStore.getState();
    rum.start(datadogConfig);
    if (currentUser) rum.setUser({ id: currentUser.id, email: currentUser.email, name: currentUser.name });
  } catch {
    unionLogger.error("[Datadog] Failed to initialize");
  }
}
