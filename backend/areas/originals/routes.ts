/*
 * Lets users apply for the originals programme with a work of theirs, read the state of an
 * application and withdraw it. Applications live in a map that belongs to the world, and a work
 * points back at its application through `original.submissionId`, so both sides have to change
 * together: applying stores the application and then marks the work as reviewing, withdrawing
 * removes it and then resets the work. Reading and withdrawing go through `findSubmission`, which
 * checks the owner.
 */
import { randomUUID } from "node:crypto";
import { isMatch } from "es-toolkit/compat";
import type { OriginalSubmissionInput, OriginalSubmissionResult } from "@/features/myContent/records";
import type { Area } from "../../core/createService";
import { badRequest, HttpError, notFound } from "../../core/HttpError";
import type { Account } from "../accounts/accounts";
import { findListedWork } from "../content/ownWorks";
import { canSubmitOriginal } from "./canSubmitOriginal";

type Submission = Omit<OriginalSubmissionInput, "contentId"> & {
  _id: string;
  userId: string;
  workId: string;
  /** Undefined during the review. */
  result?: "approved" | "rejected";
};

/** Applications to the originals programme. */
export function createSubmissions() {
  const submissions = new Map<string, Submission>();
  return {
    get: (id: string) => submissions.get(id),
    add(submission: Omit<Submission, "_id"> & { _id?: string }) {
      // A given `_id` replaces an entry under the same key. The spread below copies the fields, so
      // later changes to the argument don't reach the map.
      const _id = submission._id ?? randomUUID();
      submissions.set(_id, { ...submission, _id });
      return _id;
    },
    remove: (id: string) => submissions.delete(id),
  };
}

const MAX_LENGTHS = { email: 100, phoneNumber: 11, introduction: 500 };

const isText = (value: unknown, maxLength: number): value is string =>
  typeof value === "string" && value.length <= maxLength;

/** Applications to the originals programme. */
export const originalRoutes: Area = ({ world, services: { tavio } }) => {
  const submissions = world.part(createSubmissions);

  function findSubmission(user: Account, id: string) {
    const submission = submissions.get(id);
    // An unknown id yields undefined, which differs from the user's id, so a missing application
    // and one of another user end in the same 404.
    if (submission?.userId !== user.id) throw notFound("application");
    return submission;
  }

  tavio.post("/originals/submissions", ({ user, body }) => {
    const work = findListedWork(world, user, body.contentId);
    const { email, phoneNumber, introduction } = body;
    if (!isText(email, MAX_LENGTHS.email) || !email.includes("@"))
      throw new HttpError(400, "No such mail address", { userMessage: "이메일을 확인해 주세요" });
    if (!isText(phoneNumber, MAX_LENGTHS.phoneNumber) || !/^\d+$/.test(phoneNumber))
      throw new HttpError(400, "No such number", { userMessage: "연락처를 확인해 주세요" });
    if (introduction !== undefined && !isText(introduction, MAX_LENGTHS.introduction))
      throw badRequest("No such introduction");
    const application = { userId: user.id, workId: work._id, email, phoneNumber, introduction };
    const { original } = work;
    // Accept repeated requests.
    const before = submissions.get(original?.submissionId ?? "");
    // Compares just the fields of the new application, so the stored `_id` and `result` don't
    // matter. It has to run before the check below, so that a repetition ends without an error or
    // a second entry.
    if (before && isMatch(before, application)) return;
    if (!canSubmitOriginal(world, work))
      throw new HttpError(409, "Not open for applications", { userMessage: "신청할 수 없는 작품이에요" });
    const submissionId = submissions.add(application);
    work.original = { isOriginal: false, submissionStatus: "reviewing", submissionId };
  });

  tavio.get("/originals/submissions/:id/result", ({ user, params }): OriginalSubmissionResult => {
    // No stored result means that the review is still going on.
    const { result = "reviewing", email } = findSubmission(user, params.id);
    return { status: result, email };
  });

  tavio.delete("/originals/submissions/:id", ({ user, params }) => {
    // Accept repeated requests.
    if (!submissions.get(params.id)) return;
    const { _id, workId } = findSubmission(user, params.id);
    submissions.remove(_id);
    const { stories, characters } = world.catalogue;
    // The id can belong to a story or a character. If the work is gone from both, the application
    // is still removed.
    const work = stories.get(workId) ?? characters.get(workId);
    if (work) work.original = { isOriginal: false };
  });
};
