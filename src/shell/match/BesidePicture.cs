/// <summary>Stands on the ground at a side of the field's picture, as large as there is room.</summary>
public sealed class BesidePicture : Component
{
    public FieldPicture Picture { get; set; } = null!;

    public Side Side { get; set; }

    protected override void OnEnabled() => Arrange();

    protected override void OnFrame() => Arrange();

    private void Arrange()
    {
        var stand = Picture.StandOf(Side);
        this.Rect().AnchoredPosition = stand.Place;
        Transform.LocalScale = new Vector3(stand.Scale);
    }
}
