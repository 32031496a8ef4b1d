/// <summary>What every game of turns has from the program around it, and how its keys play a turn.</summary>
public class TurnTests
{
    /// <summary>Forward is away from one's own edge of the table.</summary>
    public static TheoryData<string, string> Turns => new()
    {
        { "1_TRIS", "act" },
        { "5_SCACCHI", "act, forward, act" },
        { "6_POPIT", "act, down, act" },
        { "39_CONNECT4", "act" },
        { "10_SOCCERSTARS", "hold, back, let go" },
        { "47_ARCHERY2", "hold, back, let go" },
        { "4_YAZY", "act" },
    };

    [Theory]
    [MemberData(nameof(Turns))]
    public void OnlyTheSideInTurnHasItsKeys(string id, string keys)
    {
        OpenMatch(id, cpu: false);
        Assert.True(Controller.Instance.UI_gruppoPunteggio.Active, "Nobody sees whose turn it is.");
        var side = Hands.InTurn!.Value;
        Play(keys, 1 - side);
        Assert.False(wasTouched, "The other side plays, too.");
        Play(keys, side);
        Assert.True(wasTouched);
        if (id != "4_YAZY") Match.PlayUntil(() => Hands.InTurn != side);
    }

    [Theory]
    [MemberData(nameof(Turns))]
    public void AgainstTheComputerEitherHandPlays(string id, string keys)
    {
        foreach (var hand in Enum.GetValues<Side>())
        {
            OpenMatch(id, cpu: true);
            Match.PlayUntil(() => Hands.InTurn == Side.Red);
            Match.Play(1);
            Play(keys, hand, forward: HandKey.Up);
            Assert.True(wasTouched);
            if (id != "4_YAZY") Match.PlayUntil(() => Hands.InTurn == Side.Blue);
        }
    }

    [Theory]
    [MemberData(nameof(Turns))]
    public void WhoeverWaitsAndClicksStopsNoKeys(string id, string keys)
    {
        OpenMatch(id, cpu: false);
        var side = Hands.InTurn!.Value;
        Play(keys, side, rivalClicks: true);
        Assert.True(wasTouched);
        if (id != "4_YAZY") Match.PlayUntil(() => Hands.InTurn != side);
    }

    [Theory]
    [InlineData("1_TRIS")]
    [InlineData("2_AIRHOCKEY")]
    [InlineData("39_CONNECT4")]
    [InlineData("76_TRAFFICO")]
    public void WhoeverHesitatesIsShownTheKeys(string id)
    {
        Match.Open<Component>(id, cpu: false);
        Match.PlayUntil(() => Side.Red.CanAct || Side.Blue.CanAct);
        var side = Side.Red.CanAct ? Side.Red : Side.Blue;
        var keys = (side == Side.Red ? Controller.Instance.hud.Red : Controller.Instance.hud.Blue).Reminder.Card;

        // A key that does nothing here helps nobody.
        Keyboard.Press(Hands.KeyOf(side, HandKey.Second));
        Match.Play(2.5f);
        Assert.False(keys.Active);
        Match.Play(1);
        Assert.True(keys.Active);

        // Who has shown that they know may think for longer.
        Keyboard.Press(Hands.KeyOf(side, HandKey.Left));
        Match.Play(0.5f);
        Keyboard.Release(Hands.KeyOf(side, HandKey.Left));
        Match.Play(4);
        Assert.False(keys.Active);
    }

    [Theory]
    [InlineData("1_TRIS")]
    [InlineData("40_DOTSBOXES")]
    [InlineData("39_CONNECT4")]
    public void WhoeverLetsTheTimeRunOutLosesToARivalFromAfar(string id)
    {
        Match.StartProgram();
        Controller.Instance.LaunchAtOnce(Catalogue.All.First(entry => entry.id == id), PlayMode.World, Difficolta.Medium);
        Match.PlayUntil(() => Controller.Instance.vinto);
        Assert.Equal(Giocatore.BLU, Controller.Instance.Winner);
    }

    private bool wasTouched;

    private static void OpenMatch(string id, bool cpu)
    {
        Match.Open<Component>(id, cpu);
        Match.PlayUntil(() => Hands.InTurn is not null);
        Match.Play(2.5f);
    }

    private void Play(string keys, Side hand, HandKey? forward = null, bool rivalClicks = false)
    {
        wasTouched = false;
        var ahead = forward ?? (hand == Side.Red ? HandKey.Up : HandKey.Down);
        foreach (var step in keys.Split(", "))
        {
            var key = Hands.KeyOf(hand, step switch
            {
                "forward" => ahead,
                "back" => ahead == HandKey.Up ? HandKey.Down : HandKey.Up,
                "down" => HandKey.Down,
                _ => HandKey.Action,
            });
            if (rivalClicks) ClickBesideTheTable();
            if (step != "let go") Keyboard.Press(key);
            Watch(keys.Contains("hold") && step == "back" ? 0.6f : 0.05f);
            if (step != "hold") Keyboard.Release(key);
            Watch(0.15f);
        }
    }

    private static void ClickBesideTheTable()
    {
        Fingers.Press(Fingers.Mouse, new Vector2(20, 20));
        Match.Play(0.05f);
        Fingers.Release(Fingers.Mouse);
        Match.Play(0.05f);
    }

    private void Watch(float seconds)
    {
        for (var frames = seconds * Clock.FramesPerSecond; frames > 0; frames--)
        {
            EngineLoop.PlayFrame();
            wasTouched |= Fingers.Touches.Any(touch => Hands.Own(touch.FingerId));
        }
    }
}
