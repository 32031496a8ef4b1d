/// <summary>Where everything around the field stands.</summary>
internal sealed record HudLayout(Stand Exit, SideLayout Red, SideLayout Blue, Stand Sun, PlankMeasures Plank);
