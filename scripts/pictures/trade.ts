/** What no open icon set has, drawn to stand beside its colour icons. */
const bodies: Record<string, string> = {
  gem: '<path d="M8.5 4h15a2 2 0 0 1 1.7.9l5 7.4a2 2 0 0 1-.2 2.5L17.5 28a2 2 0 0 1-3 0L2 14.8a2 2 0 0 1-.2-2.5l5-7.4A2 2 0 0 1 8.5 4z" fill="currentColor"/><path d="m2.5 13.5h27M10.5 13.5 16 5l5.5 8.5L16 27z" fill="none" stroke="#fff" stroke-opacity=".6" stroke-width="1.5" stroke-linejoin="round"/>',
  factory: `
    <path d="M22 4.5A1.5 1.5 0 0 1 23.5 3h3A1.5 1.5 0 0 1 28 4.5L29 20h-8z" fill="url(#chimney)"/>
    <path d="M3 13.6c0-1.2 1.3-1.9 2.3-1.2l6.2 4.2v-3c0-1.2 1.3-1.9 2.3-1.2l6.7 4.6H27a2 2 0 0 1 2 2V26a3 3 0 0 1-3 3H6a3 3 0 0 1-3-3z" fill="url(#hall)"/>
    <rect x="7" y="20" width="4" height="4" rx="1" fill="#fff3e2"/><rect x="14" y="20" width="4" height="4" rx="1" fill="#fff3e2"/><rect x="21" y="20" width="4" height="4" rx="1" fill="#fff3e2"/>
    <defs>
      <linearGradient id="hall" x1="3" y1="12" x2="22" y2="32" gradientUnits="userSpaceOnUse"><stop stop-color="#ff9a4d"/><stop offset="1" stop-color="#f2370c"/></linearGradient>
      <linearGradient id="chimney" x1="25" y1="3" x2="25" y2="20" gradientUnits="userSpaceOnUse"><stop stop-color="#c9416a"/><stop offset="1" stop-color="#8a2150"/></linearGradient>
    </defs>`,
  premises: `
    <path d="M14.9 3.3a2.5 2.5 0 0 1 2.2 0l10.5 5.2A2.5 2.5 0 0 1 29 10.8V26a3 3 0 0 1-3 3H6a3 3 0 0 1-3-3V10.8a2.5 2.5 0 0 1 1.4-2.3z" fill="url(#wall)"/>
    <path d="M8 17.5A1.5 1.5 0 0 1 9.5 16h13a1.5 1.5 0 0 1 1.5 1.5V29H8z" fill="url(#door)"/><path d="M8 20h16M8 24h16" stroke="#2b7fd8" stroke-opacity=".45" stroke-width="1.2"/><rect x="13" y="9" width="6" height="3" rx="1.5" fill="#fff" opacity=".85"/>
    <circle cx="25" cy="24.5" r="6.5" fill="url(#turn)"/><path d="M22 23.2h5.5l-1.6-1.7M28 25.9h-5.5l1.6 1.7" fill="none" stroke="#fff" stroke-width="1.3" stroke-linecap="round" stroke-linejoin="round"/>
    <defs>
      <linearGradient id="wall" x1="5" y1="3" x2="24" y2="30" gradientUnits="userSpaceOnUse"><stop stop-color="#4fd0f5"/><stop offset="1" stop-color="#2764e7"/></linearGradient>
      <linearGradient id="door" x1="16" y1="16" x2="16" y2="29" gradientUnits="userSpaceOnUse"><stop stop-color="#e4f6ff"/><stop offset="1" stop-color="#a9dcff"/></linearGradient>
      <linearGradient id="turn" x1="20" y1="19" x2="30" y2="31" gradientUnits="userSpaceOnUse"><stop stop-color="#ffb547"/><stop offset="1" stop-color="#f2591b"/></linearGradient>
    </defs>`,
  machine: `
    <path d="M8 21h16l3 7.2A1.3 1.3 0 0 1 25.8 30H6.2A1.3 1.3 0 0 1 5 28.2z" fill="url(#sheet)"/><g fill="#f2553a"><circle cx="11.5" cy="26.5" r="1.7"/><circle cx="16" cy="26.5" r="1.7"/><circle cx="20.5" cy="26.5" r="1.7"/></g>
    <rect x="5" y="6" width="22" height="8" rx="2" fill="url(#upper)"/><rect x="5" y="14.5" width="22" height="8" rx="2" fill="url(#lower)"/>
    <rect x="2" y="3" width="6" height="24" rx="2.5" fill="url(#post)"/><rect x="24" y="3" width="6" height="24" rx="2.5" fill="url(#post)"/>
    <g fill="#e3dcff"><circle cx="5" cy="10" r="1.5"/><circle cx="27" cy="10" r="1.5"/><circle cx="5" cy="18.5" r="1.5"/><circle cx="27" cy="18.5" r="1.5"/></g>
    <defs>
      <linearGradient id="upper" x1="16" y1="6" x2="16" y2="14" gradientUnits="userSpaceOnUse"><stop stop-color="#3fb4f5"/><stop offset=".4" stop-color="#c9efff"/><stop offset="1" stop-color="#2f8fe8"/></linearGradient>
      <linearGradient id="lower" x1="16" y1="14.5" x2="16" y2="22.5" gradientUnits="userSpaceOnUse"><stop stop-color="#3fb4f5"/><stop offset=".4" stop-color="#c9efff"/><stop offset="1" stop-color="#2f8fe8"/></linearGradient>
      <linearGradient id="post" x1="0" y1="3" x2="0" y2="27" gradientUnits="userSpaceOnUse"><stop stop-color="#8b6cf0"/><stop offset="1" stop-color="#4a35b8"/></linearGradient>
      <linearGradient id="sheet" x1="16" y1="21" x2="16" y2="30" gradientUnits="userSpaceOnUse"><stop stop-color="#ffd0b0"/><stop offset=".5" stop-color="#fff0e4"/></linearGradient>
    </defs>`,
  parcel: `
    <path d="M4.4 9.2 16 14.8V30a2.4 2.4 0 0 1-1-.2l-10-4.7A3 3 0 0 1 3 22.4V10.6c0-.5.6-1.2 1.4-1.4z" fill="url(#left)"/>
    <path d="M27.6 9.2 16 14.8V30c.4 0 .7-.1 1-.2l10-4.7a3 3 0 0 0 2-2.7V10.6c0-.5-.6-1.2-1.4-1.4z" fill="url(#right)"/>
    <path d="M14.7 2.3a3 3 0 0 1 2.6 0l10.6 5c1.2.6 1.2 2.2 0 2.8l-10.6 5a3 3 0 0 1-2.6 0l-10.6-5c-1.2-.6-1.2-2.2 0-2.8z" fill="url(#top)"/>
    <path d="m9.5 4.8 3.8-1.8 12 5.7v7.2c0 .5-.3.9-.7 1.1l-2 .9c-.5.2-1-.1-1-.6v-6.8z" fill="url(#tape)"/>
    <defs>
      <linearGradient id="left" x1="3" y1="10" x2="16" y2="30" gradientUnits="userSpaceOnUse"><stop stop-color="#ffb547"/><stop offset="1" stop-color="#f58a1f"/></linearGradient>
      <linearGradient id="right" x1="29" y1="10" x2="16" y2="30" gradientUnits="userSpaceOnUse"><stop stop-color="#f08a24"/><stop offset="1" stop-color="#d9621a"/></linearGradient>
      <linearGradient id="top" x1="6" y1="4" x2="24" y2="14" gradientUnits="userSpaceOnUse"><stop stop-color="#ffe08a"/><stop offset="1" stop-color="#ffc356"/></linearGradient>
      <linearGradient id="tape" x1="10" y1="3" x2="24" y2="18" gradientUnits="userSpaceOnUse"><stop stop-color="#5ad1ff"/><stop offset="1" stop-color="#1f86f0"/></linearGradient>
    </defs>`,
  roll: `
    <path d="M16.5 3.5H20a12.5 12.5 0 0 1 9 21.2V27a2 2 0 0 1-2 2H14z" fill="url(#side)"/>
    <circle cx="14.5" cy="16.2" r="12.7" fill="url(#face)"/>
    <circle cx="14.5" cy="16.2" r="6.6" fill="#ffe3ae"/>
    <circle cx="14.5" cy="16.2" r="4.6" fill="url(#core)"/>
    <defs>
      <linearGradient id="side" x1="18" y1="4" x2="29" y2="29" gradientUnits="userSpaceOnUse"><stop stop-color="#149c8d"/><stop offset="1" stop-color="#0a6f78"/></linearGradient>
      <linearGradient id="face" x1="5" y1="5" x2="25" y2="29" gradientUnits="userSpaceOnUse"><stop stop-color="#5fe0a8"/><stop offset="1" stop-color="#14a89a"/></linearGradient>
      <linearGradient id="core" x1="14" y1="11" x2="14" y2="21" gradientUnits="userSpaceOnUse"><stop stop-color="#8a5a2b"/><stop offset="1" stop-color="#c98a45"/></linearGradient>
    </defs>`,
}

/**
 * Wraps every body as an icon, so gem is found at icons.gem.body, and a new entry in bodies needs
 * no change here. The bodies have no svg element and so no size of their own: all must be drawn on
 * the 32 by 32 grid given here, which their gradients also use for their coordinates. gem takes
 * the colour of the text around it through currentColor, while the others bring fixed colours.
 * Gradient ids repeat elsewhere, as hall and chimney do in factory and in the works scene, so the
 * two cannot share one SVG document as they stand.
 */
export const trade = {
  width: 32,
  height: 32,
  icons: Object.fromEntries(Object.entries(bodies).map(([name, body]) => [name, { body }])),
}
