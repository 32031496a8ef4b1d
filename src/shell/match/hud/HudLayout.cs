/// <summary>Where everything around the field stands.</summary>
/// <param name="Clock">Across from the exit.</param>
internal sealed record HudLayout(Stand Exit, Stand Clock, SideLayout Red, SideLayout Blue, Stand Sun, PlankMeasures Plank);
