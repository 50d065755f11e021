/*
 * Renders a tab's title on one line, with an optional mark at its upper right corner. Focus picks
 * the title's colour, and the mark's component gets the same focus and unfocused colour so that it
 * can match.
 */
import type { ComponentType } from "react";
import { StyleSheet, View } from "react-native";
import { Typo, type TypoProps } from "@/components/common/design/Typo";
import { ColorPalette } from "@/components/common/design/tokens/ColorPalette";
import { DefaultEssentialIcon, type EssentialIconProps } from "./DefaultEssentialIcon";

/** `fontColor` is the focused label's. */
export type TabTypoStyle = Omit<TypoProps, "children">;

export type TabLabelLook = {
  typoStyle?: TabTypoStyle;
  /**
   * Colours the title while unfocused and is also handed to the mark; it defaults to a grey from
   * the palette.
   */
  unfocusedColor?: string;
  renderEssentialIcon?: ComponentType<EssentialIconProps>;
};

type Props = TabLabelLook & { title: string; focused: boolean; essential?: boolean };

/**
 * Being absolute and outside the text's right edge, the mark adds nothing to the label's width, so
 * an essential tab's title stays where it would be without it.
 */
const styles = StyleSheet.create({ mark: { position: "absolute", right: -8, top: -2 } });

/**
 * `size`, `weight` and `fontColor` are taken out of `typoStyle` to get defaults one by one, so a
 * caller can set one and keep the others.
 */
export function TabLabel({
  title,
  focused,
  essential = false,
  typoStyle: { size = "base", weight = "semibold", fontColor = "primary", ...typoStyle } = {},
  unfocusedColor = ColorPalette.gray[500],
  renderEssentialIcon: EssentialIcon = DefaultEssentialIcon,
}: Props) {
  return (
    <View>
      <Typo
        {...typoStyle}
        size={size}
        weight={weight}
        fontColor={focused ? fontColor : unfocusedColor}
        numberOfLines={1}
      >
        {title}
      </Typo>
      {essential && (
        <View style={styles.mark}>
          <EssentialIcon focused={focused} unfocusedColor={unfocusedColor} />
        </View>
      )}
    </View>
  );
}
