import type {
  ReferenceTab,
  ReferenceTable,
  StarterContent,
  StarterLetter,
} from '../../../courses/starter/letters/letterRecords';

export interface ChartTab {
  key: string;
  label: string;
  tables: ReferenceTable[];
  count: number;
}

export const lettersIn = (tables: readonly ReferenceTable[]): StarterLetter[] =>
  tables.flatMap(({ rows }) => rows.flat()).filter((cell) => cell !== null);

/** Charts that belong together share a tab; without such groups each has its own. */
export function chartTabs({ referenceTables, referenceTabs }: StarterContent): ChartTab[] {
  const tabs: ReferenceTab[] =
    referenceTabs ?? referenceTables.map(({ key, label }) => ({ key, label, tableKeys: [key] }));
  return tabs.map(({ key, label, tableKeys }) => {
    const tables = tableKeys.flatMap((name) => referenceTables.filter((table) => table.key === name));
    return { key, label, tables, count: lettersIn(tables).length };
  });
}
