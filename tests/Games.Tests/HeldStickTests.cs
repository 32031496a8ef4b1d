public sealed class HeldStickTests
{
    [Theory]
    [InlineData("12_AIRHOCKEY")]
    [InlineData("12_ASTRONAVI")]
    [InlineData("12_BEYBLADE")]
    [InlineData("12_CALCIO")]
    [InlineData("12_CRABBYVOLLEY")]
    [InlineData("12_GUARDIELADRI")]
    [InlineData("12_KINGYARD")]
    [InlineData("12_MACCHININE")]
    [InlineData("12_PINGUINI")]
    [InlineData("12_PIRATI")]
    [InlineData("12_PITTURA")]
    [InlineData("12_ROBOTARENA")]
    [InlineData("12_SNAKE")]
    [InlineData("12_SOTTACQUA")]
    [InlineData("12_STERCORARI")]
    [InlineData("12_TANK")]
    [InlineData("12_TRAFFICO")]
    [InlineData("17_ARKANOID")]
    [InlineData("17_BROKENTILES")]
    [InlineData("17_PINGPONG")]
    [InlineData("17_SPIKEATTACKS")]
    public void WhoeverWaitsWithTheirStickHeldMovesOncePlayBegins(string id)
    {
        var resting = Play();
        FreshStartAttribute.Clear();
        var steering = Play(Key.W, Key.A);
        Assert.Equal(resting.Before, steering.Before);
        Assert.NotEmpty(steering.After.GoneFrom(resting.After, distance: 0.3f));

        (List<(string, Vector3)> Before, List<(string, Vector3)> After) Play(params Key[] held)
        {
            Match.Open<Component>(id, cpu: false);
            foreach (var key in held) Keyboard.Press(key);
            List<(string, Vector3)> before = [];
            Match.PlayUntil(() =>
            {
                if (Side.Red.CanAct) return true;
                before = Match.Places();
                return false;
            });
            Match.Play(1);
            return (before, Match.Places());
        }
    }

    /// <summary>Whoever is quick puts their hands down while the match is still covered, or isn't there yet.</summary>
    [Theory]
    [InlineData(0.1f)]
    [InlineData(0.5f)]
    public void HandsThatWereThereBeforeTheMatchSteer(float after)
    {
        var hands = new WindowHands();
        Match.StartProgram();
        Controller.Instance.SelezionaScena(Catalogue.All.First(game => game.id == "12_MACCHININE"));
        Match.Play(1);
        Controller.Instance.GiocoPlayerVSPlayer();
        Match.Play(after);
        var place = Screen.MiddleOf(Side.Blue);
        Fingers.Press(1, place);
        hands.Press(Key.W);
        Match.PlayUntil(() =>
        {
            hands.Press(Key.W, repeats: true);
            return Controller.Instance.gameScene is not null && Side.Red.CanAct;
        });
        Fingers.Move(1, place + new Vector2(0, 200));
        Match.Play(0.2f);
        Assert.Equal([Vector2.UnitY, Vector2.UnitY], Scenes.FindAll<JoystickMobile>().Select(stick => stick.direzione));
    }

    /// <summary>Whoever plays alone has the whole window, also before the match is there.</summary>
    [Fact]
    public void AMouseThatWasDownBeforeTheMatchSteersFromTheOtherHalf()
    {
        Match.StartProgram();
        Controller.Instance.SelezionaScena(Catalogue.All.First(game => game.id == "12_MACCHININE"));
        Match.Play(1);
        Controller.Instance.GiocoPlayerVSCPU(Difficolta.Medium);
        Match.Play(0.1f);
        var place = Screen.MiddleOf(Side.Blue);
        Fingers.Press(Fingers.Mouse, place);
        Match.PlayUntil(() => Controller.Instance.gameScene is not null && Side.Red.CanAct);
        Fingers.Move(Fingers.Mouse, place + new Vector2(0, 200));
        Match.Play(0.2f);
        Assert.Contains(Vector2.UnitY, Scenes.FindAll<JoystickMobile>().Select(stick => stick.direzione));
    }
}
