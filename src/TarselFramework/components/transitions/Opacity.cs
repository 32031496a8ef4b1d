/// <summary>Fades a whole object: an element of the user interface as a group, else each picture by its own measure.</summary>
internal sealed class Opacity
{
    private readonly CanvasGroup? group;
    private readonly float groupAlpha;
    private readonly (Renderer Renderer, float Alpha)[] pictures = [];

    public Opacity(SceneObject item)
    {
        if (item.Transform is RectTransform)
        {
            group = item.Get<CanvasGroup>() ?? item.Add<CanvasGroup>();
            groupAlpha = group.Alpha;
        }
        else
        {
            pictures = [.. item.GetAllInChildren<Renderer>(includeInactive: true).Select(picture => (picture, picture.Color.A))];
        }
    }

    public void Set(float share)
    {
        share = Math.Clamp(share, 0, 1);
        if (group is not null) group.Alpha = groupAlpha * share;
        foreach (var (picture, alpha) in pictures) TarselFramework.SetAlpha(picture, alpha * share);
    }
}
