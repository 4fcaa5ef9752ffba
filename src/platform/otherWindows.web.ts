/** The windows of a browser share one store. This one starts anew when another changes one of these texts. */
export const startAnewOnChange = (keys: string[]) =>
  addEventListener('storage', (change) => keys.includes(change.key ?? '') && location.reload());
