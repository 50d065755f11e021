import type { ComponentProps } from "react";
import Animated, {
  Extrapolation,
  interpolate,
  type SharedValue,
  useAnimatedStyle,
} from "react-native-reanimated";
import { PartyChatNowSectionFilter } from "@/components/partyChat/filter/PartyChatNowSectionFilter";

type Props = Omit<ComponentProps<typeof PartyChatNowSectionFilter>, "iconColor"> & {
  /** How far the list is scrolled. */
  scrollY: SharedValue<number>;
};

export const MAX_FILTER_PADDING_VERTICAL = 24;
export const MIN_FILTER_PADDING_VERTICAL = 12;
/** Scrolled so far, the filter is at its smallest. */
const COLLAPSED = 100;

/** The list's filter, which makes room as the list scrolls. */
export function PartyChatNowVerticalListAnimatedFilter({ scrollY, ...filter }: Props) {
  const style = useAnimatedStyle(() => {
    const padding = interpolate(
      scrollY.get(),
      [0, COLLAPSED],
      [MAX_FILTER_PADDING_VERTICAL, MIN_FILTER_PADDING_VERTICAL],
      Extrapolation.CLAMP,
    );
    // Written straight into the page, where "paddingVertical" means nothing.
    return { paddingTop: padding, paddingBottom: padding };
  });
  return (
    <Animated.View style={style}>
      <PartyChatNowSectionFilter {...filter} iconColor="lineGray1" />
    </Animated.View>
  );
}
