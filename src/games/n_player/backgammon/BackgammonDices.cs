using System.Collections;

namespace Corvane.NPlayers.Backgammon;

/// <summary>Two dice, which become four on a double. They lie in the half of whoever rolls; used ones shrink.</summary>
public sealed class BackgammonDices : Component
{
    private const int Pair = 2;
    private const float ThrowLength = 1.4f;

    /// <summary>How far from its place a die may come to rest.</summary>
    private const float Spread = 0.08f;
    private const float UsedSize = 0.5f;

    /// <summary>Before a double brings two more dice, and until those have come.</summary>
    private const float SettlingTime = 0.1f;
    private const float DoublingTime = 0.15f;

    private readonly List<int> values = [];
    private readonly List<int> used = [];

    /// <summary>What each of the four lies on.</summary>
    public SceneObject[] Dishes { get; set; } = [];

    public Die[] Dice { get; set; } = [];

    /// <summary>Places of the four around the middle, the pair first.</summary>
    public Vector3[] Places { get; set; } = [];

    public AudioClip ShakeSound { get; set; } = null!;

    public AudioClip FallSound { get; set; } = null!;

    /// <summary>Values still to be played.</summary>
    public IReadOnlyList<int> Left { get; private set; } = [];

    /// <summary>The pair waits for a side to roll it.</summary>
    public void Prepare(Side side, Vector3 middle)
    {
        Clear();
        Transform.Position = middle;
        for (var i = 0; i < Pair; i++)
        {
            Show(i, 1, Places[i]);
            Dice[i].WaitFor(side);
        }
    }

    public void Clear()
    {
        values.Clear();
        used.Clear();
        Left = [];
        foreach (var dish in Dishes) dish.Active = false;
    }

    public void Invite()
    {
        for (var i = 0; i < Pair; i++) Dice[i].Invite();
    }

    /// <summary>To be awaited.</summary>
    /// <param name="from">The way from which they roll in: 1 or -1.</param>
    /// <param name="seconds">The shortest and the longest roll of a die.</param>
    public IEnumerator Roll(int die1, int die2, int from, Vector2 seconds)
    {
        ShakeSound.Play(volume: 0.7f);

        // The one in front lands first, or the other would roll through it.
        var times = Enumerable.Range(0, Pair).Select(_ => Randomness.Range(seconds)).OrderBy(time => from * time).ToList();
        var rolls = new[] { die1, die2 }.Select((value, i) =>
        {
            var place = Places[i] + Randomness.InsideCircle(Spread).ToVector3();
            Dishes[i].Transform.LocalPosition = place + new Vector3(0, from * ThrowLength, 0);
            TarselTween.Muovi(Dishes[i], place, times[i]).SetLocalCoordinate().SetCancellaTweenSimili();
            return Run(Dice[i].Roll(value, times[i]));
        }).ToList();
        foreach (var roll in rolls) yield return roll;
        FallSound.Play();
        values.AddRange(die1 == die2 ? [die1, die1, die1, die1] : [die1, die2]);
        yield return Wait.Seconds(SettlingTime);
        for (var i = Pair; i < values.Count; i++)
        {
            var start = Dishes[i - Pair].Transform.LocalPosition;
            Show(i, die1, start);
            TarselTween.Muovi(Dishes[i], start + Places[i] - Places[i - Pair], DoublingTime).SetLocalCoordinate().SetCancellaTweenSimili();
        }

        if (values.Count > Pair) yield return Wait.Seconds(DoublingTime);

        ShowUsage();
    }

    public void SetUsage(IEnumerable<int> dice, bool isUsed)
    {
        foreach (var die in dice)
        {
            if (isUsed) used.Add(die);
            else used.Remove(die);
        }

        ShowUsage();
    }

    private void Show(int die, int value, Vector3 place)
    {
        // A tween of the last turn may have waited for the dish to come back.
        TarselTween.Cancella(Dishes[die], TweenKind.Scala);
        Dishes[die].Active = true;
        Dishes[die].Transform.LocalPosition = place;
        Dishes[die].Transform.LocalScale = Vector3.One;
        Dice[die].Show(value);
    }

    private void ShowUsage()
    {
        var (open, left) = (used.ToList(), new List<int>());
        for (var i = 0; i < values.Count; i++)
        {
            var isUsed = open.Remove(values[i]);
            if (!isUsed) left.Add(values[i]);
            TarselTween.Scala(Dishes[i], isUsed ? UsedSize : 1, 0.15f).SetCancellaTweenSimili();
        }

        Left = left;
    }
}
