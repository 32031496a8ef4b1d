namespace Corvane.FerrowShared.Cards;

/// <summary>A card that is seen. Games derive it for what is on its face.</summary>
/// <typeparam name="T">What the card is, like the queen of hearts. Several cards may be the same.</typeparam>
public class SceneCard<T> : Component where T : notnull
{
    public SceneObject? front { get; set; }

    /// <summary>Seen from behind, so that its picture appears mirrored.</summary>
    public SceneObject? back { get; set; }

    /// <summary>Darkens the card.</summary>
    public JTransition? coverTransition { get; set; }

    /// <summary>Where fingers feel it; also tells how large it is.</summary>
    public BoxCollider2D? cardCollider { get; set; }

    /// <summary>The object's scale at which the card has its usual size.</summary>
    public float BaseScale { get; set; } = 0.017f;

    public T Card { get; private set; } = default!;

    /// <summary>Its place in a layout that sorts.</summary>
    public virtual int CardId => 0;

    /// <summary>How that looks is up to the game's own cards.</summary>
    public virtual bool IsHighlighted { get; set; }

    /// <summary>Among all that is drawn; shown if the card has a <see cref="SortingGroup"/>.</summary>
    public virtual int SortingOrder
    {
        get;
        set
        {
            field = value;
            if (Get<SortingGroup>() is { } group) group.SortingOrder = value;
        }
    }

    public float CardWidth => (cardCollider?.Size.X ?? 0) * BaseScale;

    public float CardHeight => (cardCollider?.Size.Y ?? 0) * BaseScale;

    public bool IsRevealed
    {
        get => front?.Active ?? false;
        set
        {
            front?.Active = value;
            back?.Active = !value;
        }
    }

    public bool CanInteract
    {
        get => cardCollider?.Enabled ?? false;
        set
        {
            if (cardCollider is not null) cardCollider.Enabled = value;
        }
    }

    public bool IsDimmed
    {
        get => coverTransition is { Owner.Active: true, isDisappearing: false };
        set
        {
            if (value == IsDimmed) return;
            if (value) coverTransition?.Appear();
            else coverTransition?.Disappear();
        }
    }

    public float Scale
    {
        get => Transform.LocalScale.X / BaseScale;
        set => Transform.LocalScale = new Vector3(BaseScale * value);
    }

    /// <summary>Where it was sent last.</summary>
    internal CardTransition<T>? LastTransition { get; set; }

    /// <summary>Leads it there.</summary>
    internal Tween? Way { get; set; }

    /// <param name="settings">Whatever the game's own cards need to know.</param>
    public virtual void Initialize(T card, object? settings = null) => Card = card;

    /// <summary>Turns it after so many seconds, unless its animations are cancelled before.</summary>
    public void SetRevealedIn(bool isRevealed, float delay) => TarselTween.DelayedCall(Owner, () => IsRevealed = isRevealed, delay);

    public override string ToString() => $"{Card}";
}
