/*
 * Lets authors send in one appeal against a sanction, with text and images, and ask whether they
 * have done so. Two sets of paths, one with the type of work and one for characters, lead to the
 * same `getStatus` and `appear`. The work is first resolved through `find`, which refuses other
 * kinds of work. An accepted appeal is stored with the work's restrictions and also filed as a
 * report.
 */
import { isEqual } from "es-toolkit";
import type { ReleaseRequestStatus } from "@/features/myContent/records";
import type { ContentCategory } from "@/lib/contentCategory";
import type { Area } from "../../core/createService";
import { badRequest, HttpError, notFound } from "../../core/HttpError";
import type { Account } from "../accounts/accounts";
import { findOwnWork } from "../content/ownWorks";
import { createWorkRestrictions, findSanction } from "../content/workRestrictions";
import { fileReport, readEvidence } from "../reports";
import { storePicture } from "../uploads/routes";

const GRACE_STATUSES = ["grace_period", "grace_period_with_image_censor"];

/** Authors' appeals against sanctions on their works. */
export const auditRoutes: Area = ({ world, services: { tavio } }) => {
  const restrictions = world.part(createWorkRestrictions);

  function find(user: Account, type: string, id: string) {
    if (type !== "story" && type !== "character") throw notFound("kind of work");
    return findOwnWork(world, user, type, id);
  }
  const getStatus = (user: Account, type: string, id: string): ReleaseRequestStatus => ({
    alreadyAppeared: findSanction(world, find(user, type, id)._id)?.appeal !== undefined,
  });

  function appear(user: Account, type: ContentCategory, id: string, body: Record<string, unknown>) {
    const { _id } = find(user, type, id);
    const sanction = findSanction(world, _id);
    if (!sanction) throw badRequest("The work has no sanction");
    const evidence = readEvidence(body.description, body.images);
    if (!evidence.text) throw badRequest("A description is needed");
    // `by` and `about` are the same whenever an author appeals for this work, so the comparison
    // below turns on the evidence.
    const appeal = { by: user.id, about: `audits/${type}/${_id}`, ...evidence };
    // Accept repeated requests.
    if (sanction.appeal && !isEqual(sanction.appeal, appeal)) {
      // In a grace period the author submits a correction, otherwise a request for release, hence
      // the two wordings.
      const name = GRACE_STATUSES.includes(sanction.info.moderationStatus) ? "수정 제출은" : "해제 요청은";
      throw new HttpError(409, "Already appealed", { userMessage: `${name} 한 번만 가능해요` });
    }
    // If the restrictions hold no sanction for the work, `info` is undefined and the appeal is
    // stored without it.
    const { info } = restrictions.of(_id).sanction ?? {};
    restrictions.add(_id, { sanction: { info, appeal } });
    fileReport(world, appeal);
  }

  tavio.get("/audits/:type/targets/:id", ({ user, params }) => getStatus(user, params.type, params.id));
  tavio.post("/audits/:type/:id/appear", ({ user, params, body }) =>
    appear(user, params.type, params.id, body),
  );
  // The path doesn't contain the type of work.
  tavio.post("/audits/:id/appear/images", ({ user, params, body }) => {
    // An id that isn't a story's is looked up as a character. The result isn't needed, only the
    // refusal if the work isn't the user's own.
    find(user, world.catalogue.stories.has(params.id) ? "story" : "character", params.id);
    return storePicture(world, body.image);
  });

  const path = "/character-audits/reject/:id";
  tavio.get(path, ({ user, params }) => getStatus(user, "character", params.id));
  tavio.post(`${path}/appear`, ({ user, params, body }) => appear(user, "character", params.id, body));
  tavio.post(`${path}/appear/images`, ({ user, params, body }) => {
    find(user, "character", params.id);
    return storePicture(world, body.image);
  });
};
