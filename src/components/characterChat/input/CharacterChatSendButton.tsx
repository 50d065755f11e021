/*
 * Draws a round button whose label, icon and color are looked up by mode in one table. The mode
 * decides the look and, for streaming, also blocks the press; what a press does is left to the
 * caller's onPress.
 */
import ArrowUp from "lucide-react-native/icons/arrow-up";
import Check from "lucide-react-native/icons/check";
import { AutoPlayIcon } from "@/components/chat/input/AutoPlayIcon";
import { RoundButton } from "@/components/chat/input/RoundButton";
import { useColors } from "@/components/common/design/hooks/useColors";

/**
 * The keys are also the type of the mode prop, so an entry added here is at once a valid mode. The
 * size is that of the icon: the arrow takes 22 of the button's fixed 32, while the play icon takes
 * all 32.
 */
const LOOKS = {
  send: { label: "보내기", Icon: ArrowUp, size: 22, color: "primary" },
  confirm: { label: "수정 완료", Icon: Check, size: 16, color: "primary" },
  play: { label: "이어서 진행", Icon: AutoPlayIcon, size: 32, color: "brand" },
  streaming: { label: "답변을 쓰는 중", Icon: AutoPlayIcon, size: 32, color: "brand" },
} as const;

type Props = { mode: keyof typeof LOOKS; isDisabled: boolean; onPress: () => void };

/** Sends what is written, lets the character go on, or saves a changed message. */
export function CharacterChatSendButton({ mode, isDisabled, onPress }: Props) {
  const { colors } = useColors();
  const { label, Icon, size, color } = LOOKS[mode];
  return (
    <RoundButton
      label={label}
      size={32}
      shadow="shadow-xs"
      color={colors[color]}
      isDisabled={isDisabled || mode === "streaming"}
      onPress={onPress}
    >
      <Icon width={size} height={size} color={colors.primaryForeground} />
    </RoundButton>
  );
}
