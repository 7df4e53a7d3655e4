/** A table that is built when it is first read, so that importing it costs nothing. */
export const lazyTable = <Table extends object>(build: () => Table): Table => {
  let isBuilt = false;

  const fill = (table: Table) => {
    if (!isBuilt) {
      isBuilt = true;
      Object.assign(table, build());
    }
    return table;
  };

  return new Proxy({} as Table, {
    get: (table, key) => Reflect.get(fill(table), key),
    has: (table, key) => Reflect.has(fill(table), key),
    ownKeys: (table) => Reflect.ownKeys(fill(table)),
    getOwnPropertyDescriptor: (table, key) => Reflect.getOwnPropertyDescriptor(fill(table), key),
  });
};
