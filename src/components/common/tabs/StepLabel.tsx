/*
 * Draws the label of a step tab in one of three layouts, picked by the icons the step brings. The
 * subtitle, with its asterisk for a required step, is built once and used in all three; the title
 * appears only when there is no icon.
 */
import { HStack } from "@/components/common/design/stacks/HStack";
import { VStack } from "@/components/common/design/stacks/VStack";
import { Typo } from "@/components/common/design/Typo";
import { ThemedIcon } from "@/components/common/icons/ThemedIcon";
import type { TabStep } from "./records";

type Props = { step: TabStep; focused: boolean };

const text = { size: "sm", leading: "none", weight: "semibold" } as const;

/** A tab of a flow of several steps. */
export function StepLabel({ step, focused }: Props) {
  const { TopIcon, LeftIcon, RightIcon, title = "", subTitle = "", required } = step;
  const textColor = focused ? "primary" : "lineGray1";
  const iconColor = focused ? "primary" : "lineGray3";
  // A missing drawing is returned as it is, so one side icon can stand without the other.
  const icon = (drawing: TabStep["TopIcon"], width: number) =>
    drawing && (
      <ThemedIcon color={iconColor} width={width}>
        {drawing}
      </ThemedIcon>
    );
  const subTitleLine = (
    <HStack alignItems="center" gap={2}>
      <Typo {...text} fontColor={textColor}>
        {subTitle}
      </Typo>
      {required && (
        <Typo {...text} fontColor="brandStroke">
          *
        </Typo>
      )}
    </HStack>
  );

  // Comes first, so a step with both a top and a side icon shows the top one alone.
  if (TopIcon) {
    return (
      <VStack alignItems="center" gap={8}>
        {icon(TopIcon, 24)}
        {subTitleLine}
      </VStack>
    );
  }
  if (LeftIcon || RightIcon) {
    return (
      <HStack alignItems="center" gap={4}>
        {icon(LeftIcon, 16)}
        {subTitleLine}
        {icon(RightIcon, 16)}
      </HStack>
    );
  }
  return (
    <VStack alignItems="center" gap={10}>
      <Typo size="base" leading="none" weight="bold" numberOfLines={1} fontColor={textColor}>
        {title}
      </Typo>
      {subTitleLine}
    </VStack>
  );
}
