/*
 * Static pieces that fill the header demo's slots: tabs, a logo, text and icon actions, a mode
 * chip, a search box, a chat title and a colour square. What they show depends on their props
 * alone; none holds state. The pressable ones share a no-op handler, and the rest merely look
 * interactive.
 */
import ChevronDown from "lucide-react-native/icons/chevron-down";
import Search from "lucide-react-native/icons/search";
import Sparkles from "lucide-react-native/icons/sparkles";
import X from "lucide-react-native/icons/x";
import { StyleSheet } from "react-native";
import { Pressable } from "@/components/common/design/Pressable";
import { type IconComponent, ThemedIcon } from "@/components/common/design/ThemedIcon";
import { Typo } from "@/components/common/design/Typo";
import type { ColorToken } from "@/components/common/design/tokens/colors";
import { View } from "@/components/common/design/View";
import { LogoIcon } from "@/components/common/icons/appIcons";

/**
 * Used twice in the logo, as the icon's colour prop and as the text style, so both parts change
 * together.
 */
const BRAND = "#FF4432";

/**
 * Round shapes take a radius of half their side: 14 for the 28 wide picture, 8 for the 16 wide
 * clear badge.
 */
const styles = StyleSheet.create({
  brand: { color: BRAND },
  chip: {
    height: 32,
    paddingLeft: 12,
    paddingRight: 10,
    borderRadius: 8,
    borderWidth: 1,
    borderColor: "#E6E6E6",
    backgroundColor: "#FFFFFF",
  },
  search: {
    flex: 1,
    height: 40,
    paddingHorizontal: 12,
    borderRadius: 12,
    borderWidth: 1,
    borderColor: "#E6E6E6",
    backgroundColor: "#FFFFFF",
  },
  focused: { borderColor: "#A3A3A3" },
  clear: { width: 16, height: 16, borderRadius: 8, backgroundColor: "#F5F5F5" },
  picture: { width: 28, height: 28, borderRadius: 14 },
  cube: { width: 16, height: 16, borderRadius: 2, backgroundColor: "#FFC93C" },
});

const nothing = () => {};

/**
 * The tab whose position equals activeIndex is bold in the primary colour and the other is
 * semibold grey. With activeIndex 1, "캐릭터" is the highlighted one.
 */
export const TabGroupMock = ({ activeIndex }: { activeIndex: 0 | 1 }) => (
  <View row gap="spacing-3">
    {["스토리", "캐릭터"].map((word, index) => (
      <Typo
        key={word}
        size="xl"
        leading="none"
        weight={index === activeIndex ? "bold" : "semibold"}
        fontColor={index === activeIndex ? "primary" : "lineGray3"}
      >
        {word}
      </Typo>
    ))}
  </View>
);

export const LogoMock = () => (
  <View row items="center" gap={4}>
    <LogoIcon width={20} height={20} color={BRAND} />
    <Typo size="xl" weight="bold" style={styles.brand}>
      타비오
    </Typo>
  </View>
);

/**
 * The hit slop widens the touch area by 6 on each side without moving the neighbours.
 */
export const TextActionMock = ({ label }: { label: string }) => (
  <Pressable accessibilityRole="button" hitSlop={6} onPress={nothing}>
    <Typo size="sm" weight="medium" leading="none" fontColor="lineGray2">
      {label}
    </Typo>
  </Pressable>
);

type IconActionProps = { icon: IconComponent; label: string; color?: ColorToken };

/**
 * An icon has no text to read out, so the label goes to assistive technology instead of the
 * screen.
 */
export const IconActionMock = ({ icon, label, color = "primary" }: IconActionProps) => (
  <Pressable accessibilityRole="button" accessibilityLabel={label} onPress={nothing}>
    <ThemedIcon icon={icon} color={color} />
  </Pressable>
);

export const ChatModeSelectMock = () => (
  <View row items="center" gap="spacing-1" style={styles.chip}>
    <ThemedIcon icon={Sparkles} size={16} />
    <Typo size="sm" weight="medium">
      울트라톡
    </Typo>
    <ThemedIcon icon={ChevronDown} size={16} color="primary" />
  </View>
);

/**
 * Without a value the grey prompt text appears; with "리버스" that text is drawn in the primary
 * colour. Focus is a prop, not a real event: it darkens the border, as the later style in the
 * array wins, and adds the clear badge.
 */
export const SearchInputMock = ({ value, focused = false }: { value?: string; focused?: boolean }) => (
  <View row items="center" gap="spacing-2" style={[styles.search, focused && styles.focused]}>
    <ThemedIcon icon={Search} size={16} color="lineGray2" />
    <Typo flex={1} size="sm" fontColor={value ? "primary" : "lineGray2"}>
      {value ?? "검색어를 입력해주세요"}
    </Typo>
    {focused && (
      <View items="center" justify="center" style={styles.clear}>
        <ThemedIcon icon={X} size={12} color="lineGray2" />
      </View>
    )}
  </View>
);

/**
 * A picture beside two lines of text, used to check that a header title can be a whole layout.
 */
export const MockCharacterChatCenter = () => (
  <View row items="center" gap={6}>
    <View bg="lineGray3" style={styles.picture} />
    <View gap={2}>
      <Typo size="sm" weight="semibold">
        아카데미의 최약체
      </Typo>
      <Typo size="2xs" weight="medium" fontColor="lineGray2">
        Pro Model · 12 messages
      </Typo>
    </View>
  </View>
);

export const ColorCubeMock = () => <View style={styles.cube} />;
