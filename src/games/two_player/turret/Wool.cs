namespace Corvane.Lumira.Turret;

/// <summary>The tufts on the hill. A burst shears off those that it reaches, and the ground under them is smooth.</summary>
public sealed class Wool : Component
{
    private const float FallTime = 0.5f;

    private readonly List<SceneObject> tufts = [];

    public GroundScript Ground { get; set; } = null!;

    /// <summary>Stand along the edge.</summary>
    public Template Tuft { get; set; } = null!;

    /// <summary>Lie on the wool.</summary>
    public Template Curl { get; set; } = null!;

    /// <summary>What flies off.</summary>
    public Particles Fluff { get; set; } = null!;

    /// <summary>From one tuft to the next.</summary>
    public float Distance { get; set; }

    /// <summary>How far the curls lie below the edge, row by row.</summary>
    public float[] Depths { get; set; } = [];

    /// <summary>Covers a new hill.</summary>
    public void Grow()
    {
        var end = Ground.WidthWorld / 2;
        for (var x = -end; x <= end; x += Distance) Plant(Tuft, x, 0);
        for (var row = 0; row < Depths.Length; row++)
        {
            for (var x = -end + row % 2 * Distance; x <= end; x += 2 * Distance) Plant(Curl, x, Depths[row]);
        }
    }

    public void Shear(Vector2 place, float radius)
    {
        Scatter(place);
        for (var i = tufts.Count - 1; i >= 0; i--)
        {
            if (Vector2.Distance(tufts[i].Transform.Position2D, place) > radius + Distance / 4) continue;
            tufts[i].Destroy();
            tufts.RemoveAt(i);
        }
    }

    /// <summary>All that is left comes off at once.</summary>
    public void FallOff()
    {
        foreach (var tuft in tufts) Scatter(tuft.Transform.Position2D, count: 1);
        TarselTween.MuoviY(Ground.Owner, Ground.Transform.Position.Y - Ground.HeightWorld, FallTime).SetCurvaAnimazione(TipoCurvaAnimazione.BackIn);
    }

    private void Plant(Template template, float x, float depth)
    {
        var tuft = template.Instantiate(new Vector3(x, Ground.SurfaceAt(x) - depth, 0), Owner);
        tuft.Transform.LocalAngle = Randomness.Range(-12f, 12f);
        tufts.Add(tuft);
    }

    private void Scatter(Vector2 place, int count = 14)
    {
        Fluff.Transform.Position2D = place;
        Fluff.Emit(count);
    }
}
