/*
 * Lays a loading cover over a web view and fades it out once the page has loaded. The hook keeps
 * two flags: `loaded` starts the fade, and `blockViewVisibility` keeps the cover mounted until the
 * fade reports its end through `onHidden`. The caller renders `cover` over the web view and
 * connects the load callbacks to it.
 */
import { useEffect, useState } from "react";
import { StyleSheet, View } from "react-native";
import Animated, { Easing, useAnimatedStyle, useSharedValue, withTiming } from "react-native-reanimated";
import { scheduleOnRN } from "react-native-worklets";
import { useColors } from "@/components/common/design/hooks/useColors";
import { TopNavigation } from "@/components/common/layouts/TopNavigation";
import { PebbitLoadingIndicator } from "@/components/common/lists/ListLoading";

const DEFAULT_ANIMATION_DURATION = 500;

const styles = StyleSheet.create({
  cover: {
    position: "absolute",
    top: 0,
    right: 0,
    bottom: 0,
    left: 0,
    alignItems: "center",
    justifyContent: "center",
  },
  leaving: { pointerEvents: "none" },
  bar: { position: "absolute", top: 0, left: 0, right: 0 },
});

type Props = {
  loaded: boolean;
  onHidden: () => void;
  /** The page has its own header, which is missing until it has loaded. */
  hasBar?: boolean;
};

function PageCover({ loaded, onHidden, hasBar }: Props) {
  const { colors } = useColors();
  const opacity = useSharedValue(1);
  useEffect(() => {
    // A new load can begin while the cover is half faded, so the opacity is animated back to 1
    // from wherever it stands.
    if (!loaded) {
      opacity.set(withTiming(1));
      return;
    }
    const leave = { duration: DEFAULT_ANIMATION_DURATION, easing: Easing.inOut(Easing.cubic) };
    opacity.set(
      withTiming(0, leave, (isFinished) => {
        "worklet";
        // A fade that another animation replaces ends with `isFinished` false, so a cover that is
        // needed again stays mounted. The callback runs on the UI thread, and the state update has
        // to be handed to the RN thread.
        if (isFinished) scheduleOnRN(onHidden);
      }),
    );
  }, [loaded, onHidden, opacity]);
  const style = useAnimatedStyle(() => ({ opacity: opacity.get() }));
  return (
    <Animated.View style={[styles.cover, { backgroundColor: colors.card }, loaded && styles.leaving, style]}>
      {hasBar && (
        <View style={styles.bar}>
          <TopNavigation back />
        </View>
      )}
      <PebbitLoadingIndicator />
    </Animated.View>
  );
}

/** Covers a web view until its page has loaded. */
export function usePageCover({ hasBar }: { hasBar?: boolean } = {}) {
  const [loaded, setLoaded] = useState(false);
  // Separate from `loaded`, because the cover has to outlive the load by the 500 ms of its fade.
  const [blockViewVisibility, setBlockViewVisibility] = useState(true);
  const hide = () => setBlockViewVisibility(false);
  return {
    cover: blockViewVisibility && <PageCover loaded={loaded} onHidden={hide} hasBar={hasBar} />,
    onLoadStart() {
      setLoaded(false);
      setBlockViewVisibility(true);
    },
    onLoadProgress(progress: number) {
      // At full progress the fade starts without waiting for `onLoadEnd`, which then sets the same
      // value again to no effect.
      if (progress === 1) setLoaded(true);
    },
    /** Also called after an error. */
    onLoadEnd: () => setLoaded(true),
  };
}
