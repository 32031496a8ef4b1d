using static Match;

/// <summary>What people are told about their hands, before a match and in it.</summary>
public class HandLessonTests
{
    private static readonly Vector2 Wide = new(1600, 900);
    private static readonly Vector2 Upright = new(900, 1600);

    /// <summary>Each move is its gesture and the keys that are down: red's, then blue's.</summary>
    [Theory]
    [InlineData("38_ARCHERY", "Drag Left, Release Action", "Drag Right, Release Action")]
    [InlineData("54_POOL", "Drag Left, Release Action", "Drag Left, Release Action")]
    [InlineData("98_SPADE", "Hold Action, Drag Action+Right, Release", "Hold Action, Drag Action+Left, Release")]
    [InlineData("33_CORNHOLE", "Swipe Action", "Swipe Action")]
    [InlineData("93_PIRATI", "Steer Up, Steer Down", "Steer Up, Steer Down")]
    [InlineData("39_CONNECT4", "Point Left, Tap Action", "Point Left, Tap Action")]
    [InlineData("43_BATTLESHIP", "Hold Action, Drag Action+Left, Release", "Hold Action, Drag Action+Right, Release")]
    public void CardsPlayWhatEachSideDoes(string id, string red, string blue) => Assert.Equal((red, blue), LessonsIn(Wide, id));

    [Theory]
    [InlineData("38_ARCHERY", "Drag Down, Release Action", "Drag Up, Release Action")]
    [InlineData("93_PIRATI", "Steer Left, Steer Right", "Steer Left, Steer Right")]
    public void InAnUprightWindowTheyGoItsWay(string id, string red, string blue) => Assert.Equal((red, blue), LessonsIn(Upright, id));

    [Theory]
    [InlineData("47_ARCHERY2", "Hold longer!")]
    [InlineData("45_GOLFFOOTBALL", "Hold longer!")]
    [InlineData("68_SLOTCARS", "Hold longer!")]
    [InlineData("72_TANK", "Hold longer!")]
    [InlineData("50_THROW", "Pull!")]
    [InlineData("71_BALLHIT", "Not yet!")]
    [InlineData("60_MINIGOLF", "Pull!")]
    [InlineData("54_POOL", "Pull!")]
    [InlineData("16_PIZZA", "Pull!")]
    [InlineData("20_RUBASOLDI", "Pull!")]
    [InlineData("26_CARROM", "Pull!")]
    [InlineData("30_BASKET", "Flick!")]
    [InlineData("48_SLINGPUCK", "Pull!")]
    public void ATapThatDoesNothingIsAnswered(string id, string answer) =>
        AssertAnswered(id, answer, side => Press(Hands.KeyOf(side, HandKey.Action), rest: 0.25f));

    [Theory]
    [InlineData("8_BOWLING", "Flick!")]
    [InlineData("63_RIGORI", "Flick!")]
    [InlineData("33_CORNHOLE", "Flick!")]
    [InlineData("98_SPADE", "Flick!")]
    [InlineData("69_CRAZYTAXI", "Flick!")]
    [InlineData("86_FISHING", "Flick!")]
    [InlineData("60_MINIGOLF", "Pull!")]
    [InlineData("30_BASKET", "Flick!")]
    [InlineData("48_SLINGPUCK", "Pull!")]
    public void AClickThatDoesNothingIsAnswered(string id, string answer) =>
        AssertAnswered(id, answer, side => Match.Tap(Scenes.FindAll<HandBinding>().First(hand => hand.Side == side).Tip));

    [Fact]
    public void WhoeverOnlyTapsWhereTheyShouldFlickSeesTheirKeysUntilTheyFlick()
    {
        var card = OpenWithCard("98_SPADE");
        Press(Key.Space, rest: 0.5f);
        for (var taps = 0; taps < 10; taps++)
        {
            Assert.True(card.Active);
            Keyboard.Press(Key.Space);
            Play(0.4f);
            Assert.True(card.Active);
            Keyboard.Release(Key.Space);
            Play(0.3f);
        }

        Flick();
        Play(1.5f);
        Assert.False(card.Active);
    }

    [Fact]
    public void TheKeysLeaveWhoeverGoesOnRightlyWithoutARest()
    {
        var card = OpenWithCard("98_SPADE");
        Press(Key.Space, rest: 0.5f);
        Assert.True(card.Active);
        for (var flicks = 0; flicks < 4; flicks++)
        {
            Flick();
            Play(0.3f);
        }

        Assert.False(card.Active);
    }

    [Fact]
    public void TheKeysMakeWayForAFingerBeneathThem()
    {
        var card = OpenWithCard("98_SPADE");
        Press(Key.Space, rest: 0.5f);
        Fingers.Press(1, Screen.PlaceOf(card)!.Value);
        Play(0.6f);
        Assert.False(card.Active);
    }

    [Fact]
    public void WhoeverOnlyLeadsTheirGloveAmongThingsToDragSeesTheKeys()
    {
        var card = OpenWithCard("16_PIZZA");
        for (var hops = 0; hops < 10; hops++) Press(hops % 2 == 0 ? Key.A : Key.D, rest: 0.3f);
        Assert.True(card.Active);
    }

    private static SceneObject OpenWithCard(string id)
    {
        Open<GameBase>(id, cpu: false);
        PlayUntil(static () => Side.Red.CanAct);
        return Scenes.FindAll<KeyReminder>().Find(static reminder => reminder.Side == Side.Red)!.Card;
    }

    private static void Flick()
    {
        Keyboard.Press(Key.Space);
        Play(0.1f);
        Keyboard.Press(Key.D);
        Play(0.1f);
        Keyboard.Release(Key.Space);
        Keyboard.Release(Key.D);
    }

    private static void AssertAnswered(string id, string answer, Action<Side> tap)
    {
        Open<GameBase>(id, cpu: false);
        PlayUntil(() =>
        {
            foreach (var side in Enum.GetValues<Side>().Where(side => side.CanAct)) tap(side);
            return Scenes.FindAll<TextRenderer>().Exists(text => text.Text == answer);
        });
    }

    private static (string Red, string Blue) LessonsIn(Vector2 window, string id)
    {
        EngineLoop.Reset();
        var before = Display.WindowSize;
        Display.WindowSize = window;
        var page = GameHelp.PageOf(Catalogue.All.First(entry => entry.id == id));
        Display.WindowSize = before;
        return (Describe(page.red), Describe(page.blue));
    }

    private static string Describe(HandLesson lesson) =>
        string.Join(", ", lesson.Moves.Select(move => $"{move.Gesture} {string.Join('+', move.Keys)}".TrimEnd()));
}
