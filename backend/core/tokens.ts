/*
 * Issues and checks signed tokens in the JWT format, without a store of issued ones. A pair
 * consists of an access token and a refresh token, both signed with one secret that is read when
 * the module loads. Reading a token repeats the signature over its first two parts and then checks
 * kind and expiry.
 */
import { createHmac, randomBytes, randomUUID, timingSafeEqual } from "node:crypto";
import { mkdirSync, readFileSync, writeFileSync } from "node:fs";
import { dirname } from "node:path";
import type { TokenPair } from "@/features/session/records";

type Kind = "access" | "refresh";
/** Position of a refresh token in its session. */
export type SessionStep = { session: string; step: number };
/**
 * exp counts seconds, not milliseconds. The session and step are present in refresh tokens only.
 */
export type Claims = { id: string; exp: number; jti: string; kind: Kind } & Partial<SessionStep>;

const SECRET_FILE = ".backend/secret";
const REFRESH_SECONDS = 60 * 24 * 60 * 60;

/** Stored in a file, so that users stay signed in after a restart. */
function readSecret(): string {
  // The environment takes precedence over the file, and then no file is written. Changing the
  // secret invalidates all tokens issued before.
  if (process.env.AUTH_SECRET) return process.env.AUTH_SECRET;
  try {
    return readFileSync(SECRET_FILE, "utf8");
  } catch {
    const secret = randomBytes(32).toString("hex");
    mkdirSync(dirname(SECRET_FILE), { recursive: true });
    // Only the file's owner may read it, as whoever knows the secret can sign tokens.
    writeFileSync(SECRET_FILE, secret, { mode: 0o600 });
    return secret;
  }
}

const secret = readSecret();
const encode = (value: object) => Buffer.from(JSON.stringify(value)).toString("base64url");
const sign = (text: string) => createHmac("sha256", secret).update(text).digest("base64url");

function createToken(claims: Claims): string {
  const text = `${encode({ alg: "HS256", typ: "JWT" })}.${encode(claims)}`;
  return `${text}.${sign(text)}`;
}

/**
 * Without a sessionStep, the pair begins a new session at step 0. To continue a session, the
 * caller passes its id and the next step.
 */
export function issuePair(
  userId: string,
  accessSeconds: number,
  sessionStep: SessionStep = { session: randomUUID(), step: 0 },
): TokenPair {
  const now = Math.floor(Date.now() / 1000);
  const claims = (kind: Kind, seconds: number): Claims => ({
    id: userId,
    exp: now + seconds,
    jti: randomUUID(),
    kind,
  });
  return {
    accessToken: createToken(claims("access", accessSeconds)),
    refreshToken: createToken({ ...claims("refresh", REFRESH_SECONDS), ...sessionStep }),
  };
}

/** Returns the claims of a valid token of this kind. */
export function readToken(token: string, kind: Kind): Claims | undefined {
  const [header, body, signature] = token.split(".");
  if (!header || !body || !signature) return undefined;
  const expected = Buffer.from(sign(`${header}.${body}`));
  const given = Buffer.from(signature);
  // timingSafeEqual throws on buffers of different lengths, so lengths are compared first.
  if (expected.length !== given.length || !timingSafeEqual(expected, given)) return undefined;
  // Parsed only after the signature matched, so that text from elsewhere never reaches JSON.parse.
  const claims = JSON.parse(Buffer.from(body, "base64url").toString()) as Claims;
  // The kind keeps a long-lived refresh token from passing as an access token.
  return claims.kind === kind && claims.exp * 1000 > Date.now() ? claims : undefined;
}
