/// <summary>Impatient people press whatever is in reach, also while it still moves.</summary>
public sealed class ImpatienceTests : IDisposable
{
    private readonly StartedShell shell = new();
    private readonly List<string> errors = [];

    public ImpatienceTests() => EngineLog.Written += NoteError;

    public void Dispose() => EngineLog.Written -= NoteError;

    [Theory]
    [InlineData(1)]
    [InlineData(2)]
    [InlineData(3)]
    [InlineData(4)]
    public void TheWayBackToTheCatalogueStaysOpen(int seed)
    {
        var random = new Random(seed);
        Services.Web = new TestWeb(200);
        for (var i = 0; i < 300; i++)
        {
            if (random.Next(6) == 0) Fingers.PressBack();
            else Press(random);
            shell.Play(random.NextSingle());
        }

        shell.Play(3);
        for (var i = 0; i < 20 && (StartedShell.Menus.isInGioco || StartedShell.Menus.menuAperto is not null); i++)
        {
            shell.GoBack();
            TournamentAbort.instance?.Abort();
            shell.Play(0.5f);
        }

        shell.Play(2);
        Assert.Empty(errors);
        Assert.True(StartedShell.Menus.interazioneAttiva);
        Assert.True(StartedShell.Menus.canvasScrollView.Enabled);
        Assert.DoesNotContain(Scenes.FindAll<MenuInterfaccia>(), menu => menu.Owner.ActiveInHierarchy);
    }

    private void Press(Random random)
    {
        var inReach = Scenes.FindAll<Button>().Where(IsInReach).ToList();
        if (inReach.Count == 0) return;
        Fingers.Press(Fingers.Mouse, CenterOf(inReach[random.Next(inReach.Count)]));
        shell.Play(0.05f);
        Fingers.Release(Fingers.Mouse);
    }

    private static bool IsInReach(Button button) => UserInterface.ObjectsAt(CenterOf(button)).FirstOrDefault()?.GetInParents<Button>() == button;

    private static Vector2 CenterOf(Button button) => button.Rect().ToWorld(new Vector3(button.Rect().Rect.Center, 0)).ToVector2();

    private void NoteError(string message, string stackTrace, LogKind kind)
    {
        if (kind is LogKind.Error or LogKind.Exception) errors.Add(message);
    }
}
