import { VStack } from "@/components/common/design/stacks/VStack";
import { PebbitLoadingIndicator } from "@/components/common/lists/ListLoading";

/** Below a list that is still loading. */
export const SearchContentFooter = ({ isFetching }: { isFetching: boolean }) =>
  isFetching ? (
    <VStack alignItems="center" pv={24}>
      <PebbitLoadingIndicator />
    </VStack>
  ) : null;
