/*
 * Builds one playing card as a scene object from its CardInfo. Add makes the back and the front,
 * with number and small suit in the upper strip, and fills the space below with one large suit, or
 * through AddCourt with a figure that has eyes. NumberOf draws the number as a sprite, and At
 * converts the pixel offsets used throughout into units.
 */
using SkiaSharp;

namespace Corvane.Lumira.Solitaire;

/// <summary>
/// A card: its number and suit stand in the strip that the next card of a column leaves free. Jacks are penguins, queens are
/// frogs and kings are lions.
/// </summary>
internal static class CardTemplate
{
    private const string Folder = "solitaire";
    private const float PixelsPerUnit = 128;
    private const int Order = 1;

    /// <summary>In units.</summary>
    public static readonly Vector2 Size = new Vector2(100, 152) / PixelsPerUnit;

    private static readonly Vector2 NumberSize = new(60, 52);

    /// <summary>
    /// The ace first, then the court in rising order, for NumberOf picks by position.
    /// </summary>
    private static readonly StringaTradotta[] Letters =
    [
        new("A"), new("J"), new("Q"), new("K"),
    ];

    public static string PictureOf(Suit suit) => $"{Folder}/{suit.ToString().ToLowerInvariant()}";

    public static Card Add(SceneObject root, CardInfo info)
    {
        var item = new SceneObject($"{info}", root);
        // Sorts the card's layers as one, so that those of overlapping cards don't mix.
        item.Add<SortingGroup>();
        return item.Add<Card>(card =>
        {
            // Must come before AddCourt, which reads the info back from the card.
            card.Initialize(info);
            card.BaseScale = 1;
            card.cardCollider = item.Add<BoxCollider2D>(box => box.Size = Size);
            card.Grip = At(item, 0, 46);
            card.highlightColor = Palette.Sun.Light;

            // It is seen from behind, and so the right way round.
            card.back = new SceneObject("Back", item);
            card.back.Transform.LocalScale = new Vector3(-1, 1, 1);
            card.back.AddPicture($"{Folder}/back", Order);

            card.front = new SceneObject("Front", item);
            card.frontSprite = card.front.AddPicture($"{Folder}/card", Order);
            At(card.front, -20, 46).AddSprite(NumberOf(info.number), Order + 1).Color = info.IsRed ? Palette.Tangerine.Shade : Palette.Ink;
            var small = At(card.front, 27, 46);
            small.Transform.LocalScale = new Vector3(0.54f);
            small.AddPicture(PictureOf(info.suit), Order + 1);
            if (info.number < CardInfo.Jack) At(card.front, 0, -24).AddPicture(PictureOf(info.suit), Order + 1);
            else AddCourt(card, card.front);
        });
    }

    private static void AddCourt(Card card, SceneObject front)
    {
        var place = At(front, 0, -23);
        place.AddPicture($"{Folder}/panel", Order + 1).Color = card.Card.IsRed ? Palette.Tangerine.Glint : Palette.Steel.Base;
        // Only numbers from 11 up get here, so the last case is the king. The second value shifts
        // the face, in pixels, to suit each picture.
        var (picture, height) = card.Card.number switch
        {
            CardInfo.Jack => ("jack", -7),
            CardInfo.Queen => ("queen", 2),
            _ => ("king", -8),
        };
        place.AddPicture($"{Folder}/{picture}", Order + 2);
        card.Eyes = place.AddFace(new Vector2(0, height / PixelsPerUnit), size: 0.4f, order: Order + 3);
        card.Eyes.Head = null;
        if (card.Card.number != CardInfo.King) return;
        place.Add<King>(king =>
        {
            king.Card = card;
            king.Mouth = card.Eyes.AddMouth();
        });
    }

    private static SceneObject At(SceneObject parent, float x, float y) => parent.AddItem(x / PixelsPerUnit, y / PixelsPerUnit);

    private static Sprite NumberOf(int number)
    {
        // A queen gives 12 - 11 + 1 = 2, the "Q"; numbers from 2 to 10 are written as they are.
        string text = number switch
        {
            1 => Letters[0],
            >= CardInfo.Jack => Letters[number - CardInfo.Jack + 1],
            _ => $"{number}",
        };
        var letters = new RichText { Text = text, Weight = FontWeight.Bold, Size = 48, LetterSpacing = -0.04f, Width = NumberSize.X };
        // Drawn in white, so that the caller's tint alone decides the colour.
        return Sprite.FromDrawing(NumberSize.X, NumberSize.Y, Draw, PixelsPerUnit);

        void Draw(SKCanvas canvas)
        {
            canvas.Scale(1, -1);
            // The shift is half of what the text's height differs from 52: a measured 48 gives -2.
            letters.Draw(canvas, new Vector2(0, (letters.Measured.Y - NumberSize.Y) / 2), Color.White);
        }
    }
}
