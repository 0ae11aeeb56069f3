import { isBuiltin } from 'node:module';
import { posix } from 'node:path';
import { type ESTree, parseSync, Visitor } from 'vite';

/**
 * The folders ("rooms") of src/, except for `shell`. Each may import only from earlier entries, types included; those
 * grouped in an array may not import each other.
 */
const floors = [
  'base',
  'keys',
  'i18n',
  'services',
  'devices',
  'protocol',
  'profiles',
  'works',
  'store',
  'sync',
  'ui/artwork',
  'ui/kit',
  'ui/keyboard',
  'ui/mouse',
  'pages/shared',
  ['pages/community', 'pages/keyboard', 'pages/light', 'pages/lightsync', 'pages/mouse'],
  'app',
];
const rooms = floors.flat();

const isIn = (path: string, folder: string) => `${path}/`.startsWith(`${folder}/`);
const roomOf = (path: string) => [...rooms, 'shell'].find((room) => isIn(path, `src/${room}`));
const floorOf = (path: string) => floors.findIndex((floor) => [floor].flat().includes(roomOf(path) ?? ''));

/** Returns the path of the project file that an import refers to; undefined for a package. */
function targetOf(file: string, specifier: string): string | undefined {
  if (specifier.startsWith('.')) return posix.join(posix.dirname(file), specifier);
  // Glob patterns may start at the project's root.
  if (/^[/*]/.test(specifier)) return posix.join('.', specifier);
  if (!specifier.startsWith('#')) return undefined;
  return /^#(simulator|tests)\b/.test(specifier) ? specifier.slice(1) : posix.join('src', specifier.slice(1));
}

const wildcard = /[*?{[(]/;

/** Whether a glob pattern can match files of several rooms. */
function spansRooms(target: string): boolean {
  const [fixed = '', ...rest] = target.split(wildcard);
  if (rest.length === 0) return false;
  return !fixed.includes('/') || (isIn(target, 'src') && !roomOf(target)) || rest.join().includes('../');
}

/** Returns why the file may not import the specifier; undefined if it may. */
function refusal(file: string, specifier: string): string | undefined {
  const target = targetOf(file, specifier);
  const isTest = /\.test\.tsx?$/.test(file);
  const room = roomOf(file);
  if (target === undefined) {
    if (!room || isTest) return undefined;
    if (/^(vitest|playwright)/.test(specifier)) return 'only tests use the test tools';
    return room !== 'shell' && (isBuiltin(specifier) || specifier === 'electron')
      ? 'the page runs in a browser'
      : undefined;
  }
  if (/\.test(\.tsx?)?$/.test(target)) return 'a test is not imported';
  if (spansRooms(target)) return 'the room has to be written out';
  const other = roomOf(target);
  if (other && other !== room && !specifier.startsWith('#')) return `another room is imported as #${other}/…`;
  if (
    isIn(file, 'simulator') &&
    !isTest &&
    other &&
    other !== 'profiles' &&
    floorOf(target) > floorOf('src/devices')
  ) {
    return 'with the codecs of the application, an encoding error of the simulator would cancel itself out';
  }
  const [own, their] = [file, target].map((path) => /^src\/sync\/(\w+)\//.exec(path)?.[1]);
  if (own && their && own !== their) return 'what several kinds of devices share lies in src/sync itself';
  if (!room || other === room) return undefined;
  if (!other)
    return !isTest && /^(simulator|tests|gallery|bench|scripts)\b/.test(target)
      ? 'this is not shipped'
      : undefined;
  if (other === 'shell')
    return isTest ? undefined : 'the page only exchanges messages with the desktop process';
  if (room === 'shell') {
    const shared = ['src/base', 'src/services/platform', 'src/services/generated'];
    return shared.some((folder) => isIn(target, folder))
      ? undefined
      : 'the desktop process runs none of the page';
  }
  return floorOf(target) < floorOf(file)
    ? undefined
    : `${other} doesn't lie below ${room}: hand in what is needed, or move it down`;
}

/** The text of a specifier, with `*` for whatever is only known when the code runs. */
function patternOf(node: ESTree.Node | null): string {
  if (node?.type === 'TemplateLiteral') return node.quasis.map(({ value }) => value.cooked).join('*');
  return node?.type === 'Literal' ? String(node.value) : '*';
}

const isNamed = (node: ESTree.Node, name: string) => node.type === 'Identifier' && node.name === name;

/** Returns the patterns that a call of `import.meta.glob` includes; an empty list for any other call. */
function globPatterns({ callee, arguments: [patterns, options] }: ESTree.CallExpression): string[] {
  if (callee.type !== 'MemberExpression' || callee.object.type !== 'MetaProperty') return [];
  if (!isNamed(callee.property, 'glob') || !patterns) return [];
  const [base] = (options?.type === 'ObjectExpression' ? options.properties : []).flatMap((option) =>
    option.type === 'Property' && isNamed(option.key, 'base') ? patternOf(option.value) : [],
  );
  return (patterns.type === 'ArrayExpression' ? patterns.elements : [patterns])
    .map(patternOf)
    .filter((pattern) => !pattern.startsWith('!'))
    .map((pattern) => (base && pattern.startsWith('.') ? `${base}/${pattern}` : pattern));
}

function importsOf(file: string, text: string): string[] {
  const found: string[] = [];
  const note = ({ source }: { source: ESTree.Node | null }) => void (source && found.push(patternOf(source)));
  new Visitor({
    ImportDeclaration: note,
    ImportExpression: note,
    TSImportType: note,
    ExportAllDeclaration: note,
    ExportNamedDeclaration: note,
    CallExpression: (call) => void found.push(...globPatterns(call)),
  }).visit(parseSync(file, text).program);
  return found;
}

/** Returns a file's violations of the rules for imports and names. The path starts at the project's root. */
export function offences(file: string, text: string): string[] {
  return [
    isIn(file, 'src') && !roomOf(file) && 'lies in no room',
    file.includes('-') && 'names are written in camelCase, those of components in PascalCase',
    ...importsOf(file, text).map((specifier) => {
      const reason = refusal(file, specifier);
      return reason && `${specifier}: ${reason}`;
    }),
  ].flatMap((offence) => (offence ? [`${file}: ${offence}`] : []));
}
