public sealed class HeldStickTests
{
    [Theory]
    [InlineData("2_AIRHOCKEY")]
    [InlineData("7_ASTRONAVI")]
    [InlineData("84_BEYBLADE")]
    [InlineData("57_CALCIO")]
    [InlineData("74_CRABBYVOLLEY")]
    [InlineData("87_GUARDIELADRI")]
    [InlineData("91_KINGYARD")]
    [InlineData("55_MACCHININE")]
    [InlineData("80_PINGUINI")]
    [InlineData("93_PIRATI")]
    [InlineData("90_PITTURA")]
    [InlineData("79_ROBOTARENA")]
    [InlineData("82_SNAKE")]
    [InlineData("81_SOTTACQUA")]
    [InlineData("89_STERCORARI")]
    [InlineData("72_TANK")]
    [InlineData("76_TRAFFICO")]
    [InlineData("9_ARKANOID")]
    [InlineData("102_BROKENTILES")]
    [InlineData("67_PINGPONG")]
    [InlineData("97_SPIKEATTACKS")]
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
        Controller.Instance.SelezionaScena(Catalogue.All.First(game => game.id == "55_MACCHININE"));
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
        Controller.Instance.SelezionaScena(Catalogue.All.First(game => game.id == "55_MACCHININE"));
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
