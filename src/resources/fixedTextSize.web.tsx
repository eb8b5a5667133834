// Browsers draw texts at the size of their style.
export {}
