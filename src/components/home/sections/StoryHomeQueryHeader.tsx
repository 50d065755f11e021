/*
 * Draws a title on the left and a selector on the right that shows the name of the current query.
 * It keeps no selection itself: a press is passed to the parent, which supplies the new
 * currentQuery.
 */
import { HStack } from "@/components/common/design/stacks/HStack";
import { Typo } from "@/components/common/design/Typo";
import { PADDING_HORIZONTAL } from "@/components/common/layouts/measures";
import { SortSelector } from "@/components/home/SortSelector";
import type { HomeSectionQuery } from "@/features/home/records";

type Props = { title?: string; currentQuery?: HomeSectionQuery; onPressSelectSort: () => void };

/** The title of a section whose list can be changed. */
export const StoryHomeQueryHeader = ({ title, currentQuery, onPressSelectSort }: Props) => (
  <HStack alignItems="center" justifyContent="space-between" ph={PADDING_HORIZONTAL} pt={12} pb={20}>
    <Typo size="lg" weight="semibold" role="heading">
      {title}
    </Typo>
    <SortSelector label={currentQuery?.name ?? ""} onPress={onPressSelectSort} />
  </HStack>
);
