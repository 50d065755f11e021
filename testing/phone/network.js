// Native modules for requests, sockets and Expo's fetch, implemented with Node.
const http = require("node:http");
const { DeviceEventEmitter, NativeModules } = require("react-native");
const WebSocket = jest.requireActual("ws");

const emit = (name, event) => DeviceEventEmitter.emit(name, event);

/**
 * Open requests by id. An entry is removed on completion, failure or abort, and whoever removes it
 * decides whether an end is still reported.
 */
const requests = new Map();

/**
 * Performs one request and reports its progress as the device events that React Native's
 * networking listens for, each with the request's id first.
 */
function send({ method, url, headers, data, responseType, incremental, timeout }, id) {
  const asText = responseType === "text";
  const request = http.request(url, { method, headers }, (response) => {
    const chunks = [];
    emit("didReceiveNetworkResponse", [id, response.statusCode, response.headers, url]);
    response.on("data", (chunk) => {
      // Incremental text is passed on at once and not collected, so the end handler doesn't
      // deliver it a second time.
      if (asText && incremental) emit("didReceiveNetworkIncrementalData", [id, chunk.toString(), 0, 0]);
      else chunks.push(chunk);
    });
    response.on("end", () => {
      if (chunks.length) {
        // Joined before decoding, so a character split between two chunks stays whole. Anything
        // but text travels as base64.
        emit("didReceiveNetworkData", [id, Buffer.concat(chunks).toString(asText ? "utf8" : "base64")]);
      }
      requests.delete(id);
      emit("didCompleteNetworkResponse", [id, "", false]);
    });
  });
  // Destroying with this message leads to the error handler below, which recognises "timeout" and
  // sets the last field of the event. A timeout of 0 means none.
  if (timeout) request.setTimeout(timeout, () => request.destroy(new Error("timeout")));
  request.on("error", ({ message }) => {
    // After abortRequest the entry is already gone, so the error caused by destroying the request
    // isn't reported.
    if (requests.delete(id)) emit("didCompleteNetworkResponse", [id, message, message === "timeout"]);
  });
  requests.set(id, request);
  // A string body is sent as it is and a base64 body as its bytes; without either, the request
  // ends with no body.
  request.end(data?.string ?? (data?.base64 && Buffer.from(data.base64, "base64")));
}

let lastId = 0;
Object.assign(NativeModules.Networking, {
  sendRequest:
    process.env.EXPO_OS === "ios"
      ? ({ incrementalUpdates, ...query }, onRequestId) => {
          // On iOS the native side assigns the id. The caller must learn it before the request
          // starts, or it couldn't match the events to its request. On Android the caller brings
          // its own id.
          const id = ++lastId;
          onRequestId(id);
          send({ ...query, incremental: incrementalUpdates }, id);
        }
      : (method, url, id, headers, data, responseType, incremental, timeout) =>
          send(
            { method, url, headers: Object.fromEntries(headers), data, responseType, incremental, timeout },
            id,
          ),
  abortRequest(id) {
    const request = requests.get(id);
    // Removed before destroy, so that the error handler finds no entry and stays silent.
    requests.delete(id);
    request?.destroy();
  },
  clearCookies: (done) => done(true),
});

/**
 * Sockets by the id that the caller chose. Sending to or closing an unknown id does nothing.
 */
const sockets = new Map();
Object.assign(NativeModules.WebSocketModule, {
  connect(url, protocols, { headers }, id) {
    const socket = new WebSocket(url, protocols ?? [], { headers });
    sockets.set(id, socket);
    socket.on("open", () => emit("websocketOpen", { id, protocol: socket.protocol }));
    socket.on("message", (data, isBinary) => {
      const type = isBinary ? "binary" : "text";
      // Binary messages cross as base64 and text as UTF-8; type tells the receiver which of the
      // two it has.
      emit("websocketMessage", { id, type, data: data.toString(isBinary ? "base64" : "utf8") });
    });
    socket.on("close", (code, reason) => emit("websocketClosed", { id, code, reason: String(reason) }));
    socket.on("error", ({ message }) => emit("websocketFailed", { id, message }));
  },
  send: (data, id) => sockets.get(id)?.send(data),
  sendBinary: (data, id) => sockets.get(id)?.send(Buffer.from(data, "base64")),
  close: (code, reason, id) => sockets.get(id)?.close(code, reason),
});

const { SharedObject } = globalThis.expo;

/**
 * The answer handed to Expo's fetch. Its bytes and status are filled in by NativeRequest.start, so
 * the body can be read only after that has resolved.
 */
class NativeResponse extends SharedObject {
  /**
   * The whole body has arrived by the time start resolves, so no stream is offered.
   */
  startStreaming = async () => null;
  cancelStreaming() {}
  /**
   * Copies the bytes into a buffer of their own. A Node Buffer can be a view into a larger shared
   * one, whose buffer would contain other data as well.
   */
  arrayBuffer = async () => Uint8Array.from(this.bytes).buffer;
  text = async () => this.bytes.toString();
}

class NativeRequest extends SharedObject {
  constructor(response) {
    super();
    this.response = response;
  }
  /**
   * Resolves without a value once the body is complete; the result is in the response object given
   * to the constructor. Error statuses resolve too, and only a failed connection rejects.
   */
  start(url, { method, headers }, body) {
    return new Promise((resolve, reject) => {
      const request = http.request(url, { method, headers: Object.fromEntries(headers) }, (answer) => {
        const chunks = [];
        answer.on("data", (chunk) => chunks.push(chunk));
        answer.on("end", () => {
          const fields = {
            bytes: Buffer.concat(chunks),
            status: answer.statusCode,
            statusText: "",
            url,
            redirected: false,
            _rawHeaders: Object.entries(answer.headers).map(([name, value]) => [name, String(value)]),
          };
          for (const [name, value] of Object.entries(fields)) {
            // Sets own, read-only properties on the response. This must happen before resolve,
            // because the caller reads them next.
            Object.defineProperty(this.response, name, { value });
          }
          resolve();
        });
      });
      request.on("error", reject);
      request.end(body && Buffer.from(body));
    });
  }
  cancel() {}
}

// The factory runs when the module is first required, so it finds the object that is assigned
// below.
jest.mock("expo/src/winter/fetch/ExpoFetchModule", () => ({
  ExpoFetchModule: globalThis.expo.modules.ExpoFetchModule,
}));
globalThis.expo.modules.ExpoFetchModule = { NativeRequest, NativeResponse };

// Node's versions are removed first, so that the app runs with those of React Native and Expo, as
// on a phone.
for (const name of ["fetch", "Headers", "Request", "Response", "TextDecoder"]) delete globalThis[name];
jest.requireActual("react-native/Libraries/Core/setUpXHR");
// Load the lazy module now; after the tests it could no longer be preloaded.
void globalThis.Headers;
const load = (name) => jest.requireActual(`expo/src/winter/${name}`);
const { installGlobal } = load("installGlobal");
// Takes a function, so that the module is loaded on first use and not here.
installGlobal("fetch", () => load("fetch").fetch);
installGlobal("URL", () => load("url").URL);
installGlobal("URLSearchParams", () => load("url").URLSearchParams);
globalThis.TextDecoder = load("TextDecoder").TextDecoder;
