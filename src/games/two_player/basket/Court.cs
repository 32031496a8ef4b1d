namespace Corvane.Lumira.Basket;

/// <summary>Measures of the court. Red's end lies at negative z, blue's at positive; heights go along y.</summary>
public static class Court
{
    public const float HalfWidth = 10.2f;
    public const float HalfLength = 13.2f;
    public const float HoopDistance = 9.8f;

    /// <summary>How far a hoop stands to the right of its side's middle: no throw straight ahead reaches it.</summary>
    public const float HoopAside = 4.2f;

    public const float RimRadius = 2.4f;
    public const float RimThickness = 0.5f;
    public const float RimHeight = 3.5f;
    public const float BallRadius = 1.3f;

    /// <summary>Where the pictures show a place of the court, as seen from above.</summary>
    public static Vector3 Seen(Vector3 place) => place.ToVector2(Asse.Y).ToVector3();
}
