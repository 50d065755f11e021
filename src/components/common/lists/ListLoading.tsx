import { VStack } from "@/components/common/design/stacks/VStack";
import { useIsLate } from "@/components/common/hooks/useIsLate";
import { PebbitLoadingIndicator } from "@/components/common/popups/PebbitLoadingIndicator";

/** Stands where the first rows of a list are still to come, or a whole page. */
export const ListLoading = () => {
  const isLate = useIsLate();
  return (
    <VStack flexGrow={1} alignItems="center" justifyContent="center" pv={40}>
      {isLate && <PebbitLoadingIndicator />}
    </VStack>
  );
};
