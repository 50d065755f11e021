/*
 * Draws the controls that sit below the text of a chat input and the row that holds them.
 * `InputActionButtonView` picks a label and an icon from two flags and hands them to
 * `RoundButton`, which does the sizing, dimming and accessibility. Nothing here keeps state:
 * flags, colours and press handlers come from the caller or the theme.
 */
import ArrowUp from "lucide-react-native/icons/arrow-up";
import Asterisk from "lucide-react-native/icons/asterisk";
import type { ReactNode } from "react";
import { StyleSheet, View } from "react-native";
import Svg, { Path, Rect, type SvgProps } from "react-native-svg";
import { Chip } from "@/components/common/design/Chip";
import { useColors } from "@/components/common/design/hooks/useColors";
import { Pressable, type PressableProps } from "@/components/common/design/Pressable";
import { keepsColors } from "@/components/common/design/utils/colors";

const StopIcon = ({ color, ...props }: SvgProps) => (
  <Svg viewBox="0 0 20 20" {...props}>
    <Rect x={5} y={5} width={10} height={10} rx={2} fill={color} />
  </Svg>
);

/**
 * The triangles span x 9.5 to 22.5 of a 32-wide box. Drawn at 32 inside the 28-point button, the
 * icon overhangs by 2 points a side, but that is empty margin.
 */
export const AutoPlayIcon = ({ color, ...props }: SvgProps) => (
  <Svg viewBox="0 0 32 32" {...props}>
    <Path
      fill={color}
      stroke={color}
      strokeWidth={1.5}
      strokeLinejoin="round"
      d="M9.5 11.2v9.6l6-4.8-6-4.8ZM16.5 11.2v9.6l6-4.8-6-4.8Z"
    />
  </Svg>
);

type RoundButtonProps = Pick<PressableProps, "shadow"> & {
  label: string;
  size: number;
  color: string;
  borderColor?: string;
  isDisabled?: boolean;
  onPress: () => void;
  children: ReactNode;
};

/**
 * A radius far above half the size gives a circle at whatever `size` is passed.
 */
const buttonStyles = StyleSheet.create({
  button: { alignItems: "center", justifyContent: "center", borderRadius: 999 },
});

/**
 * `props` carries `shadow` and `onPress`. It is spread first, so the role, label and disabled
 * state set after it cannot be overridden by it.
 */
export function RoundButton({
  label,
  size,
  color,
  borderColor,
  isDisabled = false,
  children,
  ...props
}: RoundButtonProps) {
  // `hitSlop` widens the touch area: a 28-point button reacts within 40 points. Disabled dimming
  // (0.5) takes precedence over pressed dimming (0.8). Without `borderColor` the last style entry
  // is `false`, which React Native skips.
  return (
    <Pressable
      {...props}
      accessibilityRole="button"
      accessibilityLabel={label}
      disabled={isDisabled}
      hitSlop={6}
      style={({ pressed }) => [
        buttonStyles.button,
        keepsColors,
        { width: size, height: size, backgroundColor: color, opacity: isDisabled ? 0.5 : pressed ? 0.8 : 1 },
        borderColor !== undefined && { borderWidth: 1, borderColor },
      ]}
    >
      {children}
    </Pressable>
  );
}

type InputActionButtonViewProps = {
  /** The button continues the story without a message. */
  isAutoPlay: boolean;
  showStopIcon: boolean;
  isDisabled: boolean;
  /** Colour of the chat model. */
  modelMainColor?: string;
  onPress: () => void;
};

/**
 * `as const` keeps the keys and values literal, so the lookup below is checked against these three
 * names.
 */
const ACTIONS = {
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
}: InputActionButtonViewProps) {
  const { colors } = useColors();
  // Stop is tested first: while it shows, `isAutoPlay` no longer affects label or icon, only the
  // fill colour.
  const { label, Icon, size } = ACTIONS[showStopIcon ? "stop" : isAutoPlay ? "autoPlay" : "send"];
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

export const SituationalPromptButton = ({ onPress }: { onPress: () => void }) => (
  <Chip size="small" variant="outline" leftIcon={Asterisk} label="상황추가" onPress={onPress} />
);

const footerStyles = StyleSheet.create({
  row: {
    flexDirection: "row",
    alignItems: "center",
    justifyContent: "space-between",
    height: 28,
    marginTop: "auto",
    marginBottom: 8,
    paddingHorizontal: 12,
  },
  group: { flexDirection: "row", alignItems: "center", gap: 6 },
});

type FooterRowProps = { children: ReactNode; actions: ReactNode };

/** Writing aids on the left, actions on the right. */
export const FooterRow = ({ children, actions }: FooterRowProps) => (
  <View style={footerStyles.row}>
    <View style={footerStyles.group}>{children}</View>
    <View style={footerStyles.group}>{actions}</View>
  </View>
);
