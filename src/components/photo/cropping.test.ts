import { keepFilled, visiblePart, zoomAt, type Placement } from './cropping';

const photo = { width: 3000, height: 2000 };
const frame = { width: 200, height: 200 }; // 10 pixels of the photo in each point

test.each<[string, Placement, { x: number; y: number; width: number; height: number }]>([
  ['as it opens', { zoom: 1, x: 0, y: 0 }, { x: 500, y: 0, width: 2000, height: 2000 }],
  ['moved to its end', { zoom: 1, x: 50, y: 0 }, { x: 0, y: 0, width: 2000, height: 2000 }],
  ['moved too far', { zoom: 1, x: -900, y: 80 }, { x: 1000, y: 0, width: 2000, height: 2000 }],
  ['zoomed', { zoom: 2, x: 0, y: 100 }, { x: 1000, y: 0, width: 1000, height: 1000 }],
  ['made too small', { zoom: 0.2, x: 0, y: 0 }, { x: 500, y: 0, width: 2000, height: 2000 }],
  ['zoomed too far', { zoom: 90, x: 0, y: 0 }, { x: 1300, y: 800, width: 400, height: 400 }],
])('the part of a photo %s', (_, placement, part) => {
  expect(visiblePart(keepFilled(placement, photo, frame), photo, frame)).toEqual(part);
});

test('the photo stays in place under the fingers that zoom it', () => {
  const at = { x: 60, y: -30 };
  const before = { zoom: 1.5, x: 12, y: 7 };
  const after = zoomAt(before, 3, at);
  const under = ({ zoom, x, y }: Placement) => [(at.x - x) / zoom, (at.y - y) / zoom];
  expect(after.zoom).toBe(3);
  expect(under(after)).toEqual(under(before));
});

test('the part never reaches over the photo’s edge', () => {
  for (let width = 301; width < 340; width++) {
    const odd = { width, height: 417 };
    const placement = keepFilled({ zoom: 1, x: -999, y: -999 }, odd, { width: 171, height: 242 });
    const part = visiblePart(placement, odd, { width: 171, height: 242 });
    expect(part.x + part.width).toBeLessThanOrEqual(odd.width);
    expect(part.y + part.height).toBeLessThanOrEqual(odd.height);
  }
});
