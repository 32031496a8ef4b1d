using System.Collections;

namespace Corvane.NPlayers.AnimalTower;

/// <summary>
/// The end of a match. After a moment of silence everybody jumps up, and the tower flies apart; then all of them look at the
/// loser and scold.
/// </summary>
public sealed class AnimalTowerUproar : Component
{
    private const float Silence = 0.1f;
    private const float TimeToTumble = 1.8f;
    private const float TimeToScold = 1.5f;
    private const float LastWord = 0.4f;

    private const float HopHeight = 0.35f;
    private const float HopTime = 0.3f;
    private const float WordsTime = 0.2f;
    private const float WordsSize = 0.65f;

    /// <summary>Pixels. Words nearer to the window's edge would be cut off, and stay unsaid.</summary>
    private const float WordsMargin = 40;

    /// <summary>From the eyes of whoever says them.</summary>
    private static readonly Vector2 WordsPlace = new(0.5f, 0.8f);

    public AnimalTowerController controller { get; set; } = null!;

    public AnimalTowerCamera animalTowerCamera { get; set; } = null!;

    public AnimalTowerHole Hole { get; set; } = null!;

    /// <summary>They live around the tower.</summary>
    public List<AnimalTowerSleeper> Neighbours { get; } = [];

    public AudioClip Alarm { get; set; } = null!;

    /// <summary>What else happens at the first moment.</summary>
    public Action Begun { get; set; } = static () => { };

    public Sprite Words { get; set; } = null!;

    public int WordsOrder { get; set; }

    public IEnumerator Play(Side loser)
    {
        yield return Wait.Seconds(Silence);
        Alarm.Play();
        Begun();
        controller.mainCamera.Shake();
        animalTowerCamera.ShowUproar();
        foreach (var neighbour in Neighbours) Hop(neighbour);
        foreach (var animal in controller.stackedAnimals.Where(static animal => !animal.isDead)) animal.JumpUp();
        yield return Wait.Seconds(TimeToTumble);

        animalTowerCamera.ShowUproar();
        var view = controller.mainCamera.View;
        var culprit = Owner.AddPoint(loser == Side.Red ? view.X : view.Right, view.Center.Y);
        var crowd = controller.stackedAnimals.Where(static animal => !animal.isDead).Select(static animal => animal.Sleeper)
            .Concat(Hole.Risen).Concat(Neighbours).ToList();
        TarselFramework.Mischia(crowd);
        foreach (var sleeper in crowd)
        {
            Scold(sleeper, culprit);
            yield return Wait.Seconds(TimeToScold / crowd.Count);
        }

        yield return Wait.Seconds(LastWord);
    }

    private static void Hop(AnimalTowerSleeper sleeper)
    {
        sleeper.Figure.Eyes.Mood = Mood.Awake;
        TarselTween.Salta(sleeper.Figure.Owner, new Vector3(0, HopHeight, 0), HopTime).SetLocalCoordinate();
    }

    private void Scold(AnimalTowerSleeper sleeper, Transform culprit)
    {
        var eyes = sleeper.Figure.Eyes;
        (eyes.Mood, eyes.Target, eyes.Lids) = (Mood.Awake, culprit, sleeper.Lids);
        sleeper.Figure.Squash();
        sleeper.Cry.Play(pitch: Randomness.Range(0.95f, 1.1f));

        var isAtRight = eyes.Transform.Position.X > 0;
        var place = eyes.Transform.Position2D + WordsPlace * new Vector2(isAtRight ? -1 : 1, 1);
        if (!Screen.Window.Grown(-WordsMargin).Contains(controller.mainCamera.WorldToScreen(new Vector3(place, 0)))) return;
        var words = Owner.AddItem(place.X, place.Y);
        words.AddSprite(Words, WordsOrder).FlipX = isAtRight;
        TarselTween.Scala(words, WordsSize, WordsTime).SetFrom(0).SetCurvaAnimazione(TipoCurvaAnimazione.BackOut);
    }
}
