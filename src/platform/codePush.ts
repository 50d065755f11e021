import axios from "axios";
import { AppState } from "react-native";
import { jsonParseSafely } from "@/lib/value";
import { ENV, PLATFORM } from "./env";
import { restartApp } from "./restartApp";
import { keyValueStorage } from "./storage/keyValueStorage";

export type UpdateMetadata = { label: string; failedInstall: boolean };
export type RemoteUpdate = { label: string; isMandatory: boolean; size: number };
type OnProgress = (receivedBytes: number, totalBytes: number) => void;

const METADATA_KEY = "code-push-metadata";
const CHECK_TIMEOUT_MS = 10_000;

/** Downloaded and waiting for the app to be left alone. */
let waiting: { label: string; forget: () => void } | undefined;

const readMetadata = () =>
  jsonParseSafely<UpdateMetadata | null>(keyValueStorage.getString(METADATA_KEY), null);

/** The over-the-air update that is running, if one is installed. */
export async function getUpdateMetadata(): Promise<UpdateMetadata | null> {
  return readMetadata();
}

/** Another one for each release and each update of its scripts. */
export const getCodeVersion = () => `${ENV.APP_VERSION} ${readMetadata()?.label ?? ""}`;

export async function getCodePushVersion(): Promise<string | undefined> {
  return (await getUpdateMetadata())?.label;
}

/** The newest update for this app, unless it is installed already. */
export async function checkForUpdate(deploymentKey: string): Promise<RemoteUpdate | null> {
  const label = waiting?.label ?? (await getCodePushVersion());
  const params = { deploymentKey, label, platform: PLATFORM, appVersion: ENV.APP_VERSION };
  const options = { params, timeout: CHECK_TIMEOUT_MS };
  return (await axios.get<RemoteUpdate | null>(`${ENV.UPDATES_URL}/check`, options)).data;
}

export async function downloadUpdate({ label, size }: RemoteUpdate, onProgress?: OnProgress): Promise<void> {
  const { data } = await axios.get<ArrayBuffer>(`${ENV.UPDATES_URL}/packages/${encodeURIComponent(label)}`, {
    responseType: "arraybuffer",
    onDownloadProgress: ({ loaded, total = 0 }) => onProgress?.(loaded, total),
  });
  if (data.byteLength !== size) throw new Error("The update arrived incomplete");
}

function apply({ label }: RemoteUpdate) {
  keyValueStorage.set(METADATA_KEY, JSON.stringify({ label, failedInstall: false }));
  restartApp();
}

export const installUpdateNow = apply;

/** Installs once the app has been left alone for a while. */
export function installUpdateOnSuspension(update: RemoteUpdate, minimumSeconds: number) {
  waiting?.forget();
  let leftAt: number | undefined;
  let timer: ReturnType<typeof setTimeout> | undefined;
  const subscription = AppState.addEventListener("change", (state) => {
    clearTimeout(timer);
    const restMs = minimumSeconds * 1000 - (Date.now() - (leftAt ?? Date.now()));
    if (state !== "active") {
      leftAt ??= Date.now();
      timer = setTimeout(() => apply(update), restMs);
    } else {
      // Phones hold the timers of an app that nobody looks at.
      if (restMs <= 0) apply(update);
      leftAt = undefined;
    }
  });
  waiting = { label: update.label, forget: () => subscription.remove() };
}

/** Tells the service that the running update has started well. */
export async function confirmUpdate({ label }: UpdateMetadata): Promise<void> {
  await axios.post(`${ENV.UPDATES_URL}/confirm`, { label, platform: PLATFORM });
}
