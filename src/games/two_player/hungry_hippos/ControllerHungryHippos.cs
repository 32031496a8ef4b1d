using System.Collections;

namespace Corvane.Lumira.HungryHippos;

/// <summary>
/// Two pelicans at a harbour full of fish, with one button each: the beak shoots out and swallows what swims there. Fish of the
/// own colour are points, those of the other one cost some.
/// </summary>
public sealed partial class ControllerHungryHippos : ControllerLivello
{
    /// <summary>Fish in one gulp that make a pelican burp.</summary>
    private const int Feast = 2;

    /// <summary>Seconds of silence before a burp, which doubles it.</summary>
    private const float BurpPause = 0.45f;

    /// <summary>How much stronger the winner's is than any other.</summary>
    private const float LastBurp = 1.8f;

    /// <summary>How large its word is.</summary>
    private const float LastWord = 0.7f;

    /// <summary>Units a second that it gives to all fish.</summary>
    private const float Gust = 6;

    private const float PointsSize = 0.8f;
    private const float EatSplash = 1.4f;

    /// <summary>Below fish and beaks, so that it hides no face.</summary>
    private const int EatSplashOrder = -1;

    /// <summary>From the lanes to where words hide no fish that can be caught.</summary>
    private static readonly Vector3 Aside = new(-1.4f, 0, 0);

    /// <summary>Where points would rise behind the scores of a wide window.</summary>
    private const float Farthest = -1.5f;

    private static readonly StringaTradotta Burped = new("Burp!");

    public PerSide<Pelican> _hippos { get; set; } = null!;

    public int scoreForEatingRightBall { get; set; }

    /// <summary>Added to the score, so it is less than 0.</summary>
    public int punishmentForEatingWrongBall { get; set; }

    public int maxScore { get => punteggioPerVincere; set => punteggioPerVincere = value; }

    public Harbour Harbour { get; set; } = null!;

    /// <summary>The side's pelican lunges, unless it still does.</summary>
    public void MoveHippo(Side side) => _hippos[side].Lunge();

    public void Catch(Fish fish, Side eater) => TakeInRandomOrder(() => HippoAte(fish, eater));

    /// <summary>A fish is in a pelican's open beak.</summary>
    public void HippoAte(Fish fish, Side hippoColor)
    {
        if (vinto || !_balls.Remove(fish)) return;
        var value = ValueOf(fish, hippoColor);
        var pelican = _hippos[hippoColor];
        Effects.Dust(fish.Transform.Position, Palette.Floors.Ice.Pattern, EatSplash, EatSplashOrder);
        pelican.Catch(fish, isRight: value > 0);
        ShowScoreEffect(fish, value);

        // Whoever has nothing can lose nothing.
        var score = GetPoints(hippoColor);
        if (value <= 0 && score <= 0) return;
        var hasWon = AddPoints(hippoColor, Math.Min(value, maxScore - score));
        pelican.Fullness = (float)GetPoints(hippoColor) / maxScore;
        if (hasWon) EndGame(hippoColor);
        else if (value > 0 && pelican.Catches == Feast) Run(Burp(pelican));
    }

    protected override void OnFrame()
    {
        SupplyBalls();
        foreach (var pelican in _hippos) pelican.Eyes.Target = NearestTo(pelican)?.Transform;
        if (Side.Blue.IsComputer && canTap) LookForFish();
    }

    private static void ShowScoreEffect(Fish fish, int value)
    {
        var place = fish.Transform.Position + Aside;
        place.X = MathF.Max(place.X, Farthest);
        Effects.FloatingText(place, value > 0 ? $"+{value}" : $"−{-value}", value > 0 ? fish.Side.Colors : Palette.Plum, PointsSize);
    }

    private int ValueOf(Fish fish, Side eater) => fish.Side == eater ? scoreForEatingRightBall : punishmentForEatingWrongBall;

    private void EndGame(Side winner)
    {
        _hippos[winner].Eyes.Mood = Mood.Hooray;
        _hippos[winner.Other].Eyes.Mood = Mood.Ouch;
        EndMatch();
        BlowAway(_hippos[winner]);
    }

    private IEnumerator Burp(Pelican pelican)
    {
        yield return Wait.Seconds(BurpPause);

        // Nobody spoils the winner's.
        if (vinto) yield break;
        pelican.Burp();
        Harbour.Shake(strength: 1);
        Effects.FloatingText(pelican.Head.Position + Aside, Burped, pelican.Side.Colors);
    }

    private void BlowAway(Pelican winner)
    {
        var from = winner.Head.Position2D;
        winner.Burp();
        Harbour.Shake(LastBurp);
        Harbour.BlowOffRoofs();
        Effects.Announce(Vector3.Zero, Burped, winner.Side.Colors, LastWord);
        Effects.Confetti(winner.Head.Position);
        foreach (var fish in _balls) fish.Push(Gust * Vector2.Normalize(fish.Transform.Position2D - from));
    }
}
