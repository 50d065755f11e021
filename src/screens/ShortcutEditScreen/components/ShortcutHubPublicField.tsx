/*
 * Checkbox row with which the owner publishes a shortcut in the hub, or reads why that is
 * impossible. The caller owns the checked value: a press just reports its opposite. When blocked,
 * the row swaps its texts, fades and ignores presses.
 */
import { StyleSheet } from "react-native";
import { CheckboxButton } from "@/components/common/design/Checkbox";
import { Pressable } from "@/components/common/design/Pressable";
import { VStack } from "@/components/common/design/stacks/VStack";
import { Typo } from "@/components/common/design/Typo";

type Props = { checked: boolean; onChange: (isPublic: boolean) => void; blocked?: boolean };

/**
 * The blocked texts replace the open ones completely, so title and body have to make sense without
 * the usual offer.
 */
const TEXTS = {
  open: {
    title: "단축어 허브에 공개",
    body: "다른 유저가 내 단축어를 살펴보고 담아갈 수 있어요. 내 단축어 삭제 시 허브에서도 사라져요.",
  },
  blocked: {
    title: "운영자에 의해 비공개 처리된 단축어예요.",
    body: "공개를 원할 경우 고객센터로 문의해 주세요.",
  },
};

const styles = StyleSheet.create({
  row: { flexDirection: "row", alignItems: "flex-start", gap: 8 },
  blocked: { opacity: 0.6 },
});

/** Whether others may find the shortcut in the hub. */
export function ShortcutHubPublicField({ checked, onChange, blocked = false }: Props) {
  // The title serves as the visible heading and as the accessibility label of the whole row.
  const { title, body } = TEXTS[blocked ? "blocked" : "open"];
  return (
    <Pressable
      accessibilityRole="checkbox"
      accessibilityLabel={title}
      aria-checked={checked}
      aria-disabled={blocked}
      disabled={blocked}
      onPress={() => onChange(!checked)}
      style={[styles.row, blocked && styles.blocked]}
    >
      <VStack pt={2}>
        <CheckboxButton checked={checked} disabled={blocked} />
      </VStack>
      <VStack flex={1} gap={4}>
        <Typo size="sm" weight="medium">
          {title}
        </Typo>
        <Typo size="xs" fontColor="mutedForeground">
          {body}
        </Typo>
      </VStack>
    </Pressable>
  );
}
