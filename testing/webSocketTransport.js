const transports = "../node_modules/engine.io-client/build/cjs/transports";

// Use jsdom's WebSocket in pages and Node's elsewhere.
module.exports =
  typeof WebSocket === "function"
    ? require(`${transports}/websocket`)
    : require(`${transports}/websocket.node`);
