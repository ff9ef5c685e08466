import { expect, test, vi } from 'vitest';
import { pieces } from './typeset.ts';

test.each([
  ['th', 'เปิดแปลง 6 แปลง! (สั้น ๆ)', ['เปิด', 'แปลง ', '6 แปลง! ', '(สั้น ๆ)']],
  ['ja', '「市場」が、+3倍！', ['「市場」', 'が、', '+3倍！']],
  ['zh', '“农场”收入：$5。', ['“农场”', '收入：', '$5。']],
  ['ar', 'افتح «المزرعة»، 45%!', ['افتح ', '«المزرعة»، ', '45%!']],
])('%s: a line may end between %s', (language, line, expected) => {
  expect(pieces(line, language)).toEqual(expected);
});

test.each([
  ['th', 'ยินดีต้อนรับ แล้วไปตลาดกัน!', ['ยินดีต้อนรับ ', 'แล้ว', 'ไปตลาดกัน!']],
  ['ja', '「市場」が、+3レベル！', ['「市', '場」', 'が、', '+3レベル！']],
  ['ar', 'افتح «المزرعةً»، 45%!', ['افتح ', '«المزرعةً»، ', '45%!']],
])('%s, in a browser that knows no words: a line may end between %s', (language, line, expected) => {
  vi.stubGlobal('Intl', {});
  expect(pieces(line, language)).toEqual(expected);
  vi.unstubAllGlobals();
});
