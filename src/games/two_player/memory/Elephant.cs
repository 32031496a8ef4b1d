namespace Corvane.Lumira.Memory;

/// <summary>It never forgets, except where the snacks are.</summary>
public sealed class Elephant : Component
{
    private const float LeanTime = 0.35f;
    private const float PokeTime = 0.3f;
    private const int Bites = 3;
    private const float BiteTime = 0.2f;

    private Vector3 seat;

    public Figure Figure { get; set; } = null!;

    public Trunk Trunk { get; set; } = null!;

    public Particles Crumbs { get; set; } = null!;

    /// <summary>From where it waits to where it plays.</summary>
    public Vector3 LeanWay { get; set; }

    public AudioClip EatingSound { get; set; } = null!;

    public AudioClip PuzzledSound { get; set; } = null!;

    public AudioClip VictorySound { get; set; } = null!;

    /// <summary>Comes near to play, or sits back to watch.</summary>
    public void Lean(bool plays)
    {
        TarselTween.Muovi(Owner, plays ? seat + LeanWay : seat, LeanTime).SetCurvaAnimazione(TipoCurvaAnimazione.BackOut);
        if (plays) Figure.Squash();
    }

    /// <summary>Lifts a napkin.</summary>
    public void Poke(Transform napkin)
    {
        Trunk.Target = napkin;
        TarselTween.DelayedCall(Trunk.Owner, () => Trunk.Release(napkin), PokeTime);
    }

    /// <summary>Fetches a pair, which is in its mouth after so many seconds.</summary>
    public void Eat(MemoryCard card, float seconds)
    {
        TarselTween.Cancella(Trunk.Owner);
        Trunk.Target = card.Transform;
        TarselTween.DelayedCall(Owner, () => Munch(card), seconds);
    }

    /// <summary>It was sure that the other one was here.</summary>
    public void Wonder()
    {
        Figure.Eyes.Show(Mood.Ouch);
        PuzzledSound.Play(randomPitch: 0.06f, volume: 0.6f);
    }

    /// <summary>Somebody else eats what it wanted.</summary>
    public void Envy() => Figure.Eyes.Show(Mood.Ouch);

    /// <summary>Toots into the middle of the blanket.</summary>
    public void Win(Transform middle)
    {
        Trunk.Target = middle;
        Figure.Rejoice(0.4f);
        VictorySound.Play();
    }

    protected override void OnCreated() => seat = Transform.Position;

    private void Munch(MemoryCard card)
    {
        Trunk.Release(card.Transform);
        EatingSound.Play();
        Figure.Eyes.Show(Mood.Hooray, Bites * BiteTime);
        for (var bite = 0; bite < Bites; bite++) TarselTween.DelayedCall(Owner, Bite, bite * BiteTime);
    }

    private void Bite()
    {
        Figure.Squash();
        Crumbs.Play();
    }
}
