public sealed class HookTests
{
    private readonly TestWorld world = new();
    private static readonly List<string> Calls = [];

    public HookTests() => Calls.Clear();

    [Fact]
    public void HooksComeInOrderAndParentsFirst()
    {
        new Template("parent", root =>
        {
            var child = new SceneObject("child", root);
            child.Add<Recorder>().Mark = "child";
            root.Add<Recorder>().Mark = "parent";
        }).Instantiate();

        Assert.Equal(["parent created", "parent enabled", "child created", "child enabled"], Calls);
        Calls.Clear();
        world.PlayFrames(1);
        Assert.Equal(["parent first", "child first", "parent frame", "child frame", "parent late", "child late"], Calls);
    }

    [Fact]
    public void ATemplateMayAddToTheRunningSceneAndSwitchItsParts()
    {
        var scoreboard = new SceneObject("scoreboard");
        var shown = new SceneObject("shown", scoreboard).Add<Recorder>();
        var hidden = new SceneObject("hidden", scoreboard);
        hidden.Active = false;
        Recorder? newPart = null, newComponent = null, moved = null;
        new Template("game", root =>
        {
            newPart = new SceneObject("new part", scoreboard).Add<Recorder>();
            newComponent = scoreboard.Add<Recorder>();
            moved = new SceneObject("moved", root).Add<Recorder>();
            moved.Transform.SetParent(scoreboard.Transform);
            shown.Owner.Active = false;
            hidden.Active = true;
            hidden.Add<Recorder>();
        }).Instantiate();

        Assert.False(shown.Running);
        Assert.All([newPart!, newComponent!, moved!, hidden.Get<Recorder>()!], part => Assert.True(part.Running, part.Owner.Name));
    }

    [Fact]
    public void AnObjectSwitchedOffByItsParentRestsAndComesBack()
    {
        var parent = new SceneObject("parent");
        var child = new SceneObject("child", parent).Add<Recorder>();
        parent.Active = false;
        world.PlayFrames(2);
        Assert.Equal([" created", " enabled", " disabled"], Calls);

        parent.Active = true;
        Assert.True(child.Running);
        parent.Destroy();
        Assert.False(child.Exists());
        Assert.Equal([" enabled", " disabled", " destroyed"], Calls[3..]);
    }

    [Fact]
    public void ComponentsMayDestroyEachOtherInMidFrame()
    {
        var victim = new SceneObject("victim");
        var killer = new SceneObject("killer").Add<Killer>(k => k.Victim = victim);
        victim.Add<Recorder>();
        Calls.Clear();
        world.PlayFrames(3);
        Assert.Equal([" first", " disabled", " destroyed"], Calls);
        Assert.Equal(3, killer.Frames);
    }

    private sealed class Recorder : Component
    {
        public string Mark { get; set; } = "";

        protected override void OnCreated() => Calls.Add($"{Mark} created");

        protected override void OnEnabled() => Calls.Add($"{Mark} enabled");

        protected override void OnFirstFrame() => Calls.Add($"{Mark} first");

        protected override void OnFrame() => Calls.Add($"{Mark} frame");

        protected override void OnLateFrame() => Calls.Add($"{Mark} late");

        protected override void OnDisabled() => Calls.Add($"{Mark} disabled");

        protected override void OnDestroyed() => Calls.Add($"{Mark} destroyed");
    }

    private sealed class Killer : Component
    {
        public SceneObject? Victim { get; set; }

        public int Frames { get; private set; }

        protected override void OnFrame()
        {
            Frames++;
            Victim?.Destroy();
            throw new InvalidOperationException("A hook that throws stops nothing else.");
        }
    }
}
