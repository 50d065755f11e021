/*
 * Shows a maintenance notice in place of the app while a remote document switches it on for the
 * running platform. The provider separates the platform switches from the texts of that document,
 * then either returns its children or hands the texts to the notice, which has words of its own
 * for a title or subtitle that is left out.
 */
import { Image } from "expo-image";
import type { ReactNode } from "react";
import { StyleSheet } from "react-native";
import { VStack } from "@/components/common/design/stacks/VStack";
import { Typo } from "@/components/common/design/Typo";
import { ENV, PLATFORM } from "@/platform/env";
import { MAINTENANCE_IMAGE_URL } from "@/services/links/images";
import { FirestoreExternalStore, useRemoteDocument } from "@/services/remoteDocuments";
import { BlockingScreen } from "./BlockingScreen";

const DEFAULT_TEXT =
  "언제나 타비오과 함께해 주셔서 감사해요.\n더욱 나은 서비스 제공을 위해 점검이 진행 중이에요.\n";

const styles = StyleSheet.create({ image: { width: 140, height: 140 } });

type Props = { title?: string; subTitle?: string; maintenanceTimeText?: string };

const MaintenanceControl = ({
  title = "시스템 점검 중이에요!",
  subTitle = DEFAULT_TEXT,
  maintenanceTimeText = "",
}: Props) => (
  <BlockingScreen>
    <VStack flex={1} alignItems="center" justifyContent="center" gap={20} ph={20}>
      <Image source={{ uri: MAINTENANCE_IMAGE_URL }} style={styles.image} aria-hidden />
      <VStack gap={8} role="alert">
        <Typo size="xl" weight="bold" textAlign="center">
          {title}
        </Typo>
        <Typo size="sm" leading="paragraph" fontColor="lineGray1" textAlign="center">
          {subTitle + maintenanceTimeText}
        </Typo>
      </VStack>
    </VStack>
  </BlockingScreen>
);

type MaintenanceDocument = Record<typeof PLATFORM, boolean> &
  Record<"title" | "subTitle" | "startTime" | "endTime", string>;

const maintenance = new FirestoreExternalStore<MaintenanceDocument>({
  collection: "tavio",
  doc: `app_maintenance_${ENV.ENV}`,
});

export function MaintenanceControlProvider({ children }: { children: ReactNode }) {
  // Without a document the fallback {} leaves each name undefined and isOn empty, so the children
  // show. The rest pattern gathers in isOn what isn't one of the four texts, which leaves the
  // platform switches.
  const { title, subTitle, startTime, endTime, ...isOn } = useRemoteDocument(maintenance) ?? {};
  if (!isOn[PLATFORM]) return children;
  // An empty string becomes undefined here, because a default parameter applies to undefined
  // alone. The time is shown only if both ends are given.
  return (
    <MaintenanceControl
      title={title || undefined}
      subTitle={subTitle || undefined}
      maintenanceTimeText={startTime && endTime ? `${startTime} ~ ${endTime}` : undefined}
    />
  );
}
