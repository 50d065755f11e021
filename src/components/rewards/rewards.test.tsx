/*
 * Runs both reward hooks against a test backend and follows the balance on screen. It rises from
 * 1320 to 1520 with the push reward and to 1720 with the CRM reward, so each claim must have led
 * to a refreshed balance.
 */
import { QueryClientProvider } from "@tanstack/react-query";
import { signIn } from "@testing/signIn";
import { startBackend, type TestBackend } from "@testing/startBackend";
import { act, render, screen } from "@testing-library/react";

let backend: TestBackend;
afterAll(() => backend.stop());

test("claiming a reward refreshes the balance", async () => {
  backend = await startBackend();
  // Set before the imports below, so that a module reading it while loading finds this backend.
  process.env.EXPO_PUBLIC_BACKEND_URL = backend.url;
  const { TestRoot } = await import("@testing/TestRoot");
  const { rootQueryClient } = await import("@/services/query/rootQueryClient");
  const { reloadMyProfile } = await import("@/features/userProfile/myProfile");
  const { setPendingCrmReward, setPendingPushReward } = await import("@/features/rewards/rewards");
  const { useGetPebbitInfo } = await import("@/features/wallet/balance");
  const { useCrmRewardHandler, usePushRewardHandler } = await import("./rewardHandlers");
  await signIn(backend);
  // The CRM hook claims only when a profile is in the store.
  await reloadMyProfile();

  function Balance() {
    useCrmRewardHandler();
    usePushRewardHandler();
    return <p>{useGetPebbitInfo().quantity}</p>;
  }
  render(
    <QueryClientProvider client={rootQueryClient}>
      <TestRoot>
        <Balance />
      </TestRoot>
    </QueryClientProvider>,
  );
  await screen.findByText("1320", {}, { timeout: 20_000 });
  act(() => setPendingPushReward("7"));
  await screen.findByText("1520", {}, { timeout: 20_000 });
  // Starts after the push sum has appeared, which keeps the two increases of 200 apart.
  act(() => setPendingCrmReward("9"));
  await screen.findByText("1720", {}, { timeout: 20_000 });
}, 120_000);
