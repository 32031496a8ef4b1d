using System.Collections;

namespace Corvane.Lumira.Bombarda;

/// <summary>A wall that loses its battlements blow by blow, and at last its tower.</summary>
public sealed class Castle : Component
{
    private const float FallTime = 0.8f;
    private const float BetweenBreaks = 0.1f;

    public Side Side { get; set; }

    public SceneObject Tower { get; set; } = null!;

    /// <summary>Of which something still stands.</summary>
    public List<SpriteRenderer> Battlements { get; set; } = [];

    /// <summary>What a blow leaves of a battlement, and what a second one does.</summary>
    public Sprite Chipped { get; set; } = null!;

    public Sprite Stump { get; set; } = null!;

    public Particles Rubble { get; set; } = null!;

    public Camera Camera { get; set; } = null!;

    public AudioClip CrumblingSound { get; set; } = null!;

    /// <summary>The nearest battlement breaks.</summary>
    public void TakeBlow(Vector2 place)
    {
        TarselTween.Punch(Owner, 1.02f, tempo: 0.15f);
        if (Battlements.MinBy(item => Vector2.Distance(item.Transform.Position2D, place)) is not { } hit) return;
        var isLastBlow = hit.Sprite == Chipped;
        hit.Sprite = isLastBlow ? Stump : Chipped;
        if (isLastBlow) Battlements.Remove(hit);
        Rubble.Transform.Position = hit.Transform.Position;
        Rubble.Play();
    }

    /// <summary>What still stands breaks, and the tower falls into the field.</summary>
    public IEnumerator Crumble()
    {
        CrumblingSound.Play();
        TarselTween.RuotaZ(Tower, -Side.Forward * 84, FallTime).SetCurvaAnimazione(TipoCurvaAnimazione.Esponenziale);
        for (var left = FallTime; left > 0; left -= BetweenBreaks)
        {
            TakeBlow(Tower.Transform.Position2D);
            yield return Wait.Seconds(BetweenBreaks);
        }

        Camera.Shake();
        Rubble.Transform.Position = Tower.Transform.Position + new Vector3(0, Side.Forward, 0);
        Rubble.Burst = 40;
        Rubble.Play();
        Effects.Dust(Rubble.Transform.Position, Palette.Shell.Base, size: 4, order: 60);
    }
}
