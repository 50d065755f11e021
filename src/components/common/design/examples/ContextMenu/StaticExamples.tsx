/*
 * Holds the context menu examples that keep no state of their own, plus the row and menu helpers
 * that the example screen also uses. Each example takes the theme flag and puts a live menu in a
 * titled frame with a snippet picked from the shared code table. Open state isn't passed in here,
 * so each menu root manages it by itself. Examples with an ordinary look go through the helpers,
 * while those that change row layout use the ContextMenu parts directly.
 */
import Ban from "lucide-react-native/icons/ban";
import Copy from "lucide-react-native/icons/copy";
import EllipsisVertical from "lucide-react-native/icons/ellipsis-vertical";
import Heart from "lucide-react-native/icons/heart";
import Pencil from "lucide-react-native/icons/pencil";
import Pin from "lucide-react-native/icons/pin";
import Settings from "lucide-react-native/icons/settings";
import Share from "lucide-react-native/icons/share-2";
import Trash from "lucide-react-native/icons/trash-2";
import type { ReactNode } from "react";
import { StyleSheet, View } from "react-native";
import { Button, type ButtonProps } from "@/components/common/design/Button";
import { ContextMenu } from "@/components/common/design/ContextMenu";
import { Caption, LiveExample } from "@/components/common/design/examples/frame/parts";
import { type IconComponent, ThemedIcon } from "@/components/common/design/ThemedIcon";
import { Typo } from "@/components/common/design/Typo";
import type { ColorToken } from "@/components/common/design/tokens/colors";
import { View as Box } from "@/components/common/design/View";
import { code } from "./code";

/**
 * The last three fields aren't read by MenuRow; they travel on to ContextMenu.Row in the rest
 * props.
 */
type MenuRowProps = {
  label: string;
  icon?: IconComponent;
  /** Colour of icon and text. */
  color?: ColorToken;
  disabled?: boolean;
  closeOnPress?: boolean;
  onPress?: () => void;
};

/**
 * One `color` drives both parts, so "destructive" tints the icon and the text together. Without an
 * icon nothing is rendered in its place, and the label comes first. The icon size and text size
 * are fixed, so a row that needs others has to be built from ContextMenu.Row.
 */
export const MenuRow = ({ label, icon, color = "foreground", ...row }: MenuRowProps) => (
  <ContextMenu.Row {...row}>
    {icon && <ThemedIcon icon={icon} size={16} color={color} />}
    <Typo size="sm" fontColor={color}>
      {label}
    </Typo>
  </ContextMenu.Row>
);

type Props = { isDark: boolean };

/**
 * `start` and `alignItems: "flex-start"` stop triggers from stretching across the column, as a
 * column's children do by default. The minimum width of `pill` keeps a one-digit badge from
 * becoming too narrow.
 */
const styles = StyleSheet.create({
  row: { flexDirection: "row", gap: 16 },
  column: { gap: 4, alignItems: "flex-start" },
  start: { alignSelf: "flex-start" },
  pill: { minWidth: 24, alignItems: "center" },
});

/**
 * The trigger button has no action of its own, as the surrounding ContextMenu.Trigger is what
 * opens the menu.
 */
const nothing = () => {};

/**
 * Button props are spread after the defaults, so a caller overrides only what it names:
 * size="small" label="기본" still gives a secondary button. `children` is placed beside the trigger
 * inside the root, so it has to be the ContextMenu.Content and not bare rows. An `onPress` passed
 * here replaces the empty handler.
 */
export const Menu = ({ children, ...button }: { children: ReactNode } & ButtonProps) => (
  <ContextMenu.Root>
    <ContextMenu.Trigger>
      <Button size="default" variant="secondary" label="메뉴 열기" onPress={nothing} {...button} />
    </ContextMenu.Trigger>
    {children}
  </ContextMenu.Root>
);

/**
 * The rows have no `onPress`, so pressing one runs no action of the example's.
 */
export const BasicExample = ({ isDark }: Props) => (
  <LiveExample
    title="1. Basic ContextMenu"
    description="기본적인 ContextMenu 사용 예시"
    code={code.basic}
    isDark={isDark}
  >
    <Menu>
      <ContextMenu.Content>
        <MenuRow icon={Pencil} label="편집" />
        <MenuRow icon={Copy} label="복사" />
        <MenuRow icon={Trash} label="삭제" color="destructive" />
      </ContextMenu.Content>
    </Menu>
  </LiveExample>
);

/**
 * Builds the root and trigger by hand because Menu always puts a Button in the trigger, while this
 * one needs an icon in a padded box. The box colour is picked from `isDark`; the icon has no
 * colour set and takes the default of ThemedIcon.
 */
export const IconTriggerExample = ({ isDark }: Props) => (
  <LiveExample
    title="2. Icon Trigger"
    description="아이콘을 트리거로 사용하는 예시"
    code={code.icon}
    isDark={isDark}
  >
    <ContextMenu.Root>
      <ContextMenu.Trigger>
        <Box p={8} rounded="rounded-md" bg={isDark ? "hover" : "muted"} style={styles.start}>
          <ThemedIcon icon={EllipsisVertical} size={20} />
        </Box>
      </ContextMenu.Trigger>
      <ContextMenu.Content>
        <MenuRow icon={Share} label="공유하기" />
        <MenuRow icon={Heart} label="좋아요" />
        <MenuRow icon={Pin} label="고정하기" />
      </ContextMenu.Content>
    </ContextMenu.Root>
  </LiveExample>
);

/**
 * Puts two menus side by side: the left one sets nothing on its content, the right one overrides
 * background, corners, padding and shadow. The right-hand rows bypass MenuRow because they need
 * their own gap and padding, a 20-point icon and base-size text, none of which MenuRow accepts.
 */
export const CustomContentStyleExample = ({ isDark }: Props) => (
  <LiveExample
    title="3. Custom Content Style"
    description="Content 컨테이너 스타일 커스터마이징"
    code={code.style}
    isDark={isDark}
  >
    <View style={styles.row}>
      <View style={styles.column}>
        <Caption isDark={isDark}>Default</Caption>
        <Menu size="small" label="기본">
          <ContextMenu.Content>
            <MenuRow label="메뉴 1" />
            <MenuRow label="메뉴 2" />
          </ContextMenu.Content>
        </Menu>
      </View>
      <View style={styles.column}>
        <Caption isDark={isDark}>Custom</Caption>
        <Menu size="small" label="커스텀">
          <ContextMenu.Content bg="popover" rounded="rounded-md" p="spacing-2" shadow="shadow-lg">
            <ContextMenu.Row gap={12} ph={16} pv={12}>
              <ThemedIcon icon={Settings} size={20} />
              <Typo size="base">설정</Typo>
            </ContextMenu.Row>
            <ContextMenu.Row gap={12} ph={16} pv={12}>
              <ThemedIcon icon={Ban} size={20} color="destructive" />
              <Typo size="base" fontColor="destructive">
                차단
              </Typo>
            </ContextMenu.Row>
          </ContextMenu.Content>
        </Menu>
      </View>
    </View>
  </LiveExample>
);

/**
 * Only the middle row is disabled, so it can be compared with an enabled row on either side. The
 * flag reaches ContextMenu.Row through MenuRow's rest props.
 */
export const DisabledItemsExample = ({ isDark }: Props) => (
  <LiveExample
    title="4. Disabled Items"
    description="비활성화된 메뉴 아이템"
    code={code.disabled}
    isDark={isDark}
  >
    <Menu>
      <ContextMenu.Content>
        <MenuRow icon={Pencil} label="편집" />
        <MenuRow disabled icon={Copy} label="복사 (비활성화)" />
        <MenuRow icon={Trash} label="삭제" color="destructive" />
      </ContextMenu.Content>
    </Menu>
  </LiveExample>
);

/**
 * Shows two layouts that MenuRow can't express. In the first row, `justify="between"` pushes two
 * children apart, so the icon and title must share one Box; as separate children they would be
 * spread out along with the badge. The second row turns `row` off and `col` on to stack a title
 * over a muted line, aligned to the start.
 */
export const ComplexRowLayoutExample = ({ isDark }: Props) => (
  <LiveExample
    title="7. Complex Row Layout"
    description="View의 props를 활용한 복잡한 Row 레이아웃"
    code={code.complex}
    isDark={isDark}
  >
    <Menu>
      <ContextMenu.Content p="spacing-2">
        <ContextMenu.Row justify="between" ph={12} pv={10}>
          <Box row items="center" gap={8}>
            <ThemedIcon icon={Heart} size={18} />
            <Typo size="sm" weight="medium">
              좋아요
            </Typo>
          </Box>
          <Box bg="brand" rounded="rounded-full" ph={8} pv={2} style={styles.pill}>
            <Typo size="xs" weight="semibold" fontColor="brandForeground">
              99+
            </Typo>
          </Box>
        </ContextMenu.Row>
        <ContextMenu.Row row={false} col items="start" ph={12} pv={10}>
          <Typo size="sm" weight="medium">
            업데이트 알림
          </Typo>
          <Typo size="xs" fontColor="mutedForeground">
            새로운 기능이 추가되었습니다
          </Typo>
        </ContextMenu.Row>
      </ContextMenu.Content>
    </Menu>
  </LiveExample>
);
