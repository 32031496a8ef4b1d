using Corvane.Shared.NPlayers;

/// <summary>Shows a side its gesture and its keys once more when it could act and does nothing.</summary>
public sealed class KeyReminder : Component
{
    private const float FirstPatience = 3;

    /// <summary>Whoever has acted once knows how, and may think.</summary>
    private const float LaterPatience = 12;

    private float waited;
    private float patience;

    public Side Side { get; set; }

    public SceneObject Card { get; set; } = null!;

    private bool IsNeeded => waited > patience;

    /// <summary>A match opens.</summary>
    public void Begin()
    {
        waited = 0;
        patience = FirstPatience;
        Card.Active = false;
    }

    protected override void OnFrame()
    {
        var wasNeeded = IsNeeded;
        if (!Side.CanAct)
        {
            waited = 0;
        }
        else if (Hands.IsActing(Side))
        {
            waited = 0;
            patience = LaterPatience;
        }
        else
        {
            waited += Clock.Delta;
        }

        if (IsNeeded == wasNeeded) return;
        if (IsNeeded) Card.Appari();
        else Card.Scompari();
    }
}
