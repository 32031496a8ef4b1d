namespace Corvane.NPlayers.Backgammon;

/// <summary>The camel. Whoever was thrown out sits on it, and has to begin anew.</summary>
public sealed class BackgammonBoardCenter : Spot
{
    private const float Distance = 0.46f;
    private const float Length = 2.3f;

    private static readonly Color HeavyLids = Color.Hex("#AC6F40");

    public Figure Head { get; set; } = null!;

    public AudioClip Groan { get; set; } = null!;

    protected override Mood Mood => Mood.Awake;

    public override Vector3 PlaceOf(int index, int count)
    {
        var distance = MathF.Min(Distance, Length / count);
        return Transform.Position + new Vector3((index - (count - 1) / 2f) * distance, 0, 0);
    }

    protected override void OnFirstFrame() => Head.Eyes.Lids = HeavyLids;

    /// <summary>Somebody fell on its back.</summary>
    public void Mind()
    {
        Groan.Play(randomPitch: 0.05f);
        Head.Squash();
        Head.Eyes.Show(Mood.Ouch, 0.8f);
    }
}
