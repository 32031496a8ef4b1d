/*
 * Shrinks a mark from 1.5 times its size to normal in a tenth of a second, then squashes it and
 * raises dust where it landed.
 */
namespace Corvane.NPlayers.Tris;

/// <summary>A mark on the grid.</summary>
public sealed class Mark : Component
{
    private const float FallTime = 0.1f;

    public TipoTris Kind { get; set; }

    public Figure Figure { get; set; } = null!;

    /// <summary>Drops onto its cell.</summary>
    public void Land() => TarselTween.Scala(Owner, 1, FallTime).SetFrom(1.5f).SetOnComplete(() =>
    {
        Figure.Squash();
        Effects.Dust(Transform.Position, Color.White.WithAlpha(0.7f), 1.2f);
    });
}
