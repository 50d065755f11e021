/*
 * Lays out a form screen with an intro, a text area, photos and a submit button fixed at the
 * bottom. The parent owns the text and the sending state; this screen reports changes and presses.
 * `useFollowCaret` measures the scroll view, the text section and the input through the props it
 * returns, and uses these numbers to scroll while the user writes at the end. For that, its three
 * groups of props must each be spread on the matching element.
 */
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

const SCROLL_DELAY_MS = 32;

type CaretOptions = {
  /** Height that the form's other parts need above the keyboard. */
  reservedHeight?: number;
  /** Scrolls to the end of the form, not of the text. */
  scrollsToEnd?: boolean;
};

/** Scrolls to the end of the text while the user types there. */
function useFollowCaret(text: string, { reservedHeight = 200, scrollsToEnd = false }: CaretOptions = {}) {
  const scrollRef = useRef<ScrollView>(null);
  // The measurements are refs, since they are read only inside callbacks and a change needs no new
  // render.
  const visibleHeight = useRef(0);
  const sectionEnd = useRef(0);
  const textHeight = useRef(0);
  const caret = useRef(0);

  const scroll = useDebouncedCallback(
    () => {
      // To the end means everything below the text comes into view. Otherwise the section's bottom
      // edge is aligned with that of the visible area: an end at 900 and a height of 600 scroll to
      // 300. `Math.max` keeps the target at 0 when the section already fits.
      if (scrollsToEnd) scrollRef.current?.scrollToEnd({ animated: true });
      else scrollRef.current?.scrollTo({ y: Math.max(0, sectionEnd.current - visibleHeight.current) });
    },
    [],
    SCROLL_DELAY_MS,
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
        // `y` is relative to the parent view, so this equals a scroll offset only while the
        // section lies directly in the scrolled content.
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
    /** Call before the text changes to `next`. */
    follow(next: string) {
      // `text` is still the old text here, so this asks whether the caret stood at its end.
      // Deleting at the end counts too, since just the lengths are compared; edits in the middle
      // never scroll.
      const isAppending = next.length !== text.length && caret.current === text.length;
      // With a visible height of 600 and the default reserve of 200, scrolling starts once the
      // text is taller than 400. Shorter text leaves the position alone.
      if (isAppending && visibleHeight.current - reservedHeight < textHeight.current) scroll();
    },
  };
}

type Props = {
  title: string;
  intro: ReactNode;
  label: string;
  /** Shown between the label and the text field. */
  children?: ReactNode;
  text: string;
  /**
   * Gets the full new text. The parent must store it and pass it back as `text`, or the field
   * won't change.
   */
  onChangeText: (text: string) => void;
  textLabel: string;
  placeholder: string;
  caret?: CaretOptions;
  /**
   * Takes what `useUploadImages` returns as it is: the addresses and the two handlers.
   */
  photos: ComponentProps<typeof ReportImagePicker>;
  bottomColor?: ColorToken;
  /**
   * Puts the submit button into its loading state and makes the text read-only.
   */
  isSending: boolean;
  /**
   * The parent decides this; the screen itself checks nothing but the maximum length.
   */
  isValid: boolean;
  onSend: () => void;
};

const MAX_LENGTH = 500;
const TEXT_HEIGHT = 230;

/** A screen with a text and photos for the service's staff: reports and release requests. */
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
  isValid,
  onSend,
}: Props) {
  const navigation = useRootNavigation();
  const { scrollProps, sectionProps, inputProps, follow } = useFollowCaret(text, caret);
  return (
    <KeyboardScreenLayout
      stickyBottomBgColor={bottomColor}
      StickyBottomComponent={
        <BottomButton label="제출" loading={isSending} disabled={!isValid} onPress={onSend} />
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
                // Comes first so that the caret is compared with the old text, before the parent
                // is told of the new one.
                follow(next);
                onChangeText(next);
              }}
              maxLength={MAX_LENGTH}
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
