import { BlockList, isIPv6 } from "node:net";

const PRIVATE_V4 = [
  ["0.0.0.0", 8],
  ["10.0.0.0", 8],
  ["100.64.0.0", 10],
  ["127.0.0.0", 8],
  ["169.254.0.0", 16],
  ["172.16.0.0", 12],
  ["192.0.0.0", 24],
  ["192.0.2.0", 24],
  ["192.88.99.0", 24],
  ["192.168.0.0", 16],
  ["198.18.0.0", 15],
  ["198.51.100.0", 24],
  ["203.0.113.0", 24],
  ["224.0.0.0", 3],
] as const;

const privateV4 = new BlockList();
for (const [net, prefix] of PRIVATE_V4) privateV4.addSubnet(net, prefix);

const publicV6 = new BlockList();
publicV6.addSubnet("2000::", 3, "ipv6");
// Ranges for documentation, and for tunnels to any IPv4 address.
const specialV6 = new BlockList();
specialV6.addSubnet("2001::", 23, "ipv6");
specialV6.addSubnet("2001:db8::", 32, "ipv6");
specialV6.addSubnet("2002::", 16, "ipv6");

/** Whether an IP address is on the public internet. */
export const isPublicAddress = (ip: string): boolean =>
  isIPv6(ip) ? publicV6.check(ip, "ipv6") && !specialV6.check(ip, "ipv6") : !privateV4.check(ip);
