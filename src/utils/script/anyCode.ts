import { refusal } from './table'

/** For an answer that counts whatever its code is, if it brings anything. */
export async function anyCode<T>(asked: Promise<T>): Promise<T> {
  try {
    return await asked
  }
  catch (e) {
    const { code, data } = refusal(e)
    if (code === 401 || typeof data !== 'object')
      throw e
    return data
  }
}
