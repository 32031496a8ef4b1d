using System.Collections;
using Corvane.Shared.NPlayers;

namespace Corvane.NPlayers.SnakeLadders;

/// <summary>A traveller: it walks from patch to patch, climbs ladders and slides through snakes.</summary>
public sealed class SnakeLaddersPlayer : Component
{
    /// <summary>Seconds for which the winner flies, with the cup.</summary>
    public const float FlightTime = 1;

    private const float StepTime = 0.15f;
    private const float StepPause = 0.2f;
    private const float StepHeight = 0.45f;
    private const float ItemDelay = 0.5f;
    private const float ClimbTime = 0.35f;
    private const float ClimbSize = 1.5f;
    private const int ClimbSparks = 4;
    private const float SlideTime = 0.55f;
    private const float ArrivalTime = 0.1f;

    /// <summary>It still flies while the game goes on.</summary>
    private const float BurpTime = 0.4f;
    private const float BurpHeight = 1.2f;
    private const float FlightHeight = 0.4f;

    // Each patch sounds a little higher than the one before.
    private const float LowestStep = 0.8f;
    private const float HighestStep = 1.6f;

    private SnakeLaddersBoardSlot currentSlot = null!;

    public Player Player { get; set; }

    public SnakeLaddersPiece Piece { get; set; } = null!;

    public Hopper Hopper { get; set; } = null!;

    /// <summary>The index of the patch on which it stands, or to which it is on its way.</summary>
    public int CurrentBoardSlotID { get; private set; }

    public AudioClip StepSound { get; set; } = null!;

    public AudioClip LadderSound { get; set; } = null!;

    public AudioClip FlightSound { get; set; } = null!;

    public void ConfigureStartSlot(SnakeLaddersBoardSlot slot)
    {
        Transform.Position = slot.Transform.Position;
        Arrive(slot);
    }

    /// <summary>To be awaited: one patch after the other, up to that one.</summary>
    public IEnumerator MovePiece(IReadOnlyList<SnakeLaddersBoardSlot> slots, int target)
    {
        Leave();
        while (CurrentBoardSlotID < target)
        {
            CurrentBoardSlotID++;
            yield return Hopper.HopTo(slots[CurrentBoardSlotID].Transform.Position, StepTime, StepHeight);
            StepSound.Play(pitch: float.Lerp(LowestStep, HighestStep, (float)CurrentBoardSlotID / slots.Count));
            Piece.Figure.Squash();
            yield return Wait.Seconds(StepPause);
        }

        Arrive(slots[target]);
    }

    /// <summary>To be awaited: up a ladder in one go.</summary>
    public IEnumerator MovePieceOnLadder(IReadOnlyList<SnakeLaddersBoardSlot> slots, int target)
    {
        Leave();
        CurrentBoardSlotID = target;
        Piece.Figure.Eyes.Show(Mood.Hooray, ItemDelay + ClimbTime);
        yield return Wait.Seconds(ItemDelay);
        LadderSound.Play();
        Piece.Swell(ClimbSize, ClimbTime / 2);
        for (var i = 1; i <= ClimbSparks; i++)
        {
            TarselTween.DelayedCall(Owner, () => Effects.Sparkles(Transform.Position, Palette.Sun.Light), i * ClimbTime / ClimbSparks);
        }

        yield return Hopper.HopTo(slots[target].Transform.Position, ClimbTime, StepHeight);
        Arrive(slots[target]);
    }

    /// <summary>To be awaited: swallowed at the head, and out again at the tail.</summary>
    public IEnumerator MovePieceOnSnake(Snake snake, IReadOnlyList<SnakeLaddersBoardSlot> slots, int target)
    {
        Leave();
        CurrentBoardSlotID = target;
        Piece.Figure.Eyes.Show(Mood.Ouch, ItemDelay);
        Piece.Shrink(isGone: true, ItemDelay);
        yield return snake.Swallow(Player.Side, ItemDelay, SlideTime);
        Transform.Position = slots[target].Transform.Position;
        Piece.Shrink(isGone: false, BurpTime);
        Piece.Figure.Eyes.Show(Mood.Ouch);
        Run(Hopper.HopTo(Transform.Position, BurpTime, BurpHeight));
        yield return Wait.Seconds(ArrivalTime);
        Arrive(slots[target]);
    }

    /// <summary>To be awaited: the cushion carries it and the cup to where everybody sees them.</summary>
    public IEnumerator Fly(SceneObject cup, Vector3 place)
    {
        FlightSound.Play();
        Piece.Grow(cup, FlightTime);
        yield return Hopper.HopTo(place, FlightTime, FlightHeight);
        Piece.Figure.Squash();
    }

    private void Leave() => currentSlot.RemovePieceOnSlot(this);

    private void Arrive(SnakeLaddersBoardSlot slot)
    {
        currentSlot = slot;
        slot.AddPieceOnSlot(this);
    }
}
