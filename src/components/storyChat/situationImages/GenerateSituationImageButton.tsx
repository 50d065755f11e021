/*
 * Offers a small round button that asks for the first picture of an answer. The outer component
 * decides whether the button is offered, and the inner one holds the hook that does the asking.
 */
import Image from "lucide-react-native/icons/image";
import { StyleSheet } from "react-native";
import { useColors } from "@/components/common/design/hooks/useColors";
import { Pressable } from "@/components/common/design/Pressable";
import { ThemedIcon } from "@/components/common/icons/ThemedIcon";
import { useEpisodeChatDataState } from "@/features/storyChat/contexts/EpisodeChatDataContext";
import { useEpisodeChatMessageState } from "@/features/storyChat/contexts/EpisodeChatMessageContext";
import { useEpisodeChatImageSettingStore } from "@/features/storyChat/preferences";
import { EpisodeChatMessageRole } from "@/features/storyChat/records";
import { useAskForSituationImage } from "./useAskForSituationImage";

/**
 * With the icon's 14, a padding of 7 on each side makes the button 28 wide, and the radius of 14
 * is half of that.
 */
const styles = StyleSheet.create({ button: { padding: 7, borderRadius: 14 } });

/**
 * Kept apart so that the hook for asking runs just for messages that show the button, not for each
 * message in the list.
 */
function Button() {
  const { colors } = useColors();
  const ask = useAskForSituationImage();
  return (
    <Pressable
      role="button"
      accessibilityLabel="상황별 이미지 생성"
      pressedEffect
      hitSlop={8}
      onPress={ask}
      style={[styles.button, { backgroundColor: colors.accent }]}
    >
      <ThemedIcon width={14}>
        <Image />
      </ThemedIcon>
    </Pressable>
  );
}

/** Has the first picture of an answer drawn. */
export function GenerateSituationImageButton() {
  const { message, hasSituationImage } = useEpisodeChatMessageState();
  const { isAdult, isProhibited } = useEpisodeChatDataState().characterInfo;
  const isImageVisible = useEpisodeChatImageSettingStore((state) => state.isImageVisible);
  // Each condition must hold: a reader's own message, a failed answer or one that has a picture
  // gets no button, and neither does a room whose images are switched off.
  const isOffered =
    !message.error &&
    message.role === EpisodeChatMessageRole.ASSISTANT &&
    !isAdult &&
    !isProhibited &&
    isImageVisible &&
    !hasSituationImage;
  return isOffered && <Button />;
}
