using Corvane.FerrowShared.Cards;

namespace Corvane.Lumira.Solitaire;

public sealed class Card : SceneCard<CardInfo>
{
    public SpriteRenderer frontSprite { get; set; } = null!;

    /// <summary>Tints the front while another card could be let go on it.</summary>
    public Color highlightColor { get; set; }

    /// <summary>Where a finger takes it: the part that the next card of a column leaves free.</summary>
    public SceneObject Grip { get; set; } = null!;

    /// <summary>The eyes of a jack, a queen or a king.</summary>
    public Eyes? Eyes { get; set; }

    /// <summary>The pile it belongs to, also while it is carried.</summary>
    public Pile currentPile => Owner.GetInParents<Pile>()!;

    public override bool IsHighlighted
    {
        get;
        set
        {
            field = value;
            frontSprite.Color = value ? highlightColor : Color.White;
        }
    }
}
