/*
 * Lays out the controls under a message in two groups: image generation and continuing on the
 * left, comparing and rerolling on the right. Footer passes no props to them; each reads the
 * message context itself and returns nothing when its conditions fail, so the row needs no
 * knowledge of their rules. The three controls written here share showSocketAction as a condition,
 * and the presses go to handlers from the action contexts.
 */
import ChevronsUpDown from "lucide-react-native/icons/chevrons-up-down";
import RotateCw from "lucide-react-native/icons/rotate-cw";
import { StyleSheet } from "react-native";
import { useColors } from "@/components/common/design/hooks/useColors";
import { Pressable } from "@/components/common/design/Pressable";
import { HStack } from "@/components/common/design/stacks/HStack";
import { Typo } from "@/components/common/design/Typo";
import { ThemedIcon } from "@/components/common/icons/ThemedIcon";
import { Image } from "@/components/common/images/Image";
import { VisibleWhenReady } from "@/components/storyChat/VisibleWhenReady";
import { resolveThemeColor } from "@/features/chat/models";
import { useLogEpisodeChatEvent } from "@/features/storyChat/analytics/roomEvents";
import { useEpisodeChatAction } from "@/features/storyChat/contexts/EpisodeChatActionContext";
import { useEpisodeChatDataState } from "@/features/storyChat/contexts/EpisodeChatDataContext";
import {
  useEpisodeChatMessageAction,
  useEpisodeChatMessageState,
} from "@/features/storyChat/contexts/EpisodeChatMessageContext";
import { getEndingStatus } from "@/features/storyChat/endings";
import { MESSAGE_GROUP_MAX_LENGTH } from "@/features/storyChat/messages";
import { useUserProfileStore } from "@/features/userProfile/myProfile";
import { GenerateSituationImageButton } from "./EpisodeSituationImages";

/** 5 % opacity, as the last two digits of a hex colour. */
const FAINT_ALPHA = "0D";

/** Continues an answer that was cut off. */
function ContinuallyGenerateButton() {
  const { colors, isDark } = useColors();
  const { currentChatModel } = useEpisodeChatDataState();
  const { message, showSocketAction } = useEpisodeChatMessageState();
  const { onPressContinue } = useEpisodeChatAction();
  const { logExposeContinueGenBtn } = useLogEpisodeChatEvent();
  // Comparing with true turns a missing profile or setting into false, so the faint background is
  // used until the setting is known to be on.
  const hasBubbles = useUserProfileStore(
    ({ userProfile }) => userProfile?.uiSetting?.isEpisodeBubbleEnabled === true,
  );
  // A pebbitQuantity of 0 hides the button just as a missing one does. The return stands after the
  // hooks because React needs them called in the same order on each render.
  if (!showSocketAction || !message.isContinuallyGeneratable || !currentChatModel.pebbitQuantity) return null;
  const mainColor = resolveThemeColor(currentChatModel.styleProperties.mainColor, isDark ? "dark" : "light");
  // FAINT_ALPHA is appended to the colour string, so colors.primary has to be a six-digit hex:
  // "#112233" becomes "#1122330D". Exposure is logged from onLayout, which fires when the button
  // has really been laid out and not when null was returned above.
  return (
    <Pressable
      role="button"
      pressedEffect
      onPress={onPressContinue}
      onLayout={() => logExposeContinueGenBtn(message._id)}
      hitSlop={8}
      ph={10}
      pv={5}
      style={{ borderRadius: 14, backgroundColor: hasBubbles ? colors.accent : colors.primary + FAINT_ALPHA }}
    >
      <HStack gap={4} alignItems="center">
        <Image uri={currentChatModel.assets.icon.default} width={14} height={14} />
        <Typo size="sm" weight="medium" fontColor={mainColor ?? "primary"}>
          이어서 생성
        </Typo>
      </HStack>
    </Pressable>
  );
}

/** Number of the shown version; a press compares all of them. */
function RerollStatus() {
  const { messageGroupLength, selectedIndex, hasSituationImage, showSocketAction } =
    useEpisodeChatMessageState();
  const { onPressShowRerollBottomSheet } = useEpisodeChatMessageAction();
  // A single version leaves nothing to compare. A situation image hides the comparison as well, as
  // it does the reroll button.
  if (messageGroupLength <= 1 || hasSituationImage || !showSocketAction) return null;
  // The group is ordered newest first while the label counts from the oldest, hence the
  // subtraction: of three versions, index 0 reads 3/3 and index 2 reads 1/3.
  return (
    <Pressable role="button" pressedEffect onPress={onPressShowRerollBottomSheet} hitSlop={8}>
      <HStack alignItems="center">
        <Typo size="sm" weight="medium" fontColor="lineGray2">
          {`답변 비교 ${messageGroupLength - selectedIndex}/${messageGroupLength}`}
        </Typo>
        <ThemedIcon color="lineGray2" width={20} height={20}>
          <ChevronsUpDown size={16} />
        </ThemedIcon>
      </HStack>
    </Pressable>
  );
}

function RerollButton() {
  const { message, messageGroupLength, hasSituationImage, showSocketAction } = useEpisodeChatMessageState();
  const { onPressReroll } = useEpisodeChatMessageAction();
  const { isEndingGenerated } = getEndingStatus(message.endingInfo);
  // With >= the button also stays away if a group is ever longer than the limit.
  const isFull = messageGroupLength >= MESSAGE_GROUP_MAX_LENGTH;
  // A generated ending closes the answer to further versions, even when the group still has room.
  if (isEndingGenerated || isFull || hasSituationImage || !showSocketAction) return null;
  return (
    <Pressable role="button" accessibilityLabel="다른 답변 받기" onPress={onPressReroll} hitSlop={10}>
      <ThemedIcon color="lineGray2" width={18} height={18}>
        <RotateCw />
      </ThemedIcon>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: "row", alignItems: "center", justifyContent: "space-between" },
  newest: { marginTop: 12 },
});

/** Buttons of an answer. Each hides itself when it doesn't apply. */
export function Footer() {
  // When showSocketAction is false, the style array below holds false in place of the margin,
  // which React Native ignores.
  const { showSocketAction } = useEpisodeChatMessageState();
  return (
    <VisibleWhenReady style={[styles.row, showSocketAction && styles.newest]}>
      <HStack gap={10} alignItems="center">
        <GenerateSituationImageButton />
        <ContinuallyGenerateButton />
      </HStack>
      <HStack gap={2} alignItems="center">
        <RerollStatus />
        <RerollButton />
      </HStack>
    </VisibleWhenReady>
  );
}
