using System.Collections;

namespace Corvane.Lumira.TapMatch;

/// <summary>The picture of a tile. Whoever lies on it is asleep until it is free.</summary>
public abstract class TileView : Component
{
    private const string AnimationLayer = "Base Layer";
    private const float ColorTime = 0.2f;
    private const float SlotSecondsPerUnit = 0.1f;

    /// <summary>Seconds after which what nobody sees is no longer drawn.</summary>
    private const float HidingDelay = 2;

    private static readonly Color inaccessibleColor = new(0.67f, 0.67f, 0.67f, 1);

    private bool triggerUpdateOnUpdated;
    private bool wasAccessible = true;
    private bool wasFullyCovered;
    private Vector3 movingToSlotPosition;

    public Tile tile { get; private set; } = null!;

    public LevelViewBase levelView { get; private set; } = null!;

    /// <summary>Off while somebody else moves it.</summary>
    public bool performUpdate { get; set; } = true;

    public Animator animator { get; set; } = null!;

    public SpriteRenderer Wood { get; set; } = null!;

    public SpriteRenderer Toy { get; set; } = null!;

    public Eyes eyes { get; set; } = null!;

    public AudioClip voice { get; set; } = null!;

    public void Initialize(LevelViewBase levelView, Tile tile)
    {
        this.levelView = levelView;
        this.tile = tile;
        Owner.Name = tile.name;
        eyes.Target = levelView.watched;
        tile.OnUpdated += UpdateSoon;
        UpdatePosition();
    }

    public void UpdatePosition() => Transform.LocalPosition = levelView.CalculateTileViewPosition(tile.x, tile.y, tile.layer?.index);

    public void Play(string state) => AnimatorUtil.Play(animator, AnimationLayer, state);

    public IEnumerator PlayUntilFinishedCo(string state) => AnimatorUtil.PlayUntilFinishedCo(animator, AnimationLayer, state);

    /// <summary>Wakes it, or lets it sleep.</summary>
    public void SetAccessibleState(bool accessible)
    {
        wasAccessible = accessible;
        animator.Enabled = false;
        eyes.Mood = accessible ? Mood.Awake : Mood.Asleep;
        Owner.Tag = accessible && tile.layer is not null ? StageTags.MovablePiece : "";
        TarselTween.Cancella(animator.Owner, TweenKind.Colore);
        foreach (var picture in new[] { Wood, Toy }) TarselTween.Colore(picture, accessible ? Color.White : inaccessibleColor, ColorTime);
    }

    /// <summary>Glides to a place in the tray, unless it is on its way there.</summary>
    public void MoveToSlotPosition(Vector3 position)
    {
        if (position == movingToSlotPosition || position == Transform.Position) return;
        movingToSlotPosition = position;
        TarselTween.Cancella(Owner);
        TarselTween.Muovi(Owner, position, SlotSecondsPerUnit * Vector2.Distance(Transform.Position2D, position.ToVector2()))
            .SetCurvaAnimazione(CurvaAnimazione.Smooth());
    }

    /// <summary>Is in its place in the tray at once.</summary>
    public void PutIntoSlot(Vector3 position)
    {
        TarselTween.Cancella(Owner);
        movingToSlotPosition = Transform.Position = position;
    }

    protected override void OnDestroyed() => tile.OnUpdated -= UpdateSoon;

    /// <summary>However much changes in a frame, it reacts once, in the next one.</summary>
    private void UpdateSoon()
    {
        if (triggerUpdateOnUpdated) return;
        triggerUpdateOnUpdated = true;
        LevelView.instance.StartFinishableCoroutine(UpdateCo());
    }

    private IEnumerator UpdateCo()
    {
        yield return null;
        triggerUpdateOnUpdated = false;
        if (!Destroyed && performUpdate) PerformUpdate();
    }

    private void PerformUpdate()
    {
        if (tile.isFullyCovered != wasFullyCovered)
        {
            wasFullyCovered = tile.isFullyCovered;
            if (wasFullyCovered) TarselTween.DelayedCall(Owner, HideIfCovered, HidingDelay);
            else Owner.Active = true;
        }

        var accessible = tile.isAccessible && levelView.IsAllowed(tile);
        if (accessible != wasAccessible) SetAccessibleState(accessible);
    }

    private void HideIfCovered()
    {
        if (tile.isFullyCovered) Owner.Active = false;
    }
}
