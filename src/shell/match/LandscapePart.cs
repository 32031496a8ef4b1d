/// <summary>A part of what surrounds a match that has to change while the playfield is <see cref="Screen.Turned"/>.</summary>
public sealed class LandscapePart : Component
{
    /// <summary>The playfield is shown almost twice as large then.</summary>
    private const float Size = 0.72f;

    private Vector2? portraitPlace;

    /// <summary>Its distance from the window's middle then, to the right and up; without one it stays where it is.</summary>
    public Vector2? Place { get; set; }

    /// <summary>It is turned to read upright. Mere places of others need not be.</summary>
    public bool IsSeen { get; set; }

    public void Follow(bool turned)
    {
        var rect = this.Rect();
        portraitPlace ??= rect.AnchoredPosition;
        if (Place is { } place) rect.AnchoredPosition = turned ? new Vector2(-place.Y, place.X) : portraitPlace.Value;
        if (!IsSeen) return;
        rect.LocalAngle = turned ? 90 : 0;
        rect.LocalScale = new Vector3(turned ? Size : 1);
    }
}
