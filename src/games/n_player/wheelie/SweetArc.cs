/*
 * Draws the angles of the wheelie as arcs around one centre, with a dot that turns to the front
 * wheel's angle. OnCreated builds the lines once from the entity's settings, so entity, Radius,
 * Width and SortingOrder must be set before it; OnFrame then only turns the dot and colours the
 * band.
 */
namespace Corvane.NPlayers.Wheelie;

/// <summary>Shows in front of a moped how high its front wheel is and should be, and where the cake falls.</summary>
public sealed class SweetArc : Component
{
    /// <summary>Degrees between two points of a line.</summary>
    private const float Step = 2;

    /// <summary>Times a second that the band blinks until somebody was there.</summary>
    private const float BlinkRate = 2;

    private LineRenderer band = null!;
    private Transform marker = null!;
    private bool isKnown;

    public WheelieEntity entity { get; set; } = null!;

    public float Radius { get; set; }

    public float Width { get; set; }

    public int SortingOrder { get; set; }

    protected override void OnCreated()
    {
        var (low, high) = entity.game.settings.angleIntervalToWheelie;

        // Their ends are round.
        var end = float.RadiansToDegrees(Width / 2 / Radius);
        AddArc(Owner, 0, low, 0.5f * Width, Palette.Ink, 0);
        // Drawn shorter by the round end on both sides, so that the visible band runs from low to
        // high. A width of 0.4 at a radius of 2 takes off 0.1 radians, or about 5.7 degrees.
        AddArc(Owner, low + end, high - end, Width, Palette.Sun.Lip, 1).Transform.LocalPosition = new Vector3(0, -0.08f, 0);
        band = AddArc(Owner, low + end, high - end, Width, Palette.Sun.Base, 2);
        marker = new SceneObject("Marker", Owner).Transform;
        // An arc this short is all round ends, which makes it a dot; the smaller one above it
        // leaves a white rim.
        AddArc(marker.Owner, 0, 0.1f, 1.15f * Width, Color.White, 4);
        AddArc(marker.Owner, 0, 0.1f, 0.8f * Width, entity.myPlayer.Side.Colors.Base, 5);
    }

    protected override void OnFrame()
    {
        marker.LocalAngle = entity.rotationAngle;
        var isThere = entity.state == WheelieEntity.State.Wheeling;
        // Stays true after the first time in the band, which ends the blinking for good.
        isKnown |= isThere;
        var shines = isThere || (!isKnown && Clock.Now * BlinkRate % 1 < 0.5f);
        band.StartColor = band.EndColor = shines ? Palette.Sun.Glint : Palette.Sun.Base;
    }

    private LineRenderer AddArc(SceneObject parent, float from, float to, float width, Color color, int order) =>
        new SceneObject("Arc", parent).Add<LineRenderer>(line =>
        {
            line.UsesWorldSpace = false;
            line.StartWidth = line.EndWidth = width;
            line.StartColor = line.EndColor = color;
            line.SortingOrder = SortingOrder + order;
            // The end is left out here and added once below, so the arc is exact whatever the
            // step: 10 to 15 gives 10, 12, 14 and 15.
            for (var angle = from; angle < to; angle += Step) AddPoint(angle);
            AddPoint(to);

            void AddPoint(float angle) => line.Points.Add((Radius * Rotations.Direction(angle)).ToVector3());
        });
}
