import EllipsisVertical from "lucide-react-native/icons/ellipsis-vertical";
import { StyleSheet, View } from "react-native";
import { Badge } from "@/components/common/design/Badge";
import { useColors } from "@/components/common/design/hooks/useColors";
import { Pressable } from "@/components/common/design/Pressable";
import { HStack } from "@/components/common/design/stacks/HStack";
import { Typo } from "@/components/common/design/Typo";
import type { ChatProfileData } from "@/features/chatProfiles/records";

type Props = {
  item: ChatProfileData;
  /** Whether it is the one that applies now. */
  isRepresentative: boolean;
  isChatRoomBound: boolean;
  onPressMoreProps: (item: ChatProfileData) => void;
  onPressSelectProps: (item: ChatProfileData) => void;
};

const PADDING = 16;
const ICON = 20;
const styles = StyleSheet.create({
  card: { padding: PADDING, gap: 8, borderWidth: 1, borderRadius: 12 },
  name: { flexShrink: 1 },
  menu: { position: "absolute", top: PADDING + 1, right: PADDING + 1 },
});

/** A persona. The whole card chooses it; only its menu doesn't. */
export function ChatProfileItem({
  item,
  isRepresentative,
  isChatRoomBound,
  onPressMoreProps,
  onPressSelectProps,
}: Props) {
  const { colors } = useColors();
  const { name, information } = item;
  return (
    <View testID="chat-profile">
      <Pressable
        role="radio"
        aria-checked={isRepresentative}
        accessibilityLabel={[name, information].filter(Boolean).join(", ")}
        pressedEffect={!isRepresentative}
        onPress={() => onPressSelectProps(item)}
        style={[
          styles.card,
          { backgroundColor: colors.card, borderColor: isRepresentative ? colors.border : colors.card },
        ]}
      >
        <HStack alignItems="center" gap={8} minHeight={ICON} pr={ICON + PADDING}>
          {isRepresentative && (
            <Badge size="medium" type="primary" label={isChatRoomBound ? "현재" : "대표"} />
          )}
          <Typo weight="semibold" leading="none" numberOfLines={1} style={styles.name}>
            {name}
          </Typo>
        </HStack>
        {information ? (
          <Typo size="sm" fontColor="lineGray2">
            {information}
          </Typo>
        ) : null}
      </Pressable>
      <Pressable
        role="button"
        accessibilityLabel={`${name} 더보기`}
        hitSlop={10}
        onPress={() => onPressMoreProps(item)}
        style={styles.menu}
      >
        <EllipsisVertical width={ICON} height={ICON} color={colors.lineGray2} />
      </Pressable>
    </View>
  );
}
