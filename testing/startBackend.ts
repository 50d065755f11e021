/*
 * Runs the local backend as a child Node process and gives tests a handle to control it over HTTP.
 * A process may be loaded ahead of time; it gets its port and scenario by IPC message when a test
 * starts it, and answers with its URL on stdout. The handle's methods then call that URL, either
 * the operator routes that steer and inspect the backend or the API routes the app uses.
 */
import { type ChildProcess, spawn } from "node:child_process";
import type { TokenPair } from "@/features/session/records";
import type { PushWay } from "../backend/areas/pushes/createPushes";
import type { OperatorChange } from "../backend/operator/createOperator";
import type { ScenarioName } from "../backend/scenarios";

/**
 * Fetch resolves even on error statuses, so this throws on them. The answer's type is asserted,
 * not checked.
 */
async function post<Body>(address: string, body: object): Promise<Body> {
  const headers = { "Content-Type": "application/json" };
  const response = await fetch(address, { method: "POST", headers, body: JSON.stringify(body) });
  if (!response.ok) throw new Error(`${address} answered ${response.status}`);
  return response.json() as Promise<Body>;
}

/** Signs a user in with an id token from the operator's API. */
export async function openSession(backendUrl: string, userId = "user-jiu"): Promise<TokenPair> {
  // The answer is posted on whole, so the session route receives an object holding idToken.
  const idToken = await post<{ idToken: string }>(`${backendUrl}/operator/sign-in-keys`, { userId });
  return post(`${backendUrl}/api/auth/v2/session`, idToken);
}

type RequestOptions = { body?: object; token?: string; headers?: Record<string, string> };
type Received = { service: string; record: Record<string, unknown> };

/**
 * Runs the bundle when BACKEND_BUNDLE is set, otherwise the TypeScript source through tsx. The
 * "ipc" entry makes send() possible, and the piped stdout carries the URL.
 */
function load(): ChildProcess {
  const { BACKEND_BUNDLE } = process.env;
  const args = BACKEND_BUNDLE ? [BACKEND_BUNDLE] : ["--import", "tsx", "backend/main.ts"];
  return spawn(process.execPath, args, {
    env: { ...process.env, STARTS_ON_MESSAGE: "true" },
    stdio: ["ignore", "pipe", "inherit", "ipc"],
  });
}

/**
 * Holds at most one waiting process. startBackend clears it on taking it, so two callers can't
 * share a backend.
 */
let preloaded: ChildProcess | undefined;

/** Loads the code of the next backend in advance. */
export function loadNextBackend() {
  preloaded ??= load();
}

/** Starts the local backend on a free port in its own process. */
export async function startBackend({
  scenario = "default",
  webRoot,
}: {
  scenario?: ScenarioName;
  webRoot?: string;
} = {}) {
  const backend = preloaded ?? load();
  preloaded = undefined;
  // Port 0 lets the system pick a free port, which is why the URL must be read back.
  backend.send({ PORT: "0", SCENARIO: scenario, ...(webRoot && { WEB_ROOT: webRoot }) });
  const url = await new Promise<string>((resolve, reject) => {
    // The first output is taken whole as the URL, so the backend must print nothing before it.
    backend.stdout?.once("data", (line: Buffer) => resolve(line.toString().trim()));
    // Fails the start if the process ends early; once the URL has arrived, this rejection has no
    // effect.
    backend.once("exit", (code) => reject(new Error(`The backend ended with ${code}`)));
  });
  return {
    url,
    stop: () =>
      new Promise<void>((resolve) => {
        // Listening before the kill ensures the exit isn't missed.
        backend.once("exit", () => resolve());
        backend.kill();
      }),
    async operate(change: OperatorChange) {
      const response = await fetch(`${url}/operator/state`, {
        method: "PATCH",
        headers: { "Content-Type": "application/json" },
        body: JSON.stringify(change),
      });
      if (!response.ok) throw new Error("The operator's change was refused");
    },
    /** Sends a push to every registered device and resolves to their number. */
    async push(message: object, way: PushWay = "arriving"): Promise<number> {
      const response = await fetch(`${url}/operator/pushes`, {
        method: "POST",
        headers: { "Content-Type": "application/json" },
        body: JSON.stringify({ way, message }),
      });
      return (await response.json()).devices;
    },
    /** Requests so far, as "GET /api/…". */
    getRequests: async (part = ""): Promise<string[]> => {
      // The default empty part is included in every string, so it keeps all requests.
      const requests: string[] = await (await fetch(`${url}/operator/requests`)).json();
      return requests.filter((request) => request.includes(part));
    },
    signIn: (userId?: string) => openSession(url, userId),
    /** Sends a request to a service. Paths begin with its name: "/tavio/stories". */
    request: (method: string, path: string, { body, token, headers }: RequestOptions = {}) =>
      fetch(`${url}/api${path}`, {
        method,
        headers: {
          ...(token && { Authorization: `Bearer ${token}` }),
          ...(body && { "Content-Type": "application/json" }),
          ...headers,
        },
        body: body && JSON.stringify(body),
      }),
    /** Records sent to external services, oldest first. */
    async getReceived(service: string): Promise<Received["record"][]> {
      const received: Received[] = await (await fetch(`${url}/operator/received`)).json();
      return received.filter((each) => each.service === service).map(({ record }) => record);
    },
  };
}

export type TestBackend = Awaited<ReturnType<typeof startBackend>>;
