/*
 * Collects the views that stand around or in place of the shortcut list: an empty message, a load
 * failure, a hub footer, a hub notice and a loading skeleton. None of them keeps state or loads
 * data; what they show follows from their props and the current colours, and presses go back
 * through callbacks. The empty and failure views share one block style, so a change to it moves
 * both.
 */
import Plus from "lucide-react-native/icons/plus";
import { StyleSheet, View } from "react-native";
import { Button } from "@/components/common/design/Button";
import { useColors } from "@/components/common/design/hooks/useColors";
import { Pressable } from "@/components/common/design/Pressable";
import { VStack } from "@/components/common/design/stacks/VStack";
import { Typo } from "@/components/common/design/Typo";
import { ShimmerSkeleton } from "@/components/common/visuals/ShimmerSkeleton";
import type { ShortcutPanelTabKey } from "@/features/shortcuts/records";

/**
 * A message without canAdd is shown without the add button.
 */
type Message = { title: string; description: string; canAdd?: boolean };

/**
 * Texts for a tab that has nothing even without a search. Since the Record covers each tab key,
 * adding a key to the type fails to compile until a message is written here.
 */
const EMPTY_MESSAGES: Record<ShortcutPanelTabKey, Message> = {
  total: {
    title: "사용 가능한 단축어가 없어요",
    description: "단축어를 추가하면 채팅창에서 한 번에 호출할 수 있어요",
    canAdd: true,
  },
  creator: {
    title: "이 작품에는 제작자 단축어가 없어요",
    description: "내 단축어 탭에서 직접 만들어 사용해보세요",
  },
  personal: {
    title: "첫 단축어를 만들어보세요",
    description: "자주 쓰는 프롬프트를 등록해두면 모든 채팅방에서 바로 호출할 수 있어요",
    canAdd: true,
  },
  hub: {
    title: "허브에 공개된 단축어가 없어요",
    description: "내 단축어 공개 후 플레이 경험을 나눠 보세요.",
    canAdd: true,
  },
};

/**
 * The title is the same for each tab. Only the joint in the description varies: hub breaks the
 * line there, while the other tabs put a space.
 */
const getNoMatch = (tab: ShortcutPanelTabKey): Message => ({
  title: "매칭되는 단축어가 없어요",
  description: `자주 쓰는 프롬프트를 단축어로 만들어두면${tab === "hub" ? "\n" : " "}채팅창에서 한 번에 호출할 수 있어요`,
});

type Props = {
  /** "source": the tab has no shortcuts. "noMatch": none match the query. */
  variant: "source" | "noMatch";
  tab: ShortcutPanelTabKey;
  onPressAdd: () => void;
};

/**
 * flex: 1 takes up the height the parent leaves, so the text sits in the middle of the panel and
 * not at its top.
 */
const messageStyles = StyleSheet.create({
  block: { flex: 1, alignItems: "center", justifyContent: "center", paddingHorizontal: 24, gap: 4 },
});

/**
 * Presentational only: the caller must work out which variant applies, since neither the list nor
 * the query is passed in.
 */
export function ShortcutPanelEmpty({ variant, tab, onPressAdd }: Props) {
  // For example, "source" with creator gives a text and no button, "source" with personal gives a
  // text with the button, and "noMatch" gives no button whatever the tab.
  const { title, description, canAdd } = variant === "source" ? EMPTY_MESSAGES[tab] : getNoMatch(tab);
  return (
    <VStack style={messageStyles.block}>
      <Typo size={tab === "hub" ? "sm" : "base"} weight="semibold" leading="paragraph" textAlign="center">
        {title}
      </Typo>
      <Typo size="xs" leading="paragraph" fontColor="mutedForeground" textAlign="center">
        {description}
      </Typo>
      {canAdd && <Button size="default" leftIcon={Plus} label="추가하기" mt={12} onPress={onPressAdd} />}
    </VStack>
  );
}

/**
 * Takes no error object, so the wording is the same for each kind of failure.
 */
export const ShortcutPanelError = ({ onPressRetry }: { onPressRetry: () => void }) => (
  <VStack style={messageStyles.block}>
    <Typo weight="semibold" leading="paragraph" textAlign="center">
      단축어를 불러오지 못했어요
    </Typo>
    <Typo size="xs" leading="paragraph" fontColor="mutedForeground" textAlign="center">
      네트워크 상태를 확인하고 다시 시도해 주세요
    </Typo>
    <Button size="default" variant="outline" label="다시 시도" mt={12} onPress={onPressRetry} />
  </VStack>
);

const footerStyles = StyleSheet.create({
  bar: { alignItems: "center", justifyContent: "center", height: 40, borderTopWidth: 1 },
});

/**
 * The whole bar is the touch target, and the button role makes screen readers announce it as one.
 */
export function ShortcutPanelHubFooter({ onPress }: { onPress: () => void }) {
  // The static style sets only the border's width; its colour is added at render so that it
  // follows the current colours.
  const { colors } = useColors();
  return (
    <Pressable
      accessibilityRole="button"
      pressedEffect
      onPress={onPress}
      style={[footerStyles.bar, { borderColor: colors.border }]}
    >
      <Typo size="sm" weight="medium" leading="none">
        더 많은 단축어 보기 →
      </Typo>
    </Pressable>
  );
}

const noticeStyles = StyleSheet.create({
  // Overlaps the border of the tabs.
  band: { marginTop: -1, borderTopWidth: 1, borderBottomWidth: 1, paddingVertical: 8 },
});

export function ShortcutPanelHubNotice() {
  const { colors } = useColors();
  return (
    <View style={[noticeStyles.band, { borderColor: colors.border }]}>
      <Typo size="xs" leading="none" fontColor="mutedForeground" textAlign="center">
        최근 7일 인기순 기준으로 일부만 조회/검색돼요.
      </Typo>
    </View>
  );
}

/**
 * Only the length matters for the display: three entries give three rows, and the values double as
 * stable keys.
 */
const SKELETON_ROWS = [1, 2, 3];

/**
 * Each row pairs a wider, lower bar with a narrower, taller one above it, like a title over a
 * description. The busy flag and label tell screen readers what the shapes stand for.
 */
export const ShortcutPanelSkeleton = () => (
  <VStack gap={20} ph={16} pv={14} aria-busy accessibilityLabel="불러오는 중">
    {SKELETON_ROWS.map((row) => (
      <VStack key={row} gap={6}>
        <ShimmerSkeleton width={140} height={16} borderRadius={4} />
        <ShimmerSkeleton width={220} height={12} borderRadius={4} />
      </VStack>
    ))}
  </VStack>
);
