/*
 * Keeps applications in memory, by id, in a map that only the returned methods can reach.
 */
import { randomUUID } from "node:crypto";
import type { OriginalSubmissionInput } from "@/features/myContent/records";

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
      // A caller may bring its own id, which replaces an entry already stored under it; otherwise
      // a random one is made and returned.
      const _id = submission._id ?? randomUUID();
      submissions.set(_id, { ...submission, _id });
      return _id;
    },
    remove: (id: string) => submissions.delete(id),
  };
}
