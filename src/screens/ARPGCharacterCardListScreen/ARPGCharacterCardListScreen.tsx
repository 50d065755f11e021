/*
 * Shows the player's characters for one game in a two-column grid, covered at first by a splash
 * that fades away. useCharacterCards supplies the list, the flags and the actions, so the screen
 * keeps to layout. Loaded cards take precedence over a failure, and a failure over the loading
 * view. The splash is a sibling of the layout, so the cards can load and render underneath while
 * it is up. When the fade ends, a flag in the splash store removes it, and later visits skip it
 * while that flag is set.
 */
import Plus from "lucide-react-native/icons/plus";
import { useEffect, useEffectEvent } from "react";
import { ScrollView, StyleSheet } from "react-native";
import Animated, { useAnimatedStyle, useSharedValue, withDelay, withTiming } from "react-native-reanimated";
import { scheduleOnRN } from "react-native-worklets";
import { Button } from "@/components/common/design/Button";
import { VStack } from "@/components/common/design/stacks/VStack";
import { ThemedIcon } from "@/components/common/design/ThemedIcon";
import { useWindowFrame } from "@/components/common/layers/WindowFrame";
import { SCREEN_PADDING_HORIZONTAL } from "@/components/common/layouts/measures";
import { ScreenLayout } from "@/components/common/layouts/ScreenLayout";
import { TopNavigation } from "@/components/common/layouts/TopNavigation";
import { ListFailure } from "@/components/common/lists/ListFailure";
import { WorkPageLoading } from "@/components/content/WorkPage";
import { useARPGSplashStore } from "@/features/arpg/guideStores";
import { getSplashUrl } from "@/features/arpg/pictures";
import { CachedImage } from "@/platform/CachedImage";
import { useRootRoute } from "@/services/navigation/useRootRoute";
import { ARPGCharacterCardItem } from "./ARPGCharacterCardItem";
import { useCharacterCards } from "./useCharacterCards";

const FADE_DELAY_MS = 1500;
const FADE_MS = 500;

const splashStyles = StyleSheet.create({
  cover: { ...StyleSheet.absoluteFill, zIndex: 1000, backgroundColor: "#000000" },
});

/** Splash image that fades out over the cards. */
function ARPGGameSplash({ onFadeComplete }: { onFadeComplete: () => void }) {
  const opacity = useSharedValue(1);
  const fade = useAnimatedStyle(() => ({ opacity: opacity.value }));
  // The screen passes a new arrow function on each render. The effect event calls the latest one
  // without being a dependency that would restart the fade.
  const complete = useEffectEvent(onFadeComplete);
  useEffect(() => {
    const finish = () => complete();
    // Holds the image for 1500 ms, then fades for 500 ms, so the cards are uncovered about 2000 ms
    // after mount.
    opacity.value = withDelay(
      FADE_DELAY_MS,
      withTiming(0, { duration: FADE_MS }, (isFinished) => {
        // A cancelled animation reports false here, and then the splash isn't marked as shown.
        if (isFinished) scheduleOnRN(finish);
      }),
    );
  }, [opacity]);
  return (
    <Animated.View testID="game-splash" style={[splashStyles.cover, fade]}>
      <CachedImage uri={getSplashUrl()} accessibilityLabel="별무리 연대기" style={StyleSheet.absoluteFill} />
    </Animated.View>
  );
}

const GAP = 16;
const CARD_HEIGHT = 240;

const styles = StyleSheet.create({
  cards: {
    flexDirection: "row",
    flexWrap: "wrap",
    gap: GAP,
    paddingHorizontal: SCREEN_PADDING_HORIZONTAL,
    paddingVertical: 12,
  },
});

export default function ARPGCharacterCardListScreen() {
  // Links can omit the game id.
  const { gameId = "", funnelId } = useRootRoute<"ARPGCharacterCardListScreen">().params ?? {};
  // An empty list still counts as loaded and leaves just the add tile in the grid. The button
  // below the list stays pressable at the limit, where create answers with a toast.
  const { cards, canAdd, hasFailed, refetch, create, open, showMenu } = useCharacterCards({
    gameId,
    funnelId,
  });
  const { hasShownSplash, setHasShownSplash } = useARPGSplashStore();
  // Takes off both side paddings and the gap before halving. With a 390 wide window and a padding
  // of 20 this gives (390 - 40 - 16) / 2 = 167.
  const width = (useWindowFrame().width - 2 * SCREEN_PADDING_HORIZONTAL - GAP) / 2;
  const size = { width, height: CARD_HEIGHT };
  return (
    <>
      <ScreenLayout>
        <TopNavigation back title="캐릭터 카드" />
        {cards ? (
          <ScrollView bounces={false} overScrollMode="never" contentContainerStyle={styles.cards}>
            {cards.map((card) => (
              <ARPGCharacterCardItem
                key={card._id}
                characterCard={card}
                {...size}
                onPressCard={open}
                onPressMore={showMenu}
              />
            ))}
            {canAdd && (
              <VStack.Pressable
                {...size}
                accessibilityRole="button"
                accessibilityLabel="새 캐릭터"
                alignItems="center"
                justifyContent="center"
                borderRadius={16}
                borderColor="border"
                onPress={() => create("card")}
              >
                <ThemedIcon icon={Plus} size={32} color="lineGray3" />
              </VStack.Pressable>
            )}
          </ScrollView>
        ) : hasFailed ? (
          <ListFailure title="캐릭터를 불러오지 못했어요" onRetry={() => void refetch()} />
        ) : (
          <WorkPageLoading />
        )}
        <VStack ph={SCREEN_PADDING_HORIZONTAL} pv={12}>
          <Button fullWidth variant="outline" label="캐릭터 생성" onPress={() => create("regular")} />
        </VStack>
      </ScreenLayout>
      {!hasShownSplash && <ARPGGameSplash onFadeComplete={() => setHasShownSplash(true)} />}
    </>
  );
}
