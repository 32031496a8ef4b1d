namespace Engine;

/// <summary>Ready-made elements, centred in their parent until they are placed.</summary>
public static class Widgets
{
    /// <summary>Darkens everything behind it and takes its touches.</summary>
    public static Image AddShade(this SceneObject parent)
    {
        var shade = new SceneObject("Shade", parent);
        shade.Rect().Stretch();
        shade.Add<Question>();
        return shade.Add<Image>(image =>
        {
            image.Color = WidgetColors.Ink.WithAlpha(0.6f);
            image.FillsWindow = true;
        });
    }

    public static Image AddPanel(this SceneObject parent, Vector2 size)
    {
        var panel = new SceneObject("Panel", parent);
        panel.Rect().SizeDelta = size;
        return panel.Add<Image>(image =>
        {
            image.Color = WidgetColors.Shell;
            image.CornerRadius = 48;
            image.LipColor = WidgetColors.KnobLip;
            image.LipHeight = 10;
        });
    }

    /// <summary>A pill with a text. A screen's main button is yellow, the others are white.</summary>
    public static Button AddButton(this SceneObject parent, string text, Vector2 size, Action clicked, bool main = false) =>
        parent.AddButton<Button>(text, size, clicked, main);

    public static T AddButton<T>(this SceneObject parent, string text, Vector2 size, Action clicked, bool main = false) where T : Button, new()
    {
        var pill = new SceneObject($"Button {text}", parent);
        pill.Rect().SizeDelta = size;
        pill.Add<Image>(image =>
        {
            image.CornerRadius = size.Y / 2;
            image.LipHeight = size.Y < 84 ? 8 : 10;
        });
        var label = pill.AddLabel(text, size.Y < 84 ? 28 : 36, FontWeight.Bold);
        label.Rect().Stretch(left: size.Y / 4, right: size.Y / 4);
        label.MinSize = 20;
        label.Wraps = false;
        return pill.Add<T>(button =>
        {
            button.Clicked = clicked;
            button.MakeMain(main);
        });
    }

    /// <summary>Whether a pill stands out, and is what the keys take at once.</summary>
    public static void MakeMain(this Button button, bool main)
    {
        button.IsMain = main;
        var image = button.Get<Image>()!;
        image.Color = main ? WidgetColors.Sun : WidgetColors.White;
        image.LipColor = main ? WidgetColors.SunLip : WidgetColors.Track;
        image.LightColor = main ? WidgetColors.SunLight : null;
    }

    /// <summary>Ink text that fills its parent and lets fingers through.</summary>
    public static Label AddLabel(this SceneObject parent, string text, float size, FontWeight weight = FontWeight.SemiBold)
    {
        var item = new SceneObject("Label", parent);
        item.Rect().Stretch();
        return item.Add<Label>(label =>
        {
            label.Text = text;
            label.Size = size;
            label.Weight = weight;
            label.Color = WidgetColors.Ink;
            label.IsTouchTarget = false;
        });
    }

    /// <summary>A scroll view that fills its parent and holds a column or grid, which grows downwards.</summary>
    public static ScrollView AddList(this SceneObject parent, Action<LayoutGroup> layout)
    {
        var view = new SceneObject("List", parent);
        view.Rect().Stretch();
        var content = new SceneObject("Content", view);
        content.Rect().AnchorMin = Vector2.UnitY;
        content.Rect().AnchorMax = Vector2.One;
        content.Rect().Pivot = new Vector2(0.5f, 1);
        content.Rect().SizeDelta = Vector2.Zero;
        content.Add(layout);
        return view.Add<ScrollView>(scroll => scroll.Content = content.Rect());
    }
}
