/*
 * Drops a mark onto its cell by shrinking it from 1.5 times its size, with the squash and the dust
 * held back until the shrinking ends. Rejoice can be called apart from that, for a happy face and
 * a hop.
 */
namespace Corvane.NPlayers.Tris;

/// <summary>A mark on the grid.</summary>
public sealed class Segno : Component
{
    private const float FallTime = 0.1f;

    public TipoTris tipo { get; set; }

    public Eyes eyes { get; set; } = null!;

    public SquashStretch body { get; set; } = null!;

    /// <summary>Drops onto its cell.</summary>
    public void Land() => TarselTween.Scala(Owner, 1, FallTime).SetFrom(1.5f).SetOnComplete(() =>
    {
        body.PlayOneShot();
        Effects.Dust(Transform.Position, Color.White.WithAlpha(0.7f), 1.2f);
    });

    public void Rejoice()
    {
        eyes.Mood = Mood.Hooray;
        TarselTween.Salta(Owner, new Vector3(0, 0.3f, 0));
    }
}
