/*
 * Asks for the reason of a report, with a written text where the reason requires one, and hands
 * both to the caller. Choosing a reason enables the button, or first reveals the text field.
 * Sending then takes one of two paths: close at once and send, or send, wait and close. A ref
 * blocks repeated sending, while state drives what the user sees.
 */
import { useRef, useState } from "react";
import { Platform } from "react-native";
import { Button } from "@/components/common/design/Button";
import { HStack } from "@/components/common/design/stacks/HStack";
import { VStack } from "@/components/common/design/stacks/VStack";
import { TextArea } from "@/components/common/design/TextArea";
import { Typo } from "@/components/common/design/Typo";
import type { ColorToken } from "@/components/common/design/tokens/colors";
import { RadioButton } from "@/components/common/forms/RadioButton";
import { useCustomScreenTrueSheet } from "./CustomScreenTrueSheet";
import { SheetStyle } from "./SheetContent";
import { useSheetBackground } from "./useSheetBackground";

export type ReportType = {
  value: string;
  desc: string;
  /** Requires a written reason. */
  allowInput?: boolean;
  maxLength?: number;
  placeholder?: string;
};

type Props<Type extends ReportType> = {
  title: string;
  types: readonly Type[];
  onPressReport: (type: Type, text?: string) => void | Promise<void>;
  reportText?: string;
  /** Keeps the sheet open until the request has succeeded. */
  waitsForReport?: boolean;
  hasCounter?: boolean;
  bgColor?: ColorToken;
};

const DEFAULT_MAX_LENGTH = 500;
const TEXT_HEIGHT = 96;
const { pt, pb } = SheetStyle.normal;

/** The caller sends the report and shows the result. */
export default function SimpleReportBottomSheet<Type extends ReportType>({
  title,
  types,
  onPressReport,
  reportText = "제출하기",
  waitsForReport = false,
  hasCounter = false,
  bgColor = "popover",
}: Props<Type>) {
  const { hide } = useCustomScreenTrueSheet();
  useSheetBackground(bgColor);
  const [selected, setSelected] = useState<Type>();
  const [text, setText] = useState("");
  // A ref changes at once, whereas state shows only in the next render. A second tap before that
  // render is therefore stopped too.
  const hasReported = useRef(false);
  const [isSending, setSending] = useState(false);
  const needsText = selected?.allowInput === true;
  // A limit of 0 would be kept, since `??` replaces only null and undefined.
  const maxLength = selected?.maxLength ?? DEFAULT_MAX_LENGTH;

  const select = (type: Type) => {
    // Text written for one reason must not be sent with another. Choosing the same reason again
    // also clears it.
    setText("");
    setSelected(type);
  };
  const report = async () => {
    // The ref is set right after this check, with nothing awaited in between, so two calls can't
    // both pass.
    if (!selected || hasReported.current) return;
    hasReported.current = true;
    // Reasons without a text field send undefined, not an empty string.
    const send = () => onPressReport(selected, needsText ? text : undefined);
    if (!waitsForReport) {
      // Closing starts before the request, so the sheet doesn't wait for the network.
      // `hasReported` stays true here, which keeps a tap during closing from sending twice.
      void hide();
      return send();
    }
    setSending(true);
    try {
      // A rejection skips `hide`, so the sheet stays open with the choice and text intact. A
      // callback that returns no promise lets the sheet close straight away.
      await send();
      await hide();
    } catch {
      // Reset only on failure, together with the loading state, so the user can try again. After
      // success both stay set while the sheet closes.
      hasReported.current = false;
      setSending(false);
    }
  };

  return (
    <VStack bgColor={bgColor} ph={20} gap={24} pt={pt} pb={Platform.OS === "android" ? pb + 10 : pb}>
      <VStack gap={12}>
        <VStack gap={20} accessibilityRole="radiogroup" accessibilityLabel={title}>
          <Typo size="lg" leading="none" weight="bold" accessibilityRole="header">
            {title}
          </Typo>
          {types.map((type) => (
            <HStack.Pressable
              key={type.value}
              accessible={false}
              tabIndex={-1}
              gap={10}
              alignItems="center"
              onPress={() => select(type)}
            >
              <RadioButton
                selected={type.value === selected?.value}
                onPress={() => select(type)}
                accessibilityLabel={type.desc}
              />
              <Typo leading="none" weight="medium">
                {type.desc}
              </Typo>
            </HStack.Pressable>
          ))}
        </VStack>
        {needsText && (
          <TextArea.Container value={text} onChangeText={setText} maxLength={maxLength}>
            <TextArea.Input
              minHeight={TEXT_HEIGHT}
              scrollEnabled
              readOnly={isSending}
              style={{ maxHeight: TEXT_HEIGHT }}
              placeholder="기타 사유를 작성해 주세요 (필수)"
            />
          </TextArea.Container>
        )}
        {needsText && hasCounter && (
          <Typo size="sm" leading="none" fontColor="lineGray2" textAlign="right">
            {`${text.length}/${maxLength}`}
          </Typo>
        )}
      </VStack>
      <Button
        variant="primary"
        size="large"
        fullWidth
        label={reportText}
        loading={isSending}
        disabled={!selected || (needsText && text.length === 0)}
        onPress={() => void report()}
      />
    </VStack>
  );
}
