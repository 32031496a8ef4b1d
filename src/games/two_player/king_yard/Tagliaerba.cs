using System.Collections;

namespace Corvane.Lumira.KingYard;

/// <summary>The lawnmower is a goat. She eats her way across the yard, and never looks who stands there.</summary>
public sealed class Tagliaerba : Component
{
    private const float ShortestLeg = 4;
    private const int Tries = 100;

    /// <summary>Units from which she is heard.</summary>
    private const float Earshot = 12;

    /// <summary>Seconds that she needs for a unit.</summary>
    public float velocitaMovimentoTagliaerba { get; set; }

    public WalkableGround Ground { get; set; } = null!;

    public SpriteRenderer Look { get; set; } = null!;

    public AudioSource Chewing { get; set; } = null!;

    public AudioClip Bleat { get; set; } = null!;

    public Transform[] Players { get; set; } = [];

    protected override void OnFirstFrame() => Run(Mow());

    protected override void OnFrame() =>
        Chewing.Volume = MathF.Max(0, 1 - Players.Min(player => Vector2.Distance(player.Position2D, Transform.Position2D)) / Earshot);

    private IEnumerator Mow()
    {
        while (true)
        {
            var goal = ChoosePlace();
            var time = velocitaMovimentoTagliaerba * Vector2.Distance(goal, Transform.Position2D);
            Look.FlipX = goal.X > Transform.Position2D.X;
            TarselTween.Muovi(Owner, goal.ToVector3(), time);
            yield return Wait.Seconds(time);
            Bleat.Play(randomPitch: 0.08f, volume: Chewing.Volume);
        }
    }

    /// <summary>Straight ahead, and not next to her.</summary>
    private Vector2 ChoosePlace()
    {
        for (var i = 0; i < Tries; i++)
        {
            var area = Ground.Area;
            var place = new Vector2(Randomness.Range(area.X, area.Right), Randomness.Range(area.Y, area.Top));
            if (Vector2.Distance(place, Transform.Position2D) > ShortestLeg && Ground.IsOpen(Transform.Position2D, place)) return place;
        }

        return Transform.Position2D;
    }
}
