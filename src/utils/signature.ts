/** What the server wants to see with every request for an SMS code, and with the check of that code. */
export async function signature(phone: string): Promise<string> {
  const day = new Date().toISOString().slice(0, 10)
  const hash = await crypto.subtle.digest('SHA-256', new TextEncoder().encode(`${phone}|${day}|korvane`))
  return Array.from(new Uint8Array(hash), byte => byte.toString(16).padStart(2, '0')).join('').slice(0, 32)
}
