/// <summary>A graphic of the user interface or a renderer of the world: something that has a colour.</summary>
internal readonly struct ColoredPart(Component component)
{
    public Color Color
    {
        get => component is Graphic graphic ? graphic.Color : ((Renderer)component).Color;
        set
        {
            if (component is Graphic graphic) graphic.Color = value;
            else ((Renderer)component).Color = value;
        }
    }

    /// <summary>The first that the object carries or, when it carries none, all below it.</summary>
    public static ColoredPart[] Of(SceneObject item)
    {
        Component? own = item.Get<Graphic>();
        own ??= item.Get<SpriteRenderer>();
        own ??= item.Get<TextRenderer>();
        own ??= item.Get<Renderer>();
        if (own is not null) return [new ColoredPart(own)];
        return [.. item.GetAllInChildren<Component>(includeInactive: true)
            .Where(component => component is Graphic or Renderer)
            .Select(component => new ColoredPart(component))];
    }
}
