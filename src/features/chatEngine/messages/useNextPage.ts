import { useEffect, useState } from "react";

type Paging = {
  hasNextPage: boolean;
  isFetching: boolean;
  isFetchingNextPage: boolean;
  fetchNextPage: () => unknown;
};

/** A list tells once that its reader has come to the end. While something else is being read, the next page waits. */
export function useNextPage({ hasNextPage, isFetching, isFetchingNextPage, fetchNextPage }: Paging) {
  const [isWanted, setIsWanted] = useState(false);
  useEffect(() => {
    if (!isWanted || isFetching) return;
    setIsWanted(false);
    void fetchNextPage();
  }, [isWanted, isFetching, fetchNextPage]);
  return () => {
    if (hasNextPage && !isFetchingNextPage) setIsWanted(true);
  };
}
