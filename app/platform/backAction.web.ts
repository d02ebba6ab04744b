/** Calls back when Escape is pressed, which stands for the phone's back button. */
export function onBackAction(listener: () => boolean): () => void {
  const press = (event: KeyboardEvent) => {
    if (event.key === 'Escape' && listener()) event.preventDefault();
  };
  window.addEventListener('keydown', press);
  return () => window.removeEventListener('keydown', press);
}
