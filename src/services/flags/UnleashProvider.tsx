import { isEqual } from "es-toolkit/predicate/isEqual";
import { Fragment, type ReactNode, useEffectEvent, useLayoutEffect } from "react";
import { EVENTS, UnleashClient } from "unleash-proxy-client";
import type { CurrentUser } from "@/features/session/records";
import { isStaffEmail } from "@/lib/isStaffEmail";
import { jsonParseSafely } from "@/lib/value";
import { ENV } from "@/platform/env";
import { useCurrentUserStore } from "@/services/session/useCurrentUserStore";
import { userStorage } from "@/services/storage/storages";
import { useTogglesStore } from "./flags";

const REFRESH_SECONDS = 120;

const [, environment = ENV.ENV] = ENV.SLUG.split("-");

const getContext = (user: CurrentUser | null) => ({
  userId: user?.id,
  properties: {
    env: environment,
    isDev: String(ENV.ENV === "dev"),
    isLogin: String(user !== null),
    locale: "ko-KR",
    ...(user && { isZorli: String(isStaffEmail(user.email)) }),
  },
});

/** Unchanged toggles keep their object, so that only components with changed toggles render again. */
function publish(client: UnleashClient) {
  const { toggles: known } = useTogglesStore.getState();
  const toggles = client.getAllToggles().map(({ name, enabled, variant }) => {
    const toggle = { ...variant, feature_enabled: enabled };
    return [name, isEqual(known[name], toggle) ? known[name] : toggle];
  });
  useTogglesStore.setState({ toggles: Object.fromEntries(toggles) });
}

/** Updates the toggles of a user or guest until the returned function is called. */
function runToggleClient(user: CurrentUser | null): () => void {
  let isStopped = false;
  const client = new UnleashClient({
    appName: "app",
    clientKey: ENV.UNLEASH_V2_CLIENT_KEY,
    url: ENV.UNLEASH_V2_URL,
    refreshInterval: REFRESH_SECONDS,
    // Metrics would send a request every half minute.
    disableMetrics: true,
    context: getContext(user),
    storageProvider: {
      get: async (name) => jsonParseSafely<unknown>(userStorage.getString(name), null) ?? undefined,
      // After a change of account `userStorage` belongs to the next user.
      save: async (name, data) => {
        if (!isStopped) userStorage.set(name, JSON.stringify(data));
      },
    },
  });
  useTogglesStore.setState({ reload: () => client.updateToggles() });
  const onChange = () => publish(client);
  client.on(EVENTS.INIT, onChange);
  client.on(EVENTS.UPDATE, onChange);
  // `stop` has no effect while the client is starting.
  void client.start().then(() => {
    if (isStopped) client.stop();
  });

  return () => {
    isStopped = true;
    client.off(EVENTS.INIT, onChange);
    client.off(EVENTS.UPDATE, onChange);
    client.stop();
  };
}

/** Remounts its children after a change of account, which changes the toggles. */
export function UnleashProvider({ children }: { children: ReactNode }) {
  const currentUser = useCurrentUserStore((state) => state.currentUser);
  const start = useEffectEvent(() => runToggleClient(currentUser));
  const userId = currentUser?.id;
  // biome-ignore lint/correctness/useExhaustiveDependencies: one client for each account
  useLayoutEffect(() => start(), [userId]);
  return <Fragment key={userId}>{children}</Fragment>;
}
