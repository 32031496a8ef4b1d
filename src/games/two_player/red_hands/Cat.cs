namespace Corvane.Lumira.RedHands;

/// <summary>Somebody at the table: how they look, sound and suffer.</summary>
public sealed class Cat : Component
{
    private static readonly StringaTradotta FlinchWord = new("Chicken!");

    public Figure Figure { get; set; } = null!;

    public Paw Paw { get; set; } = null!;

    public ColorRamp Colors { get; set; } = null!;

    /// <summary>The way to a free place beside its head.</summary>
    public Vector3 Aside { get; set; }

    /// <summary>Pitch of its voice.</summary>
    public float Voice { get; set; } = 1;

    public AudioClip SlapSound { get; set; } = null!;

    public AudioClip DodgeSound { get; set; } = null!;

    public AudioClip Meow { get; set; } = null!;

    public AudioClip Giggle { get; set; } = null!;

    public AudioClip FlinchSound { get; set; } = null!;

    public AudioClip BalloonSound { get; set; } = null!;

    public void Slap()
    {
        SlapSound.Play(randomPitch: 0.04f);
        Figure.Squash();
    }

    public void Dodge() => DodgeSound.Play(randomPitch: 0.04f);

    public void Gloat() => Figure.Eyes.Show(Mood.Hooray, 0.6f);

    /// <summary>It has hit the table.</summary>
    public void Miss() => Figure.Eyes.Show(Mood.Ouch, 0.5f);

    public void Mock()
    {
        Figure.Eyes.Show(Mood.Hooray, 0.9f);
        Giggle.Play(Voice, randomPitch: 0.04f);
    }

    /// <summary>The more the paw has swollen, the deeper is the complaint.</summary>
    public void Suffer(int hits)
    {
        Paw.Swell(hits);
        Figure.Squash();
        Figure.Eyes.Show(Mood.Ouch, 1.1f);
        Meow.Play(Voice * MathF.Pow(0.9f, hits - 2), channel: 2);
    }

    public void Flinch()
    {
        FlinchSound.Play(Voice);
        Figure.Eyes.Show(Mood.Ouch, 0.8f);
        Effects.Announce(Transform.Position + Aside, FlinchWord, Colors, 0.5f);
    }

    public void Win() => Figure.Rejoice(0.3f);

    public void Lose()
    {
        Figure.Grieve();
        Figure.SortingOrder = Paw.FlightOrder + 1;
        Paw.FlyOff();
        BalloonSound.Play();
    }
}
