using Corvane.Shared.NPlayers;

namespace Corvane.NPlayers.Archery2;

/// <summary>Whoever does not shoot stands in the meadow, follows the arrow, and wishes it nothing good.</summary>
public sealed class Bystanders : Component
{
    private const int GoodScore = 8;
    private const int BadScore = 1;
    private const float ComingTime = 0.4f;
    private const float Gloating = 1.1f;

    private Figure waiting = null!;

    public PerSide<Figure> Leaders { get; set; } = null!;

    /// <summary>One goes to the bow, the other comes back from there.</summary>
    public void MakeWayFor(Player archer)
    {
        var shooting = Leaders[archer.Side];
        waiting = Leaders[archer.Side.Other];
        Resize(shooting, 0);
        Resize(waiting, 1);
    }

    public void Watch(Transform arrow) => waiting.Eyes.Target = arrow;

    public void Judge(int score)
    {
        if (score is > BadScore and < GoodScore) return;
        waiting.Eyes.Show(score >= GoodScore ? Mood.Ouch : Mood.Hooray, Gloating);
        waiting.Squash();
    }

    private static void Resize(Figure leader, float size) =>
        TarselTween.Scala(leader.Transform.Parent!.Owner, size, ComingTime).SetCurvaAnimazione(TipoCurvaAnimazione.Smooth);
}
