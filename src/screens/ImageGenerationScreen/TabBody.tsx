/*
 * Gives the tabs their frame and connects the prompt field to the controller. The footer sits
 * outside the scroll view, so it stays in place while the content scrolls. Taps that a child
 * handles work at once even with the keyboard open.
 */
import type { ReactNode } from "react";
import { ScrollView, StyleSheet, View } from "react-native";
import type { ImageGenerationController } from "@/features/imageGeneration/useImageGeneration";
import { ImageGenerationPromptInput } from "./ImageGenerationPromptInput";

type TabBodyProps = { children: ReactNode; footer: ReactNode };

/**
 * Growing the content lets short children fill the visible height, which centred views rely on.
 * Longer content simply scrolls.
 */
const styles = StyleSheet.create({
  tab: { flex: 1 },
  content: { flexGrow: 1, gap: 16, padding: 20 },
});

/** Scrollable content above the prompt's field. */
export const TabBody = ({ children, footer }: TabBodyProps) => (
  <View style={styles.tab}>
    <ScrollView
      style={styles.tab}
      contentContainerStyle={styles.content}
      bounces={false}
      showsVerticalScrollIndicator={false}
      keyboardShouldPersistTaps="handled"
    >
      {children}
    </ScrollView>
    {footer}
  </View>
);

type ControllerPromptInputProps = {
  controller: ImageGenerationController;
  /**
   * Receives a callback for the closing of the options, which the prompt field supplies; it is
   * passed through untouched.
   */
  onPressOptionButton: (onClose: () => void) => void;
};

export const ControllerPromptInput = ({ controller, onPressOptionButton }: ControllerPromptInputProps) => (
  <ImageGenerationPromptInput
    value={controller.options.prompt}
    tabType={controller.options.type}
    canGenerateImage={controller.canGenerate}
    isPromptAutoCompletePending={controller.isPromptAutoCompletePending}
    pebbitCost={controller.pebbitCost}
    onUpdateOptions={controller.updateOptions}
    onPressOptionButton={onPressOptionButton}
    onPressGenerateButton={controller.generate}
    onPressAutoComplete={controller.onPromptAutoComplete}
  />
);
