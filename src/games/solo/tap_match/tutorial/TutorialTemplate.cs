namespace Corvane.Lumira.TapMatch;

/// <summary>Builds the speech bubbles, out of which the engine speaks.</summary>
internal static class TutorialTemplate
{
    private static readonly Vector2 GloveSize = new(88, 121);

    public static void Build(SceneObject canvas)
    {
        Add<SolveTriplesTutorialView>(canvas, TutorialLevel.SolveTriple, new("Three alike throw a party!\nTap the ducks."));
        AddPower(TutorialLevel.BackPower, "back", new("Wrong toy on board? This one takes it back."));
        AddPower(TutorialLevel.CompletePower, "complete", new("This one fetches the missing guests."));
        AddPower(TutorialLevel.ReshufflePower, "reshuffle", new("Stuck? Let all toys change places!"));
        AddFirstLoss(canvas);
        var cover = canvas.AddPart("ClickCover", 0, 0, 0, 0);
        cover.Active = false;
        cover.AddPlate(Color.Clear, 0).FillsWindow = true;
        canvas.Add<TutorialsView>(tutorials => tutorials.clickCover = cover.Add<Button>());

        void AddPower(TutorialLevel level, string shortType, StringaTradotta text) =>
            Add<PowerTutorialView>(canvas, level, text).shortType = shortType;
    }

    private static T Add<T>(SceneObject canvas, TutorialLevel level, StringaTradotta text) where T : EnterLevelTutorialView, new()
    {
        var tutorial = AddTutorial<T>(canvas, $"{level}", text);
        tutorial.level = level;
        tutorial.pointerHolder = tutorial.step.AddPart("PointerHolder", 0, 0, 0, 0);
        var glove = tutorial.pointerHolder.AddPart("Glove", 24, -64, GloveSize.X, GloveSize.Y).OnWideWall(0.2f, -0.53f, 0.65f);
        glove.AddPicture(Sprite.Load("Input/glove-red"));
        return tutorial;
    }

    private static T AddTutorial<T>(SceneObject canvas, string name, StringaTradotta text) where T : TutorialView, new()
    {
        var tutorial = canvas.AddPart(name, 0, 0, 0, 0);
        tutorial.Active = false;
        var step = tutorial.AddPart("Step1", 0, 0, 0, 0);
        step.Active = false;
        step.Add<CanvasGroup>();
        var bubble = step.AddPart("SpeechBubble", 44, -226, 600, 150).OnWideWall(-2.87f, -2.8f, 0.45f);
        bubble.AddPicture(Sprite.Load("tap_match/bubble"));
        bubble.AddPart("Text", 0, 14, 540, 90).AddLabel(text, 36, FontWeight.Bold);
        return tutorial.Add<T>(view => view.step = step);
    }

    private static void AddFirstLoss(SceneObject canvas)
    {
        var tutorial = AddTutorial<FirstTimeLoseTutorialView>(canvas, "FirstLoss", new("No room left? I’m off!\nUnless somebody throws a party…"));
        TrainTemplate.AddShadeAround(tutorial.step);
        var answers = tutorial.step.AddPart("Answers", 0, 0, 0, 0).OnWideWall(0, -1.2f, 0.65f);
        AddButton("Party", new("Party and go on"), 100, tutorial.ContinuePressed, main: true, y: 90);
        AddButton("GiveUp", new("Give up"), 84, tutorial.GiveUpPressed, main: false, y: -26);

        void AddButton(string name, StringaTradotta text, float height, Action pressed, bool main, float y)
        {
            var button = answers.AddButton(text, new Vector2(440, height), pressed, main);
            button.Rect().AnchoredPosition = new Vector2(0, y);
            button.Owner.Add<ButtonExtension>();
        }
    }
}
