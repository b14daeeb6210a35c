/** Players ask for a film in parts; without a range they couldn't go to a place in it. */
export function sendPart(
  file: Uint8Array<ArrayBuffer>,
  range = '',
  fileHeaders: Record<string, string>,
): Response {
  const [, from = '', to = ''] = /^bytes=(\d*)-(\d*)$/.exec(range) ?? [];
  const headers = { ...fileHeaders, 'Accept-Ranges': 'bytes' };
  if (!from && !to) return new Response(file, { headers });
  // "-500" asks for the last 500 bytes.
  const first = from ? Number(from) : Math.max(0, file.length - Number(to));
  const last = Math.min(from && to ? Number(to) : Infinity, file.length - 1);
  const place = `bytes ${first <= last ? `${first}-${last}` : '*'}/${file.length}`;
  return new Response(first <= last ? file.subarray(first, last + 1) : null, {
    status: first <= last ? 206 : 416,
    headers: { ...headers, 'Content-Range': place },
  });
}
