namespace Corvane.Lumira.Pinball;

/// <summary>Lies behind a side's beaks. Whatever falls into it is hatched, and stays there for all to count.</summary>
public sealed class Nest : Component
{
    private const float FallTime = 0.12f;
    private const float BroodTime = 0.4f;
    private const float HatchTime = 0.55f;

    private const float HopHeight = 0.25f;

    private int hatched;

    public Toucan[] Birds { get; set; } = [];

    /// <summary>Where they sit.</summary>
    public Transform[] Seats { get; set; } = [];

    public SceneObject Egg { get; set; } = null!;

    /// <summary>In the order in which they hatch.</summary>
    public SceneObject[] Chicks { get; set; } = [];

    public Particles Shells { get; set; } = null!;

    public AudioClip HatchSound { get; set; } = null!;

    /// <summary>The ball falls in, and both birds sit down on it, proudly.</summary>
    public void Hatch(Vector2 ball)
    {
        Egg.Active = true;
        Egg.Transform.Position2D = ball;
        TarselTween.Muovi(Egg, Transform.Position, FallTime).SetCurvaAnimazione(TipoCurvaAnimazione.Logaritmica);
        for (var i = 0; i < Birds.Length; i++) Birds[i].Brood(Seats[i].Position, BroodTime);
        TarselTween.DelayedCall(Owner, Open, HatchTime);
    }

    /// <summary>The other side has one more to feed.</summary>
    public void Cheer()
    {
        foreach (var bird in Birds) bird.Figure.Eyes.Show(Mood.Hooray);
    }

    public void Win()
    {
        foreach (var bird in Birds) bird.Figure.Rejoice(HopHeight);
    }

    /// <summary>They see it when they get up from the last egg.</summary>
    public void Lose()
    {
        foreach (var bird in Birds) bird.Figure.Eyes.Mood = Mood.Ouch;
    }

    private void Open()
    {
        Egg.Active = false;
        Shells.Play();
        HatchSound.Play();
        var chick = Chicks[hatched++ % Chicks.Length];
        chick.Active = true;
        TarselTween.Scala(chick, 1, 0.24f).SetFrom(0).SetCurvaAnimazione(TipoCurvaAnimazione.BackOut);
    }
}
