/// <summary>
/// Checks which Keeper counts as the instance when several are made, when scenes change and when
/// its parent is destroyed. The scene filled by Fill holds two of them, so a single load already
/// brings a surplus copy.
/// </summary>
public sealed class SingletonTests
{
    private readonly TestWorld world = new();

    [Fact]
    public void ALaterCopyEndsItsObjectAndTheFirstOneOutlivesItsScene()
    {
        Scenes.Load("singletons");
        var first = Keeper.Instance;
        Assert.NotNull(first);
        Assert.Single(Scenes.FindAll<Keeper>());
        // This load makes two more, and both must give way to the one that outlived the first
        // scene.
        Scenes.Load("singletons");
        Assert.Same(first, Keeper.Instance);
        Assert.Single(Scenes.FindAll<Keeper>());
    }

    [Fact]
    public void OnAChildItLivesAndDiesWithItsParent()
    {
        // The second round shows that a destroyed instance leaves room for a new one.
        for (var match = 0; match < 2; match++)
        {
            var parent = new SceneObject("match");
            var keeper = new SceneObject("audio", parent).Add<Keeper>();
            Assert.Same(keeper, Keeper.Instance);
            parent.Destroy();
            Assert.False(Keeper.IsCreato);
            Assert.Null(Keeper.Instance);
        }
    }

    [Fact]
    public void OneThatIsFirstUsedWhileATemplateIsBuiltWorksAsWell()
    {
        // The tween is started inside the template's builder, and the instance must still arrive
        // at 1.
        var item = new Template("item", root => TarselTween.MuoviX(root, 1, 0)).Instantiate();
        world.PlayFrames(2);
        Assert.Equal(1, item.Transform.Position.X);
    }

    [Scene("singletons")]
    internal static void Fill()
    {
        new SceneObject("first").Add<Keeper>();
        new SceneObject("second").Add<Keeper>();
    }

    internal sealed class Keeper : Singleton<Keeper>;
}
