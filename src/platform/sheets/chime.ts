/** The system's notification sound. A browser is mute until the user has touched the page. */
export function chime() {
  if (!navigator.userActivation?.hasBeenActive)
    return
  const context = new AudioContext()
  const volume = new GainNode(context, { gain: 0.1 })
  volume.connect(context.destination)
  volume.gain.exponentialRampToValueAtTime(0.001, context.currentTime + 0.5)
  const tone = new OscillatorNode(context, { frequency: 880 })
  tone.frequency.setValueAtTime(1175, context.currentTime + 0.12)
  tone.connect(volume)
  tone.onended = () => context.close()
  tone.start()
  tone.stop(context.currentTime + 0.5)
}
