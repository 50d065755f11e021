/*
 * Compares the installed version with two remote ones. Below the minimum the children give way to
 * a blocking screen; below the recommended version they stay and a dialog opens. Both gates read a
 * document of the current environment, take the entry for the platform and ask isSupportedVersion,
 * which lets everything pass while there is no target. Both update buttons lead to openMarket. The
 * recommending gate also keeps in a persisted store what it has offered.
 */
import { type ReactNode, useEffect, useRef } from "react";
import { Linking, Platform } from "react-native";
import { create } from "zustand";
import { VStack } from "@/components/common/design/stacks/VStack";
import { Typo } from "@/components/common/design/Typo";
import { MascotImage } from "@/components/common/images/MascotImage";
import { BottomButton } from "@/components/common/layouts/BottomButton";
import { Dialog } from "@/components/common/popups/Dialog";
import { ENV, PLATFORM } from "@/platform/env";
import { restartApp } from "@/platform/restartApp";
import { CHARACTER_WEBVIEW_URL } from "@/services/links/pages";
import { FirestoreExternalStore, useRemoteDocument } from "@/services/remoteDocuments";
import { STORAGE_KEY } from "@/services/storage/STORAGE_KEY";
import { typedPersist } from "@/services/storage/typedPersist";
import { BlockingScreen } from "./BlockingScreen";

const APP_STORE_ID = process.env.EXPO_PUBLIC_APP_STORE_ID ?? "0000000000";
const ANDROID_APPLICATION_ID = process.env.EXPO_PUBLIC_ANDROID_APPLICATION_ID ?? "com.zorli.character";

/**
 * openMarket deals with the web before it comes here, so for that caller the last return serves
 * platforms other than iOS, Android and the web.
 */
function getMarketUrl(): string {
  if (Platform.OS === "ios") return `itms-apps://apps.apple.com/cn/app/id${APP_STORE_ID}`;
  if (Platform.OS === "android") {
    return `https://play.google.com/store/apps/details?id=${ANDROID_APPLICATION_ID}`;
  }
  return CHARACTER_WEBVIEW_URL;
}

function openMarket() {
  // In browsers reloading the page updates the app.
  if (Platform.OS === "web") return restartApp();
  // openURL rejects if the address can't be opened. The empty catch keeps that from becoming an
  // unhandled rejection.
  Linking.openURL(getMarketUrl()).catch(() => {});
}

type Versions = { currentVersion: string; targetVersion?: string };

/**
 * parseInt reads leading digits only, and || 0 replaces the NaN of a part that has none. So
 * "1.2.0-beta" gives [1, 2, 0], the same as "1.2.0".
 */
const getNumbers = (version: string) => version.split(".").map((part) => Number.parseInt(part, 10) || 0);

/** Whether the current version is at least the target. Without a target every version is. */
export function isSupportedVersion({ currentVersion, targetVersion }: Versions): boolean {
  if (!targetVersion) return true;
  const current = getNumbers(currentVersion);
  const target = getNumbers(targetVersion);
  // The longer version sets the length, so 2.0 against 2.0.1 still reaches the third part, where
  // the missing number counts as 0 and the answer is false.
  const length = Math.max(current.length, target.length);
  for (let index = 0; index < length; index++) {
    const difference = (current[index] ?? 0) - (target[index] ?? 0);
    // The first part that differs decides. For 1.10.0 against 1.9.9 the differences are 0 and then
    // 1, so the answer is true and the last parts are not compared.
    if (difference) return difference > 0;
  }
  // No part differed: equal versions count as supported.
  return true;
}

type VersionDocument = Record<typeof PLATFORM, string>;

const ForceUpdate = () => (
  <BlockingScreen>
    <VStack flex={1} alignItems="center" justifyContent="center" gap={20} ph={20}>
      <MascotImage />
      <VStack gap={8} role="alert">
        <Typo size="xl" weight="bold" textAlign="center">
          타비오이 새로워졌어요
        </Typo>
        <Typo size="sm" leading="paragraph" fontColor="lineGray1" textAlign="center">
          {"더 나은 사용성을 위해 개선했어요\n최신 버전의 앱으로 업데이트 해주세요"}
        </Typo>
      </VStack>
    </VStack>
    <BottomButton label="업데이트" size="large" onPress={openMarket} />
  </BlockingScreen>
);

const minVersion = new FirestoreExternalStore<VersionDocument>({
  collection: "tavio",
  doc: `min_version_${ENV.ENV}`,
});

/** Replaces the app by a link to the store if its version is too old. */
export function MinVersionControlProvider({ children }: { children: ReactNode }) {
  // Undefined as long as there is no document, and then the children show.
  const targetVersion = useRemoteDocument(minVersion)?.[PLATFORM];
  return isSupportedVersion({ currentVersion: ENV.APP_VERSION, targetVersion }) ? children : <ForceUpdate />;
}

type AppVersionState = {
  lastRecommendedVersion: string;
  setLastRecommendedVersion: (version: string) => void;
};

const useAppVersionStore = create<AppVersionState>()(
  typedPersist(
    (set) => ({
      lastRecommendedVersion: "1.0.0",
      setLastRecommendedVersion: (lastRecommendedVersion) => set({ lastRecommendedVersion }),
    }),
    { name: STORAGE_KEY.APP_VERSION },
  ),
);

/**
 * Defined once outside the hook, so it doesn't make the effect that lists it run again.
 */
const showRecommendUpdateModal = () =>
  void Dialog.show({
    title: "신규 업데이트 안내",
    description: "고객님의 소중한 의견을 반영하여 서비스를 \n개선했어요. 지금 바로 업데이트해 보세요.",
    primaryActionLabel: "업데이트",
    onPressPrimaryAction: openMarket,
    secondaryActionLabel: "취소",
  });

const useRecommendUpdateModal = () => ({ showRecommendUpdateModal });

const recommendedVersion = new FirestoreExternalStore<VersionDocument>({
  collection: "tavio",
  doc: `recommended_version_${ENV.ENV}`,
});

/** Offers each recommended version once, and only one per start. */
export function RecommendedVersionControlProvider({ children }: { children: ReactNode }) {
  const targetVersion = useRemoteDocument(recommendedVersion)?.[PLATFORM];
  const { lastRecommendedVersion, setLastRecommendedVersion } = useAppVersionStore();
  const { showRecommendUpdateModal } = useRecommendUpdateModal();
  const wasShown = useRef(false);

  useEffect(() => {
    if (!targetVersion || wasShown.current) return;
    const isSupportedBy = (currentVersion: string) => isSupportedVersion({ currentVersion, targetVersion });
    // With app 1.2.0, stored 1.0.0 and target 1.3.0 both checks fail and the dialog opens. Once
    // 1.3.0 is stored the second check holds and returns here, until a target such as 1.4.0 fails
    // both again.
    if (isSupportedBy(ENV.APP_VERSION) || isSupportedBy(lastRecommendedVersion)) return;
    // Comes before the write to the store, which changes lastRecommendedVersion and so runs this
    // effect once more.
    wasShown.current = true;
    setLastRecommendedVersion(targetVersion);
    showRecommendUpdateModal();
  }, [targetVersion, lastRecommendedVersion, setLastRecommendedVersion, showRecommendUpdateModal]);

  return children;
}
