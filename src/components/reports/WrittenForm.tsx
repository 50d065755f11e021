import X from "lucide-react-native/icons/x";
import type { ComponentProps, ReactNode } from "react";
import { ScrollView, StyleSheet, View } from "react-native";
import { Button } from "@/components/common/design/Button";
import { VStack } from "@/components/common/design/stacks/VStack";
import { TextArea } from "@/components/common/design/TextArea";
import { Typo } from "@/components/common/design/Typo";
import type { ColorToken } from "@/components/common/design/tokens/colors";
import { ThemedIcon } from "@/components/common/icons/ThemedIcon";
import { KeyboardScreenLayout } from "@/components/common/layouts/KeyboardScreenLayout";
import { hitSlop } from "@/components/common/layouts/layout";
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

const styles = StyleSheet.create({ content: { paddingHorizontal: 20, paddingVertical: 20, gap: 28 } });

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
        <VStack ph={20} pv={12}>
          <Button fullWidth label="제출" loading={isSending} disabled={!canSend} onPress={onSend} />
        </VStack>
      }
    >
      <TopNavigation
        title={title}
        RightElement={
          <ThemedIcon.Pressable
            width={24}
            hitSlop={hitSlop.small}
            accessibilityRole="button"
            accessibilityLabel="닫기"
            onPress={navigation.goBack}
          >
            <X />
          </ThemedIcon.Pressable>
        }
      />
      <ScrollView
        {...scrollProps}
        keyboardShouldPersistTaps="handled"
        showsVerticalScrollIndicator={false}
        contentContainerStyle={styles.content}
      >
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
      </ScrollView>
    </KeyboardScreenLayout>
  );
}
