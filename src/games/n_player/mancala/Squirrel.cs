namespace Corvane.NPlayers.Mancala;

/// <summary>Whoever owns a side. Its cheeks swell with its store.</summary>
public sealed class Squirrel : Component
{
    private const float EmptyCheeks = 0.55f;
    private const float SwellingPerAcorn = 0.02f;
    private const float JumpHeight = 1.5f;

    /// <summary>Seconds that it flies, there and back alike.</summary>
    public const float JumpTime = 0.35f;

    private Vector3 home;

    public Figure Figure { get; set; } = null!;

    public SceneObject[] Cheeks { get; set; } = [];

    /// <summary>Its feet on the log.</summary>
    public AudioClip LandingSound { get; set; } = null!;

    /// <summary>Dives to a place that is not its own.</summary>
    public void Dive(Vector3 place)
    {
        home = Transform.Position;
        Jump(place);
    }

    public void Return() => Jump(home);

    public void Fill(int acorns)
    {
        foreach (var cheek in Cheeks) TarselTween.Scala(cheek, EmptyCheeks + SwellingPerAcorn * acorns, 0.3f).SetCancellaTweenSimili();
    }

    public void Cheer()
    {
        Figure.Squash();
        Figure.Eyes.Show(Mood.Hooray, 1);
    }

    public void Mind()
    {
        Figure.Squash();
        Figure.Eyes.Show(Mood.Ouch, 1.2f);
    }

    private void Jump(Vector3 place)
    {
        TarselTween.Salta(Figure.Owner, new Vector3(0, JumpHeight, 0), JumpTime).SetLocalCoordinate();
        TarselTween.Muovi(Owner, place, JumpTime).SetOnComplete(Land);
    }

    private void Land()
    {
        Figure.Squash();
        LandingSound.Play();
    }
}
