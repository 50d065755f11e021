/*
 * Renders the tooltip showcase as titled sections, from placement and colour to visibility and
 * backdrop. Most examples wrap a TargetButton in a Tooltip and vary one prop at a time. Visibility
 * and Backdrop hold their own state and drive the tooltip's `visible` prop, while StaticView uses
 * TooltipView without a target. The theme arrives as isDark from createExampleScreen's content
 * props and is passed down to the examples.
 */
import { type ReactNode, useState } from "react";
import { Pressable, StyleSheet, Text, View } from "react-native";
import {
  createExampleScreen,
  type ExampleContentProps,
  ExampleScroll,
} from "@/components/common/design/examples/frame/createExampleScreen";
import { Sections, SubSectionTitle } from "@/components/common/design/examples/frame/parts";
import { Tooltip } from "@/components/common/design/Tooltip";
import { TooltipView } from "@/components/common/design/TooltipView";

/**
 * The toggle button's `alignSelf` keeps it as wide as its label; a column would otherwise be free
 * to stretch it.
 */
const partsStyles = StyleSheet.create({
  target: { borderRadius: 6, paddingHorizontal: 16, paddingVertical: 8 },
  badge: {
    minWidth: 20,
    alignItems: "center",
    justifyContent: "center",
    borderRadius: 6,
    paddingHorizontal: 4,
    paddingVertical: 2,
    backgroundColor: "rgba(0, 0, 0, 0.2)",
  },
  badgeText: { fontSize: 10, fontWeight: "500", color: "#0A0A0A" },
  visibleToggleButton: {
    alignSelf: "flex-start",
    paddingHorizontal: 20,
    paddingVertical: 12,
    borderRadius: 8,
    backgroundColor: "#3D9EFF",
  },
  visibleToggleText: { color: "#FFFFFF", fontSize: 14, fontWeight: "600" },
});

/**
 * Carries no press handler of its own. The background and text colours switch together, so the
 * label stays readable in both themes.
 */
const TargetButton = ({ isDark }: { isDark: boolean }) => (
  <View style={[partsStyles.target, { backgroundColor: isDark ? "#27272A" : "#E5E5E5" }]}>
    <Text style={{ fontWeight: "500", color: isDark ? "#FAFAFA" : "#171717" }}>Target</Text>
  </View>
);

const CustomBadge = ({ text }: { text: string }) => (
  <View style={partsStyles.badge}>
    <Text style={partsStyles.badgeText}>{text}</Text>
  </View>
);

const VisibleToggleButton = ({ label, onPress }: { label: string; onPress: () => void }) => (
  <Pressable accessibilityRole="button" onPress={onPress} style={partsStyles.visibleToggleButton}>
    <Text style={partsStyles.visibleToggleText}>{label}</Text>
  </Pressable>
);

/**
 * `as const` keeps the four literals, so each value fits the `position` prop. The same string is
 * also the key and the bubble's label.
 */
const PLACEMENTS = ["top", "bottom", "left", "right"] as const;

/**
 * The wide gap and padding in `wrapRow` keep neighbouring bubbles apart, since four targets have
 * bubbles on four different sides.
 */
const styles = StyleSheet.create({
  // Leaves space for the bubbles.
  wrapRow: { flexDirection: "row", flexWrap: "wrap", justifyContent: "center", gap: 72, padding: 48 },
  column: { gap: 40, alignItems: "flex-start", paddingBottom: 40 },
});

type Props = { isDark: boolean };

const Positions = ({ isDark }: Props) => (
  <View style={styles.wrapRow}>
    {PLACEMENTS.map((position) => (
      <Tooltip key={position} label={position} position={position}>
        <TargetButton isDark={isDark} />
      </Tooltip>
    ))}
  </View>
);

/**
 * The inline tuple is `as const` for the same reason as PLACEMENTS. Position stays at "top", so
 * colour is the one difference between the two.
 */
const Variants = ({ isDark }: Props) => (
  <View style={styles.wrapRow}>
    {(["white", "gray"] as const).map((variant) => (
      <Tooltip key={variant} label={variant} variant={variant} position="top">
        <TargetButton isDark={isDark} />
      </Tooltip>
    ))}
  </View>
);

/**
 * The first tooltip leaves `caret` unset to show the default beside the one that turns it off.
 */
const Carets = ({ isDark }: Props) => (
  <View style={styles.wrapRow}>
    <Tooltip label="caret" position="top">
      <TargetButton isDark={isDark} />
    </Tooltip>
    <Tooltip caret={false} label="no caret" position="top">
      <TargetButton isDark={isDark} />
    </Tooltip>
  </View>
);

/**
 * Two controls share one state: the button flips it, and the tooltip's onPress can just set it to
 * false. After a press on the tooltip the button's label changes to "보이기", and the next press on
 * the button brings the bubble back.
 */
function Visibility({ isDark }: Props) {
  // Starts true, so the bubble is there to be pressed when the page opens.
  const [isVisible, setVisible] = useState(true);
  return (
    <View style={styles.column}>
      <VisibleToggleButton label={isVisible ? "숨기기" : "보이기"} onPress={() => setVisible(!isVisible)} />
      <Tooltip
        label="누르면 사라져요"
        position="bottom"
        visible={isVisible}
        onPress={() => setVisible(false)}
      >
        <TargetButton isDark={isDark} />
      </Tooltip>
    </View>
  );
}

/**
 * The button can just open this one; closing goes through onBackdropPress. Without that handler
 * nothing here would set the state back to false.
 */
function Backdrop({ isDark }: Props) {
  // Starts false, so the page doesn't open with this example already showing.
  const [isVisible, setVisible] = useState(false);
  return (
    <View style={styles.column}>
      <VisibleToggleButton label="어두운 배경 위에 보이기" onPress={() => setVisible(true)} />
      <Tooltip
        backdrop
        backdropColor="dimmed"
        label="배경을 누르면 닫혀요"
        position="bottom"
        visible={isVisible}
        onBackdropPress={() => setVisible(false)}
      >
        <TargetButton isDark={isDark} />
      </Tooltip>
    </View>
  );
}

/**
 * TooltipView gets no `visible` state here. The second bubble passes a badge as its child and
 * picks "white" in the dark theme and "gray" in the light one.
 */
const StaticView = ({ isDark }: Props) => (
  <View style={styles.column}>
    <TooltipView label="늘 보이는 말풍선" position="bottom-left" />
    {/* The badge is dark and needs a light bubble. */}
    <TooltipView label="새 소식" variant={isDark ? "white" : "gray"} position="bottom-left">
      <CustomBadge text="3" />
    </TooltipView>
  </View>
);

function TooltipExampleContent(props: ExampleContentProps) {
  const { isDark } = props;
  // Called as a function, not rendered as a component. A component defined here would be a new
  // type on each render, so React would remount the examples and Visibility and Backdrop would
  // lose their state.
  const titled = (title: string, example: ReactNode) => (
    <>
      <SubSectionTitle title={title} isDark={isDark} />
      {example}
    </>
  );
  return (
    <ExampleScroll {...props}>
      <Sections
        isDark={isDark}
        sections={{
          Positions: titled("말풍선이 서는 자리", <Positions isDark={isDark} />),
          Variants: titled("배경색", <Variants isDark={isDark} />),
          Caret: titled("꼬리", <Carets isDark={isDark} />),
          Visibility: titled("보이기와 숨기기", <Visibility isDark={isDark} />),
          Backdrop: titled("앱 전체를 덮는 배경", <Backdrop isDark={isDark} />),
          "Static View": titled("TooltipView", <StaticView isDark={isDark} />),
        }}
      />
    </ExampleScroll>
  );
}

/**
 * Wrapped once at module load, which keeps the component's identity stable between renders.
 */
export const TooltipExampleScreen = createExampleScreen(TooltipExampleContent, { showsToggle: false });
