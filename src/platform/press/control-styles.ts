// The ring shows people who move by keyboard where they are. Text fields stand in layers like all other views:
// without a position, a blur behind them would be painted over them.
const style = document.createElement('style');
style.textContent = `
:focus { outline: none; }
:focus-visible { outline: 2px solid #7B2BE0; outline-offset: 2px; }
input:focus-visible, textarea:focus-visible { outline-offset: 0; }
[data-shows-focus] :is(input, textarea), [autocomplete="one-time-code"]:focus-visible { outline: none; }
input, textarea { position: relative; }
input:placeholder-shown { text-overflow: ellipsis; }
`;
document.head.append(style);
