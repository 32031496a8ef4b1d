using System.Reflection;

/// <summary>Every screen around the games, filled with what it would show.</summary>
public sealed class ScreenTests
{
    private static readonly MenuKey[] Arrows = [MenuKey.Right, MenuKey.Left, MenuKey.Up, MenuKey.Down];

    // Games are found in loaded assemblies only.
    static ScreenTests() => Assembly.Load("Games");

    public static TheoryData<string> Screens() => [.. new ShellCatalogue().Screens];

    [Theory]
    [MemberData(nameof(Screens))]
    public void AScreenOpensWithoutAnError(string name)
    {
        var catalogue = new ShellCatalogue();
        using var errors = new LoggedErrors();
        catalogue.OpenScreen(name, catalogue.Games[0]);
        Assert.Equal(0, errors.Number);
    }

    [Theory]
    [MemberData(nameof(Screens))]
    public void ArrowKeysReachWhateverAFingerDoes(string name)
    {
        var catalogue = new ShellCatalogue();
        foreach (var window in new[] { new Vector2(1920, 1080), new Vector2(1000), new Vector2(720, 1280) })
        {
            Display.WindowSize = window;
            catalogue.OpenScreen(name, catalogue.Games[0]);
            Match.Play(1);
            if (Hands.Playing) return;
            var inReach = Scenes.FindAll<Selectable>().Where(IsInReach).ToList();
            var reached = FollowArrows();
            Assert.Empty(inReach.Except(reached).Select(missed => $"{missed.Owner.Name} in a window of {window}"));
        }
    }

    private static bool IsInReach(Selectable element)
    {
        var center = element.Rect().ToWorld(new Vector3(element.Rect().Rect.Center, 0)).ToVector2();
        return element is { IsHidden: false, IsInteractable: true }
            && UserInterface.ObjectsAt(center).FirstOrDefault()?.GetInParents<Selectable>() == element;
    }

    /// <summary>All that can be chosen from where the keys begin.</summary>
    private static HashSet<Selectable> FollowArrows()
    {
        var reached = new HashSet<Selectable>();
        var open = new Queue<Selectable>();
        foreach (var arrow in Arrows) Press(arrow);
        while (open.TryDequeue(out var from))
        {
            foreach (var arrow in Arrows)
            {
                UserInterface.MoveFocus(from);
                Press(arrow);
            }
        }

        return reached;

        void Press(MenuKey arrow)
        {
            UserInterface.Press(arrow);
            EngineLoop.PlayFrame();
            if (UserInterface.ChosenByKeys is { } next && reached.Add(next)) open.Enqueue(next);
        }
    }
}
