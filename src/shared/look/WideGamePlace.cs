/// <summary>Gives something in a game another place while the window is wide.</summary>
internal sealed class WideGamePlace : Component
{
    private Vector3 usual;
    private (bool IsWide, bool IsLying) arrangedFor;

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
        var window = (Display.IsWideForGames, Screen.IsLying);
        if (window == arrangedFor) return;
        arrangedFor = window;
        Transform.LocalPosition = window switch
        {
            (false, _) => usual,
            (_, true) => new Vector3(-Place.Y, Place.X, usual.Z),
            _ => new Vector3(Place, usual.Z),
        };
    }
}
