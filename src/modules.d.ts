/**
 * Lets both packages be imported without type declarations; their exports count as `any`.
 */
declare module '@vant/touch-emulator'
declare module 'wicg-inert'
