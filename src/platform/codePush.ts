/*
 * Finds, downloads and installs updates of the app's code. An update from `checkForUpdate` goes to
 * `downloadUpdate` and then to one of the two install functions, which both end in `apply`. That
 * stores the label and restarts the app, and the stored label tells later checks which update is
 * running.
 */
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

/** A downloaded update that is installed later. */
let pendingUpdate: { label: string; cancel: () => void } | undefined;

/**
 * Reads the storage on each call, so a label that `apply` has just written is seen at once.
 */
const readMetadata = () =>
  jsonParseSafely<UpdateMetadata | null>(keyValueStorage.getString(METADATA_KEY), null);

/** The running update, or null without one. */
export async function getUpdateMetadata(): Promise<UpdateMetadata | null> {
  return readMetadata();
}

/** Changes with each release and update. */
export const getCodeVersion = () => `${ENV.APP_VERSION} ${readMetadata()?.label ?? ""}`;

export async function getCodePushVersion(): Promise<string | undefined> {
  return (await getUpdateMetadata())?.label;
}

/** Returns the latest update, or null if it is installed. */
export async function checkForUpdate(deploymentKey: string): Promise<RemoteUpdate | null> {
  // A waiting update goes first: the storage still holds the running one's label until `apply`
  // runs.
  const label = pendingUpdate?.label ?? (await getCodePushVersion());
  const params = { deploymentKey, label, platform: PLATFORM, appVersion: ENV.APP_VERSION };
  const options = { params, timeout: CHECK_TIMEOUT_MS };
  return (await axios.get<RemoteUpdate | null>(`${ENV.UPDATES_URL}/check`, options)).data;
}

export async function downloadUpdate({ label, size }: RemoteUpdate, onProgress?: OnProgress): Promise<void> {
  const { data } = await axios.get<ArrayBuffer>(`${ENV.UPDATES_URL}/packages/${encodeURIComponent(label)}`, {
    responseType: "arraybuffer",
    // `total` is missing when the server sends no length. Listeners then get 0 and mustn't divide
    // by it.
    onDownloadProgress: ({ loaded, total = 0 }) => onProgress?.(loaded, total),
  });
  if (data.byteLength !== size) throw new Error("The download is incomplete");
}

function apply({ label }: RemoteUpdate) {
  // Must come before the restart, because the restarted app learns its label from here.
  keyValueStorage.set(METADATA_KEY, JSON.stringify({ label, failedInstall: false }));
  restartApp();
}

export const installUpdateNow = apply;

/** Installs the update after the app was in the background for `minimumSeconds`. */
export function installUpdateOnSuspension(update: RemoteUpdate, minimumSeconds: number) {
  pendingUpdate?.cancel();
  let leftAt: number | undefined;
  let timer: ReturnType<typeof setTimeout> | undefined;
  const subscription = AppState.addEventListener("change", (state) => {
    clearTimeout(timer);
    // With 30 seconds, leaving sets a timer of 30,000 ms. If iOS reports "inactive" and 2 seconds
    // later "background", the second timer gets 28,000 ms, since `leftAt` keeps the first moment.
    // A return after 40 seconds gives -10,000, so the update is applied.
    const remainingMs = minimumSeconds * 1000 - (Date.now() - (leftAt ?? Date.now()));
    if (state !== "active") {
      leftAt ??= Date.now();
      timer = setTimeout(() => apply(update), remainingMs);
    } else {
      // Phones pause timers in the background.
      if (remainingMs <= 0) apply(update);
      leftAt = undefined;
    }
  });
  pendingUpdate = { label: update.label, cancel: () => subscription.remove() };
}

/** Reports that the running update has started successfully. */
export async function confirmUpdate({ label }: UpdateMetadata): Promise<void> {
  await axios.post(`${ENV.UPDATES_URL}/confirm`, { label, platform: PLATFORM });
}
