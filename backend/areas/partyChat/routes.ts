import type { Area } from "../../core/Area";
import { lobbyRoutes } from "./lobbyRoutes";
import { membershipRoutes } from "./membershipRoutes";

const DAY_MS = 24 * 60 * 60 * 1000;
const BAR_DAYS = 3;

export const partyChatRoutes: Area = (backend) => {
  const {
    world,
    services: { tavio },
  } = backend;
  lobbyRoutes(backend);
  membershipRoutes(backend);

  tavio.get("/profile-sanctions/check", ({ query }) => {
    if (query.sanctionType !== "PARTY_CHAT_BLOCK" || !world.operator.state.barsFromParties)
      return { isSanctioned: false };
    const startAt = new Date();
    const endAt = new Date(startAt.getTime() + BAR_DAYS * DAY_MS);
    return {
      isSanctioned: true,
      sanctionDetails: { startAt: startAt.toISOString(), endAt: endAt.toISOString() },
    };
  });
};
