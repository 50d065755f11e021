import type { ImageGenerationResult } from "@/features/imageGeneration/records";
import { createPastJobs } from "../../seed/imageGenerations";

export type ImageJob = ImageGenerationResult & { userId: string };

/** The pictures that people have had made, the newest job first. */
export function createImageJobs() {
  const jobs: ImageJob[] = createPastJobs();
  return {
    of: (userId: string) => jobs.filter((job) => job.userId === userId),
    find: (id: string) => jobs.find(({ generationId }) => generationId === id),
    add: (job: ImageJob) => void jobs.unshift(job),
    /** Made before all others. */
    plant: (job: ImageJob) => void jobs.push(job),
  };
}
