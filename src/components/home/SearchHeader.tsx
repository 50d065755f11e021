import { View } from "react-native";
import { InputBar } from "@/components/common/design/InputBar";
import { Pressable } from "@/components/common/design/Pressable";
import { PADDING_HORIZONTAL } from "@/components/common/layouts/measures";

/** Looks like a search field and leads to the real one. */
export const SearchHeader = ({ onPressHeader }: { onPressHeader: () => void }) => (
  <Pressable
    role="button"
    accessibilityLabel="검색"
    onPress={onPressHeader}
    style={{ paddingHorizontal: PADDING_HORIZONTAL, paddingBottom: 12 }}
  >
    <View aria-hidden style={{ pointerEvents: "none" }}>
      <InputBar placeholder="검색어를 입력해 주세요" editable={false} tabIndex={-1} />
    </View>
  </Pressable>
);
