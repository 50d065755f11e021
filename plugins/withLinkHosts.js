/**
 * Adds the configured hosts to the Android intent filters and the iOS associated domains, keeping
 * existing entries.
 */
const { EXPO_PUBLIC_SHARE_HOST, EXPO_PUBLIC_MAIN_HOST, EXPO_PUBLIC_TRACKING_HOSTS } = process.env;

/** Registers the app for links of these hosts, which must serve matching association files. */
module.exports = (config) => {
  const tracking = EXPO_PUBLIC_TRACKING_HOSTS?.split(",") ?? [];
  // Unset hosts are dropped. With two tracking hosts and both others set, four remain, which give
  // eight `data` entries: HTTPS and HTTP for each.
  const hosts = [EXPO_PUBLIC_SHARE_HOST, EXPO_PUBLIC_MAIN_HOST, ...tracking].filter(Boolean);
  if (!hosts.length) return config;
  const filter = {
    action: "VIEW",
    autoVerify: true,
    category: ["BROWSABLE", "DEFAULT"],
    data: hosts.flatMap((host) => ["https", "http"].map((scheme) => ({ scheme, host }))),
  };
  const { android, ios } = config;
  config.android = { ...android, intentFilters: [...(android?.intentFilters ?? []), filter] };
  config.ios = {
    ...ios,
    associatedDomains: [...(ios?.associatedDomains ?? []), ...hosts.map((host) => `applinks:${host}`)],
  };
  return config;
};
