/*
 * Saves images to an album in the photo library once the permission is there. Both ways of saving
 * go through `ensurePermission`, which asks only if access is missing, and report a failed save
 * with `fail`. The permission helpers are also handed out, for callers that save in their own way.
 */
import { useRef } from "react";
import { Linking } from "react-native";
import { Dialog } from "@/components/common/popups/Dialog";
import { LoadingOverlayView } from "@/components/common/popups/LoadingOverlayView";
import { useToast } from "@/components/common/popups/useToast";
import { type MediaPermission, photoLibrary } from "@/platform/photoLibrary";
import { unionLogger } from "@/services/unionLogger";

const ALBUM = "타비오";

const { checkPermission } = photoLibrary;
/**
 * "limited" is enough.
 */
const hasPermission = (status: MediaPermission) => status === "granted" || status === "limited";

const explainUnavailable = () =>
  Dialog.show({ title: "미디어 저장을 지원하지 않는 기기입니다", primaryActionLabel: "확인" });
const offerSettings = () =>
  Dialog.show({
    title: "제작된 콘텐츠를 저장하기 위해\n접근 권한 허용이 필요해요",
    primaryActionLabel: "확인",
    onPressPrimaryAction: () => Linking.openSettings(),
  });

/** Requests a missing permission, and explains a refusal. */
async function requestPermission(): Promise<MediaPermission> {
  // The status is replaced after the system's question, so a fresh refusal also leads to the
  // settings offer below. "blocked" skips the question and goes straight there.
  let status = await checkPermission();
  if (status === "unavailable") void explainUnavailable();
  if (status === "denied") status = await photoLibrary.requestPermission();
  if (status === "denied" || status === "blocked") void offerSettings();
  return status;
}

/**
 * Never asks the person anything; a missing permission becomes an error for the caller to handle.
 */
async function checkPermissionOrThrow(): Promise<MediaPermission> {
  const status = await checkPermission();
  if (!hasPermission(status)) throw new Error("Permission denied");
  return status;
}

const ensurePermission = async () =>
  hasPermission(await checkPermission()) || hasPermission(await requestPermission());

/** Saves images to the app's album in the photo library. */
export function useImageDownload() {
  const toast = useToast();
  const isBusy = useRef(false);

  const fail = (error: unknown) => {
    unionLogger.warn("An image could not be saved", { error });
    toast({ title: "이미지 저장에 실패했어요" });
  };

  async function downloadImage(url: string, extension: string, successText = "이미지가 저장되었어요") {
    // `isBusy` is read again after the wait: two quick presses can both pass the first check while
    // the permission is pending, and the later one must stop here. A call that is turned away ends
    // without a message.
    if (isBusy.current || !(await ensurePermission()) || isBusy.current) return;
    isBusy.current = true;
    void LoadingOverlayView.show({});
    try {
      await photoLibrary.save(await photoLibrary.download(url, extension), ALBUM);
      toast({ title: successText });
    } catch (error) {
      fail(error);
    } finally {
      // Runs after a failure as well; otherwise the overlay would stay and each later download
      // would be refused.
      isBusy.current = false;
      void LoadingOverlayView.hide();
    }
  }

  // Takes a file that is on the device already, so it shows neither overlay nor success toast and
  // doesn't look at `isBusy`.
  async function saveImageToAlbum(path: string) {
    if (await ensurePermission()) await photoLibrary.save(path, ALBUM).catch(fail);
  }

  return {
    downloadImage,
    saveImageToAlbum,
    checkPermission,
    hasPermission,
    requestPermission,
    checkPermissionOrThrow,
  };
}
