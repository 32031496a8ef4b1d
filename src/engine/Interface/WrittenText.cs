using SkiaSharp;

namespace Engine;

/// <summary>The text of an input field with its caret. The end stays in view.</summary>
internal sealed class WrittenText : Graphic
{
    private const float Margin = 24;

    private readonly RichText layout = new() { Alignment = TextAlignment.Left, HasTags = false };
    private InputField field = null!;

    protected internal override void OnCreated() => field = Get<InputField>()!;

    protected internal override void Draw(SKCanvas canvas, Rect rect)
    {
        var area = rect.Grown(-Margin / 2);
        canvas.ClipRect(area.ToSkia());
        area = area.Grown(-Margin / 2);
        layout.Text = field.Text.Length > 0 ? field.Text : field.Placeholder;
        layout.Size = field.TextSize;
        layout.Width = area.Width;
        var (left, top) = (area.X, area.Top);
        var height = layout.Measured.Y;
        if (height > area.Height) top = area.Y + height;
        else if (area.Height < 2 * field.TextSize) top = area.Center.Y + height / 2;
        layout.Draw(canvas, new Vector2(left, top), field.Text.Length > 0 ? WidgetColors.Ink : WidgetColors.KnobLip);
        if (!field.ShowsCaret) return;
        var caret = left + layout.CaretAt(field.Text.Length);
        canvas.DrawRoundRect(caret + 1, top - height, 3, height, 1.5f, 1.5f, Fill(WidgetColors.Ink));
    }
}
