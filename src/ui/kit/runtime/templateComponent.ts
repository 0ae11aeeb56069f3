import type { SvgTemplateRecord, TemplateMap } from '#ui/artwork/templateRecord';
import { SvgToolkit } from './svgToolkit';

export type TemplateElement = SVGGraphicsElement | HTMLElement;

/** One visual state of a drawn template, such as "hover". */
export interface TemplateStateGroup<Ext = object> {
  /** Null if the template lacks the state. */
  readonly root: SVGSVGElement | HTMLDivElement | null;
  /** Elements by their id, without the "#" in front; missing ones are left out. */
  readonly id: Record<string, TemplateElement>;
  /** What the last call of `map` returned for this state. */
  readonly ext: Ext;
}

interface ComponentFactory {
  readonly htmlStr: string;
  readonly componentInfo: SvgTemplateRecord;
  cloneNode(): TemplateElement | null;
}

/**
 * Replaces "…-Regular" and "…-Medium" by the plain family name: `font-weight` gives the weight anyway, and each further
 * family name would load another font.
 */
const withOneFamily = (markup: string) =>
  markup.replace(/Source Han Sans SC-(Regular|Medium)/g, 'Source Han Sans SC');

/** Parsed templates, to be cloned: a keyboard picture needs the same one about a hundred times. */
const parsed = new WeakMap<SvgTemplateRecord, Element | null>();

function parse(template: SvgTemplateRecord): Element | null {
  let element = parsed.get(template);
  if (element === undefined) {
    const scratch = document.createElement('template');
    scratch.innerHTML = withOneFamily(template.str);
    // Move the element into the page's document: cloning there is more than twice as fast as importing every time.
    element = scratch.content.firstElementChild && document.adoptNode(scratch.content.firstElementChild);
    // An isolated picture isn't repainted when others change: much less to paint when the pointer moves over a
    // keyboard.
    if (element instanceof SVGElement) element.style.isolation = 'isolate';
    parsed.set(template, element);
  }
  return element;
}

const definitionReference = /url\(["']?#(__id__\d+)/;
let definitionCounter = 0;

/** Gives each clone its own ids: otherwise it would use the clip paths and filters of the first clone on the page. */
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

/**
 * `_name` is only there for the public API.
 * @public
 */
export function createComponentFactory(template: SvgTemplateRecord, _name?: string): ComponentFactory {
  return {
    htmlStr: template.str,
    componentInfo: template,
    cloneNode() {
      const source = parse(template);
      if (!source) return null;
      const clone = source.cloneNode(true) as Element;
      if (clone instanceof SVGElement && template.str.includes('url(#__id__')) renameDefinitions(clone);
      return clone as TemplateElement;
    },
  };
}

const hide = (element: TemplateElement | null) => {
  if (element && element.style.display !== 'none') element.style.display = 'none';
};

/** A drawn template: its container holds the elements of all states, and one state is visible. */
export class TemplateComponent<Ext = object> {
  readonly root: TemplateElement | null;
  status: Readonly<Record<string, TemplateStateGroup<Ext>>>;
  /** All states in the template's order. `map` doesn't change these. */
  arr: TemplateStateGroup<unknown>[];
  private help: Readonly<Record<string, string | undefined>> | undefined;
  /** The visible element. Remembered so that redraws without a change needn't hide all other states again. */
  private shown: TemplateElement | null | undefined;

  constructor(clone: () => TemplateElement | null, template: SvgTemplateRecord, container?: Element) {
    this.root = clone();
    const variants = [...(this.root?.getElementsByTagName(template.type === 'svg' ? 'svg' : 'div') ?? [])];
    if (template.type === 'svg') {
      for (const drawn of this.root?.querySelectorAll('text, path') ?? []) {
        drawn.setAttribute('pointer-events', 'none');
      }
    }
    const entries = Object.entries(template.id).map(([state, wanted]) => {
      const root = variants.find(({ id }) => id === state) ?? null;
      return [state, { root, id: findElements(root, wanted), ext: {} }] as const;
    });
    this.status = Object.fromEntries(entries) as unknown as typeof this.status;
    this.arr = entries.map(([, group]) => group as TemplateStateGroup<unknown>);
    if (container && this.root) container.append(this.root);
  }

  /** Shows the state that `pick` returns, and hides all others. Shows nothing if the template lacks that state. */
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

  /** Public API, unused here. */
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

/**
 * Whether each call creates a new instance. `useIconButton` needs this to draw three 特殊按键 templates into one
 * container. For "Keyboard", it's public API, unused here: each keyboard drawing has its own container.
 */
const getsNewInstance = (name: string) => name.startsWith('Keyboard') || name.includes('特殊按键');

/** Returns the container's instance: the first one built there, whatever `template` is, unless `getsNewInstance`. */
export function getComponent(
  container: Element,
  template: SvgTemplateRecord,
  name: string,
): TemplateComponent {
  let instance = instances.get(container);
  if (!instance || getsNewInstance(name)) {
    instance = new TemplateComponent(createComponentFactory(template).cloneNode, template, container);
    instances.set(container, instance);
  }
  return instance;
}

export function disposeComponent(container: Element): void {
  instances.get(container)?.dispose();
  instances.delete(container);
}

/** Draws its template into a container, or returns the instance that is already there. */
export type BoundTemplate = (container: Element) => TemplateComponent;

export function bindTemplates<Name extends string>(map: TemplateMap<Name>): Record<Name, BoundTemplate> {
  const bound = Object.entries<SvgTemplateRecord>(map).map(([name, template]): [string, BoundTemplate] => [
    name,
    (container) => getComponent(container, template, name),
  ]);
  return Object.fromEntries(bound) as Record<Name, BoundTemplate>;
}
