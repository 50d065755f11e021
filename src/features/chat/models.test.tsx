/*
 * Seeds the query cache with a model list and reads it back through the guests' hook, to check the
 * choice of the default and the removal of deleted models.
 */
import { QueryClient, QueryClientProvider } from "@tanstack/react-query";
import { renderHook } from "@testing-library/react";
import { chatModelQueryKeys, useGetGuestChatModels } from "./models";
import { ModelServiceType } from "./records";

const plain = { _id: "plain" };
const usual = { _id: "usual", isDefault: true };
const praised = { _id: "praised", isCreatorRecommended: true };
/**
 * Also recommended, and first in its lists, so it would win if the choice came before the filter.
 */
const withdrawn = { _id: "withdrawn", isCreatorRecommended: true, deletedAt: "2026-12-01" };

test.each([
  ["the one that the creator recommends", [withdrawn, plain, usual, praised], "praised"],
  ["else the default one", [plain, usual], "usual"],
  ["else the first", [withdrawn, plain], "plain"],
  ["or none", [withdrawn], undefined],
])("the default model of guests: %s", (_name, models, expected) => {
  // With an infinite stale time the seeded list counts as fresh, so mounting the hook starts no
  // request.
  const client = new QueryClient({ defaultOptions: { queries: { staleTime: Number.POSITIVE_INFINITY } } });
  // Must be built from the same service type and story id as the hook call below, or the hook
  // would not find the seeded list.
  const { queryKey } = chatModelQueryKeys.getChatModelV3({
    serviceType: ModelServiceType.STORY,
    storyId: "a",
  });
  client.setQueryData(queryKey, { models });
  const { result } = renderHook(() => useGetGuestChatModels(ModelServiceType.STORY, "a"), {
    wrapper: ({ children }) => <QueryClientProvider client={client}>{children}</QueryClientProvider>,
  });
  expect(result.current.defaultModel?._id).toBe(expected);
  expect(result.current.models).not.toContain(withdrawn);
});
