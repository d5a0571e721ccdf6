/** What the platform has to choose from, after all of it: some platforms name that, too. */
export function withAll(choices: readonly (readonly [id: number | string, name: string])[]): [id: string, name: string][] {
  return [['', '全部'], ...choices.filter(([id, name]) => Number(id) !== 0 && name !== '全部').map(([id, name]): [string, string] => [String(id), name])]
}
