using SkiaSharp;

namespace Corvane.Lumira.DiscoDance;

/// <summary>The wool of a sheep. Tomatoes that stay in it become a part of its picture, so that a step turns one instead of many.</summary>
public sealed class Wool : Component
{
    /// <summary>Pixels of the picture's own in a unit.</summary>
    private const float Fineness = 100;

    private readonly List<Transform> tomatoes = [];
    private Sprite clean = null!;

    private SpriteRenderer Picture => Get<SpriteRenderer>()!;

    /// <summary>Takes the place of a tomato that hangs on it.</summary>
    public void TakeIn(SceneObject tomato)
    {
        tomato.Active = false;
        if (tomatoes.Contains(tomato.Transform)) return;
        tomatoes.Add(tomato.Transform);
        var (size, inside) = (clean.Size * Fineness, tomatoes.ToArray());
        Picture.Sprite = Sprite.FromDrawing(size.X, size.Y, canvas => Draw(canvas, inside), Fineness);
    }

    protected override void OnCreated() => clean = Picture.Sprite!;

    private void Draw(SKCanvas canvas, Transform[] inside)
    {
        canvas.Scale(Fineness, -Fineness);
        canvas.Translate(clean.Size.X / 2, -clean.Size.Y / 2);
        DrawPicture(canvas, clean);
        foreach (var tomato in inside)
        {
            canvas.Save();
            canvas.Translate(tomato.LocalPosition.X, tomato.LocalPosition.Y);
            canvas.RotateDegrees(tomato.LocalAngle);
            DrawPicture(canvas, tomato.Owner.Get<SpriteRenderer>()!.Sprite!);
            canvas.Restore();
        }
    }

    private static void DrawPicture(SKCanvas canvas, Sprite picture) => picture.Draw(canvas, Rect.Around(Vector2.Zero, picture.Size), Color.White);
}
