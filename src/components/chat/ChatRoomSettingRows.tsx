/*
 * Provides the rows and headings of a chat room's settings. One component draws both kinds of row,
 * choosing by `type` between a switch and a pressable link, and both share the same label part.
 * The label draws icon, title and badges, then places the row's own control after them. The
 * pull-to-generate row is a ready-made switch that connects this component to its stored setting.
 */
import ArrowUpFromLine from "lucide-react-native/icons/arrow-up-from-line";
import ChevronRight from "lucide-react-native/icons/chevron-right";
import type { ReactNode } from "react";
import { StyleSheet, View } from "react-native";
import { Badge } from "@/components/common/design/Badge";
import { Pressable } from "@/components/common/design/Pressable";
import { HStack } from "@/components/common/design/stacks/HStack";
import { type IconComponent, ThemedIcon } from "@/components/common/design/ThemedIcon";
import { Toggle } from "@/components/common/design/Toggle";
import { Typo } from "@/components/common/design/Typo";
import { usePullToGenerateSetting } from "@/features/chat/settings";

/**
 * The union ties `value` and `onPress` to `type`: a toggle has a boolean and reports the new one,
 * a link has a text and reports nothing. Leaving out `type` means a link.
 */
type Props = {
  title: string;
  Icon?: IconComponent;
  isBeta?: boolean;
  /** Shows the "N" badge. */
  hasNew?: boolean;
} & (
  | { type: "toggle"; value?: boolean; onPress: (value: boolean) => void }
  /** `value`: the current setting. */
  | { type?: "link"; value?: string; onPress: () => void }
);

/**
 * The title column takes the free space, and a link's value is held to half the row so that it
 * can't crowd out the title.
 */
const styles = StyleSheet.create({
  row: { flexDirection: "row", alignItems: "center", gap: 12, minHeight: 52, paddingHorizontal: 20 },
  text: { flex: 1 },
  title: { flexShrink: 1 },
  value: { maxWidth: "50%" },
});

/**
 * Takes no `onPress`, because presses belong to the switch or to the row around it. The children
 * come last and so land at the right end.
 */
const Label = ({
  title,
  Icon,
  isBeta,
  hasNew,
  children,
}: Omit<Props, "onPress"> & { children: ReactNode }) => (
  <>
    {Icon ? <ThemedIcon icon={Icon} size={24} color="lineGray1" /> : null}
    <HStack alignItems="center" gap={6} style={styles.text}>
      <Typo size="sm" weight="medium" numberOfLines={2} style={styles.title}>
        {title}
      </Typo>
      {hasNew ? <Badge size="number" type="brand" label="N" /> : null}
      {isBeta ? <Badge size="medium" type="outline" label="Beta" textColor="brand" /> : null}
    </HStack>
    {children}
  </>
);

/** Row of a room's settings: a switch or a link. */
export function ChatRoomSettingItemMenu(props: Props) {
  // `props` is kept whole here, so this check narrows `value` and `onPress` together. The row
  // itself is a plain view: only the switch reacts to presses, and it carries the title as its
  // label since the text is separate from it.
  if (props.type === "toggle")
    return (
      <View style={styles.row}>
        <Label {...props}>
          <Toggle
            accessibilityLabel={props.title}
            onColor="brandStroke"
            value={props.value}
            onPress={props.onPress}
          />
        </Label>
      </View>
    );
  // The whole row is the button. The arrow function keeps the press event from reaching a handler
  // that takes no arguments. An empty value is left out, but the arrow icon stays.
  return (
    <Pressable role="button" pressedEffect onPress={() => props.onPress()} style={styles.row}>
      <Label {...props}>
        {props.value ? (
          <Typo size="sm" fontColor="lineGray2" numberOfLines={1} style={styles.value}>
            {props.value}
          </Typo>
        ) : null}
        <ThemedIcon icon={ChevronRight} size={16} color="lineGray3" />
      </Label>
    </Pressable>
  );
}

/**
 * The heading role lets screen readers move between the groups of settings.
 */
export const ChatRoomSettingTitle = ({ title }: { title: string }) => (
  <Typo role="heading" size="sm" weight="medium" fontColor="lineGray2" pt={20} pb={8} ph={20}>
    {title}
  </Typo>
);

/** Switch for pull-to-generate, which applies to all rooms. */
export function PullToGenerateRow() {
  // The row keeps no copy of the setting: the switch shows `isEnabled` and passes its new value
  // straight to `change`.
  const { isEnabled, change } = usePullToGenerateSetting();
  return (
    <ChatRoomSettingItemMenu
      type="toggle"
      title="위로 당겨 이어서 진행"
      Icon={ArrowUpFromLine}
      value={isEnabled}
      onPress={change}
    />
  );
}
