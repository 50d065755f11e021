/*
 * Shows the centred message a shortcut tab displays when it has no items to list. The variant
 * chooses between a text written for the tab and one wording shared by searches that match
 * nothing, and the chosen message decides whether an add button follows. It keeps no state: a
 * press on the button goes straight to the caller.
 */
import Plus from "lucide-react-native/icons/plus";
import { StyleSheet } from "react-native";
import { Button } from "@/components/common/design/Button";
import { VStack } from "@/components/common/design/stacks/VStack";
import { Typo } from "@/components/common/design/Typo";
import type { ShortcutPanelTabKey } from "@/features/shortcuts/records";

type Message = { title: string; description: string; canAdd?: boolean };

/**
 * The Record type makes a tab key without a message a compile error. creator leaves out canAdd, so
 * its message comes without a button.
 */
const SOURCE: Record<ShortcutPanelTabKey, Message> = {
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
 * canAdd is left unset, so a search without matches offers no button on any tab.
 */
const getNoMatch = (tab: ShortcutPanelTabKey): Message => ({
  title: "매칭되는 단축어가 없어요",
  description: `자주 쓰는 프롬프트를 단축어로 만들어두면${tab === "hub" ? "\n" : " "}채팅창에서 한 번에 호출할 수 있어요`,
});

type Props = {
  /** "source": there is nothing at all; else nothing that matches. */
  variant: "source" | "noMatch";
  tab: ShortcutPanelTabKey;
  onPressAdd: () => void;
};

const styles = StyleSheet.create({
  block: { flex: 1, alignItems: "center", justifyContent: "center", paddingHorizontal: 24, gap: 4 },
});

export function ShortcutPanelEmpty({ variant, tab, onPressAdd }: Props) {
  const { title, description, canAdd } = variant === "source" ? SOURCE[tab] : getNoMatch(tab);
  return (
    <VStack style={styles.block}>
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
