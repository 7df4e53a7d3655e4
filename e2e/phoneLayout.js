/**
 * Runs in the browser: lays out the page on view with Yoga, as phones do, and tells which of its boxes
 * come out otherwise. A picture that is "100%" high in a box without a height, for one, fills that box
 * in a browser and has no height on a phone.
 */
import { loadYoga } from '../node_modules/yoga-layout/dist/src/load.js';

const yoga = await loadYoga();
const config = yoga.Config.create();
// React Native holds Yoga to its old ways.
config.setErrata(yoga.ERRATA_ALL);
config.setPointScaleFactor(0);

/** In pixels. What is less comes from rounding. */
const TOLERANCE = 3;
const SIDES = ['left', 'top', 'right', 'bottom'];

/** Yoga's name for a keyword: "space-between" of `justify-content` is JUSTIFY_SPACE_BETWEEN. */
const constant = (group, keyword) => yoga[`${group}_${keyword}`.toUpperCase().replaceAll('-', '_')];

/** What the style asks for, not what came of it: a number of pixels, a percentage, "auto" or nothing. */
function readLengths(element) {
  const style = element.computedStyleMap();
  return (property) => {
    const text = String(style.get(property));
    if (text.endsWith('px')) return parseFloat(text);
    // Yoga knows "auto" only where it differs from nothing.
    const isAutoMargin = text === 'auto' && property.startsWith('margin');
    return text.endsWith('%') || isAutoMargin ? text : undefined;
  };
}

function fillWindow(node) {
  node.setWidth(innerWidth);
  node.setHeight(innerHeight);
}

function copyStyle(element, node) {
  const length = readLengths(element);
  const style = getComputedStyle(element);

  node.setWidth(length('width'));
  node.setHeight(length('height'));
  node.setMinWidth(length('min-width'));
  node.setMinHeight(length('min-height'));
  node.setMaxWidth(length('max-width'));
  node.setMaxHeight(length('max-height'));
  if (style.position === 'fixed') fillWindow(node);
  const [width, height = 1] = style.aspectRatio.split('/').map(Number);
  if (width) node.setAspectRatio(width / height);

  for (const side of SIDES) {
    const edge = constant('edge', side);
    node.setPosition(edge, length(side));
    node.setMargin(edge, length(`margin-${side}`));
    node.setPadding(edge, length(`padding-${side}`));
    node.setBorder(edge, parseFloat(style.getPropertyValue(`border-${side}-width`)));
  }
  node.setGap(yoga.GUTTER_ROW, length('row-gap'));
  node.setGap(yoga.GUTTER_COLUMN, length('column-gap'));

  const isAbove = ['absolute', 'fixed'].includes(style.position);
  node.setPositionType(isAbove ? yoga.POSITION_TYPE_ABSOLUTE : yoga.POSITION_TYPE_RELATIVE);
  if (/auto|scroll/.test(style.overflow)) node.setOverflow(yoga.OVERFLOW_SCROLL);

  // `flex: 1` reaches the browser as "1 1 0%". On phones it doesn't shrink.
  const isFlex = style.flexBasis === '0%';
  node.setFlexGrow(Number(style.flexGrow));
  node.setFlexShrink(isFlex && style.flexShrink === '1' ? 0 : Number(style.flexShrink));
  node.setFlexBasis(isFlex ? 0 : length('flex-basis'));

  if (style.display.includes('flex')) {
    node.setFlexDirection(constant('flex_direction', style.flexDirection));
  }
  if (style.flexWrap === 'wrap') node.setFlexWrap(yoga.WRAP_WRAP);
  node.setJustifyContent(constant('justify', style.justifyContent) ?? yoga.JUSTIFY_FLEX_START);
  node.setAlignItems(constant('align', style.alignItems) ?? yoga.ALIGN_STRETCH);
  node.setAlignSelf(constant('align', style.alignSelf));
  node.setAlignContent(constant('align', style.alignContent) ?? yoga.ALIGN_FLEX_START);
}

const isDrawing = (element) => element.matches('svg, img, canvas, video, iframe, [data-expoimage]');

const isMeasured = (element) =>
  element.matches('input, textarea, select') ||
  [...element.childNodes].some(({ nodeType, data }) => nodeType === Node.TEXT_NODE && data.trim());

/** How large the content of a text or a field wants to be, found with a copy of it beside it. */
function measure(element) {
  const known = new Map();
  const ask = (maxWidth) => {
    const copy = element.cloneNode(true);
    Object.assign(copy.style, {
      position: 'absolute',
      inset: '0 auto auto 0',
      boxSizing: 'content-box',
      width: 'max-content',
      minWidth: 0,
      maxWidth,
      height: 'auto',
      minHeight: 0,
      maxHeight: 'none',
    });
    element.after(copy);
    const { width, height } = getComputedStyle(copy);
    copy.remove();
    return { width: parseFloat(width), height: parseFloat(height) };
  };
  const fit = (size, limit, mode) => {
    if (mode === yoga.MEASURE_MODE_EXACTLY) return limit;
    return mode === yoga.MEASURE_MODE_AT_MOST ? Math.min(size, limit) : size;
  };
  return (width, widthMode, height, heightMode) => {
    const maxWidth = widthMode === yoga.MEASURE_MODE_UNDEFINED ? 'none' : `${width + 0.01}px`;
    if (!known.has(maxWidth)) known.set(maxWidth, ask(maxWidth));
    const size = known.get(maxWidth);
    return {
      width: fit(size.width, width, widthMode),
      height: fit(size.height, height, heightMode),
    };
  };
}

/** The boxes in an element: a child may have none, or only those of its own children. */
const boxesIn = (element) =>
  [...element.children].flatMap((child) => {
    const { display } = getComputedStyle(child);
    if (display === 'none') return [];
    return display === 'contents' ? boxesIn(child) : child;
  });

function build(element, nodes) {
  const node = yoga.Node.create(config);
  nodes.set(element, node);
  copyStyle(element, node);
  if (isMeasured(element)) node.setMeasureFunc(measure(element));
  else {
    const boxes = isDrawing(element) ? [] : boxesIn(element);
    boxes.forEach((box, index) => node.insertChild(build(box, nodes), index));
  }
  return node;
}

/** Where a box is on the page, however far that is scrolled. */
function placeInBrowser(element) {
  let { left, top, width, height } = element.getBoundingClientRect();
  for (let outer = element.parentElement; outer; outer = outer.parentElement) {
    left += outer.scrollLeft;
    top += outer.scrollTop;
  }
  return { left, top, width, height };
}

function placeOnPhone(node) {
  let { left, top, width, height } = node.getComputedLayout();
  for (let outer = node.getParent(); outer; outer = outer.getParent()) {
    left += outer.getComputedLeft();
    top += outer.getComputedTop();
  }
  return { left, top, width, height };
}

/** Gives each element of the page its place on a phone. */
function layOut(root) {
  const nodes = new Map();
  const node = build(root, nodes);
  fillWindow(node);
  node.calculateLayout(innerWidth, innerHeight, yoga.DIRECTION_LTR);
  const places = [...nodes].map(([element, own]) => [element, placeOnPhone(own)]);
  node.freeRecursive();
  return places;
}

/** Boxes that only hold others may differ, as long as nobody sees it. */
function isSeen(element) {
  const { backgroundColor, backgroundImage, boxShadow, borderWidth } = getComputedStyle(element);
  const outer = element.parentElement;
  if (outer.offsetHeight === 0 && getComputedStyle(outer).overflow === 'hidden') return false;
  return (
    isDrawing(element) ||
    isMeasured(element) ||
    !backgroundColor.endsWith(', 0)') ||
    backgroundImage !== 'none' ||
    boxShadow !== 'none' ||
    borderWidth !== '0px'
  );
}

function compare(element, phone, sides) {
  const browser = placeInBrowser(element);
  const differences = sides
    .filter((side) => Math.abs(browser[side] - phone[side]) > TOLERANCE)
    .map((side) => `${side} ${Math.round(browser[side])}, on phones ${Math.round(phone[side])}`);
  if (differences.length === 0) return [];
  const place = element.closest('[data-testid]')?.dataset.testid ?? 'page';
  const content = element.textContent.slice(0, 60) || element.querySelector('img')?.src;
  return [`${place}, ${content || element.tagName}: ${differences.join('; ')}`];
}

export function findDifferences() {
  const boxes = [...document.body.children].flatMap(layOut).filter(([element]) => isSeen(element));
  const find = (sides) => boxes.flatMap(([element, phone]) => compare(element, phone, sides));

  // What is on its way is compared where it will be.
  const atRest = document.createElement('style');
  atRest.textContent = '* { transform: none !important; transition: none !important }';
  document.head.append(atRest);
  const sizes = find(['width', 'height']);
  // A box of another size moves those around it.
  const differences = sizes.length > 0 ? sizes : find(['left', 'top']);
  atRest.remove();
  return differences;
}
