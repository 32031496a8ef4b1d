using System.Globalization;
using Corvane.Shared.NPlayers;

/// <summary>
/// All that stands around the field during a match, never on it: who has how many, what wins, and whose turn it is.
/// </summary>
public sealed class MatchHud : Component
{
    private const float BlinkTime = 0.45f;

    /// <summary>Whoever scores or loses that soon after the other feels only what is their own.</summary>
    private const float AtOnce = 0.4f;

    private readonly ActionFinder action = new();
    private readonly PerSide<long> scores = new(0, 0);
    private (Vector2 Window, Rect Field, InterfacePlace Place, int Lamps) arrangedFor;
    private readonly PerSide<float> feltAt = new(0, 0);
    private float sinceBlink;
    private bool blinks;

    public SideScore Red { get; set; } = null!;

    public SideScore Blue { get; set; } = null!;

    /// <summary>In a row both sides share the first one.</summary>
    public Cup[] Cups { get; set; } = [];

    public Crown Crown { get; set; } = null!;

    /// <summary>The cards that show people their keys again, in games for two, also while their scores are hidden.</summary>
    public SceneObject Keys { get; set; } = null!;

    /// <summary>The figure of whoever plays alone.</summary>
    public ScoreFigure Sun { get; set; } = null!;

    /// <summary>On the figure of a rival from afar.</summary>
    public SceneObject Globe { get; set; } = null!;

    public SceneObject Exit { get; set; } = null!;

    public Goal Goal
    {
        get;
        set
        {
            field = value;
            scores[Side.Red] = scores[Side.Blue] = value.Kind is GoalKind.GetRid or GoalKind.Keep ? value.Number : 0;
            Refresh();
        }
    }

    private static Controller Controller => Controller.Instance;

    private int Lamps => Math.Min(Goal.Number, Plank.MostLamps);

    /// <summary>The higher score has won. Where another one did, or none, it would only start an argument on the podium.</summary>
    public bool ScoresTellWinner =>
        Goal is not ({ Kind: GoalKind.NoPoints or GoalKind.GetRid } or { Kind: GoalKind.Keep, Number: 0 })
        && (Controller.Winner is not { } side || ScoreOf(side) >= ScoreOf(side.Inverso()));

    /// <summary>What the side's figure wears.</summary>
    public long ScoreOf(Giocatore side) => scores[side.Side];

    /// <summary>A match opens. Its game has yet to say what wins.</summary>
    internal void Begin()
    {
        Goal = default;
        foreach (var cup in Cups) cup.StandStraight();
        Blue.Figure.HasAntenna = Controller.IsBlueComputer;
        Globe.Active = Controller.playingOnlineMode;
        feltAt[Side.Red] = feltAt[Side.Blue] = float.NegativeInfinity;
        Red.Figure.CalmDown();
        Blue.Figure.CalmDown();
        Red.Reminder.Begin();
        Blue.Reminder.Begin();
        ShowTurn(null);
    }

    public void SetScore(Giocatore side, long score, bool isFelt)
    {
        var change = Goal.Compare(score, scores[side.Side]);
        scores[side.Side] = score;
        Refresh();
        if (!isFelt || Controller.vinto || change == 0 || Goal.Kind == GoalKind.NoPoints) return;
        var other = side.Inverso();
        feltAt[side.Side] = Clock.PlayNow;
        Of(side).Figure.Feel(change > 0 ? Mood.Hooray : Mood.Ouch);
        if (Clock.PlayNow - feltAt[other.Side] > AtOnce) Of(other).Figure.Feel(change > 0 ? Mood.Ouch : Mood.Hooray);
    }

    /// <summary>The match is decided. Whoever has won goes on rejoicing; nobody does after a tie.</summary>
    internal void Celebrate()
    {
        ShowTurn(null);
        Refresh();
        if (Controller.Winner is { } side)
        {
            Of(side).Figure.Feel(Mood.Hooray, float.PositiveInfinity);
            Of(side.Inverso()).Figure.Feel(Mood.Ouch, float.PositiveInfinity);
        }
        else
        {
            Red.Figure.CalmDown();
            Blue.Figure.CalmDown();
        }
    }

    /// <summary>The other side naps. Without one, both are awake.</summary>
    public void ShowTurn(Side? side)
    {
        foreach (var score in new[] { Red, Blue })
        {
            score.IsInTurn = score.Side == side;
            score.Waits = side is not null && score.Side != side;
        }

        ShowLeader();
    }

    /// <summary>Shows a side its keys again, which it used in vain.</summary>
    internal void InsistOnKeys(Side side) => Of(side.Giocatore).Reminder.Insist();

    protected override void OnLateFrame()
    {
        var wanted = (this.Rect().Size, Screen.FieldInWindow, Screen.InterfacePlace, Lamps);
        if (arrangedFor != wanted)
        {
            arrangedFor = wanted;
            Arrange();
        }

        var place = action.Find(Controller.gameScene);
        Red.Figure.Watch(place);
        Blue.Figure.Watch(place);
        Sun.Watch(place);
        if (Red.Plank.IsNear || Blue.Plank.IsNear) Blink();
    }

    private SideScore Of(Giocatore side) => side.IsRosso() ? Red : Blue;

    private void Refresh()
    {
        var (red, blue) = (ScoreOf(Giocatore.ROSSO), ScoreOf(Giocatore.BLU));
        Red.Show(Goal, red, !Controller.vinto && Goal.IsNear(red, blue));
        Blue.Show(Goal, blue, !Controller.vinto && Goal.IsNear(blue, red));
        Controller.scrittaPuntiROSSO.Text = red.ToString(CultureInfo.InvariantCulture);
        Controller.scrittaPuntiBLU.Text = blue.ToString(CultureInfo.InvariantCulture);
        Red.Figure.HasNumber = Blue.Figure.HasNumber = Goal.Kind != GoalKind.NoPoints;
        var number = Goal.Number > Plank.MostLamps && Goal.Kind != GoalKind.Keep ? Goal.Kind == GoalKind.GetRid ? "0" : $"{Goal.Number}" : "";
        foreach (var cup in Cups) cup.Number.Text = number;
        ShowLeader();
        ShowWhoIsNear();
    }

    /// <summary>In the end the winner is crowned, whatever the scores say.</summary>
    private void ShowLeader()
    {
        var lead = Goal.Compare(ScoreOf(Giocatore.ROSSO), ScoreOf(Giocatore.BLU));
        var leader = Controller.vinto ? Controller.Winner : lead == 0 ? null : lead > 0 ? Giocatore.ROSSO : Giocatore.BLU;
        Crown.GoTo(leader is { } side ? Of(side) : null);
    }

    /// <summary>A cup between two who are equally near goes to and fro.</summary>
    private void ShowWhoIsNear()
    {
        var (red, blue) = (Red.Plank.IsNear, Blue.Plank.IsNear);
        if (arrangedFor.Place == InterfacePlace.Columns) (Cups[0].LeansTo, Cups[1].LeansTo) = (red ? Side.Red : null, blue ? Side.Blue : null);
        else Cups[0].LeansTo = red && (!blue || blinks) ? Side.Red : blue ? Side.Blue : null;
    }

    private void Blink()
    {
        sinceBlink += Clock.PlayDelta;
        if (sinceBlink < BlinkTime) return;
        sinceBlink = 0;
        blinks = !blinks;
        Red.Plank.Blinks = Blue.Plank.Blinks = blinks;
        ShowWhoIsNear();
    }

    private void Arrange()
    {
        var (window, field, place, lamps) = arrangedFor;
        var isRow = place != InterfacePlace.Columns;
        var layout = isRow ? HudRow.Arrange(window, lamps) : HudColumns.Arrange(window, field, lamps);
        Red.Arrange(layout.Red, layout.Plank);
        Blue.Arrange(layout.Blue, layout.Plank);
        Cups[0].Owner.Active = isRow || lamps > 0;
        Cups[1].Owner.Active = !isRow && lamps > 0;
        Put(Cups[0].Owner, layout.Red.Cup);
        Put(Cups[1].Owner, layout.Blue.Cup);
        Put(Sun.Owner.Transform.Parent!.Owner, layout.Sun);
        Put(Exit, layout.Exit);
        ShowWhoIsNear();
    }

    private static void Put(SceneObject item, Stand stand)
    {
        item.Rect().AnchoredPosition = stand.Place;
        item.Transform.LocalScale = new Vector3(stand.Scale);
    }
}
