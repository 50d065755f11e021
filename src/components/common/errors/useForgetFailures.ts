import { type Query, useQueryClient } from "@tanstack/react-query";
import { useState } from "react";

const isLeftFailure = (query: Query) =>
  query.state.status === "error" && query.state.data === undefined && query.getObserversCount() === 0;

/**
 * Lets a screen that opens ask for what an earlier one didn't get. The query would throw its old failure at once,
 * though the network may long be back; so it has to go before anything below is drawn.
 */
export function useForgetFailures() {
  const queryClient = useQueryClient();
  useState(() => queryClient.removeQueries({ predicate: isLeftFailure }));
}
