namespace Corvane.Lumira.Carrom;

/// <summary>A shot that the computer considers: this puck into that pocket.</summary>
public sealed class CarromPlayDataForAI(CarromPocket pocket, CarromPuck puck)
{
    public CarromPocket pocket { get; } = pocket;

    public CarromPuck puck { get; } = puck;

    /// <summary>Places for the striker, and by how many degrees the puck has to leave its way; straightest first.</summary>
    public List<(Vector3 Position, float Angle)> AnglesBasedOnBarPositions { get; } = [];

    /// <summary>The middle of the bar's line until one is chosen.</summary>
    public Vector3 BarPositionSelected { get; set; }

    public float AngleForBarPositionSelected { get; set; }

    /// <summary>From some place nothing lies before the puck.</summary>
    public bool StrikerHasFreePathToPuck { get; set; }

    public Vector2 PocketPosition => pocket.Position;

    public Vector2 PuckPosition => puck.Transform.Position2D;

    public float PuckDistanceToPocket => Vector2.Distance(PocketPosition, PuckPosition);
}
