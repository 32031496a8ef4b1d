using System.Collections;

namespace Corvane.Lumira.RockPaperScissors;

/// <summary>One of the three heads of a glove puppet. What the others do to it is its own joke.</summary>
public abstract class PuppetHead : Component
{
    private const float AppearTime = 0.24f;
    private const int DustOrder = 5;

    public Figure figure { get; set; } = null!;

    public Mouth mouth { get; set; } = null!;

    /// <summary>Seconds in which the head lies on the one that it beat, before it draws back.</summary>
    public abstract float work { get; }

    /// <summary>Takes the place of the fist.</summary>
    public void Appear()
    {
        Effects.Dust(Transform.Position, Color.White, 1.6f, DustOrder);
        TarselTween.Scala(Owner, 1, AppearTime).SetFrom(0.6f).SetCurvaAnimazione(TipoCurvaAnimazione.BackOut);
    }

    /// <summary>The other side has the same head.</summary>
    public void Match()
    {
        figure.Squash();
        figure.Eyes.Mood = Mood.Hooray;
    }

    /// <summary>Looks at what it did.</summary>
    public void Triumph() => figure.Eyes.Mood = Mood.Hooray;

    /// <summary>It sees what is coming.</summary>
    public void Worry() => mouth.Usual = Mouth.Worry;

    /// <summary>Does its work on the one that it has just hit.</summary>
    public virtual void Strike()
    {
    }

    /// <summary>Is hit by the head that beats it, or by any when its side chose nothing.</summary>
    public abstract IEnumerator Suffer(PuppetHead by);

    /// <summary>As new for the next round.</summary>
    public virtual void Recover()
    {
        Transform.LocalScale = Vector3.One;
        figure.Owner.Active = true;
        figure.Stretch = 0;
        figure.Eyes.Mood = Mood.Awake;
        mouth.Usual = Mouth.Smile;
    }
}
