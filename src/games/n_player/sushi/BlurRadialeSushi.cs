namespace Corvane.NPlayers.Sushi;

/// <summary>The lump of wasabi in the middle of the plate. The faster that turns, the dizzier it gets.</summary>
public sealed class BlurRadialeSushi : Component
{
    private const float SwayPace = 1.1f;

    /// <summary>In degrees.</summary>
    private const float Sway = 9;

    /// <summary>Turns of the stars in a second.</summary>
    private const float StarPace = 0.5f;

    private float phase;

    public Rotazione scriptRotazione { get; set; } = null!;

    /// <summary>Spins, either way round, at which no stars are seen and all of them.</summary>
    public float rotazioneMinimaPerEffetto { get; set; }
    public float rotazioneMassimaPerEffetto { get; set; }

    /// <summary>Stars that circle above it.</summary>
    public SpriteRenderer[] Stars { get; set; } = [];

    /// <summary>Half of their circle, as it is seen.</summary>
    public Vector2 Orbit { get; set; }

    /// <summary>Both turn with the plate.</summary>
    public Transform[] Eyes { get; set; } = [];

    protected override void OnFrame()
    {
        var spin = scriptRotazione.rotazione.Z;
        var dizziness = Math.Clamp((MathF.Abs(spin) - rotazioneMinimaPerEffetto) / (rotazioneMassimaPerEffetto - rotazioneMinimaPerEffetto), 0, 1);
        phase += dizziness * Clock.Delta;
        Transform.LocalAngle = dizziness * Sway * MathF.Sin(phase * SwayPace * MathF.Tau);
        foreach (var eye in Eyes) eye.LocalAngle -= 100 * spin * Clock.Delta;
        for (var i = 0; i < Stars.Length; i++)
        {
            var place = Orbit * Rotations.Direction(360 * (StarPace * phase + (float)i / Stars.Length));
            Stars[i].Transform.LocalPosition = place.ToVector3();
            Stars[i].Color = Color.White.WithAlpha(dizziness);
        }
    }
}
