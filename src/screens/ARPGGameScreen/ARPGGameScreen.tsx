/*
 * Wraps the game in what it needs to run: an error boundary, a maintenance switch and a provider
 * for sheets. The route's params come in here and are passed down as props. The switch listens to
 * a remote document, so a running game can be replaced by the notice and come back later without
 * navigation.
 */
import type { ReactNode } from "react";
import { StyleSheet, View } from "react-native";
import { VStack } from "@/components/common/design/stacks/VStack";
import { Typo } from "@/components/common/design/Typo";
import { NetworkErrorBoundary } from "@/components/common/errors/NetworkErrorBoundary";
import { useWindowFrame } from "@/components/common/layers/WindowFrame";
import { layout } from "@/components/common/layouts/layout";
import { CustomScreenTrueSheet } from "@/components/common/sheets/CustomScreenTrueSheet";
import { getColorWithOpacity } from "@/components/common/visuals/LinearGradient";
import { getARPGPictureUrl } from "@/features/arpg/pictures";
import { CachedImage } from "@/platform/CachedImage";
import { ENV, PLATFORM } from "@/platform/env";
import { useRootRoute } from "@/services/navigation/useRootRoute";
import { FirestoreExternalStore, useRemoteDocument } from "@/services/remoteDocuments";
import { ARPGGame } from "./components/ARPGGame";

const PICTURE = getARPGPictureUrl("/tavio/arpg/app/arpg-maintenance.webp");
const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: "#000000" },
  text: { color: "#D4D4D4" },
});

/**
 * The layers are painted in order: picture, then 60% black to keep the text readable, then the
 * text.
 */
function ARPGMaintenance() {
  const { width, height } = useWindowFrame();
  return (
    <View style={styles.screen}>
      <View style={layout.absoluteFill}>
        <CachedImage uri={PICTURE} style={{ width, height }} />
      </View>
      <View style={[layout.absoluteFill, { backgroundColor: getColorWithOpacity("#000000", 0.6) }]} />
      <VStack flex={1} alignItems="center" justifyContent="center" gap={12} role="status">
        <Typo size="lg" weight="bold" fontColor="whiteAllMode">
          시스템 점검 중
        </Typo>
        <Typo leading="paragraph" textAlign="center" style={styles.text}>
          {"차원 균열을 안정화하고 있습니다.\n조금만 기다려주세요!"}
        </Typo>
      </VStack>
    </View>
  );
}

/**
 * One document per environment holds a flag for each platform, so maintenance can be switched on
 * for one platform alone. The store lives at module level, so it is shared by every mount of the
 * screen.
 */
const maintenance = new FirestoreExternalStore<Record<typeof PLATFORM, boolean>>({
  collection: "tavio",
  doc: `arpg_maintenance_${ENV.ENV}`,
});

/** Replaces the game with a notice during maintenance. */
function ARPGMaintenanceProvider({ children }: { children: ReactNode }) {
  // As long as there is no document or no flag for this platform, the value is undefined and the
  // game is shown. Turning the flag on unmounts the game, and its component state is lost.
  const isOn = useRemoteDocument(maintenance)?.[PLATFORM];
  return isOn ? <ARPGMaintenance /> : children;
}

/** The key resets all state when the route's card changes. */
export default function ARPGGameScreen() {
  // Both ids go into the key with a space between them: joined directly, "a" with "bc" and "ab"
  // with "c" would give the same key. The funnel id is left out, so a change to it doesn't restart
  // the game.
  const { cardId = "", gameId = "", funnelId } = useRootRoute<"ARPGGameScreen">().params ?? {};
  return (
    <NetworkErrorBoundary key={`${gameId} ${cardId}`}>
      <ARPGMaintenanceProvider>
        <CustomScreenTrueSheet.Provider>
          <ARPGGame cardId={cardId} gameId={gameId} funnelId={funnelId} />
        </CustomScreenTrueSheet.Provider>
      </ARPGMaintenanceProvider>
    </NetworkErrorBoundary>
  );
}
