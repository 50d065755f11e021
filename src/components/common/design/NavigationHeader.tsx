/*
 * Draws the bar at the top of a screen in one of three layouts, each 56 high. The exported
 * component picks the layout by `variant` and hands over the remaining props; each layout reads
 * just the ones it uses. Only the modal layout keeps state: the measured widths of its sides, from
 * which it works out the room for a centred text title.
 */
import ChevronLeft from "lucide-react-native/icons/chevron-left";
import { type ReactNode, useState } from "react";
import { type LayoutChangeEvent, StyleSheet } from "react-native";
import { IconButton } from "./IconButton";
import { Typo } from "./Typo";
import { View } from "./View";

type HeaderProps = {
  title?: ReactNode;
  /** Follows the text title of the back header. */
  titleIcon?: ReactNode;
  onBackPress?: () => void;
  leftSlot?: ReactNode;
  rightSlot?: ReactNode;
};

const titleHeaderStyles = StyleSheet.create({ bar: { height: 56 }, title: { flexShrink: 1 } });

/**
 * `leftSlot` shows only when `title` is null or undefined; an empty string still counts as a
 * title.
 */
function TitleHeader({ title, leftSlot, rightSlot }: HeaderProps) {
  return (
    <View row items="center" justify="between" bg="background" ph="spacing-4" style={titleHeaderStyles.bar}>
      {title == null ? (
        leftSlot
      ) : (
        <Typo
          accessibilityRole="header"
          size="xl"
          weight="semibold"
          leading="none"
          style={titleHeaderStyles.title}
        >
          {title}
        </Typo>
      )}
      {rightSlot}
    </View>
  );
}

const BackButton = ({ onPress }: { onPress?: () => void }) => (
  <IconButton
    icon={ChevronLeft}
    variant="plain"
    size="large"
    accessibilityLabel="뒤로 가기"
    onPress={onPress}
  />
);

/**
 * The 48 wide button leaves 12 on each side of its 24 icon. Moving the title 10 to the left puts
 * it at 38, just 2 after the icon's end at 36.
 */
const backHeaderStyles = StyleSheet.create({
  bar: { height: 56, paddingRight: 4 },
  // Overlaps the back button's empty margin without taking its touches.
  title: { marginLeft: -10, flexShrink: 1, pointerEvents: "box-none" },
  text: { flexShrink: 1, pointerEvents: "none" },
  element: { marginLeft: -10, flex: 1, pointerEvents: "box-none" },
});

/**
 * A string is cut to one line and followed by `titleIcon`; any other title gets the remaining
 * width and no icon. An empty string leaves the icon alone.
 */
function BackHeader({ title, titleIcon, onBackPress, rightSlot }: HeaderProps) {
  return (
    <View row items="center" bg="background" style={backHeaderStyles.bar}>
      <View row items="center" flex>
        <BackButton onPress={onBackPress} />
        {typeof title === "string" ? (
          <View row items="center" gap="spacing-0.5" style={backHeaderStyles.title}>
            {title !== "" && (
              <View style={backHeaderStyles.text}>
                <Typo accessibilityRole="header" weight="medium" leading="none" numberOfLines={1}>
                  {title}
                </Typo>
              </View>
            )}
            {titleIcon}
          </View>
        ) : (
          <View style={backHeaderStyles.element}>{title}</View>
        )}
      </View>
      {rightSlot}
    </View>
  );
}

/**
 * Used for the bar's style and again in `sideWidth`; the two must agree for the title to stay
 * clear of the right side.
 */
const PADDING_RIGHT = 16;
const TITLE_MARGIN = 4;

const modalHeaderStyles = StyleSheet.create({
  bar: { height: 56, paddingRight: PADDING_RIGHT },
  // Covers the whole bar to centre the title on the screen.
  center: { position: "absolute", top: 0, right: 0, bottom: 0, left: 0, pointerEvents: "box-none" },
  text: { maxWidth: "100%", pointerEvents: "none" },
});

const getWidth = ({ nativeEvent }: LayoutChangeEvent) => nativeEvent.layout.width;

function ModalHeader({ title, onBackPress, leftSlot, rightSlot }: HeaderProps) {
  // Both widths are 0 until the first layout is measured.
  const [left, setLeft] = useState(0);
  const [right, setRight] = useState(0);
  // The wider side counts for both, which keeps the title centred: left 48 and right 60 give
  // max(48, 76) + 4 = 80 on each side.
  const sideWidth = Math.max(left, right + PADDING_RIGHT) + TITLE_MARGIN;
  const isText = typeof title === "string";
  // `onBackPress` wins over `leftSlot`. The title's box lies on top of the whole bar, so it must
  // let touches through to the buttons under it.
  return (
    <View row items="center" justify="between" bg="background" style={modalHeaderStyles.bar}>
      <View row items="center" onLayout={(event) => setLeft(getWidth(event))}>
        {onBackPress ? <BackButton onPress={onBackPress} /> : leftSlot}
      </View>
      <View row items="center" onLayout={(event) => setRight(getWidth(event))}>
        {rightSlot}
      </View>
      {title != null && title !== "" && (
        <View
          items="center"
          justify="center"
          style={[modalHeaderStyles.center, isText && { paddingHorizontal: sideWidth }]}
        >
          {isText ? (
            <View style={modalHeaderStyles.text}>
              <Typo
                accessibilityRole="header"
                weight="semibold"
                leading="none"
                textAlign="center"
                numberOfLines={1}
              >
                {title}
              </Typo>
            </View>
          ) : (
            title
          )}
        </View>
      )}
    </View>
  );
}

export type NavigationHeaderProps = HeaderProps & { variant?: "title" | "back" | "modal" };

const HEADERS = { title: TitleHeader, back: BackHeader, modal: ModalHeader };

/** The screen's top bar, without the safe area. */
export function NavigationHeader({ variant = "title", ...props }: NavigationHeaderProps) {
  // Falls back to the title layout for a variant name unknown at run time.
  const Header = HEADERS[variant] ?? TitleHeader;
  return <Header {...props} />;
}
