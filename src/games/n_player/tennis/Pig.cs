namespace Corvane.NPlayers.Tennis;

/// <summary>What is seen of a player: a pig with a racket and wings that are far too small. It follows the player softly.</summary>
public sealed class Pig : Component
{
    private const float BeatTime = 0.22f;
    private const float BeatAngle = 75;
    private const float FlutterAngle = 12;
    private const float FlutterPace = 45;
    private const float SwingTime = 0.28f;
    private const float SwingAngle = 60;

    /// <summary>Degrees by which it leans back for each unit of upward speed.</summary>
    private const float Lean = 1.3f;

    /// <summary>From the ball on, and back to rest.</summary>
    private static readonly Curve Swinging = Curve.Smooth((0, 0), (0.3f, -1), (1, 0));

    private float beat;

    public PlayerTennis Player { get; set; } = null!;

    public Figure Figure { get; set; } = null!;

    /// <summary>The one behind the body and the one before it.</summary>
    public Transform[] Wings { get; set; } = [];

    /// <summary>Holds the racket.</summary>
    public Transform Arm { get; set; } = null!;

    /// <summary>The share of its way that it is late in each frame.</summary>
    public float playerDelay { get; set; }

    private int Forward => Player.team.Side.Forward;

    public void Flap() => beat = 1;

    public void Swing() => TarselTween.Valore(Arm.Owner, 0f, 1f, SwingTime).SetCurvaAnimazione(Swinging)
        .SetOnUpdate((float value) => Arm.LocalAngle = Forward * SwingAngle * value);

    public void Show(Mood mood) => Figure.Eyes.Show(mood, seconds: 0.9f);

    public void Glare(float seconds)
    {
        Figure.Eyes.Lids = Player.team.Side.Colors.Shade;
        TarselTween.DelayedCall(Owner, () => Figure.Eyes.Lids = null, seconds);
    }

    protected override void OnLateFrame()
    {
        if (!Player.isFrozen) Transform.Position2D = Vector2.Lerp(Player.Transform.Position2D, Transform.Position2D, playerDelay);
        var speed = Player.Speed;
        Transform.LocalAngle = Forward * Lean * speed;
        beat = MathF.Max(0, beat - Clock.Delta / BeatTime);
        var flutter = speed == 0 ? 0 : FlutterAngle * MathF.Sin(FlutterPace * Clock.Now);
        foreach (var wing in Wings) wing.LocalAngle = Forward * (BeatAngle * MathF.Sin(beat * MathF.PI) + flutter);
    }
}
