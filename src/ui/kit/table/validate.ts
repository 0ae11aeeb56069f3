const kindOf = (value: unknown) => (value === null ? 'null' : Array.isArray(value) ? 'array' : typeof value);

/**
 * Throws if the table can't be drawn. Rows come from files and servers: without this check, a broken row would cause an
 * error far from its source.
 */
export function validateTableData(dataSource: unknown, columns: readonly unknown[]): void {
  const refuse = (reason: string) => {
    throw new TypeError(`DataTable: ${reason}`);
  };
  if (!Array.isArray(dataSource)) refuse(`dataSource 必须是数组，当前类型为: ${kindOf(dataSource)}`);

  for (const [index, column] of columns.entries()) {
    const { key, title, render } = (column ?? {}) as Record<string, unknown>;
    if (typeof key !== 'string' || !key.trim()) refuse(`column[${index}] 必须有有效的 key 属性`);
    if (title !== undefined && typeof title !== 'string') refuse(`column[${index}].title 必须是字符串类型`);
    if (render !== undefined && typeof render !== 'function') {
      refuse(`column[${index}].render 必须是函数类型`);
    }
  }
  for (const [index, row] of (dataSource as unknown[]).entries()) {
    if (row === null || row === undefined) refuse(`dataSource[${index}] 不能为 null 或 undefined`);
    if (typeof row !== 'object') refuse(`dataSource[${index}] 必须是对象，当前类型为: ${kindOf(row)}`);
  }
}
