/// <summary>Gives something another place while the playfield lies on its side.</summary>
internal sealed class LyingPlace : Component
{
    private Vector3 usual;
    private bool isLying;

    /// <summary>Distance from its parent's place as the window shows it, in the parent's units.</summary>
    public Vector2 Place { get; set; }

    protected override void OnCreated()
    {
        usual = Transform.LocalPosition;
        Arrange();
    }

    protected override void OnFrame() => Arrange();

    private void Arrange()
    {
        if (isLying == Screen.IsLying) return;
        isLying = !isLying;
        Transform.LocalPosition = isLying ? new Vector3(-Place.Y, Place.X, usual.Z) : usual;
    }
}
