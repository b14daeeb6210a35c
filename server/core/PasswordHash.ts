import { createHash, randomBytes, timingSafeEqual } from 'node:crypto';

/**
 * A salted SHA-256: enough for a demo that forgets everything at its end, and quick enough to set
 * up an account per test. A service that keeps passwords on a disk needs a slow hash.
 */
export class PasswordHash {
  private readonly salt = randomBytes(16);
  private readonly digest: Buffer;

  constructor(password: string) {
    this.digest = this.hash(password);
  }

  matches(password: string): boolean {
    return timingSafeEqual(this.digest, this.hash(password));
  }

  private hash(password: string): Buffer {
    return createHash('sha256').update(this.salt).update(password).digest();
  }
}
