/*
 * Looks for code updates, downloads them and has them installed at once or when the app is
 * suspended. Each check ends in a download, a new check later, or a failure; failed downloads are
 * retried until three have failed. Timers and downloads may outlive their attempt, so a shared
 * counter tells the late ones apart. The caller's callbacks show progress and messages.
 */
import { serializeError } from "@/components/common/errors/classifyError";
import {
  checkForUpdate,
  downloadUpdate,
  installUpdateNow,
  installUpdateOnSuspension,
  type RemoteUpdate,
} from "@/platform/codePush";
import { ENV, PLATFORM } from "@/platform/env";
import { unionLogger } from "@/services/unionLogger";

export type InstallKind = "mandatory" | "optional";
type Failure = "timeout" | "error";

type Options = {
  install: InstallKind[];
  /** Shows or hides the progress screen. */
  setIsDownloading: (isDownloading: boolean) => void;
  setProgress: (percent: number, options?: { isAnimated: boolean }) => void;
  showToast: (title: string) => void;
};

/**
 * Added to either of the two delays below.
 */
const MIN_DELAY_MS = 5000;
const RETRY_DELAY_MS = 1000;
const CHECK_INTERVAL_MS = ENV.ENV === "dev" ? 300_000 : 3_600_000;
const DOWNLOAD_TIMEOUT_MS = 15_000;
const MAX_FAILURES = 3;
const MINIMUM_BACKGROUND_SECONDS = 180;

const DEPLOYMENT_KEY =
  PLATFORM === "ios" ? ENV.REVOPUSH_DEPLOYMENT_KEY_IOS : ENV.REVOPUSH_DEPLOYMENT_KEY_ANDROID;

const RETRY_TEXTS: Record<Failure, string> = {
  timeout: "다운로드 시간이 초과되었어요. 재시도할게요",
  error: "다운로드에 실패하였어요. 재시도할게요",
};

/** Checks for updates periodically and installs them, until the returned function is called. */
export function runUpdates({ install, setIsDownloading, setProgress, showToast }: Options): () => void {
  // Together with failureCount it is shared by mandatory and optional downloads, so failures of
  // both kinds count towards the same limit.
  let hasFailed = false;
  let failureCount = 0;
  let isBlocking = false;
  let startedAt = 0;
  /** Callbacks of earlier attempts compare it and do nothing. */
  let attemptId = 0;
  let nextCheck: ReturnType<typeof setTimeout> | undefined;
  let timeout: ReturnType<typeof setTimeout> | undefined;

  const scheduleCheck = () => {
    // Keeps at most one check waiting.
    clearTimeout(nextCheck);
    // After a failure this is 5000 + 1000 = 6000 ms; otherwise 3,605,000 ms, or 305,000 ms in the
    // dev environment.
    nextCheck = setTimeout(check, MIN_DELAY_MS + (hasFailed ? RETRY_DELAY_MS : CHECK_INTERVAL_MS));
  };

  const setBlocking = (value: boolean) => {
    isBlocking = value;
    setIsDownloading(value);
  };

  function giveUp(kind: Failure, error?: Error) {
    // Outdates the current attempt, so a timed-out download that still finishes won't install. No
    // check is scheduled, which ends the cycle until runUpdates is called again.
    attemptId += 1;
    const subtype = `mandatory download ${kind}`;
    unionLogger.warn(`[code-push] ${subtype}`, {
      elapsedMs: String(Date.now() - startedAt),
      retryCount: String(failureCount),
      subtype,
      type: "code-push",
      ...(error && { error: serializeError(error) }),
    });
    showToast("업데이트에 실패했어요. 앱을 다시 실행해주세요");
    setBlocking(false);
  }

  function handleFailure(kind: Failure, error?: Error) {
    hasFailed = true;
    failureCount += 1;
    setProgress(0);
    // The first and second failure retry, the third gives up. The progress screen stays open
    // between retries.
    if (failureCount >= MAX_FAILURES) return giveUp(kind, error);
    showToast(RETRY_TEXTS[kind]);
    scheduleCheck();
  }

  async function downloadMandatory(update: RemoteUpdate) {
    const attempt = ++attemptId;
    const isCurrent = () => attempt === attemptId;
    let hasTimedOut = false;
    startedAt = Date.now();
    setBlocking(true);
    // The timer doesn't cancel the download, which goes on while the retry is waiting.
    timeout = setTimeout(() => {
      hasTimedOut = true;
      handleFailure("timeout");
    }, DOWNLOAD_TIMEOUT_MS);
    try {
      await downloadUpdate(update, (received, total) => {
        // After a timeout the bar is back at 0, and the old download must not move it. An unknown
        // or zero total is skipped, as it gives no percentage; 512 of 2048 gives 25.
        if (isCurrent() && !hasTimedOut && total)
          setProgress(Math.round((received / total) * 100), { isAnimated: true });
      });
      // A timed-out attempt remains current until the next one begins. If it finishes 18 seconds
      // in, before the retry check at 21, it is still installed.
      if (!isCurrent()) return;
      clearTimeout(timeout);
      setProgress(100);
      installUpdateNow(update);
    } catch (error) {
      // A timeout was already handled.
      if (!isCurrent() || hasTimedOut) return;
      clearTimeout(timeout);
      handleFailure("error", error as Error);
    }
  }

  async function downloadOptional(update: RemoteUpdate) {
    const attempt = ++attemptId;
    try {
      await downloadUpdate(update);
      // No further check is scheduled after a successful download.
      if (attempt === attemptId) installUpdateOnSuspension(update, MINIMUM_BACKGROUND_SECONDS);
    } catch {
      // Optional downloads fail silently: no toast, no progress screen.
      hasFailed = true;
      failureCount += 1;
      if (attempt === attemptId && failureCount < MAX_FAILURES) scheduleCheck();
    }
  }

  async function check() {
    const checkId = attemptId;
    // A failed check is treated like finding no update.
    const update = await checkForUpdate(DEPLOYMENT_KEY).catch(() => null);
    // The updates were stopped or a new attempt began during the request.
    if (checkId !== attemptId) return;
    if (update?.isMandatory && install.includes("mandatory")) return downloadMandatory(update);
    // A mandatory update also ends up here if the caller allows optional installs alone.
    if (update && install.includes("optional")) return downloadOptional(update);
    // Otherwise the progress screen would stay open offline.
    if (isBlocking) return handleFailure("error", new Error("No update available"));
    scheduleCheck();
  }

  void check();
  return () => {
    // Makes running checks and downloads drop their results; clearing the timers wouldn't stop
    // those.
    attemptId += 1;
    clearTimeout(nextCheck);
    clearTimeout(timeout);
  };
}
