/** The only addresses that a web view loads: any other scheme runs code or leaves the app. */
export const isWebAddress = (address: string) => /^https?:\/\//i.test(address);
