/** Sizes of the pictures that articles may show: a page that knows them doesn't jump. */
const sizes: Record<string, readonly [type: string, width: number, height: number]> = {
  dishes: ['webp', 720, 480],
  food: ['webp', 400, 300],
  atlas: ['jpg', 395, 305],
};

/**
 * The ampersand goes first; otherwise the "&" of a fresh "&lt;" would be escaped again.
 */
const escape = (text: string) =>
  text.replaceAll('&', '&amp;').replaceAll('<', '&lt;').replaceAll('"', '&quot;');

/** `site` completes an address of the maker's site. */
type Site = (path: string) => string;

/**
 * Escaping comes before the marks are replaced, so that the tags added here stay tags. Line breaks
 * within a block become single spaces.
 */
const inline = (text: string, site: Site) =>
  escape(text.replace(/\s*\n\s*/g, ' '))
    .replace(/\*\*(.+?)\*\*/g, '<strong>$1</strong>')
    .replace(/\[(.+?)\]\((.+?)\)/g, (_, words: string, target: string) => {
      // A target of digits alone is an article's id: 504 leads to /artykuly/504 on the site.
      // Others are used as written.
      const address = /^\d+$/.test(target) ? site(`/artykuly/${target}`) : target;
      return `<a href="${address}">${words}</a>`;
    });

function picture(caption: string, name: string, site: Site): string {
  // The first folder of the name decides type and size: "food/x" is a webp of 400 by 300. An
  // unknown folder stops the page with an error.
  const [type, width, height] = sizes[name.split('/')[0]!] ?? [];
  if (!type) throw new Error(`Nothing serves the picture "${name}"`);
  const address = site(`/media/${name}.${type}`);
  return `<figure><img src="${address}" width="${width}" height="${height}" alt="${escape(caption)}" loading="lazy"><figcaption>${escape(caption)}</figcaption></figure>`;
}

const list = (tag: 'ol' | 'ul', block: string, site: Site) => {
  // The text before the first marker is an empty piece, which slice(1) drops. Lines without a
  // marker stay with the item above them.
  const items = block.split(/^(?:- |\d+\. )/m).slice(1);
  return `<${tag}>${items.map((item) => `<li>${inline(item, site)}</li>`).join('')}</${tag}>`;
};

/** The article's text as the inner part of a page; texts/README.md says how it is written. */
export function articleBody(text: string, site: Site): string {
  // Numbered in the order of the text, just as the blocks are below. The two counts agree as long
  // as each heading starts a block of its own, with a blank line before it.
  const headings = [...text.matchAll(/^## (.+)$/gm)].map(([, heading]) => heading!);
  const contents = headings
    .map((heading, index) => `<li><a href="#czesc-${index + 1}">${escape(heading)}</a></li>`)
    .join('');
  let part = 0;
  const blocks = text.split(/\n{2,}/).map((block) => {
    const [, caption, name] = /^!\[(.*)\]\((.+)\)$/.exec(block) ?? [];
    if (name) return picture(caption!, name, site);
    if (block.startsWith('## ')) return `<h2 id="czesc-${++part}">${escape(block.slice(3))}</h2>`;
    if (block.startsWith('> ')) {
      return `<div class="card"><p>${inline(block.replace(/^> ?/gm, ''), site)}</p></div>`;
    }
    if (block.startsWith('- ')) return list('ul', block, site);
    if (/^\d+\. /.test(block)) return list('ol', block, site);
    return `<p>${inline(block, site)}</p>`;
  });
  // Replaces the first <p> of the first block, so a text that opens with a heading gets no lead.
  blocks[0] = blocks[0]!.replace('<p>', '<p class="lead">');
  // Three headings or more earn a table of contents, placed right after the first block.
  if (headings.length > 2) blocks.splice(1, 0, `<nav><ul>${contents}</ul></nav>`);
  return blocks.join('\n');
}
