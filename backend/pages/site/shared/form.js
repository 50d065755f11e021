/** Submits a form once at a time and shows errors beside its button. */
export function handleForm(form, send) {
  const error = form.querySelector(".error");
  const button = form.querySelector("button:not([type=button])");
  form.onsubmit = async (event) => {
    event.preventDefault();
    error.textContent = "";
    button.disabled = true;
    button.ariaBusy = "true";
    try {
      await send(Object.fromEntries(new FormData(form)));
    } catch ({ message }) {
      error.textContent = message;
    } finally {
      button.disabled = false;
      button.ariaBusy = "false";
    }
  };
}
