import { posix } from 'node:path';

/** The texts of style sheets and source files, by their paths from the project's root. */
export type Sources = Readonly<Record<string, string>>;

const theme = 'src/ui/kit/theme/theme.css';

/** Style sheets besides the theme that aren't CSS modules, and the prefix of their class names. */
const globalSheets: Readonly<Record<string, string>> = {
  // index.html needs these styles before any script has run.
  'src/app/page.css': 'splash',
  // Skeleton.tsx adds this sheet to the document as text.
  'src/ui/kit/skeletons/skeleton.css': 'skeleton',
};

const all = (text: string, pattern: RegExp) => [
  ...new Set([...text.matchAll(pattern)].map(([, found = '']) => found)),
];

const rulesOf = (sheet: string) => sheet.replace(/\/\*.*?\*\/|url\(.*?\)|\[.*?\]/gs, '');
const classesOf = (sheet: string) => all(rulesOf(sheet), /\.([a-zA-Z][\w-]*)/g);

function sheetOffences(file: string, sheet: string): string[] {
  const prefix = globalSheets[file];
  const isOwn = (name: string) => file.endsWith('.module.css') || (prefix && name.startsWith(prefix));
  const colliding = classesOf(sheet).filter((name) => !isOwn(name));
  return [
    ...(colliding.length > 0 ? [`.${colliding[0]} is global: make the sheet a module`] : []),
    ...all(rulesOf(sheet), /(#[\da-f]{3,8}\b(?=[^{}]*;)|\b(?:rgb|hsl)a?\(\s*\d[^)]*\))/gi).map(
      (colour) => `${colour}: colours come from the theme`,
    ),
    ...all(rulesOf(sheet), /z-index: (\d+)/g).map(
      (height) => `z-index ${height}: layers come from the theme`,
    ),
  ];
}

/** Finds class names that a CSS module doesn't define. The compiler accepts any name. */
function unknownClasses(file: string, text: string, sources: Sources): string[] {
  return [...text.matchAll(/import (\w+) from '(.*\.module\.css)'/g)].flatMap(([, name, path = '']) => {
    const sheet = path.startsWith('#') ? `src/${path.slice(1)}` : posix.join(posix.dirname(file), path);
    const known = classesOf(sources[sheet] ?? '');
    return all(text, new RegExp(`(?<![\\w./-])${name}\\.(\\w+)`, 'g'))
      .filter((used) => !known.includes(used))
      .map((used) => `${name}.${used} isn't in its sheet`);
  });
}

export function styleOffences(sources: Sources): string[] {
  const variables = all(sources[theme] ?? '', /(--[\w-]+):/g);
  return Object.entries(sources).flatMap(([file, text]) => {
    if (file === theme) return [];
    return [
      ...(file.endsWith('.css') ? sheetOffences(file, text) : unknownClasses(file, text, sources)),
      ...all(text, /var\((--(?:color|layer|shadow)-[\w-]+)\)/g)
        .filter((name) => !variables.includes(name))
        .map((name) => `${name} isn't in the theme`),
    ].map((offence) => `${file}: ${offence}`);
  });
}
