namespace Corvane.NPlayers.Connect4;

/// <summary>A tin or a carton.</summary>
public sealed class Connect4Pin : Component
{
    private const float Bounce = 0.12f;
    private const int WinnerOrder = 30;

    /// <summary>Falls, and hops once.</summary>
    private static readonly Curve Fall = Curve.Through(
        (0, 0), (0.15f, 0.045f), (0.3f, 0.18f), (0.45f, 0.405f), (0.6f, 0.72f), (0.7f, 1), (0.78f, 1 - Bounce / 2), (0.85f, 1 - Bounce / 1.7f), (0.92f, 1 - Bounce / 2), (1, 1));

    public Figure Figure { get; set; } = null!;

    public AudioClip LandingSound { get; set; } = null!;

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
            LandingSound.Play(channel: 3, randomPitch: 0.04f);
            landed();
        }, seconds);
    }

    /// <summary>Something fell on its head.</summary>
    public void Complain()
    {
        Figure.Squash();
        Figure.Eyes.Show(Mood.Ouch, 0.5f);
    }

    /// <summary>It is in front of everything from now on.</summary>
    public void Win()
    {
        Figure.Eyes.Mood = Mood.Hooray;
        Figure.SortingOrder += WinnerOrder;
    }

    /// <summary>Tumbles out of the machine.</summary>
    public void Leave(Vector3 place, float seconds)
    {
        var from = Transform.Position;
        TarselTween.Muovi(Owner, new CurvaBezier(from, from + new Vector3(0, 0.8f, 0), place + new Vector3(0, 2, 0), place), seconds).SetOnComplete(() =>
        {
            LandingSound.Play(randomPitch: 0.04f);
            Figure.Rejoice(0.4f);
        });
    }
}
