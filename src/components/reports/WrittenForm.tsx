import type { ComponentProps, ReactNode } from "react";
import { View } from "react-native";
import { VStack } from "@/components/common/design/stacks/VStack";
import { TextArea } from "@/components/common/design/TextArea";
import { Typo } from "@/components/common/design/Typo";
import type { ColorToken } from "@/components/common/design/tokens/colors";
import { BottomButton, CloseButton } from "@/components/common/layouts/BottomButton";
import { FormFields, KeyboardScreenLayout } from "@/components/common/layouts/KeyboardScreenLayout";
import { TopNavigation } from "@/components/common/layouts/TopNavigation";
import { useRootNavigation } from "@/services/navigation/useRootNavigation";
import { ReportImagePicker } from "./ReportImagePicker";
import { RequiredMark } from "./RequiredMark";
import { type CaretOptions, useFollowCaret } from "./useFollowCaret";

type Props = {
  title: string;
  intro: ReactNode;
  /** The name of what has to be filled in. */
  label: string;
  /** Stands between the label and the text. */
  children?: ReactNode;
  text: string;
  onChangeText: (text: string) => void;
  textLabel: string;
  placeholder: string;
  caret?: CaretOptions;
  photos: ComponentProps<typeof ReportImagePicker>;
  bottomColor?: ColorToken;
  isSending: boolean;
  canSend: boolean;
  onSend: () => void;
};

const LONGEST = 500;
const TEXT_HEIGHT = 230;

/** A screen on which somebody writes to those who run the service, with photos. */
export function WrittenForm({
  title,
  intro,
  label,
  children,
  text,
  onChangeText,
  textLabel,
  placeholder,
  caret,
  photos,
  bottomColor,
  isSending,
  canSend,
  onSend,
}: Props) {
  const navigation = useRootNavigation();
  const { scrollProps, sectionProps, inputProps, follow } = useFollowCaret(text, caret);
  return (
    <KeyboardScreenLayout
      stickyBottomBgColor={bottomColor}
      StickyBottomComponent={
        <BottomButton label="제출" loading={isSending} disabled={!canSend} onPress={onSend} />
      }
    >
      <TopNavigation title={title} RightElement={<CloseButton onPress={navigation.goBack} />} />
      <FormFields {...scrollProps}>
        {intro}
        <View {...sectionProps}>
          <VStack gap={12}>
            <Typo size="sm" weight="medium">
              {label}
              <RequiredMark />
            </Typo>
            {children}
            <TextArea.Container
              value={text}
              onChangeText={(next) => {
                follow(next);
                onChangeText(next);
              }}
              maxLength={LONGEST}
            >
              <TextArea.Input
                {...inputProps}
                minHeight={TEXT_HEIGHT}
                readOnly={isSending}
                accessibilityLabel={textLabel}
                placeholder={placeholder}
              />
            </TextArea.Container>
          </VStack>
        </View>
        <ReportImagePicker {...photos} />
      </FormFields>
    </KeyboardScreenLayout>
  );
}
