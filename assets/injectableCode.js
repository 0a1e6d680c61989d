// Runs in the hidden window after sign-in: shows the session token to the gateway, then loads the page as signed in.
(function () {
  var request = new XMLHttpRequest();
  request.open('GET', '%SERVER%/wsgateway/authEai', true);
  request.setRequestHeader('Content-type', 'application/json');
  request.setRequestHeader('x-vezozovad-statustoken', '%AUTH_TOKEN%');
  request.onreadystatechange = function () {
    if (request.readyState === XMLHttpRequest.HEADERS_RECEIVED && request.status === 200) location.reload();
  };
  request.send();
})();
