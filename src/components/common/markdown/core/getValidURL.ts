/** An address with a scheme stays; any other is joined to the base. */
export function getValidURL(base: string, address: string): string {
  if (/^[a-z]+:/i.test(address)) return address;
  const root = base.replace(/\/$/, "");
  return address.startsWith("/") ? root + address : `${root}/${address}`;
}
