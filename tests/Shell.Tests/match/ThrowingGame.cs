/// <summary>Everything in this game goes wrong.</summary>
internal sealed class ThrowingGame : Component
{
    public const string Name = "ThrowingGame";

    [Template(Name)]
    private static void Build(SceneObject root)
    {
        root.Add<Camera>();
        root.Add<ThrowingGame>();
    }

    protected override void OnCreated() => throw new InvalidOperationException();

    protected override void OnEnabled() => throw new InvalidOperationException();

    protected override void OnFirstFrame() => throw new InvalidOperationException();

    protected override void OnFrame() => throw new InvalidOperationException();

    protected override void OnLateFrame() => throw new InvalidOperationException();

    protected override void OnPhysicsStep() => throw new InvalidOperationException();

    protected override void OnDisabled() => throw new InvalidOperationException();

    protected override void OnDestroyed() => throw new InvalidOperationException();
}
