namespace Corvane.Lumira.Shuriken;

/// <summary>Guards its bamboo, and comforts itself with what is cut off.</summary>
public sealed class Panda : Component
{
    private const float HopTime = 0.4f;
    private const float MealTime = 1.3f;
    private const float BiteTime = 0.3f;

    /// <summary>Where it holds a piece, and how.</summary>
    private static readonly Vector3 Mouth = new(0.35f, -0.4f, 0);
    private const float HoldingAngle = 98;

    /// <summary>How much fatter each piece makes it.</summary>
    private const float Growth = 0.04f;
    private const float GrowthTime = 0.3f;

    private float size = 1;

    public Figure Figure { get; set; } = null!;

    public AudioClip GaspSound { get; set; } = null!;

    public AudioClip MunchSound { get; set; } = null!;

    public void Gasp()
    {
        GaspSound.Play();
        Figure.Eyes.Show(Mood.Ouch);
        Figure.Squash();
    }

    /// <summary>The piece hops into its paws from wherever it lies.</summary>
    public void Eat(SceneObject piece)
    {
        var place = StaysUpright.PlaceOf(piece.Transform);
        piece.Transform.SetParent(Figure.Transform);
        piece.Transform.Position2D = StaysUpright.PlaceSeenAt(piece.Transform, place);
        TarselTween.Muovi(piece, Mouth, HopTime).SetLocalCoordinate();
        TarselTween.RuotaZ(piece, HoldingAngle, HopTime);
        TarselTween.Scala(piece, 0, MealTime).SetDelay(HopTime + BiteTime);
        TarselTween.DelayedCall(Owner, Munch, HopTime);
    }

    private void Munch()
    {
        MunchSound.Play(randomPitch: 0.05f);
        Figure.Squash();
        size += Growth;
        TarselTween.Scala(Owner, size, 1, 1, GrowthTime).SetCurvaAnimazione(TipoCurvaAnimazione.BackOut);
    }
}
