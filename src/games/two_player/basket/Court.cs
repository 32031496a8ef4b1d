namespace Corvane.Lumira.Basket;

/// <summary>Measures of the court. Red's end lies at negative z, blue's at positive; heights go along y.</summary>
public static class Court
{
    public const float HalfWidth = 10.2f;
    public const float HalfLength = 13.2f;
    public const float HoopDistance = 9.8f;

    /// <summary>How far the hoops move from side to side.</summary>
    public const float SwayWidth = 8.4f;

    /// <summary>How often a second they are back.</summary>
    public const float SwayPace = 0.085f;

    public const float RimRadius = 3.1f;
    public const float RimThickness = 0.5f;
    public const float RimHeight = 1.1f;
    public const float BallRadius = 1.3f;

    /// <summary>Where the pictures show a place of the court, as seen from above.</summary>
    public static Vector3 Seen(Vector3 place) => place.ToVector2(Asse.Y).ToVector3();
}
