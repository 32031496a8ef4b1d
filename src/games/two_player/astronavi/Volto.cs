namespace Corvane.Lumira.Astronavi;

/// <summary>Shows for a moment how its owner feels about what happened.</summary>
public sealed class Volto : Component
{
    private const float Durata = 0.7f;

    private float fine;

    public Eyes occhi { get; set; } = null!;

    /// <summary>What it shows when nothing happens.</summary>
    public Mood riposo { get; set; }

    public void Mostra(Mood umore)
    {
        fine = Clock.Now + Durata;
        if (occhi.Mood != umore) occhi.Mood = umore;
    }

    protected override void OnFrame()
    {
        if (Clock.Now >= fine && occhi.Mood != riposo) occhi.Mood = riposo;
    }
}
