import type { AssignmentClaim } from "@/features/assignments/records";
import type { Area } from "../../core/createService";
import { notFound, refuse } from "../../core/HttpError";
import { type BadgeType, badges, findBadge } from "../../seed/community/badges";
import { createAssignments } from "./createAssignments";
import { listOpen, presentAssignment } from "./presentAssignment";

const REWARD_DAYS = 30;

export const assignmentRoutes: Area = ({ world, services: { tavio, cash } }) => {
  const assignments = world.part(createAssignments);

  tavio.get("/assignments", ({ user, query }) => {
    const page = Math.max(1, Number(query.page) || 1);
    const limit = Math.min(100, Math.max(1, Number(query.limit) || 10));
    const listed =
      query.status === "success"
        ? assignments.earnedBy(user.id).flatMap((type) => presentAssignment(world, user, type) ?? [])
        : listOpen(world, user);
    return { assignments: listed.slice((page - 1) * limit, page * limit) };
  });

  tavio.get("/assignments/:assignmentId", ({ user, params }) => {
    const type = (Object.keys(badges) as BadgeType[]).find((each) => badges[each].id === params.assignmentId);
    const assignment = type && presentAssignment(world, user, type);
    if (!assignment) throw notFound("assignment");
    return assignment;
  });

  cash.post("/pebbits", ({ user, body }): AssignmentClaim => {
    const assignment = findBadge(body.type) && presentAssignment(world, user, body.type);
    if (!assignment) throw notFound("assignment");
    if (assignment.status === "success") throw refuse("이미 받은 보상이에요", 409);
    if (assignment.status !== "ready") throw refuse("아직 목표를 채우지 못했어요", 409);
    assignments.earn(user.id, body.type);
    const expiredAt = new Date(Date.now() + REWARD_DAYS * 24 * 60 * 60 * 1000).toISOString();
    world.wallets.grant(
      user.id,
      assignment.pebbitQuantity ?? 0,
      `배지 보상 · ${assignment.title}`,
      expiredAt,
    );
    const profile = world.profiles.ofAccount(user.zorliUid);
    if (profile) {
      const successAssignmentsCount = assignments.earnedBy(user.id).length;
      world.profiles.save({ ...profile, successAssignmentsCount });
    }
    return { cash: { expiredAt } };
  });
};
