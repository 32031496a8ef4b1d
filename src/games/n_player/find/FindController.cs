/*
 * Runs the match from the first laundry to the victory. OnFirstFrame deals the first round, and
 * later ones pass through RoundTransitionRoutine into the same BeginRoundRoutine. Touches from
 * Press and choices from the bot meet in HandleItemSelection, which ends in FindTwin or Err. The
 * shared gate is canTap: it is shut while the discs move and after a find, and opens just before
 * the bot begins its round.
 */
using System.Collections;
using Corvane.Shared.NPlayers;

namespace Corvane.NPlayers.Find;

/// <summary>Two washing machines have one garment in common. Whoever finds it in their own gets a point; for any other, the rival does.</summary>
public sealed class FindController : LevelController
{
    private static readonly Vector3 BesideEyes = new(1.35f, 0, 0);

    public FindSettings settings { get; set; } = null!;

    public FindDiscManager discManager { get; set; } = null!;

    public PerSide<WashingMachine> Machines { get; set; } = null!;

    public SplitScreen Views { get; set; } = null!;

    public Twins Twins { get; set; } = null!;

    public FindBot Bot { get; set; } = null!;

    /// <summary>The sound of the drums while they turn.</summary>
    public AudioClip TurningSound { get; set; } = null!;

    public AudioClip correctSelectionSound { get; set; } = null!;

    public AudioClip wrongSelectionSound { get; set; } = null!;

    public AudioClip victorySound { get; set; } = null!;

    /// <summary>Its person or the computer may choose.</summary>
    public bool CanTap(Side side) => canTap && !Machines[side].IsCoolingDown;

    /// <summary>The side's garment that has its twin in the other machine.</summary>
    public FindItem GetPlayerCommonItem(Side side) => Machines[side].Disc.SpawnedFindItems.First(item => item.SourcePrefab == discManager.CommonItem);

    /// <summary>A finger goes down in a side's half.</summary>
    public void Press(Side side, Tocco touch)
    {
        // A touch that hits no garment is ignored and costs nothing.
        if (!side.IsComputer && CanTap(side) && GetHitItem(side, touch.posizionePixel) is { } item) HandleItemSelection(side, item);
    }

    /// <summary>
    /// Doesn't check canTap itself, so a caller has to do that first, as Press and FindBot do. It
    /// compares pictures and not items, because each machine has its own FindItem for the shared
    /// garment.
    /// </summary>
    public void HandleItemSelection(Side side, FindItem selectedItem)
    {
        if (selectedItem.SourcePrefab == discManager.CommonItem) FindTwin(side);
        else Err(side, selectedItem);
    }

    protected override void OnFirstFrame()
    {
        base.OnFirstFrame();
        discManager.GenerateRound();
        // Puts the discs out of sight, where the first slide of BeginRoundRoutine starts.
        SlideDiscs(1);
    }

    protected override void Initialize()
    {
        base.Initialize();
        Run(BeginRoundRoutine());
    }

    /// <summary>
    /// Converts the pixel with that side's own view. Where the circles of garments overlap, the
    /// nearest middle wins; with no hit, MinBy returns null.
    /// </summary>
    private FindItem? GetHitItem(Side side, Vector2 pixel)
    {
        var place = Views[side].ScreenToWorld(pixel).ToVector2();
        return Machines[side].Disc.SpawnedFindItems
            .Where(item => Vector2.Distance(item.Transform.Position2D, place) <= item.WorldRadius)
            .MinBy(item => Vector2.Distance(item.Transform.Position2D, place));
    }

    private void FindTwin(Side side)
    {
        // Shut before anything else, so that the round can't be scored twice.
        canTap = false;
        correctSelectionSound.Play();
        Haptic.MediumFeedback();
        Effects.Sparkles(Views.InFront(side, GetPlayerCommonItem(side).Transform.Position), side.Colors.Light);
        foreach (var machine in Machines)
        {
            machine.EndCooldown();
            machine.Grey(true);
        }

        // Takes the method itself, to look up the garment of either side. Both still exist, since
        // new laundry comes only after newRoundDelay and the slide.
        Twins.Meet(GetPlayerCommonItem);
        Machines[side].Figure.Eyes.Show(Mood.Hooray);
        if (AddPoints(side)) OnVictory(side);
        else Run(RoundTransitionRoutine());
    }

    /// <summary>
    /// The round goes on with the same laundry. Only the side that erred is held up by a cooldown,
    /// while its rival gets the point and may win by it.
    /// </summary>
    private void Err(Side side, FindItem item)
    {
        wrongSelectionSound.Play();
        Machines[side].RejectItem(item, settings.wrongSelectionCooldown);
        var rival = Machines[side.Other].Figure.Eyes;
        rival.Show(Mood.Hooray);
        Effects.FloatingText(Views.InFront(side.Other, rival.Transform.Position + BesideEyes), "+1", Palette.Sun, size: 1.5f);
        if (AddPoints(side.Other)) OnVictory(side.Other);
    }

    private IEnumerator RoundTransitionRoutine()
    {
        yield return Wait.Seconds(settings.newRoundDelay);
        yield return SlideTransition(from: 0, to: 1);
        yield return Wait.Seconds(settings.newDiscDelay);
        // Render destroys the old garments at once, so this waits until the discs are out of
        // sight.
        discManager.GenerateRound();
        yield return BeginRoundRoutine();
    }

    private IEnumerator BeginRoundRoutine()
    {
        canTap = false;
        yield return SlideTransition(from: 1, to: 0);
        yield return Wait.Seconds(settings.readyDelay);
        canTap = true;
        // Follows canTap without a yield, so the bot gets no frame in between in which it could
        // choose from the destroyed laundry of the last round.
        Bot.BeginRound();
    }

    private IEnumerator SlideTransition(float from, float to)
    {
        TurningSound.Play(randomPitch: 0.04f, volume: 0.5f);
        // The loop ends before t reaches 1: with steps of 0.3 it shows 0, 0.3, 0.6 and 0.9. The
        // call after it sets the exact end, from which the next slide starts.
        for (var t = 0f; t < 1; t += Clock.Delta / settings.transitionDuration)
        {
            SlideDiscs(float.Lerp(from, to, t));
            yield return null;
        }

        SlideDiscs(to);
    }

    private void SlideDiscs(float share)
    {
        foreach (var machine in Machines) machine.Disc.Slide(share);
    }

    private void OnVictory(Side winner)
    {
        // VictoryRoutine waits for victoryVFXDelay before the foam, so the sum leaves
        // victoryScreenDelay for the celebration.
        EndMatch(settings.victoryVFXDelay + settings.victoryScreenDelay);
        victorySound.Play();
        Run(VictoryRoutine(winner));
    }

    private IEnumerator VictoryRoutine(Side winner)
    {
        yield return Wait.Seconds(settings.victoryVFXDelay);
        // The winner may still be cooling down from its own error if the last point came from an
        // error of the rival.
        Machines[winner].EndCooldown();
        Machines[winner].Foam.Play();
        Celebrate(winner, height: 0.03f);
    }
}
