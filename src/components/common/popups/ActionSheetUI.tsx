import { Fragment, useRef } from "react";
import { ScrollView, StyleSheet, Text, View } from "react-native";
import Animated from "react-native-reanimated";
import { useSafeAreaInsets } from "react-native-safe-area-context";
import { useRowKeys } from "@/components/common/layers/anchor/useRowKeys";
import { useWindowFrame } from "@/components/common/layers/WindowFrame";
import { layout } from "@/components/common/layouts/layout";
import { ActionRow } from "./actionSheet/ActionRow";
import type { ActionSheetUIProps } from "./actionSheet/ActionSheetUIProps";
import { ACTION_SHEET_UI_COLORS } from "./actionSheet/colors";
import { DEFAULT_WITH_TIMING_CONFIG } from "./core/timing";
import { useSlideAnimationStyle } from "./core/useSlideAnimationStyle";
import { FullScreenOverlay } from "./FullScreenOverlay";

const DEFAULT_HEADER_HEIGHT = 80;
/** Left free above the highest sheet, to press beside it. */
const TOP_GAP = 16;

const base = StyleSheet.create({
  sheet: { position: "absolute", width: "100%", paddingHorizontal: 16, outlineStyle: "none" as "solid" },
  group: { width: "100%", borderRadius: 16, overflow: "hidden" },
  // In a low window the choices scroll, and the way out stays.
  shrinking: { flexShrink: 1 },
  choices: { flexGrow: 0, flexShrink: 1 },
  header: {
    width: "100%",
    alignItems: "center",
    justifyContent: "space-evenly",
    backgroundColor: ACTION_SHEET_UI_COLORS.HEADER_BG_COLOR,
  },
  title: { fontSize: 12, fontWeight: "500" },
  description: { fontSize: 12 },
  divider: { width: "100%", height: 1, backgroundColor: ACTION_SHEET_UI_COLORS.DIVIDER_COLOR },
});

/** The body of an action sheet: choices and a way out, sliding up from the bottom. */
export function ActionSheetUI({
  title,
  description,
  actions,
  cancelAction = { text: "Cancel" },
  itemHeight = 54,
  headerHeight = title || description ? DEFAULT_HEADER_HEIGHT : 0,
  gap = 8,
  bottomInset = 8,
  hideOnPressOverlay = true,
  animationConfig = DEFAULT_WITH_TIMING_CONFIG,
  touchableOpacityProps,
  styles,
}: ActionSheetUIProps) {
  const { height } = useWindowFrame();
  const { top } = useSafeAreaInsets();
  const maxHeight = height ? height - top - bottomInset - TOP_GAP : undefined;
  const wholeHeight = (actions.length + 1) * itemHeight + gap + headerHeight;
  const minHeight = Math.min(wholeHeight, maxHeight ?? wholeHeight);
  const slide = useSlideAnimationStyle({ animationConfig, translateY: minHeight + bottomInset });
  const row = { itemHeight, touchableOpacityProps, styles };
  const sheet = useRef<View>(null);
  useRowKeys(sheet, true);
  const divider = <View style={[base.divider, styles?.divider]} />;

  return (
    <View style={layout.absoluteFill}>
      <FullScreenOverlay hideOnPressOverlay={hideOnPressOverlay} />
      <Animated.View
        ref={sheet}
        role="menu"
        aria-label={title || description || "메뉴"}
        tabIndex={-1}
        style={[base.sheet, { bottom: bottomInset, minHeight, maxHeight }, styles?.container, slide.style]}
      >
        <View style={[base.group, base.shrinking, { marginBottom: gap }, styles?.actionGroup]}>
          {title || description ? (
            <>
              <View style={[base.header, { height: headerHeight }]}>
                {title ? (
                  <Text allowFontScaling={false} style={[base.title, styles?.title]}>
                    {title}
                  </Text>
                ) : null}
                {description ? (
                  <Text allowFontScaling={false} style={[base.description, styles?.description]}>
                    {description}
                  </Text>
                ) : null}
              </View>
              {divider}
            </>
          ) : null}
          <ScrollView bounces={false} style={base.choices}>
            {actions.map((action, index) => (
              <Fragment key={index}>
                {index > 0 && divider}
                <ActionRow action={action} {...row} />
              </Fragment>
            ))}
          </ScrollView>
        </View>
        <View style={[base.group, styles?.cancelAction]}>
          <ActionRow action={cancelAction} {...row} />
        </View>
      </Animated.View>
    </View>
  );
}
