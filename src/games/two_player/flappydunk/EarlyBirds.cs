namespace Corvane.Lumira.FlappyDunk;

/// <summary>Birds that sit on the wire between the views, watch the bats, and can't believe how these go to bed.</summary>
public sealed class EarlyBirds : Component
{
    private const float ShakeTime = 0.5f;
    private const float ShakeWidth = 0.13f;

    public SplitScreen Views { get; set; } = null!;

    public Figure[] Figures { get; set; } = [];

    /// <summary>What they look at.</summary>
    public Transform Spot { get; set; } = null!;

    /// <summary>The bat of the side that scored last.</summary>
    public BallController? Favourite { get; set; }

    public void ShakeHeads()
    {
        foreach (var figure in Figures) TarselTween.Shake(figure.Owner, ShakeTime, ShakeWidth, Vector3.Zero, Vector3.UnitX);
    }

    public void Cheer()
    {
        foreach (var figure in Figures) figure.Rejoice();
    }

    protected override void OnCreated()
    {
        foreach (var figure in Figures) figure.Eyes.Target = Spot;
    }

    protected override void OnLateFrame()
    {
        if (Favourite is not null) Spot.Position = Views.InFront(Favourite.Side, Favourite.Transform.Position);
    }
}
