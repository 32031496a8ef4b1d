namespace Corvane.NPlayers.Yazy;

/// <summary>Everybody at the table, and how they feel about the game: the five dice, and the leader of each side.</summary>
public sealed class Party : Component
{
    private const float WaveDelay = 0.06f;
    private const float SmallHop = 0.4f;
    private const float EndTime = 3;

    public DicePlace[] Dice { get; set; } = [];

    /// <summary>Red's and blue's.</summary>
    public Figure[] Leaders { get; set; } = [];

    /// <summary>Shows which key bangs on the table, beside each leader who waits.</summary>
    public SceneObject[] Keys { get; set; } = [];

    /// <summary>The side's leader rolls, while the other one takes a nap.</summary>
    public void BeginTurn(Side side)
    {
        foreach (var leader in Leaders)
        {
            var waits = leader.Side != side;
            leader.Eyes.Mood = waits ? Mood.Asleep : Mood.Awake;
            Keys[(int)leader.Side!].Active = waits && !leader.Side.Value.IsComputer;
        }

        Watch(LeaderOf(side).Transform);
        Wave();
    }

    public void Watch(Transform target)
    {
        foreach (var place in Dice) place.Body.Eyes.Target = target;
    }

    /// <summary>One die after the other hops.</summary>
    public void Wave(float height = SmallHop)
    {
        for (var i = 0; i < Dice.Length; i++) Dice[i].Body.Hop(height, i * WaveDelay);
    }

    /// <summary>Those dice have brought something to the side in turn.</summary>
    public void Cheer(Side side, IEnumerable<DicePlace> dice, float seconds = 0.7f)
    {
        Cheer(dice, seconds);
        LeaderOf(side).Eyes.Show(Mood.Hooray, seconds);
        LeaderOf(side).Squash();
    }

    /// <summary>Five equal dice: the other leader can't believe it.</summary>
    public void Triumph(Side side, float seconds)
    {
        Cheer(side, Dice, seconds);
        LeaderOf(side.Other).Eyes.Show(Mood.Ouch, seconds);
        LeaderOf(side.Other).Squash();
    }

    /// <summary>Nobody sleeps when the match is over.</summary>
    public void End()
    {
        foreach (var key in Keys) key.Active = false;
        foreach (var place in Dice) place.SetSelected(false);
        Cheer(Dice, EndTime);
    }

    /// <summary>A side has got nothing at all, which wakes the other one.</summary>
    public void Mock(Side side)
    {
        foreach (var place in Dice) place.Body.Eyes.Show(Mood.Ouch);
        LeaderOf(side).Eyes.Show(Mood.Ouch);
        LeaderOf(side).Squash();
        Laugh(side.Other);
    }

    /// <summary>All wake up to see how the last die falls.</summary>
    public void HoldBreath(DicePlace last, float seconds)
    {
        Watch(last.Transform);
        foreach (var place in Dice) place.Body.Eyes.Show(Mood.Awake, seconds);
        foreach (var leader in Leaders) leader.Eyes.Show(Mood.Awake, seconds);
    }

    /// <summary>A fist has come down on the table.</summary>
    public void Jump(Side side)
    {
        Laugh(side);
        foreach (var place in Dice) place.Body.Startle();
    }

    private Figure LeaderOf(Side side) => Leaders[(int)side];

    private static void Cheer(IEnumerable<DicePlace> dice, float seconds)
    {
        var delay = 0f;
        foreach (var place in dice)
        {
            place.Body.Eyes.Show(Mood.Hooray, seconds);
            place.Body.Hop(1, delay);
            delay += WaveDelay;
        }
    }

    private void Laugh(Side side)
    {
        LeaderOf(side).Squash();
        LeaderOf(side).Eyes.Show(Mood.Hooray);
    }
}
