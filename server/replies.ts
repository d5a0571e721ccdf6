export interface Reply {
  code: number
  msg: string
  data?: unknown
}

/** A refusal is returned or thrown: both answer the request. */
export class Refusal extends Error implements Reply {
  constructor(readonly code: number, readonly msg: string, readonly data?: unknown) {
    super(msg)
  }
}

export function ok(data: unknown = '', msg = '操作成功'): Reply {
  return { code: 200, msg, data }
}

export function no(code: number, msg: string, data?: unknown): Refusal {
  return new Refusal(code, msg, data)
}
