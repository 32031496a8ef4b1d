namespace Corvane.NPlayers.SoccerPhysics;

/// <summary>Peeps in at the door, throws in the next ball, and finds it all very funny.</summary>
public sealed class Caretaker : Component
{
    private const float ThrowTime = 0.5f;
    private const float ThrowHeight = 1.2f;

    public Figure Figure { get; set; } = null!;

    public Transform Hand { get; set; } = null!;

    public AudioClip ThrowSound { get; set; } = null!;

    public AudioClip LaughSound { get; set; } = null!;

    /// <summary>The ball is where it waits; it is only seen to come there.</summary>
    public void Throw(SoccerPhysicsBall ball)
    {
        Figure.Eyes.Target = ball.Transform;
        var (from, look) = (Hand.Position2D - ball.Transform.Position2D, ball.Look);
        ThrowSound.Play();
        TarselTween.Valore(look, 1f, 0f, ThrowTime).SetOnUpdate((float rest) =>
            look.Transform.LocalPosition = (rest * from + new Vector2(0, 4 * ThrowHeight * rest * (1 - rest))).ToVector3());
    }

    public void Laugh()
    {
        Figure.Eyes.Show(Mood.Hooray, seconds: 1.2f);
        LaughSound.Play();
        Figure.Squash();
    }
}
