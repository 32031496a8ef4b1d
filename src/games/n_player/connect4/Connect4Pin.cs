namespace Corvane.NPlayers.Connect4;

/// <summary>A tin or a carton.</summary>
public sealed class Connect4Pin : Component
{
    private const float Bounce = 0.12f;

    /// <summary>Falls, and hops once.</summary>
    private static readonly Curve Fall = Curve.Through(
        (0, 0), (0.15f, 0.045f), (0.3f, 0.18f), (0.45f, 0.405f), (0.6f, 0.72f), (0.7f, 1), (0.78f, 1 - Bounce / 2), (0.85f, 1 - Bounce / 1.7f), (0.92f, 1 - Bounce / 2), (1, 1));

    public Figure Figure { get; set; } = null!;

    public bool HasCollided { get; private set; }

    /// <param name="speed">Units that it falls in the first second.</param>
    /// <param name="landed">When it touches what is below.</param>
    public void Drop(float y, float speed, Action landed)
    {
        var seconds = MathF.Sqrt((Transform.Position.Y - y) / speed);
        TarselTween.MuoviY(Owner, y, seconds / 0.7f).SetCurvaAnimazione(Fall);
        TarselTween.DelayedCall(Owner, () =>
        {
            HasCollided = true;
            Figure.Squash();
            landed();
        }, seconds);
    }

    /// <summary>Something fell on its head.</summary>
    public void Complain()
    {
        Figure.Squash();
        Figure.Eyes.Show(Mood.Ouch, 0.5f);
    }
}
