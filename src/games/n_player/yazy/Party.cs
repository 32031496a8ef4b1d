namespace Corvane.NPlayers.Yazy;

/// <summary>Everybody at the table, and how they feel about the game: the five dice, and the leader of each side.</summary>
public sealed class Party : Component
{
    private const float WaveDelay = 0.06f;
    private const float EndTime = 3;

    public DicePlace[] Dice { get; set; } = [];

    public PerSide<Figure> Leaders { get; set; } = null!;

    /// <summary>The side's leader rolls, while the other one takes a nap.</summary>
    public void BeginTurn(Side side)
    {
        foreach (var leader in Leaders) leader.Eyes.Mood = leader.Side == side ? Mood.Awake : Mood.Asleep;
        Watch(Leaders[side].Transform);
    }

    public void Watch(Transform target)
    {
        foreach (var place in Dice) place.Body.Eyes.Target = target;
    }

    /// <summary>Lets those dice cheer that have brought something to the side in turn.</summary>
    public void Cheer(Side side, IEnumerable<DicePlace> dice, float seconds = 0.7f)
    {
        Cheer(dice, seconds);
        Leaders[side].Eyes.Show(Mood.Hooray, seconds);
        Leaders[side].Squash();
    }

    /// <summary>Five equal dice: the other leader can't believe it.</summary>
    public void Triumph(Side side, float seconds)
    {
        Cheer(side, Dice, seconds);
        Leaders[side.Other].Eyes.Show(Mood.Ouch, seconds);
        Leaders[side.Other].Squash();
    }

    /// <summary>Nobody sleeps when the match is over.</summary>
    public void End()
    {
        foreach (var place in Dice) place.SetSelected(false);
        Cheer(Dice, EndTime);
    }

    /// <summary>A side has got nothing at all, which wakes the other one.</summary>
    public void Mock(Side side)
    {
        foreach (var place in Dice) place.Body.Eyes.Show(Mood.Ouch);
        Leaders[side].Eyes.Show(Mood.Ouch);
        Leaders[side].Squash();
        Leaders[side.Other].Squash();
        Leaders[side.Other].Eyes.Show(Mood.Hooray);
    }

    /// <summary>All wake up to see how the last die falls.</summary>
    public void HoldBreath(DicePlace last, float seconds)
    {
        Watch(last.Transform);
        foreach (var place in Dice) place.Body.Eyes.Show(Mood.Awake, seconds);
        foreach (var leader in Leaders) leader.Eyes.Show(Mood.Awake, seconds);
    }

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
}
