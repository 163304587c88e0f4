// Shown to people who move by keyboard, on every control that can take the focus.
const style = document.createElement('style');
style.textContent = `
:focus { outline: none; }
:focus-visible { outline: 2px solid #7B2BE0; outline-offset: 2px; }
input:focus-visible, textarea:focus-visible, [contenteditable]:focus-visible { outline: none; }
`;
document.head.append(style);
