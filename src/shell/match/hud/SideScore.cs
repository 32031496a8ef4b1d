using Corvane.Shared.NPlayers;

/// <summary>What stands beside the field for one side: its figure with the score, the lamps of its turn, and its way to the cup.</summary>
public sealed class SideScore : Component
{
    /// <summary>Share of its way that the figure makes in a frame.</summary>
    private const float Glide = 0.22f;

    private SideLayout layout;

    public Side Side { get; set; }

    public ScoreFigure Figure { get; set; } = null!;

    public TurnLamps Lamps { get; set; } = null!;

    public Plank Plank { get; set; } = null!;

    public KeyReminder Reminder { get; set; } = null!;

    public bool IsInTurn { get; set => Lamps.IsOn = field = value; }

    /// <summary>The other side is in turn.</summary>
    public bool Waits { get; set => Figure.Naps = field = value; }

    /// <summary>Which way the field is.</summary>
    private int Inwards => Side == Side.Red ? 1 : -1;

    private Stand Wanted => IsInTurn ? layout.FigureInTurn : layout.Figure;

    public void Show(Goal goal, long score, bool isNear) => (Plank.Goal, Plank.Score, Plank.IsNear) = (goal, score, isNear);

    internal void Arrange(SideLayout layout, PlankMeasures measures)
    {
        this.layout = layout;
        Plank.Measures = measures;
        Plank.Rect().AnchoredPosition = layout.Plank;
        Reminder.Places = layout.Keys;
        Place(Wanted);
    }

    /// <summary>Where the crown sits, on the figure.</summary>
    internal (Stand Stand, float Angle) FindCrownPlace() =>
        Waits ? (new Stand(new Vector2(62 * Inwards, 68), 1.25f), -36 * Inwards) : (new Stand(new Vector2(58 * Inwards, 88), 1.15f), -28 * Inwards);

    protected override void OnLateFrame()
    {
        var (now, wanted) = (new Stand(this.Rect().AnchoredPosition, Transform.LocalScale.X), Wanted);
        if (now == wanted) return;
        var isThere = Vector2.Distance(now.Place, wanted.Place) < 0.5f && MathF.Abs(now.Scale - wanted.Scale) < 0.005f;
        Place(isThere ? wanted : new Stand(Vector2.Lerp(now.Place, wanted.Place, Glide), float.Lerp(now.Scale, wanted.Scale, Glide)));
    }

    private void Place(Stand stand)
    {
        this.Rect().AnchoredPosition = stand.Place;
        Transform.LocalScale = new Vector3(stand.Scale);
    }
}
