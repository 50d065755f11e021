import { type ComponentProps, type ReactNode, useRef } from "react";
import { type LayoutChangeEvent, type ScrollView, View } from "react-native";
import { VStack } from "@/components/common/design/stacks/VStack";
import { TextArea } from "@/components/common/design/TextArea";
import { Typo } from "@/components/common/design/Typo";
import type { ColorToken } from "@/components/common/design/tokens/colors";
import { useDebouncedCallback } from "@/components/common/hooks/callbacks";
import { BottomButton, CloseButton } from "@/components/common/layouts/BottomButton";
import { FormFields, KeyboardScreenLayout } from "@/components/common/layouts/KeyboardScreenLayout";
import { TopNavigation } from "@/components/common/layouts/TopNavigation";
import { useRootNavigation } from "@/services/navigation/useRootNavigation";
import { ReportImagePicker } from "./ReportImagePicker";
import { RequiredMark } from "./RequiredMark";

const DELAY_MS = 32;

type CaretOptions = {
  /** What the keyboard's surroundings need of a list. */
  room?: number;
  /** All that stands below the text comes into view, too. */
  showsRest?: boolean;
};

/** Keeps the end of a growing text in view while somebody writes there. */
function useFollowCaret(text: string, { room = 200, showsRest = false }: CaretOptions = {}) {
  const scrollRef = useRef<ScrollView>(null);
  const visibleHeight = useRef(0);
  const sectionEnd = useRef(0);
  const textHeight = useRef(0);
  const caret = useRef(0);

  const scroll = useDebouncedCallback(
    () => {
      if (showsRest) scrollRef.current?.scrollToEnd({ animated: true });
      else scrollRef.current?.scrollTo({ y: Math.max(0, sectionEnd.current - visibleHeight.current) });
    },
    [],
    DELAY_MS,
  );
  return {
    scrollProps: {
      ref: scrollRef,
      onLayout: ({ nativeEvent }: LayoutChangeEvent) => {
        visibleHeight.current = nativeEvent.layout.height;
      },
    },
    sectionProps: {
      onLayout: ({ nativeEvent: { layout } }: LayoutChangeEvent) => {
        sectionEnd.current = layout.y + layout.height;
      },
    },
    inputProps: {
      onSelectionChange: ({ nativeEvent }: { nativeEvent: { selection: { end: number } } }) => {
        caret.current = nativeEvent.selection.end;
      },
      onContentSizeChange: ({ nativeEvent }: { nativeEvent: { contentSize: { height: number } } }) => {
        textHeight.current = nativeEvent.contentSize.height;
      },
    },
    /** Before the text becomes `next`. */
    follow(next: string) {
      const isWritingOn = next.length !== text.length && caret.current === text.length;
      if (isWritingOn && visibleHeight.current - room < textHeight.current) scroll();
    },
  };
}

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
