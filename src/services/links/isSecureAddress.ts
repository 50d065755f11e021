const LOCAL_HOSTS = ["localhost", "127.0.0.1", "10.0.2.2"];

/** A page that nobody on the way can read or change; one from this very device counts, as in browsers. */
export function isSecureAddress(address: string): boolean {
  try {
    const { protocol, hostname } = new URL(address);
    return protocol === "https:" || (protocol === "http:" && LOCAL_HOSTS.includes(hostname));
  } catch {
    return false;
  }
}
