import type { AttributeNode, NodeTransform } from '@vue/compiler-core'

/** A form's field carries the names of what it holds, so that a rule finds it: `v-model="formData.phone"` gives `data-field="phone"`, unless one is given. */
export const fieldNames: NodeTransform = (node) => {
  if (node.type !== 1)
    return
  const held = node.props.filter(prop => prop.type === 7 && (prop.name === 'model' || prop.rawName === ':model-value'))
  const names = held.flatMap(({ loc }) => [...loc.source.matchAll(/form(?:Data)?\.(\w+)/gi)].map(([, name]) => name))
  if (!names.length || node.props.some(({ loc }) => loc.source.includes('data-field')))
    return
  const { loc } = node
  // What comes with `$attrs` counts more.
  node.props.unshift({ type: 6, name: 'data-field', nameLoc: loc, value: { type: 2, content: names.join(' '), loc }, loc } satisfies AttributeNode)
}
