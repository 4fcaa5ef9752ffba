// A browser has no store of its own for secrets. The app runs there to be tried and tested.
export const readSecret = async (key: string) => localStorage.getItem(key);
export const writeSecret = async (key: string, value: string) => localStorage.setItem(key, value);
export const removeSecret = async (key: string) => localStorage.removeItem(key);
