import type { Area } from "../../core/Area";

const MESSAGES_PER_CASH = 100;

export const myContentRoutes: Area = ({ world, services: { tavio } }) => {
  /** Certified creators earn by how much their works are played. */
  tavio.get("/creators/cash", ({ user }) => {
    const isCertified = world.profiles.ofAccount(user.zorliUid)?.isCertifiedCreator === true;
    const works = [...world.catalogue.stories.values()].filter(({ userId }) => userId === user.id);
    const messages = works.reduce((sum, { totalMessageCount }) => sum + totalMessageCount, 0);
    return { balance: isCertified ? Math.floor(messages / MESSAGES_PER_CASH) : 0 };
  });
};
