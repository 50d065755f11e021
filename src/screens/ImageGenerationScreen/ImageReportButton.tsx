/*
 * Shows a siren button over a corner of its parent and opens a bottom sheet in which one report
 * reason can be picked. The button hands the sheet's content as an element to the shared sheet
 * hook, and that content takes hide from the same hook so that it can close itself. The picked
 * reason lives in the content's own state, so the button knows nothing of it.
 */
import Siren from "lucide-react-native/icons/siren";
import { useState } from "react";
import { StyleSheet, View } from "react-native";
import { Button } from "@/components/common/design/Button";
import { useColors } from "@/components/common/design/hooks/useColors";
import { Pressable } from "@/components/common/design/Pressable";
import { HStack } from "@/components/common/design/stacks/HStack";
import { VStack } from "@/components/common/design/stacks/VStack";
import { Typo } from "@/components/common/design/Typo";
import { RadioButton } from "@/components/common/forms/RadioButton";
import { ThemedIcon } from "@/components/common/icons/ThemedIcon";
import {
  BOTTOM_SHEET_ADDITIONAL_PADDING_BOTTOM,
  BOTTOM_SHEET_PADDING_TOP,
} from "@/components/common/layouts/layout";
import { useToast } from "@/components/common/popups/useToast";
import { useCustomScreenTrueSheet } from "@/components/common/sheets/CustomScreenTrueSheet";
import { getColorWithOpacity } from "@/components/common/visuals/LinearGradient";

/**
 * The value serves as both the React key and the thing compared with the selected reason, so
 * values must stay unique. Labels are free to change, since nothing is matched against them.
 */
const IMAGE_REPORT_REASONS = [
  { value: "harmful", label: "유해한 내용이 있어요" },
  { value: "malicious", label: "악의적인 의도를 포함하고 있어요" },
  { value: "copyright", label: "저작권에 침해되는 내용을 포함하고 있어요" },
  { value: "etc", label: "기타" },
];

/**
 * Each row is pressable so that a tap on the text also selects, but it is kept out of the
 * accessibility tree and the tab order. The radio inside carries the label and is the one control
 * that assistive tools meet. Both handlers set the same value, so it does not matter which of them
 * runs.
 */
function ImageGenerationReportBottomSheetContent() {
  const { hide } = useCustomScreenTrueSheet();
  const toast = useToast();
  // The start value has to match an entry of IMAGE_REPORT_REASONS, or the sheet would open with no
  // radio selected.
  const [reason, setReason] = useState("harmful");

  function submit() {
    void hide();
    toast({ title: "신고가 제출되었어요" });
  }

  return (
    <VStack ph={16} pt={BOTTOM_SHEET_PADDING_TOP} pb={BOTTOM_SHEET_ADDITIONAL_PADDING_BOTTOM} gap={24}>
      <Typo size="lg" weight="semibold" accessibilityRole="header">
        이미지 신고
      </Typo>
      <View role="radiogroup" aria-label="신고 이유">
        <VStack gap={20}>
          {IMAGE_REPORT_REASONS.map(({ value, label }) => (
            <HStack.Pressable
              key={value}
              accessible={false}
              tabIndex={-1}
              gap={10}
              alignItems="center"
              onPress={() => setReason(value)}
            >
              <RadioButton
                selected={value === reason}
                onPress={() => setReason(value)}
                accessibilityLabel={label}
              />
              <Typo leading="none" weight="medium">
                {label}
              </Typo>
            </HStack.Pressable>
          ))}
        </VStack>
      </View>
      <Button size="large" fullWidth label="제출하기" onPress={submit} />
    </VStack>
  );
}

/**
 * The offsets count from the edges of the parent, so whatever renders the button decides which
 * area it covers.
 */
const styles = StyleSheet.create({
  button: { position: "absolute", top: 12, right: 12, padding: 6, borderRadius: 8, overflow: "hidden" },
});

export function ImageReportButton() {
  const { colors } = useColors();
  const { show } = useCustomScreenTrueSheet();
  return (
    <Pressable
      role="button"
      aria-label="신고하기"
      hitSlop={6}
      style={[styles.button, { backgroundColor: getColorWithOpacity(colors.dimmed50, 0.6) }]}
      onPress={() =>
        void show({
          Component: <ImageGenerationReportBottomSheetContent />,
          trueSheetProps: { detents: ["auto"], accessibilityLabel: "이미지 신고" },
        })
      }
    >
      <ThemedIcon color="whiteAllMode" width={20}>
        <Siren />
      </ThemedIcon>
    </Pressable>
  );
}
