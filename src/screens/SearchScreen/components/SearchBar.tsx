/*
 * Search input for the top bar, sized to the space beside the back button, that gives up focus
 * when the keyboard closes.
 */
import { type RefObject, useEffect } from "react";
import type { BlurEvent, TextInput } from "react-native";
import { InputBar } from "@/components/common/design/InputBar";
import { View } from "@/components/common/design/View";
import { useWindowFrame } from "@/components/common/layers/WindowFrame";
import { SCREEN_PADDING_HORIZONTAL } from "@/components/common/layouts/measures";
import { useKeyboardStore } from "@/components/common/layouts/useKeyboardStore";

type Props = {
  ref: RefObject<TextInput | null>;
  text: string;
  onChangeText: (text: string) => void;
  onPressSearch: () => void;
  resetSearch: () => void;
  onFocus: () => void;
  onBlur: (event: BlurEvent) => void;
};

const BACK_BUTTON = 24;
const GAP = 8;

export function SearchBar({ ref, text, onChangeText, onPressSearch, resetSearch, onFocus, onBlur }: Props) {
  const { width } = useWindowFrame();

  // Android's back button closes the keyboard and leaves the focus: the results would stay hidden.
  useEffect(
    () =>
      useKeyboardStore.subscribe((now, before) => {
        // Only the change from shown to hidden counts, so other store updates leave the focus
        // alone. The blur then reaches onBlur. subscribe returns its unsubscribe function, which
        // the effect hands back as cleanup.
        if (before.keyboardVisible && !now.keyboardVisible) ref.current?.blur();
      }),
    [ref],
  );

  // With a window 390 wide and a screen padding of 16, the bar gets 390 - 32 - 24 - 8 = 326.
  return (
    <View style={{ width: width - 2 * SCREEN_PADDING_HORIZONTAL - BACK_BUTTON - GAP }}>
      <InputBar
        ref={ref}
        value={text}
        placeholder="검색어를 입력해 주세요."
        accessibilityLabel="검색어"
        maxTextLength={20}
        onChangeText={onChangeText}
        onSubmitEditing={onPressSearch}
        onClear={resetSearch}
        onFocus={onFocus}
        onBlur={onBlur}
      />
    </View>
  );
}
