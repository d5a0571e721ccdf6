/*
 * Runs `useCountdown` on a fake clock, with an effect scope for each screen, so that closing a
 * screen is stopping its scope.
 */
import { expect, it, vi } from 'vitest'
import { effectScope } from 'vue'
import { useCountdown } from './countdown'

const texts = ['first', 'X left', 'again'] as const

function openScreen(name?: string) {
  const scope = effectScope()
  return { countdown: scope.run(() => useCountdown(texts, name))!, close: () => scope.stop() }
}

it('counts against the clock, and with a name beyond its screen', () => {
  vi.useFakeTimers()
  const named = openScreen('code')
  const unnamed = openScreen()
  expect(named.countdown.text).toBe('first')
  named.countdown.start()
  unnamed.countdown.start()
  expect(named.countdown.text).toBe('60 left')
  vi.advanceTimersByTime(20_000)
  expect(named.countdown.text).toBe('40 left')

  named.close()
  // Only the clock moves here, no timer runs: 60 seconds less 20 and 10 leave 30 for the reopened
  // screen.
  vi.setSystemTime(Date.now() + 10_000)
  const { countdown } = openScreen('code')
  expect(countdown.text).toBe('30 left')
  expect(openScreen().countdown.text).toBe('first')
  vi.advanceTimersByTime(30_000)
  expect(countdown.text).toBe('again')
  // An ending that has passed counts as none.
  expect(openScreen('code').countdown.text).toBe('first')
})
