import { VStack } from "@/components/common/design/stacks/VStack";
import { PebbitLoadingIndicator } from "@/components/common/popups/PebbitLoadingIndicator";

/** Stands where the first rows of a list are still to come. */
export const ListLoading = () => (
  <VStack flexGrow={1} alignItems="center" justifyContent="center" pv={40}>
    <PebbitLoadingIndicator />
  </VStack>
);
