/*
 * Fills an empty list or screen with a centred image, a title, a description and, when there is
 * something to do, a button. It keeps no state; the props decide what is drawn.
 */
import { Image } from "expo-image";
import { memo } from "react";
import { StyleSheet } from "react-native";
import { EMPTY_CASE_IMAGE_URL } from "@/services/links/images";
import { Button, type ButtonProps } from "./Button";
import type { IconComponent } from "./ThemedIcon";
import { Typo } from "./Typo";
import { View, type ViewProps } from "./View";

export type EmptyCaseProps = Omit<ViewProps, "children"> & {
  title?: string;
  description?: string;
  imageUri?: string;
  buttonLabel?: string;
  buttonLeftIcon?: IconComponent;
  buttonRightIcon?: IconComponent;
  buttonVariant?: ButtonProps["variant"];
  /**
   * The button appears only with this handler; a label or icons alone show nothing.
   */
  onPressButton?: () => void;
};

/**
 * A remote image has no size of its own in the layout, so it needs one here.
 */
const styles = StyleSheet.create({ image: { width: 72, height: 72 } });

export const EmptyCase = memo(function EmptyCase({
  title,
  description,
  imageUri = EMPTY_CASE_IMAGE_URL.DEFAULT,
  buttonLabel = "",
  buttonLeftIcon,
  buttonRightIcon,
  buttonVariant,
  onPressButton,
  style,
  ...props
}: EmptyCaseProps) {
  // `items` and `gap` come after the spread, so callers can't change them.
  return (
    <View {...props} items="center" gap="spacing-4" style={style}>
      <Image source={{ uri: imageUri }} style={styles.image} />
      <View items="center">
        <Typo size="lg" weight="semibold" textAlign="center">
          {title}
        </Typo>
        <Typo size="sm" fontColor="mutedForeground" textAlign="center">
          {description}
        </Typo>
      </View>
      {onPressButton && (
        <Button
          size="default"
          variant={buttonVariant}
          label={buttonLabel}
          leftIcon={buttonLeftIcon}
          rightIcon={buttonRightIcon}
          onPress={onPressButton}
        />
      )}
    </View>
  );
});
