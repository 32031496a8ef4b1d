using Corvane.FerrowShared.Typing;
using Keyboard = Corvane.FerrowShared.Typing.Keyboard;

public sealed class KeyboardTests
{
    private readonly TestWorld world = new();
    private readonly Keyboard keyboard;

    public KeyboardTests()
    {
        var canvas = UiObject.Create("canvas");
        canvas.Add<Canvas>();
        keyboard = canvas.AddKeyboard(0, 0);
    }

    [Fact]
    public void EachLanguageFindsItsLettersWhereTheyBelong()
    {
        const string english = "QWERTYUIOP ASDFGHJKL ZXCVBNM←";
        keyboard.Init(Language.English, true);
        Assert.Equal(english, Rows());
        keyboard.Reset(Language.German, true);
        Assert.Equal("QWERTZUIOP ASDFGHJKL YXCVBNM←", Rows());
        keyboard.Reset(Language.French, true);
        Assert.Equal("AZERTYUIOP QSDFGHJKLM WXCVBN←", Rows());
        keyboard.Reset(Language.French, false);
        Assert.Equal(english, Rows());

        string Rows() => string.Join(' ', keyboard.Transform.Children.Select(row => row.Owner.GetAllInChildren<Label>().Join(label => label.Text, "")));
    }

    [Fact]
    public void AFingerTypes()
    {
        var told = new List<string>();
        keyboard.Init(Language.English, true, key => told.Add($"tapped {key}"), key => told.Add($"pressed {key}"), key => told.Add($"{key} is used up"));
        keyboard.Init(Language.English, true);
        User.instance.hapticFeedbackEnabled = true;
        world.Play(0.1f);
        Tap('A');
        Tap(KeyBase.Backspace);
        keyboard.GetKey('a')!.SetJBInteractable(false);
        Tap('a');
        Assert.Equal(["pressed A", "tapped A", "pressed ", "tapped ", "A is used up"], told);
        Assert.True(world.Desktop.Pulses is [var letter, var backspace] && letter < backspace);

        void Tap(char letter)
        {
            Fingers.Press(1, keyboard.GetKey(letter)!.Transform.Position2D);
            world.Play(0.1f);
            Fingers.Release(1);
            world.Play(0.1f);
        }
    }

    [Fact]
    public void HintsShowLettersThatTheWordLacks()
    {
        keyboard.Init(Language.English, true);
        keyboard.hintEffect = new Template("hint", _ => { });
        var hints = new List<string>();
        Assert.Equal(1.8f, keyboard.GiveHints("Quick brown fox jumps over a", 3, key => hints.Add(key.Text), keyboard.Owner), 0.001f);
        world.Play(0.9f);
        Assert.Equal(2, hints.Count);
        world.Play(0.5f);
        Assert.Equal(3, hints.Distinct().Count());
        Assert.Empty(hints.Except(["T", "H", "L", "Z", "Y", "D", "G"]));

        Assert.Equal(0.3f + 7 * 0.5f, keyboard.GiveHints("Quick brown fox jumps over a", 20, _ => { }, keyboard.Owner), 0.001f);
        world.Play(4);
        Assert.Empty(world.LoggedLines);
        keyboard.GiveHints("a", 1, _ => Assert.Fail("The word has changed"), keyboard.Owner);
        keyboard.Reset(Language.German, true);
        world.Play(0.5f);
        Assert.Contains("newLang:German, oldLang:English", Assert.Single(world.LoggedLines));
    }
}
