import type { GeneratedImage, ImageGenerationResult } from "@/features/imageGeneration/records";

type PastJob = Pick<ImageGenerationResult, "prompt" | "ratio" | "imageCount"> & {
  id: string;
  hoursAgo: number;
  styleId?: string;
  /** The job of the original picture, for a variation. */
  from?: string;
  liked?: number[];
  hasFailed?: boolean;
};

const owner = "user-jiu";

const pastJobs: PastJob[] = [
  {
    id: "umbrella-alley",
    hoursAgo: 5,
    prompt: "비 오는 밤, 편의점 불빛 앞에 우산을 쓰고 선 남자의 뒷모습",
    ratio: "2:3",
    imageCount: 2,
    styleId: "anime",
    liked: [0],
  },
  {
    id: "umbrella-ink",
    hoursAgo: 4,
    prompt: "같은 장면을 수묵화처럼",
    ratio: "2:3",
    imageCount: 1,
    from: "umbrella-alley",
  },
  {
    id: "witch-cat",
    hoursAgo: 30,
    prompt: "검은고양이를 어깨에 올린 곱슬머리 마녀, 장난스러운 미소, 상반신",
    ratio: "1:1",
    imageCount: 4,
    styleId: "watercolor",
    liked: [1],
  },
  {
    id: "lighthouse-dusk",
    hoursAgo: 52,
    prompt: "노을 지는 바다 끝의 등대와 난파선",
    ratio: "3:4",
    imageCount: 1,
    styleId: "oil",
    liked: [0],
  },
  {
    id: "failed-dragon",
    hoursAgo: 53,
    prompt: "영수증 더미 위에서 잠든 드래곤",
    ratio: "4:3",
    imageCount: 1,
    styleId: "pixel",
    hasFailed: true,
  },
  {
    id: "dragon-receipts",
    hoursAgo: 53.2,
    prompt: "안경을 쓰고 보물을 세는 초록 드래곤",
    ratio: "1:1",
    imageCount: 2,
    styleId: "pixel",
  },
  {
    id: "snow-duke",
    hoursAgo: 100,
    prompt: "눈 내리는 북부, 모피를 두른 푸른머리 대공",
    ratio: "2:3",
    imageCount: 2,
    styleId: "papercut",
  },
  {
    id: "orbit-poster",
    hoursAgo: 170,
    prompt: "은하를 건너 편지를 배달하는 우주비행사, 복고풍 포스터",
    ratio: "9:16",
    imageCount: 1,
    styleId: "retro",
    liked: [0],
  },
];

export const getImagePath = (generationId: string, index: number) =>
  `/cdn/generations/${generationId}/${index}.png`;

function createJob({ id, hoursAgo, styleId, from, liked = [], hasFailed, ...job }: PastJob) {
  const createdAt = new Date(Date.now() - hoursAgo * 3_600_000).toISOString();
  const images = Array.from(
    { length: job.imageCount },
    (_, index): GeneratedImage => ({
      imageId: `${id}-${index}`,
      imageUrl: hasFailed ? "" : getImagePath(id, index),
      status: hasFailed ? "failed" : "completed",
      isLiked: liked.includes(index),
    }),
  );
  const status: ImageGenerationResult["status"] = hasFailed ? "failed" : "completed";
  return {
    userId: owner,
    generationId: id,
    type: from ? ("variation" as const) : ("generate" as const),
    status,
    ...job,
    ...(from ? { originImageUrl: getImagePath(from, 0) } : { imageStyleId: styleId }),
    isLiked: false,
    images,
    createdAt,
    updatedAt: createdAt,
  };
}

/** Generated pictures of the signed-in account, newest first. */
export const createPastJobs = () => pastJobs.toSorted((a, b) => a.hoursAgo - b.hoursAgo).map(createJob);

/** An older job, to fill long lists. */
export const createOldJob = (index: number, imageCount = 1) =>
  createJob({
    id: `old-lighthouse-${index}`,
    hoursAgo: 1000 + index,
    prompt: "노을 지는 바다 끝의 등대와 난파선",
    ratio: "3:4",
    imageCount,
    styleId: "oil",
  });
