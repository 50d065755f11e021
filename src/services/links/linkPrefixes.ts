import { ENV } from "@/platform/env";

const onWeb = (host: string) => [`https://${host}`, `http://${host}`];

/** An address that begins with one of these belongs to the app; the rest of it is the path. */
export const linkPrefixes = [
  ...[ENV.SHARE_HOST, ENV.MAIN_HOST].flatMap(onWeb).map((address) => `${address}/`),
  "zorlicharacter://",
  "widget://",
  ...ENV.TRACKING_HOSTS.flatMap(onWeb),
];

export function getLinkPath(address: string): string | undefined {
  const prefix = linkPrefixes.find((each) => address.toLowerCase().startsWith(each));
  return prefix && address.slice(prefix.length);
}
