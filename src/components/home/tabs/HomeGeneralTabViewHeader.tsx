/*
 * Draws a grid's title on the left and its current sort on the right. It holds no state: a press
 * only calls `onPressSelectSort`, and the label changes once the caller passes another
 * `currentQuery`.
 */
import { HStack } from "@/components/common/design/stacks/HStack";
import { Typo } from "@/components/common/design/Typo";
import { PADDING_HORIZONTAL } from "@/components/common/layouts/measures";
import { SortSelector } from "@/components/home/SortSelector";
import type { HomeSectionQuery } from "@/features/home/records";

type Props = {
  currentQuery: HomeSectionQuery;
  title?: string;
  /**
   * Space above the header, 12 unless the caller needs more.
   */
  marginTop?: number;
  onPressSelectSort: () => void;
};

/** The title over a page's grid, with its sort. */
export const HomeGeneralTabViewHeader = ({
  currentQuery,
  title,
  marginTop = 12,
  onPressSelectSort,
}: Props) => (
  <HStack
    alignItems="center"
    justifyContent="space-between"
    width="100%"
    ph={PADDING_HORIZONTAL}
    mt={marginTop}
    mb={12}
  >
    <Typo size="lg" weight="semibold" role="heading">
      {title}
    </Typo>
    <SortSelector label={currentQuery.name} onPress={onPressSelectSort} />
  </HStack>
);
