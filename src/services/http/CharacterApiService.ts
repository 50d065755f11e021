import { ContentsApiService } from "./ContentsApiService";

/** A content service: what its callers receive is decided by the hooks of its HTTP client. */
export class CharacterApiService extends ContentsApiService {}
