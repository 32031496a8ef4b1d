using Corvane.NPlayers.Tris;

/// <summary>What every game of turns has from the program around it, and how its keys play a turn.</summary>
public class TurnTests
{
    private static readonly Vector2 BesideTheTable = new(20, 20);

    /// <summary>Forward is away from one's own edge of the table.</summary>
    public static TheoryData<string, string> Turns => new()
    {
        { "11_TRIS", "act" },
        { "8_SCACCHI", "act, forward, act" },
        { "8_POPIT", "act, down, act" },
        { "16_SOCCERSTARS", "hold, back, let go" },
        { "16_ARCHERY2", "hold, back, let go" },
        { "13_YAZY", "act" },
    };

    [Theory]
    [MemberData(nameof(Turns))]
    public void OnlyTheSideInTurnHasItsKeys(string id, string keys)
    {
        OpenMatch(id, cpu: false);
        var side = Hands.InTurn!.Value;
        Play(keys, 1 - side);
        Assert.False(wasTouched, "The other side plays, too.");
        Play(keys, side);
        Assert.True(wasTouched);
        if (id != "13_YAZY") Match.PlayUntil(() => Hands.InTurn != side);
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
            if (id != "13_YAZY") Match.PlayUntil(() => Hands.InTurn == Side.Blue);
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
        if (id != "13_YAZY") Match.PlayUntil(() => Hands.InTurn != side);
    }

    [Fact]
    public void WhoeverHasTheMousePlaysNothingInTheOtherOnesTurn()
    {
        OpenMatch("11_TRIS", cpu: false);
        var game = Scenes.FindAll<ControllerTris>()[0];
        var side = Hands.InTurn!.Value;
        Play("act", side);
        Match.PlayUntil(() => game.Turn != side && game.FreeCells.Any());
        ClickFreeCell();
        Match.PlayUntil(() => game.Turn == side && game.FreeCells.Any());
        Play("forward", side);
        ClickFreeCell();
        Assert.Equal(7, game.FreeCells.Count());

        // Whoever has touched no key yet may want to play with the mouse today.
        Play("act", side);
        Match.PlayUntil(() => game.Turn != side && game.FreeCells.Any());
        ClickFreeCell();
        Match.PlayUntil(() => game.Turn == side && game.FreeCells.Any());
        ClickFreeCell();
        Assert.Empty(game.FreeCells);

        void ClickFreeCell() => Click(Camera.Main!.WorldToScreen(game.FreeCells.First().Transform.Position));
    }

    /// <summary>In games that follow fingers by themselves.</summary>
    [Theory]
    [InlineData("14_ANIMALTOWER")]
    [InlineData("14_THROW")]
    [InlineData("16_SOCCERSTARS")]
    public void WhoeverWaitsWithTheMouseDragsNothing(string id)
    {
        var before = PlayTurn(rivalDrags: false);
        FreshStartAttribute.Clear();
        Assert.Empty(PlayTurn(rivalDrags: true).GoneFrom(before, distance: 0.3f));

        List<(string, Vector3)> PlayTurn(bool rivalDrags)
        {
            OpenMatch(id, cpu: false);
            Match.PlayUntil(() => Hands.InTurn!.Value.CanAct);

            // As if each had made a turn, one with the keys and the other one with the mouse.
            var side = Hands.InTurn!.Value;
            Match.Press(Hands.KeyOf(side, HandKey.Second));
            Hands.InTurn = side.Other;
            Click(BesideTheTable);
            Hands.InTurn = side;
            Match.Press(Hands.KeyOf(side, HandKey.Second));
            for (var x = 60; x < Screen.Width; x += 100)
            {
                for (var y = 60; y < Screen.Height; y += 100)
                {
                    if (rivalDrags) Fingers.Press(Fingers.Mouse, new Vector2(x, y));
                    Match.Play(0.05f);
                    Fingers.Move(Fingers.Mouse, new Vector2(x - 150, y - 150));
                    Match.Play(0.1f);
                    Fingers.Release(Fingers.Mouse);
                    Match.Play(0.05f);
                }
            }

            return Match.Places();
        }
    }

    [Theory]
    [InlineData("11_TRIS")]
    [InlineData("12_AIRHOCKEY")]
    [InlineData("11_CONNECT4")]
    [InlineData("12_TRAFFICO")]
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
            if (rivalClicks) Click(BesideTheTable);
            if (step != "let go") Keyboard.Press(key);
            Watch(keys.Contains("hold") && step == "back" ? 0.6f : 0.05f);
            if (step != "hold") Keyboard.Release(key);
            Watch(0.15f);
        }
    }

    private static void Click(Vector2 place)
    {
        Fingers.Press(Fingers.Mouse, place);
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
