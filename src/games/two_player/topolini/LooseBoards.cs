namespace Corvane.Lumira.Topolini;

/// <summary>Two boards of the floor, which jump wherever a paw slams down. Everything hops with them.</summary>
public sealed class LooseBoards : Component
{
    /// <summary>Width of a row of boards.</summary>
    private const float Width = 1.6f;

    /// <summary>From the middle of the floor, along the boards: farther out they would stick in the skirting.</summary>
    private const float Reach = 5.5f;

    private const float Tilt = 8;
    private const float Lift = 0.35f;
    private const float Shake = 1.3f;
    private const float ClatterVolume = 0.8f;
    private const float WordDistance = 3.9f;
    private const float WordSize = 1.7f;

    /// <summary>From the middle of the floor, where no sofa hides it as it rises.</summary>
    private const float WordReach = 1.8f;

    private static readonly StringaTradotta Whap = new("WHAP!");

    /// <summary>How high the boards jump, by seconds.</summary>
    private static readonly Curve Height = Curve.Smooth((0, 0.4f), (0.08f, 1), (0.28f, 0), (0.36f, 0.3f), (0.44f, 0));

    private float elapsed;

    /// <summary>The left one and the right one, as a wide window shows them.</summary>
    public SpriteRenderer[] Planks { get; set; } = [];

    public AudioClip Clatter { get; set; } = null!;

    public int WordOrder { get; set; }

    public Particles Crash { get; set; } = null!;

    /// <summary>Whoever stands on the floor.</summary>
    public Figure[] Figures { get; set; } = [];

    public void Jump(Vector2 place)
    {
        Transform.Position2D = new Vector2(Width * MathF.Round(place.X / Width), Math.Clamp(place.Y, -Reach, Reach));
        Owner.Active = true;
        elapsed = 0;
        Crash.Transform.Position2D = place;
        Crash.Play();
        Clatter.Play(randomPitch: 0.04f, volume: ClatterVolume);
        Camera.Main!.Shake(Shake);
        foreach (var figure in Figures) figure.Squash();
        var word = new Vector2(Math.Clamp(place.X, -WordReach, WordReach), place.Y > 0 ? place.Y - WordDistance : place.Y + WordDistance);
        Effects.FloatingText(word.ToVector3(), Whap, Palette.Grape, WordSize, WordOrder);
    }

    protected override void OnFrame()
    {
        elapsed += Clock.Delta;
        if (elapsed > Height.Length) Owner.Active = false;
        for (var i = 0; i < Planks.Length; i++)
        {
            Planks[i].Transform.LocalAngle = (2 * i - 1) * -Tilt * Height.Evaluate(elapsed);
            Planks[i].Hang = -Lift * Height.Evaluate(elapsed);
        }
    }
}
