import { type Query, useQueryClient } from "@tanstack/react-query";
import { useState } from "react";

const isFailure = ({ state }: Query) => state.status === "error" && state.data === undefined;

/**
 * Lets a screen that opens ask for what an earlier one didn't get. The query would throw its old failure at once,
 * though the network may long be back; so it has to go before anything below is drawn.
 */
export function useForgetFailures() {
  const queryClient = useQueryClient();
  useState(() => queryClient.removeQueries({ type: "inactive", predicate: isFailure }));
}
