using System.Collections;

namespace Corvane.NPlayers.Ludo;

/// <content>How it moves, and how that looks and sounds.</content>
public sealed partial class Piece
{
    private const int MOVING_LAYER_OFFSET = 40;
    private const float StepHeight = 0.3f;
    private const float LeapHeight = 1;
    private const float ThrowHeight = 2;
    private const float SharedSize = 0.8f;
    private const float WinnerSize = 1.6f;
    private const float SettleTime = 0.15f;
    private const float Flat = -0.5f;

    /// <summary>Seconds from where it is caught back to its box, for the first of which it lies flat.</summary>
    private const float ReturnTime = 1;
    private const float FlatTime = 0.2f;

    /// <summary>Seconds for a step.</summary>
    public float moveDuration { get; set; }

    /// <summary>Seconds from the box to the ring.</summary>
    public float moveToTableDuration { get; set; }

    public JackBox Box { get; set; } = null!;

    public Hopper Hopper { get; set; } = null!;

    public Figure Figure { get; set; } = null!;

    /// <summary>Moves aside for others on the same tile.</summary>
    public SceneObject visual { get; set; } = null!;

    /// <summary>Frames its tile while it can move.</summary>
    public SceneObject Mark { get; set; } = null!;

    public AudioClip moveSound { get; set; } = null!;

    /// <summary>On the way back into its box.</summary>
    public AudioClip FlightSound { get; set; } = null!;

    /// <summary>In the middle of what people tap, and below the eyes, so that a glove there doesn't cover them.</summary>
    public Mouth Mouth => (isLocked ? Box.Jack : Figure).GetInChildren<Mouth>(includeInactive: true)!;

    public void SetInteractable(int dice)
    {
        canInteract = GetSlotAfterMove(dice) is not null;
        if (isLocked) Box.Lift(canInteract ? 1 : 0);
        Mark.Active = canInteract && !isLocked;
        if (Mark.Active) Mark.Transform.LocalAngle = currentSlot!.Transform.LocalAngle;
    }

    /// <summary>The choice is made.</summary>
    public void Rest()
    {
        canInteract = false;
        Mark.Active = false;
        if (isLocked) Box.Lift(0);
    }

    /// <summary>Asks to be chosen.</summary>
    public void Invite()
    {
        if (isLocked) Box.Rattle();
        else TarselTween.Salta(Figure.Owner, new Vector3(0, StepHeight / 2, 0), 0.3f).SetLocalCoordinate().SetOnComplete(Figure.Squash);
    }

    /// <summary>To be awaited: it goes as far as the die says, or out of its box.</summary>
    public IEnumerator Move(int dice)
    {
        Figure.SortingOrder += MOVING_LAYER_OFFSET;
        if (isLocked)
        {
            Box.Open();
            Figure.Owner.Active = true;
            currentSlot = StartSlot;
            yield return LeapTo(StartSlot.Transform.Position);
        }
        else
        {
            currentSlot!.RemovePiece(this);
            for (; dice > 0; dice--)
            {
                currentSlot = GetSlotAfterMove(1)!;
                yield return Hopper.HopTo(currentSlot.Transform.Position, moveDuration, StepHeight);
                moveSound.Play(currentSlot.pitch);
            }
        }

        Figure.Squash();
        currentSlot.AddPiece(this);
    }

    /// <summary>To be awaited: the winner leaps there, before everybody else and larger than they are.</summary>
    public IEnumerator LeapToDance(Vector3 place)
    {
        Figure.SortingOrder += MOVING_LAYER_OFFSET;
        TarselTween.Scala(visual, WinnerSize, moveToTableDuration).SetCancellaTweenSimili();
        return LeapTo(place);
    }

    /// <summary>To be awaited: it was caught, flies back and is stuffed into its box.</summary>
    public IEnumerator ReturnSpawn()
    {
        Figure.Eyes.Mood = Mood.Ouch;
        Figure.Stretch = Flat;
        yield return Wait.Seconds(FlatTime);
        Figure.Stretch = 0;
        currentSlot!.RemovePiece(this);
        Figure.SortingOrder += MOVING_LAYER_OFFSET;
        FlightSound.Play(volume: 0.6f);
        TarselTween.RuotaZ(Figure.Owner, 720, ReturnTime - FlatTime).SetAdditivo();
        yield return Hopper.HopTo(Box.Transform.Position, ReturnTime - FlatTime, ThrowHeight);
        Figure.Eyes.Mood = Mood.Awake;
        Figure.Owner.Active = false;
        currentSlot = null;
        Run(Box.Slam());
    }

    internal void StandBeside(float offset, bool isAlone)
    {
        TarselTween.Muovi(visual, new Vector3(offset, 0, 0), SettleTime).SetLocalCoordinate().SetCancellaTweenSimili();
        TarselTween.Scala(visual, isAlone ? 1 : SharedSize, SettleTime).SetCancellaTweenSimili();
        Figure.SortingOrder = Depth.OrderAt(Transform.Position);
    }

    /// <summary>High up and down again.</summary>
    private IEnumerator LeapTo(Vector3 place) => Hopper.HopTo(place, moveToTableDuration, LeapHeight);
}
