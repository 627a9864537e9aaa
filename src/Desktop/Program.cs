using Brakkel.Desktop;

using var window = new GameWindow("Brakkel");
window.Run();
