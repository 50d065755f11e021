import { Fragment } from "react";
import { StyleSheet, Text, View } from "react-native";
import Animated from "react-native-reanimated";
import { ActionRow } from "./actionSheet/ActionRow";
import type { ActionSheetUIProps } from "./actionSheet/ActionSheetUIProps";
import { ACTION_SHEET_UI_COLORS } from "./actionSheet/colors";
import { DEFAULT_WITH_TIMING_CONFIG } from "./core/timing";
import { useSlideAnimationStyle } from "./core/useSlideAnimationStyle";
import { FullScreenOverlay } from "./FullScreenOverlay";

const DEFAULT_HEADER_HEIGHT = 80;

const base = StyleSheet.create({
  fill: { position: "absolute", top: 0, right: 0, bottom: 0, left: 0 },
  sheet: { position: "absolute", width: "100%", paddingHorizontal: 16, outlineStyle: "none" as "solid" },
  group: { width: "100%", borderRadius: 16, overflow: "hidden" },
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
  const minHeight = (actions.length + 1) * itemHeight + gap + headerHeight;
  const slide = useSlideAnimationStyle({ animationConfig, translateY: minHeight + bottomInset });
  const row = { itemHeight, touchableOpacityProps, styles };
  const divider = <View style={[base.divider, styles?.divider]} />;

  return (
    <View style={base.fill}>
      <FullScreenOverlay hideOnPressOverlay={hideOnPressOverlay} />
      <Animated.View
        role="menu"
        aria-label={title || description}
        tabIndex={-1}
        style={[base.sheet, { bottom: bottomInset, minHeight }, styles?.container, slide.style]}
      >
        <View style={[base.group, { marginBottom: gap }, styles?.actionGroup]}>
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
          {actions.map((action, index) => (
            <Fragment key={index}>
              {index > 0 && divider}
              <ActionRow action={action} {...row} />
            </Fragment>
          ))}
        </View>
        <View style={[base.group, styles?.cancelAction]}>
          <ActionRow action={cancelAction} {...row} />
        </View>
      </Animated.View>
    </View>
  );
}
