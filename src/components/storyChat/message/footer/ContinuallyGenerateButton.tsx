/*
 * Offers a press that continues the message, provided the context, the message and the current
 * chat model all allow it. Icon and colour come from the room's current model, not from the one
 * that wrote the message.
 */
import { useColors } from "@/components/common/design/hooks/useColors";
import { Pressable } from "@/components/common/design/Pressable";
import { HStack } from "@/components/common/design/stacks/HStack";
import { Typo } from "@/components/common/design/Typo";
import { Image } from "@/components/common/images/Image";
import { resolveThemeColor } from "@/features/chat/models";
import { useLogEpisodeChatEvent } from "@/features/storyChat/analytics/roomEvents";
import { useEpisodeChatAction } from "@/features/storyChat/contexts/EpisodeChatActionContext";
import { useEpisodeChatDataState } from "@/features/storyChat/contexts/EpisodeChatDataContext";
import { useEpisodeChatMessageState } from "@/features/storyChat/contexts/EpisodeChatMessageContext";
import { useUserProfileStore } from "@/features/userProfile/myProfile";

/** Five of a hundred parts, as the last byte of a colour. */
const FAINT = "0D";

/** Lets the newest answer go on where it stopped. */
export function ContinuallyGenerateButton() {
  const { colors, isDark } = useColors();
  const { currentChatModel } = useEpisodeChatDataState();
  const { message, showSocketAction } = useEpisodeChatMessageState();
  const { onPressContinue } = useEpisodeChatAction();
  const { logExposeContinueGenBtn } = useLogEpisodeChatEvent();
  // A profile that isn't there yet counts as bubbles being off.
  const hasBubbles = useUserProfileStore(
    ({ userProfile }) => userProfile?.uiSetting?.isEpisodeBubbleEnabled === true,
  );
  // The quantity is tested for truth, so 0 hides the button too. Keep this below the hooks, whose
  // order must not change between renders.
  if (!showSocketAction || !message.isContinuallyGeneratable || !currentChatModel.pebbitQuantity) return null;
  const mainColor = resolveThemeColor(currentChatModel.styleProperties.mainColor, isDark ? "dark" : "light");
  // The faint background is built by joining strings and needs a six-digit hex in colors.primary:
  // "#445566" gives "#4455660D". If resolveThemeColor yields null or undefined, the label falls
  // back to "primary".
  return (
    <Pressable
      role="button"
      pressedEffect
      onPress={onPressContinue}
      onLayout={() => logExposeContinueGenBtn(message._id)}
      hitSlop={8}
      ph={10}
      pv={5}
      style={{ borderRadius: 14, backgroundColor: hasBubbles ? colors.accent : colors.primary + FAINT }}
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
