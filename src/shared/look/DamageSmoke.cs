/// <summary>The smoke of something that was hit: the more it has suffered, the thicker and darker. It rises, whichever way the playfield lies.</summary>
public sealed class DamageSmoke : Component
{
    private const float ThickestRate = 50;
    private const float Rise = 2.5f;

    private static readonly Color Light = Palette.Steel.Light.WithAlpha(0.8f);
    private static readonly Color Dark = Palette.Plum.Light.WithAlpha(0.8f);

    /// <summary>From 0, when there is no smoke, to 1.</summary>
    public float Damage
    {
        get;
        set
        {
            field = Math.Clamp(value, 0, 1);
            Puffs.Rate = ThickestRate * field;
            Puffs.Colors = [Color.Lerp(Light, Dark, field)];
        }
    }

    public Particles Puffs { get; internal set; } = null!;

    /// <summary>In units of the world, as for a view ten units high.</summary>
    internal float Size { get; set; }

    protected override void OnFrame() => Puffs.Wind = Rise * Size * Screen.Up;
}
