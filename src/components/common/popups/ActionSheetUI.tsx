/*
 * Builds a sheet at the bottom of its container from a list of actions, with the cancel action in
 * a separate group. ActionSheetUI works out the height from the rows and the window and passes it
 * to the slide animation. ActionRow turns a record into a pressable row that calls its handler and
 * then hides the popup. It takes the layer and the popup from context, so it belongs inside a
 * popup.
 */
import { Fragment, isValidElement, type ReactElement, useRef } from "react";
import {
  type PressableProps,
  ScrollView,
  type StyleProp,
  StyleSheet,
  Text,
  type TextStyle,
  View,
  type ViewStyle,
} from "react-native";
import Animated, { type WithTimingConfig } from "react-native-reanimated";
import { useSafeAreaInsets } from "react-native-safe-area-context";
import { Pressable } from "@/components/common/design/Pressable";
import { useMenuKeys } from "@/components/common/layers/keys";
import { useLayer } from "@/components/common/layers/LayerContext";
import { isLayerOpen } from "@/components/common/layers/layersStore";
import { useWindowFrame } from "@/components/common/layers/WindowFrame";
import { layout } from "@/components/common/layouts/layout";
import { DEFAULT_WITH_TIMING_CONFIG, useSlideAnimationStyle } from "./core/animations";
import { usePopupContext } from "./core/ExternalPopupContext";
import { FullScreenOverlay } from "./FullScreenOverlay";

const ACTION_SHEET_UI_COLORS = {
  ACTION_BG_COLOR: "#ffffff",
  DIVIDER_COLOR: "#f0f0f0",
  HEADER_BG_COLOR: "#ffffff",
} as const;

export type ActionRecord = {
  /**
   * Both the label of the row and the argument of onPress.
   */
  text: string;
  color?: string;
  onPress?: (text: string) => void;
  style?: StyleProp<TextStyle>;
};

/** An element is rendered unchanged and has to hide the sheet itself. */
type Action = ReactElement | ActionRecord;

export type ActionSheetUIProps = {
  title?: string;
  description?: string;
  actions: Action[];
  /** Rendered in a group of its own. */
  cancelAction?: Action;
  /**
   * Enters the height calculation as well as the rows built from records. A height set through
   * styles.action changes those rows but not the calculation.
   */
  itemHeight?: number;
  headerHeight?: number;
  gap?: number;
  bottomInset?: number;
  hideOnPressOverlay?: boolean;
  animationConfig?: WithTimingConfig;
  /** Applied to all rows. */
  touchableOpacityProps?: Partial<PressableProps>;
  styles?: {
    container?: StyleProp<ViewStyle>;
    actionGroup?: StyleProp<ViewStyle>;
    cancelAction?: StyleProp<ViewStyle>;
    action?: StyleProp<ViewStyle>;
    title?: StyleProp<TextStyle>;
    description?: StyleProp<TextStyle>;
    divider?: StyleProp<ViewStyle>;
  };
};

type Props = Pick<ActionSheetUIProps, "itemHeight" | "touchableOpacityProps" | "styles"> & { action: Action };

const actionRowBase = StyleSheet.create({
  row: {
    width: "100%",
    alignItems: "center",
    justifyContent: "center",
    backgroundColor: ACTION_SHEET_UI_COLORS.ACTION_BG_COLOR,
  },
  text: { fontSize: 14, fontWeight: "500" },
});

function ActionRow({ action, itemHeight, touchableOpacityProps, styles }: Props) {
  const { id } = useLayer();
  const { hide } = usePopupContext();
  // Comes after the hooks, which have to run in the same order on every render even if the action
  // changes between element and record.
  if (isValidElement(action)) return action;

  const { text, color, onPress, style } = action;
  const press = () => {
    // Ignores a second tap before the sheet starts to close.
    if (!isLayerOpen(id)) return;
    // The handler runs before the sheet hides, unlike in ActionSheetItem, which waits for the
    // hiding to finish.
    onPress?.(text);
    void hide();
  };
  const row: ViewStyle = { height: itemHeight };
  // The spread comes before onPress and style: callers can change the role or add props, but these
  // two stay the row's own.
  return (
    <Pressable
      accessibilityRole="menuitem"
      {...touchableOpacityProps}
      onPress={press}
      style={({ pressed }) => [actionRowBase.row, row, styles?.action, pressed && { opacity: 0.8 }]}
    >
      <Text allowFontScaling={false} style={[actionRowBase.text, { color }, style]}>
        {text}
      </Text>
    </Pressable>
  );
}

const DEFAULT_HEADER_HEIGHT = 80;
/** Space above the highest sheet. */
const TOP_GAP = 16;

/**
 * The cast on outlineStyle satisfies the style type while the value at runtime stays "none". The
 * sheet can take focus through tabIndex -1 and would otherwise get the browser's outline on the
 * web.
 */
const base = StyleSheet.create({
  sheet: { position: "absolute", width: "100%", paddingHorizontal: 16, outlineStyle: "none" as "solid" },
  group: { width: "100%", borderRadius: 16, overflow: "hidden" },
  // In a low window the actions scroll above the cancel button.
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

/** The content of an action sheet. */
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
  // Without a window height there is no limit. A height of 568, a top inset of 20 and a
  // bottomInset of 8 give 568 - 20 - 8 - 16 = 524.
  const maxHeight = height ? height - top - bottomInset - TOP_GAP : undefined;
  // The extra row is the cancel action. Three actions under a title give 4 * 54 + 8 + 80 = 304.
  const wholeHeight = (actions.length + 1) * itemHeight + gap + headerHeight;
  // Capped so that it can't exceed maxHeight: ten actions without a header need 11 * 54 + 8 = 602,
  // which a limit of 524 reduces to 524.
  const minHeight = Math.min(wholeHeight, maxHeight ?? wholeHeight);
  // For a minHeight of 304, translateY is 312, which adds the space left below the sheet.
  const slide = useSlideAnimationStyle({ animationConfig, translateY: minHeight + bottomInset });
  const row = { itemHeight, touchableOpacityProps, styles };
  const sheet = useRef<View>(null);
  useMenuKeys(sheet, true);
  const divider = <View style={[base.divider, styles?.divider]} />;

  // The overlay comes first, so the sheet is drawn over it. The action group and its ScrollView
  // may shrink, while the cancel group lies outside them and keeps its size. Rows are keyed by
  // index, as records carry no key and two of them can have the same text. The default cancel
  // record has no handler, so pressing it just hides the sheet.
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
