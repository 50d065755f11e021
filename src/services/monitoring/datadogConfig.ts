/** Settings of the monitoring service, complete before its provider is drawn. */
export const datadogConfig: { versionSuffix?: string } = {};
