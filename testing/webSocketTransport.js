const transports = "../node_modules/engine.io-client/build/cjs/transports";

// Live connections go through the page's own WebSocket, as in a browser; outside of pages there is none.
module.exports =
  typeof WebSocket === "function"
    ? require(`${transports}/websocket`)
    : require(`${transports}/websocket.node`);
