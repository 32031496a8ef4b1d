using System.Collections;

/// <summary>Whatever of a game fails, and wherever the engine calls it, the program goes on.</summary>
public sealed class FaultTests
{
    private readonly TestWorld world = new();

    public static TheoryData<string, Action<Action>> Faults => new()
    {
        { "a condition that is waited for", fail => AddHost().Run(WaitFor(fail)) },
        {
            "what a sequence does at its end", fail =>
            {
                var host = AddHost();
                host.Run(EndWith(fail));
                host.Owner.Active = false;
            }
        },
        {
            "a button that a key presses", fail =>
            {
                AddElement().Add<Image>().Owner.Add<Button>(button => (button.Clicked, button.IsMain) = (fail, true));
                UserInterface.Press(MenuKey.Confirm);
            }
        },
        {
            "who reads what is written", fail =>
            {
                var text = AddElement().Add<InputField>();
                text.Changed += _ => fail();
                UserInterface.MoveFocus(text);
                TextInput.Type("a");
            }
        },
        { "a picture that does not know its size", fail => new SceneObject("picture").Add<Unmeasured>().Measure = fail },
    };

    [Theory]
    [MemberData(nameof(Faults))]
    public void AFaultStopsNothingElse(string what, Action<Action> arrange)
    {
        var failures = 0;
        new SceneObject("camera").Add<Camera>();
        arrange(() =>
        {
            failures++;
            throw new InvalidOperationException(what);
        });
        world.PlayFrames(2);
        using var picture = new DrawnFrame();
        Assert.True(failures > 0);
    }

    [Fact]
    public void ACanvasOnAPlainObjectStopsNothingElse()
    {
        new SceneObject("plain").Add<Canvas>().Order = 1;
        AddElement().Add<Image>().Color = Color.Black;
        world.PlayFrames(2);
        using var picture = new DrawnFrame();
        Assert.Equal("#000000", picture.At(360, 640));
    }

    [Fact]
    public void WhoeverReadsTheLogMayFail()
    {
        var lines = 0;
        EngineLog.Written += Fail;
        EngineLog.Info("The first line.");
        EngineLog.Written -= Fail;
        Assert.Equal(1, lines);

        void Fail(string message, string stackTrace, LogKind kind)
        {
            lines++;
            throw new InvalidOperationException(message);
        }
    }

    private static Host AddHost() => new SceneObject("host").Add<Host>();

    private static SceneObject AddElement()
    {
        var canvas = UiObject.Create("canvas");
        canvas.Add<Canvas>();
        return UiObject.Create("element", canvas);
    }

    private static IEnumerator WaitFor(Action condition)
    {
        yield return Wait.Until(() =>
        {
            condition();
            return true;
        });
    }

    private static IEnumerator EndWith(Action last)
    {
        try
        {
            while (true) yield return null;
        }
        finally
        {
            last();
        }
    }

    private sealed class Host : Component;

    private sealed class Unmeasured : Renderer
    {
        public Action Measure { get; set; } = null!;

        public override Rect Bounds
        {
            get
            {
                Measure();
                return default;
            }
        }

        protected override void Draw(in DrawContext context) { }
    }
}
