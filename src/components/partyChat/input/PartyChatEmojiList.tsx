import ChevronLeft from "lucide-react-native/icons/chevron-left";
import Smile from "lucide-react-native/icons/smile";
import { useState } from "react";
import { FlatList, StyleSheet, View } from "react-native";
import Animated, { FadeInLeft, FadeOutLeft } from "react-native-reanimated";
import { useColors } from "@/components/common/design/hooks/useColors";
import { useDebouncedCallback } from "@/components/common/hooks/callbacks";
import { ThemedIcon } from "@/components/common/icons/ThemedIcon";
import { usePartyChatAction } from "@/features/partyChat/contexts/PartyChatActionContext";
import { usePartyChatDataState } from "@/features/partyChat/contexts/PartyChatDataContext";
import { PartyChatEmojiButton } from "./PartyChatEmojiButton";

const BURST_MS = 100;

const styles = StyleSheet.create({
  row: { flexDirection: "row", alignItems: "center", height: 28, paddingLeft: 20 },
  toggle: { width: 28, height: 28, alignItems: "center", justifyContent: "center", borderRadius: 14 },
  // Ends under the button at the row's end: nothing sticks out beyond it.
  list: { flex: 1, marginRight: 34 },
  // The last one can be pulled out from under that button.
  emojis: { gap: 4, paddingLeft: 4, paddingRight: 66 },
});

/** The emojis that a member can send; they cost nothing. */
export function PartyChatEmojiList() {
  const { colors } = useColors();
  const { emojis } = usePartyChatDataState();
  const { onPressEmoji } = usePartyChatAction();
  const [expanded, setExpanded] = useState(true);
  const toggle = useDebouncedCallback(() => setExpanded(!expanded), [], BURST_MS);
  return (
    <View style={styles.row}>
      <ThemedIcon.Pressable
        role="button"
        accessibilityLabel="이모티콘"
        aria-expanded={expanded}
        hitSlop={8}
        width={18}
        color="lineGray1"
        onPress={toggle}
        style={[styles.toggle, expanded && { backgroundColor: colors.secondary }]}
      >
        {expanded ? <ChevronLeft /> : <Smile />}
      </ThemedIcon.Pressable>
      {expanded && (
        <Animated.View
          entering={FadeInLeft.duration(200)}
          exiting={FadeOutLeft.duration(150)}
          style={styles.list}
        >
          <FlatList
            horizontal
            data={emojis}
            keyExtractor={({ _id }) => _id}
            renderItem={({ item }) => <PartyChatEmojiButton item={item} onPressItem={onPressEmoji} />}
            showsHorizontalScrollIndicator={false}
            keyboardShouldPersistTaps="always"
            contentContainerStyle={styles.emojis}
          />
        </Animated.View>
      )}
    </View>
  );
}
