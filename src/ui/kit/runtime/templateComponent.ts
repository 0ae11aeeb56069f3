import type { SvgTemplateRecord, TemplateMap } from '#ui/artwork/templateRecord';
import { SvgToolkit } from './svgToolkit';

export type TemplateElement = SVGGraphicsElement | HTMLElement;

/** One visual state of a live instance. */
export interface TemplateStateGroup<Ext = object> {
  /** Null when the markup lacks the state. */
  readonly root: SVGSVGElement | HTMLDivElement | null;
  /** The elements that code reaches, without the "#" of their ids; only those that were found. */
  readonly id: Record<string, TemplateElement>;
  /** What the last `map` made for this state. */
  readonly ext: Ext;
}

interface ComponentFactory {
  readonly htmlStr: string;
  readonly componentInfo: SvgTemplateRecord;
  cloneNode(): TemplateElement | null;
}

/** Templates say the weight twice, in the family's name and as a weight; each further name is one more font to load. */
const withOneFamily = (markup: string) =>
  markup.replace(/Source Han Sans SC-(Regular|Medium)/g, 'Source Han Sans SC');

/** Parsed once and cloned for every instance: a keyboard picture asks a hundred times for the same markup. */
const parsed = new WeakMap<SvgTemplateRecord, Element | null>();

function parse(record: SvgTemplateRecord): Element | null {
  let element = parsed.get(record);
  if (element === undefined) {
    const scratch = document.createElement('template');
    scratch.innerHTML = withOneFamily(record.str);
    // Clones within one document are made more than twice as fast as imports from another.
    element = scratch.content.firstElementChild && document.adoptNode(scratch.content.firstElementChild);
    // A picture that paints as one is left alone while others on the page change; that takes most of the paint
    // off a keyboard under the pointer.
    if (element instanceof SVGElement) element.style.isolation = 'isolate';
    parsed.set(record, element);
  }
  return element;
}

const definitionReference = /url\(["']?#(__id__\d+)/;
let definitionCounter = 0;

/** Clones would otherwise paint with the clip paths and filters of the first one on the page. */
function renameDefinitions(clone: Element): void {
  const renamed = new Map<string, string>();
  for (const element of clone.querySelectorAll('*')) {
    for (const attribute of element.attributes) {
      const old = definitionReference.exec(attribute.value)?.[1];
      if (!old) continue;
      let name = renamed.get(old);
      if (!name) {
        name = `__def__${definitionCounter++}`;
        renamed.set(old, name);
        clone.querySelector(`[id="${old}"]`)?.setAttribute('id', name);
      }
      attribute.value = attribute.value.replace(old, name);
    }
  }
}

function createComponentFactory(record: SvgTemplateRecord): ComponentFactory {
  return {
    htmlStr: record.str,
    componentInfo: record,
    cloneNode() {
      const source = parse(record);
      if (!source) return null;
      const clone = source.cloneNode(true) as Element;
      if (clone instanceof SVGElement && record.str.includes('url(#__id__')) renameDefinitions(clone);
      return clone as TemplateElement;
    },
  };
}

const hide = (element: TemplateElement | null) => {
  if (element && element.style.display !== 'none') element.style.display = 'none';
};

/** The live instance of a template: all its states lie in one container, and one of them shows. */
export class TemplateComponent<Ext = object> {
  readonly root: TemplateElement | null;
  status: Readonly<Record<string, TemplateStateGroup<Ext>>>;
  /** The states in the record's order, as first built. */
  arr: TemplateStateGroup<unknown>[];
  private help: Readonly<Record<string, string | undefined>> | undefined;
  /** The root that `show` left showing. Each redraw asks for it again, and a set of icons has dozens of others. */
  private shown: TemplateElement | null | undefined;

  constructor(clone: () => TemplateElement | null, record: SvgTemplateRecord, container?: Element) {
    this.root = clone();
    const variants = [...(this.root?.getElementsByTagName(record.type === 'svg' ? 'svg' : 'div') ?? [])];
    if (record.type === 'svg') {
      for (const drawn of this.root?.querySelectorAll('text, path') ?? []) {
        drawn.setAttribute('pointer-events', 'none');
      }
    }
    const entries = Object.entries(record.id).map(([state, wanted]) => {
      const root = variants.find(({ id }) => id === state) ?? null;
      return [state, { root, id: findElements(root, wanted), ext: {} }] as const;
    });
    this.status = Object.fromEntries(entries) as unknown as typeof this.status;
    this.arr = entries.map(([, group]) => group as TemplateStateGroup<unknown>);
    if (container && this.root) container.append(this.root);
  }

  /** Shows the one state whose id `pick` answers; an id that the template lacks shows nothing. */
  show(
    pick: (ids: Readonly<Record<string, string | undefined>>) => string | undefined,
  ): TemplateStateGroup<Ext> | undefined {
    this.help ??= Object.fromEntries(Object.keys(this.status).map((id) => [id, id]));
    const id = pick(this.help);
    const group = id !== undefined && Object.hasOwn(this.status, id) ? this.status[id] : undefined;
    const shown = group?.root ?? null;
    if (shown !== this.shown) for (const { root } of this.arr) if (root !== shown) hide(root);
    this.shown = shown;
    if (shown && shown.style.display !== (shown instanceof SVGElement ? '' : 'flex')) SvgToolkit.show(shown);
    return group;
  }

  /** Nothing in the application calls it. */
  hideAll(): void {
    for (const { root } of this.arr) hide(root);
  }

  map<Next extends object>(
    make: (group: TemplateStateGroup<Ext>, state: string) => Next | undefined,
  ): TemplateComponent<Next> {
    const mapped = this as unknown as TemplateComponent<Next>;
    mapped.status = Object.fromEntries(
      Object.entries(this.status).map(([state, group]) => [
        state,
        { root: group.root, id: group.id, ext: (make(group, state) ?? {}) as Next },
      ]),
    );
    return mapped;
  }

  dispose(): void {
    for (const { id } of this.arr) for (const name of Object.keys(id)) delete id[name];
    this.arr = [];
    this.root?.remove();
  }
}

function findElements(root: Element | null, wanted: Readonly<Record<string, string>>) {
  const found: Record<string, TemplateElement> = {};
  for (const element of root?.querySelectorAll<TemplateElement>('[id^="#"]') ?? []) {
    const name = element.id.slice(1);
    if (Object.hasOwn(wanted, name)) found[name] ??= element;
  }
  return found;
}

const instances = new WeakMap<Element, TemplateComponent>();

/** Several pictures with these names lie in one container, and the widget switches between them. */
const isBuiltAnew = (name: string) => name.startsWith('Keyboard') || name.includes('特殊按键');

/** The instance in a container. Each container keeps its first one, whatever template is asked for later. */
export function getComponent(container: Element, record: SvgTemplateRecord, name: string): TemplateComponent {
  let instance = instances.get(container);
  if (!instance || isBuiltAnew(name)) {
    instance = new TemplateComponent(createComponentFactory(record).cloneNode, record, container);
    instances.set(container, instance);
  }
  return instance;
}

export function disposeComponent(container: Element): void {
  instances.get(container)?.dispose();
  instances.delete(container);
}

/** Builds its template into a container, or answers what is already there. */
export type BoundTemplate = (container: Element) => TemplateComponent;

export function bindTemplates<Name extends string>(map: TemplateMap<Name>): Record<Name, BoundTemplate> {
  const bound = Object.entries<SvgTemplateRecord>(map).map(([name, record]): [string, BoundTemplate] => [
    name,
    (container) => getComponent(container, record, name),
  ]);
  return Object.fromEntries(bound) as Record<Name, BoundTemplate>;
}
