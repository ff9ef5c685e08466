import { createHash } from 'node:crypto';
import { expect, test } from 'vitest';
import { md5 } from './md5.ts';

test.each(['', 'a', 'игрок 7', 'x'.repeat(55), 'x'.repeat(56), 'x'.repeat(64), 'щ'.repeat(500)])(
  'digests "%s"',
  (text) => {
    expect(md5(text)).toBe(createHash('md5').update(text).digest('hex'));
  },
);
