/*
 * Records each query in the world, then converts the operator's current flags into toggles. Flags
 * that are off are left out of the answer, not sent as disabled.
 */
import type { Area } from "../core/createService";
import type { Flag } from "../operator/createOperator";

function toVariant({ payload, hasNoVariant }: Flag) {
  // Wins over a payload, which is then not sent.
  if (hasNoVariant) return { name: "disabled", enabled: false };
  // A string goes out as it is; an object such as {"a":1} becomes JSON text of type "json".
  const isText = typeof payload === "string";
  return {
    name: "on",
    enabled: true,
    ...(payload !== undefined && {
      payload: { type: isText ? "string" : "json", value: isText ? payload : JSON.stringify(payload) },
    }),
  };
}

/** Feature flag service: answers with the enabled flags. */
export const flagRoutes: Area = ({ app, world }) => {
  app.get("/services/flags/api/frontend", ({ query }) => {
    world.receivedRecords.push({ service: "flags", record: query as object });
    const toggles = Object.entries(world.operator.state.flags)
      .filter(([, flag]) => flag.isOn)
      .map(([name, flag]) => ({ name, enabled: true, impressionData: false, variant: toVariant(flag) }));
    return { toggles };
  });
};
