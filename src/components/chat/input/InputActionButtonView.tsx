/*
 * Shows one round button whose label and icon follow the state of the chat: stopping wins over
 * continuing, and continuing over sending. The view holds no state; the caller decides which look
 * applies and what `onPress` does.
 */
import ArrowUp from "lucide-react-native/icons/arrow-up";
import { useColors } from "@/components/common/design/hooks/useColors";
import { AutoPlayIcon } from "./AutoPlayIcon";
import { RoundButton } from "./RoundButton";
import { StopIcon } from "./StopIcon";

type Props = {
  /** The press lets the story go on without a message. */
  isAutoPlay: boolean;
  showStopIcon: boolean;
  isDisabled: boolean;
  /** The chat mode's colour. */
  modelMainColor?: string;
  onPress: () => void;
};

const LOOKS = {
  stop: { label: "생성 중단", Icon: StopIcon, size: 20 },
  autoPlay: { label: "이어서 진행", Icon: AutoPlayIcon, size: 32 },
  send: { label: "보내기", Icon: ArrowUp, size: 20 },
} as const;

export function InputActionButtonView({
  isAutoPlay,
  showStopIcon,
  isDisabled,
  modelMainColor,
  onPress,
}: Props) {
  const { colors } = useColors();
  // With both flags true the stop look is taken, yet the fill below still follows `isAutoPlay`. An
  // empty `modelMainColor` falls back to the brand colour too, because of `||`.
  const { label, Icon, size } = LOOKS[showStopIcon ? "stop" : isAutoPlay ? "autoPlay" : "send"];
  return (
    <RoundButton
      label={label}
      size={28}
      shadow="shadow-xs"
      color={isAutoPlay ? modelMainColor || colors.brand : colors.primary}
      isDisabled={isDisabled}
      onPress={onPress}
    >
      <Icon width={size} height={size} color={colors.primaryForeground} />
    </RoundButton>
  );
}
