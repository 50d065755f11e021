/*
 * Draws each emoji in the socket context's list as its own animation, on a layer that fills its
 * parent, and nothing while the list is empty. The layer lets touches through and is hidden from
 * screen readers.
 */
import { StyleSheet, View } from "react-native";
import { layout } from "@/components/common/layouts/layout";
import { usePartyChatEmojiAnimations } from "@/features/partyChat/contexts/PartyChatSocketContext";
import { SingleEmojiAnimation } from "./SingleEmojiAnimation";

const styles = StyleSheet.create({ layer: { pointerEvents: "none", overflow: "hidden" } });

/** The emojis that the members send, on their way up. */
export function PartyChatEmojiAnimation() {
  const emojis = usePartyChatEmojiAnimations();
  if (emojis.length === 0) return null;
  return (
    <View aria-hidden style={[layout.absoluteFill, styles.layer]}>
      {emojis.map((emoji) => (
        <SingleEmojiAnimation key={emoji.id} {...emoji} />
      ))}
    </View>
  );
}
