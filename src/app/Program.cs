using var window = new GameWindow("Wide Awake");
window.Run();
