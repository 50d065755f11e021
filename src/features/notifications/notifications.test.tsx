import { QueryClientProvider } from "@tanstack/react-query";
import { signIn } from "@testing/signIn";
import { startBackend, type TestBackend } from "@testing/startBackend";
import { act, configure, renderHook, screen, waitFor } from "@testing-library/react";
import type { ReactNode } from "react";

configure({ asyncUtilTimeout: 20_000 });
jest.setTimeout(120_000);

let backend: TestBackend;
beforeAll(async () => {
  backend = await startBackend({ scenario: "noConsent" });
  process.env.EXPO_PUBLIC_BACKEND_URL = backend.url;
  await signIn(backend);
  await import("@/features/userProfile/myProfile");
  const { reloadMyProfile } = await import("@/features/userProfile/myProfile");
  await reloadMyProfile();
});
afterAll(() => backend.stop());

async function start() {
  const { TestRoot } = await import("@testing/TestRoot");
  const { rootQueryClient } = await import("@/services/query/rootQueryClient");
  const { useAlarmSettings, usePatchAlarmSettings } = await import("./alarmSettings");
  const { useNotificationPermission } = await import("./permission");
  const { usePostMarketingPush } = await import("./marketingConsent");
  const wrapper = ({ children }: { children: ReactNode }) => (
    <QueryClientProvider client={rootQueryClient}>
      <TestRoot>{children}</TestRoot>
    </QueryClientProvider>
  );
  const { result } = renderHook(
    () => ({
      ...useAlarmSettings(),
      patch: usePatchAlarmSettings().mutateAsync,
      permission: useNotificationPermission(),
      register: usePostMarketingPush().mutateAsync,
    }),
    { wrapper },
  );
  await waitFor(() => expect(result.current.isKnown).toBe(true));
  return result;
}

test("a setting changes after the server has accepted it", async () => {
  const result = await start();
  const before = result.current.alarmSettings;
  await act(() => result.current.patch({ detail: { socialSettings: { newFollow: false } } }));
  const after = { ...before.detail, socialSettings: { ...before.detail.socialSettings, newFollow: false } };
  await waitFor(() => expect(result.current.alarmSettings).toEqual({ ...before, detail: after }));

  await backend.operate({ faults: [{ path: "/alarm/settings", status: 500, times: 1 }] });
  await act(() => result.current.patch({ detail: { newsSettings: { attendance: false } } }).catch(() => {}));
  expect(result.current.alarmSettings.detail.newsSettings.attendance).toBe(true);
  await screen.findByText("오류가 발생했어요");
});

test("the system permission is requested once and enables the default settings", async () => {
  const result = await start();
  await act(() =>
    result.current.patch({
      detail: { socialSettings: { newFollow: false }, etcSettings: { contactCharacter: false } },
    }),
  );
  const confirm = jest.spyOn(window, "confirm").mockReturnValueOnce(false);
  await act(() => result.current.permission.requestPermission());
  expect(result.current.permission).toMatchObject({ hasPermission: false, isRequesting: false });
  await act(() => result.current.permission.requestPermission());
  expect(confirm).toHaveBeenCalledTimes(1);

  const { useNotificationStore } = await import("./permission");
  const { getUniqueDeviceId } = await import("@/platform/deviceInfo");
  await fetch(`${backend.url}/services/push/${await getUniqueDeviceId()}/permission`, {
    method: "PUT",
    headers: { "Content-Type": "application/json" },
    body: JSON.stringify({ permission: "granted" }),
  });
  act(() => useNotificationStore.setState({ requestedCount: 0 }));
  await act(() => result.current.permission.requestPermission());
  expect(result.current.permission.hasPermission).toBe(true);
  const { detail, basic } = result.current.alarmSettings;
  expect([detail.socialSettings.newFollow, detail.etcSettings.contactCharacter]).toEqual([true, false]);
  expect(basic.marketingPush).toBeNull();
});

test("claiming the marketing reward gives the consent and works once", async () => {
  const result = await start();
  await act(() => result.current.register());
  await waitFor(() => expect(result.current.alarmSettings.basic.marketingPush).not.toBeNull());
  await expect(act(() => result.current.register())).rejects.toMatchObject({
    userMessage: "이미 참여한 혜택이에요",
  });
});
