/*
 * Fills the screen with a column that makes room for the keyboard: the children take the free
 * height, and the sticky part stays below them. The safe-area insets become padding on these two
 * parts, not on the outer view, so that the bottom inset can be taken back out of the keyboard
 * offset. `FormFields` is a scrolling body that such a screen can have as its child.
 */
import type { ComponentProps, ReactNode } from "react";
import { ScrollView, StyleSheet, View } from "react-native";
import { useSafeAreaInsets } from "react-native-safe-area-context";
import { useColors } from "@/components/common/design/hooks/useColors";
import { FieldsLocked } from "@/components/common/design/textInput/TextInputProps";
import type { ColorToken } from "@/components/common/design/tokens/colors";
import { KeyboardAvoidingView } from "@/platform/keyboard";
import { KEYBOARD_AVOIDING_VIEW_BEHAVIOR, layout } from "./layout";

type Props = {
  children?: ReactNode;
  /** Rendered below the content and above the keyboard, such as a chat's input. */
  StickyBottomComponent?: ReactNode;
  bgColor?: ColorToken;
  /**
   * Without it the sticky part is transparent and shows `bgColor`.
   */
  stickyBottomBgColor?: ColorToken;
  topInset?: boolean;
  bottomInset?: boolean;
  /** Makes the text fields read-only. */
  isSaving?: boolean;
};

/** A screen with text fields, or with a button that stays above the keyboard. */
export function KeyboardScreenLayout({
  children,
  StickyBottomComponent,
  bgColor = "background",
  stickyBottomBgColor,
  topInset = true,
  bottomInset = true,
  isSaving = false,
}: Props) {
  const { colors } = useColors();
  const { top, bottom } = useSafeAreaInsets();
  // Used twice, as padding and negated as the offset: an inset of 34 gives an offset of -34.
  const paddingBottom = bottomInset ? bottom : 0;
  return (
    <KeyboardAvoidingView
      behavior={KEYBOARD_AVOIDING_VIEW_BEHAVIOR}
      // The bottom padding lies behind the keyboard.
      keyboardVerticalOffset={-paddingBottom}
      style={[layout.flex, { backgroundColor: colors[bgColor] }]}
    >
      <View style={layout.flex}>
        <View style={[layout.flex, { paddingTop: topInset ? top : 0 }]}>
          <FieldsLocked value={isSaving}>{children}</FieldsLocked>
        </View>
        <View
          style={{
            paddingBottom,
            backgroundColor: stickyBottomBgColor && colors[stickyBottomBgColor],
          }}
        >
          {StickyBottomComponent}
        </View>
      </View>
    </KeyboardAvoidingView>
  );
}

const styles = StyleSheet.create({ fields: { paddingHorizontal: 20, paddingVertical: 20, gap: 28 } });

/**
 * Props are spread last, so a `contentContainerStyle` from the caller replaces the default padding
 * and gap.
 */
export const FormFields = (props: ComponentProps<typeof ScrollView>) => (
  <ScrollView
    keyboardShouldPersistTaps="handled"
    showsVerticalScrollIndicator={false}
    contentContainerStyle={styles.fields}
    {...props}
  />
);
