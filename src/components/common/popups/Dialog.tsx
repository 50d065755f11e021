/*
 * Connects the dialog's card to the popup system and to the actions of its buttons. DialogView
 * passes the card's props to DialogUI and replaces both handlers with ones that check the layer
 * and close it. The primary action runs while the dialog is still open, the secondary one after it
 * has closed. askWithDialog wraps the primary handler to turn the outcome into a boolean.
 */
import { useEffect } from "react";
import { StyleSheet, View } from "react-native";
import Animated, { useAnimatedStyle, useSharedValue } from "react-native-reanimated";
import { useColors } from "@/components/common/design/hooks/useColors";
import { useDebouncedCallback } from "@/components/common/hooks/callbacks";
import { useLayer } from "@/components/common/layers/LayerContext";
import { isLayerOpen } from "@/components/common/layers/layersStore";
import { layout } from "@/components/common/layouts/layout";
import { unionLogger } from "@/services/unionLogger";
import { animateTo, DEFAULT_WITH_TIMING_CONFIG } from "./core/animations";
import { createPopup } from "./core/createPopup";
import { useHideOnAndroidBackPress, usePopupContext } from "./core/ExternalPopupContext";
import { type AppDialogProps, DialogUI } from "./DialogUI";

const styles = StyleSheet.create({
  center: { alignItems: "center", justifyContent: "center" },
  dim: { opacity: 0.5 },
});

/** Fades out after a button press; otherwise the dialog closes at once. */
function useFadeAfterChoice() {
  const { addHideAnimation } = usePopupContext();
  const opacity = useSharedValue(1);
  // For other reasons the callback returns undefined, so there is no fade to wait for.
  useEffect(
    () =>
      addHideAnimation(({ reason }) =>
        reason === "value" ? animateTo(opacity, 0, DEFAULT_WITH_TIMING_CONFIG) : undefined,
      ),
    [addHideAnimation, opacity],
  );
  return useAnimatedStyle(() => ({ opacity: opacity.value }));
}

function DialogView({
  onPressPrimaryAction,
  onPressSecondaryAction,
  dismissOnAndroidBackButton = true,
  ...card
}: AppDialogProps) {
  const { colors } = useColors();
  const { id, isBusy, setBusy, close } = useLayer();
  const fadeStyle = useFadeAfterChoice();
  useHideOnAndroidBackPress({ enabled: dismissOnAndroidBackButton });

  const choosePrimary = useDebouncedCallback(async (checked: boolean) => {
    // Another button can have closed the dialog already.
    if (isBusy || !isLayerOpen(id)) return;
    setBusy(true);
    try {
      // A rejection jumps past close to the catch, and finally then frees the buttons for another
      // try.
      await onPressPrimaryAction?.(checked);
      await close();
    } catch (error) {
      // Logs the name of the error, not its message.
      unionLogger.warn("[dialog] the action failed", { error: error instanceof Error ? error.name : "" });
    } finally {
      setBusy(false);
    }
  });
  const chooseSecondary = async () => {
    if (!isLayerOpen(id)) return;
    await close();
    onPressSecondaryAction?.();
  };

  // The dim layer lies inside the animated view, so it fades together with the card.
  return (
    <Animated.View style={[layout.absoluteFill, styles.center, fadeStyle]}>
      <View style={[layout.absoluteFill, styles.dim, { backgroundColor: colors.dimmed50 }]} />
      <DialogUI
        {...card}
        isBusy={isBusy}
        onPressPrimaryAction={choosePrimary}
        onPressSecondaryAction={chooseSecondary}
      />
    </Animated.View>
  );
}

/** `Dialog.show({ title, primaryActionLabel })`. Several dialogs are queued. */
export const Dialog = createPopup(DialogView, { shouldWaitForUserInteraction: true });

/** Resolves after the dialog has closed: true if the primary action succeeded. */
export async function askWithDialog({ onPressPrimaryAction, ...dialog }: AppDialogProps): Promise<boolean> {
  // Stays false if the dialog is dismissed, the secondary button is chosen or the action keeps
  // failing. After one rejection and a second, successful press it is true.
  let isDone = false;
  await Dialog.show({
    ...dialog,
    async onPressPrimaryAction(isChecked) {
      // A rejection is passed on, so isDone isn't set and choosePrimary can catch it.
      await onPressPrimaryAction?.(isChecked);
      isDone = true;
    },
  });
  return isDone;
}
