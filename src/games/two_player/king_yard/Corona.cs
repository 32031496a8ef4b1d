namespace Corvane.Lumira.KingYard;

/// <summary>The crown lies in the yard until somebody wears it. Then it hops from head to head, and counts.</summary>
public sealed class Corona : Component
{
    private const float FlightTime = 0.35f;
    private const float FlightHeight = 2.5f;
    private const float TriumphSize = 1.9f;
    private const float TriumphTime = 0.5f;

    private Vector2 start;
    private float flight = 1;

    public GiocatoreKingYard? Wearer { get; private set; }

    /// <summary>The points of whoever wears it.</summary>
    public TextRenderer Points { get; set; } = null!;

    public Collider2D Collider { get; set; } = null!;

    public void HopTo(GiocatoreKingYard wearer)
    {
        (Wearer, start, flight) = (wearer, Transform.Position2D, 0);
        Collider.Enabled = false;
        Points.LipColor = wearer.Side.Colors.Lip;
    }

    /// <summary>Too large for any head.</summary>
    public void Triumph(GiocatoreKingYard winner)
    {
        if (Wearer != winner) HopTo(winner);
        Points.Enabled = false;
        TarselTween.Scala(Owner, TriumphSize, TriumphTime).SetCurvaAnimazione(TipoCurvaAnimazione.BackOut);
    }

    protected override void OnLateFrame()
    {
        if (Wearer is null) return;
        flight = MathF.Min(1, flight + Clock.Delta / FlightTime);
        var arc = new Vector2(0, FlightHeight * MathF.Sin(MathF.PI * flight));
        Transform.Position2D = Vector2.Lerp(start, Wearer.Head.Position2D, flight) + arc;
        Points.Text = $"{Wearer.Points}";
    }
}
