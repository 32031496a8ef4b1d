namespace Corvane.Lumira.RockPaperScissors;

/// <summary>A side's three buttons and what belongs to them, by figure.</summary>
internal sealed record Cards(SceneObject Panel, List<SceneObject> Buttons, List<SceneObject> Highlights, List<Graphic> Images);
