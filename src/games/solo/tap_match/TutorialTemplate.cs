namespace Corvane.Lumira.TapMatch;

/// <summary>Builds the speech bubbles, out of which the engine speaks.</summary>
internal static class TutorialTemplate
{
    private static readonly Vector2 GloveSize = new(88, 121);

    public static void Build(SceneObject canvas)
    {
        Add<SolveTriplesTutorialView>(canvas, TutorialLevel.SolveTriple, "Three alike throw a party!\nTap the ducks.");
        AddPower(TutorialLevel.BackPower, "back", "Wrong toy on board? This one takes it back.");
        AddPower(TutorialLevel.CompletePower, "complete", "This one fetches what a party lacks.");
        AddPower(TutorialLevel.ReshufflePower, "reshuffle", "Stuck? Let all toys change places!");
        canvas.Add<TutorialsView>();

        void AddPower(TutorialLevel level, string shortType, string text) =>
            Add<PowerTutorialView>(canvas, level, text).shortType = shortType;
    }

    private static T Add<T>(SceneObject canvas, TutorialLevel level, string text) where T : EnterLevelTutorialView, new()
    {
        var tutorial = canvas.AddPart($"{level}", 0, 0, 0, 0);
        tutorial.Active = false;
        var step = tutorial.AddPart("Step1", 0, 0, 0, 0);
        step.Active = false;
        step.Add<CanvasGroup>(group => group.BlocksTouches = false);
        var bubble = step.AddPart("SpeechBubble", 44, -226, 600, 150);
        bubble.AddPicture(Sprite.Load("tap_match/bubble"));
        bubble.AddPart("Text", 0, 14, 540, 90).AddLabel(TapMatchTemplate.Text($"{level}", text), 30, FontWeight.Bold);

        var pointer = step.AddPart("PointerHolder", 0, 0, 0, 0);
        pointer.AddPart("Glove", 24, -56, GloveSize.X, GloveSize.Y).AddPicture(Sprite.Load("Input/glove-red"));
        return tutorial.Add<T>(view =>
        {
            view.level = level;
            view.step = step;
            view.pointerHolder = pointer;
        });
    }
}
