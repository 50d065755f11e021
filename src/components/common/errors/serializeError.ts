import { isAxiosError } from "axios";

const isPlain = (value: unknown) => ["string", "number", "boolean"].includes(typeof value);

/**
 * A failure as a record for logs. Of a request it tells where it went and how it ended: its headers hold the
 * token, its body and query what somebody wrote.
 */
export function serializeError(error: Error): Record<string, unknown> {
  const { message, name, stack } = error;
  if (isAxiosError(error)) {
    const { code, config, response } = error;
    const { baseURL, method, url } = config ?? {};
    return {
      message,
      name,
      stack,
      isAxiosError: true,
      code,
      config: { baseURL, method, url: url?.split("?")[0] },
      response: response ? { status: response.status, statusText: response.statusText } : null,
    };
  }
  const own = Object.entries(error).filter(([, value]) => isPlain(value));
  return { ...Object.fromEntries(own), message, name, stack };
}
