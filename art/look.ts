// Draws single pictures quickly, to judge them: `npx tsx art/look.ts hub source/{12..20}.jpg`.
// They appear side by side, as large as in the file, in `.cache/art/contact/<page>-<sheet>-look.png`.
import type { Sheets } from './kit/sheet.ts';
import { svgPicture } from './kit/svg.ts';
import { writeContactSheet } from './pipeline/contact-sheet.ts';
import { renderTrimmed } from './pipeline/render.ts';

const [page = '', ...keys] = process.argv.slice(2);
const { sheets }: { sheets: Sheets } = await import(`./${page}/sheets.ts`);
for (const [name, sheet] of Object.entries(sheets)) {
  const pictures = Object.entries(sheet.pictures).filter(([key]) => keys.includes(key));
  if (pictures.length === 0) continue;
  const { density = 2 } = sheet;
  const drawn = new Map(
    await Promise.all(
      pictures.map(async ([key, { drawings }]) => {
        const svgs = drawings.map(({ width, height, draw }) => svgPicture(width, height, density, draw));
        return [key, await Promise.all(svgs.map((svg) => renderTrimmed(svg, density, false)))] as const;
      }),
    ),
  );
  await writeContactSheet(page, `${name}-look`, sheet, drawn);
}
