/** The windows of a browser share one store. This one starts anew when another changes a text there. */
export const startAnewOnChange = (key: string) =>
  addEventListener('storage', (change) => change.key === key && location.reload());
