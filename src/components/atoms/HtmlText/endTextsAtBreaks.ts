import {
  type Document,
  defaultHTMLElementModels,
  Element,
  HTMLContentModel,
  isDomElement,
  isDomText,
  Text,
} from '@native-html/render';

type Parent = Document | Element;
type Child = Parent['children'][number];

const models = new Map(Object.entries(defaultHTMLElementModels));

/** These lay out by themselves what is in them. */
const listsAndTables = new Set(['ul', 'ol', 'dl', 'table']);

/** Whether a text ends before the node: it is a block, or has one in it. */
const isBlock = (node: Child): node is Element =>
  isDomElement(node) && (models.get(node.name)?.contentModel === HTMLContentModel.block || node.children.some(isBlock));

const isBlank = (node: Child): boolean =>
  isDomText(node) ? !node.data.trim() : isDomElement(node) && node.name !== 'img' && node.children.every(isBlank);

/** What stands between breaks. A tag that goes on over a break is in both lines. */
function linesOf(nodes: readonly Child[]): Child[][] {
  const lines: Child[][] = [[]];
  for (const node of nodes) {
    if (!isDomElement(node)) lines.at(-1)?.push(node);
    else if (node.name === 'br') lines.push([]);
    else {
      const [first, ...others] = linesOf(node.children).map(line => new Element(node.name, { ...node.attribs }, line));
      if (first) lines.at(-1)?.push(first);
      lines.push(...others.map(piece => [piece]));
    }
  }
  return lines;
}

/** A run of texts and their tags, with a block for each of its lines. */
function inBlocks(run: Child[]): Child[] {
  const lines = linesOf(run);
  // The last break of a block ends its last line and begins no other.
  if (lines.at(-1)?.every(isBlank)) lines.pop();
  if (lines.length < 2) return run;
  return lines.map(line => new Element('section', {}, line.every(isBlank) ? [new Text('\u00a0')] : line));
}

/**
 * Ends a text at each break, where the renderer would go on with it. An iPhone draws a text as one picture, and nothing
 * of it when that gets higher than some 5,400 points, as a document without paragraphs does.
 */
export function endTextsAtBreaks(parent: Parent): void {
  const children: Child[] = [];
  let run: Child[] = [];
  for (const child of parent.children) {
    if (isBlock(child)) {
      if (!listsAndTables.has(child.name)) endTextsAtBreaks(child);
      children.push(...inBlocks(run), child);
      run = [];
    } else {
      run.push(child);
    }
  }
  parent.children = [...children, ...inBlocks(run)];
}
