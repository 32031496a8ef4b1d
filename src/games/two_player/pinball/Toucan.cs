namespace Corvane.Lumira.Pinball;

/// <summary>What is seen of a bird. It wears the beak that the motor turns, wherever it sits.</summary>
public sealed class Toucan : Component
{
    private const float HopTime = 0.15f;

    /// <summary>From home, about half the way to the nest.</summary>
    private const float HalfWay = 0.7f;

    /// <summary>How far the face lies towards the beak.</summary>
    private static readonly Vector2 FaceWay = new(0.09f, 0.19f);

    private static readonly Vector2 FacePlace = new(0, 0.02f);

    /// <summary>From the middle of the face to that of the eyes.</summary>
    private static readonly Vector2 EyesPlace = new(0, 0.07f);

    private Vector3 home;

    /// <summary>From its middle to the beak's hinge.</summary>
    private Vector2 beakPlace;

    public Transform Beak { get; set; } = null!;

    public Transform BeakLook { get; set; } = null!;

    public Transform Mask { get; set; } = null!;

    public Figure Figure { get; set; } = null!;

    /// <summary>Hops there, sits for a while with its eyes closed, and hops home.</summary>
    public void Brood(Vector3 place, float seconds)
    {
        TarselTween.Cancella(Owner);
        Figure.Eyes.Show(Mood.Asleep, HopTime + seconds);
        TarselTween.Muovi(Owner, place, HopTime).SetCurvaAnimazione(TipoCurvaAnimazione.Smooth).SetOnComplete(Figure.Squash);
        TarselTween.Muovi(Owner, home, HopTime).SetDelay(HopTime + seconds).SetCurvaAnimazione(TipoCurvaAnimazione.Smooth).SetOnComplete(Figure.Squash);
    }

    protected override void OnCreated()
    {
        home = Transform.Position;
        beakPlace = Beak.Position2D - Transform.Position2D;
    }

    protected override void OnLateFrame()
    {
        // In the nest two sit back to back, or their beaks would cross.
        var way = Vector3.Distance(Transform.Position, home) < HalfWay ? 1 : -1;
        var upright = StaysUpright.AngleOf(Transform);
        var hinge = Rotations.Turn(beakPlace * new Vector2(way, 1), -upright);
        BeakLook.LocalPosition = hinge.ToVector3();
        BeakLook.LocalAngle = way * Beak.Angle - upright;
        BeakLook.LocalScale = new Vector3(way * MathF.Sign(beakPlace.X), 1, 1);
        var face = FacePlace + FaceWay * new Vector2(MathF.Sign(hinge.X), MathF.Sign(hinge.Y));
        Mask.LocalPosition = face.ToVector3();
        Figure.Eyes.Transform.LocalPosition = (face + EyesPlace).ToVector3();
    }
}
