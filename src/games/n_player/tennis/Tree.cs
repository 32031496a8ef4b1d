namespace Corvane.NPlayers.Tennis;

/// <summary>A clipped tree, which shakes when a ball flies into it.</summary>
public sealed class Tree : Component
{
    public SquashStretch Sway { get; set; } = null!;

    public Particles Leaves { get; set; } = null!;

    public AudioClip Rustle { get; set; } = null!;

    public void Catch(Vector2 place)
    {
        Rustle.Play();
        Sway.PlayOneShot();
        Leaves.Transform.Position = place.ToVector3();
        Leaves.Play();
    }
}
