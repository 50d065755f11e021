import { confirmUpdate, getUpdateMetadata } from "@/platform/codePush";
import { deviceType, osVersion } from "@/platform/deviceInfo";
import { Analytics } from "@/services/analytics/Analytics";
import { ApiSharedHeaders } from "@/services/http/ApiSharedHeaders";
import { unionLogger } from "@/services/unionLogger";

/** Requests, events and log entries name the running update; the service learns that it has started well. */
export async function confirmRunningUpdate(): Promise<void> {
  try {
    const update = await getUpdateMetadata();
    if (!update || update.failedInstall) return;
    const { label } = update;
    ApiSharedHeaders.setHeaders({ "Code-Push-Version": label });
    Analytics.mergeGlobalProperties({ code_push_version: label });
    unionLogger.setGlobalContext({
      code_push_version: label,
      device_type: deviceType,
      os_version: osVersion,
    });
    await confirmUpdate(update);
  } catch {
    // The app runs as well without.
  }
}
