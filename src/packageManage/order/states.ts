/*
 * Gives order and quote states their colours, and reduces an order's two fields to one state
 * number.
 */
import type { MyOrder } from './order'

const [green, grey, red, orange] = ['#0a9f4f', '#888888', '#f2270c', '#e87a00']

/** 0 in progress, 1 completed, 2 deleted */
export const orderColours = [green, grey, red]
/** 0 pending, 1 chosen, 2 rejected */
export const quoteColours = [green, orange, red]

/**
 * Deletion outranks `status`; `Number` also accepts digits that arrive as text.
 */
export function stateOf({ status, is_delete }: Pick<MyOrder, 'status' | 'is_delete'>) {
  return Number(is_delete) === 2 ? 2 : Number(status)
}
