namespace Corvane.Lumira.RockPaperScissors;

/// <summary>
/// Both hands swing four times, and both sides choose a figure meanwhile, openly and as often as they like. What they
/// chose last counts. The first with three rounds wins.
/// </summary>
public sealed partial class RockPaperScissorsController : ControllerLivello
{
    /// <summary>Below and above everything else on the stage.</summary>
    private const int RestingOrder = -10;
    private const int StrikingOrder = 0;

    // The chosen card jumps out.
    private const float ChosenSize = 1.16f;
    private const float OtherSize = 0.86f;
    private const float JumpTime = 0.2f;

    private Color[] originalColors = [];

    public enum RPSType
    {
        ROCK = 0,
        PAPER = 1,
        SCISSOR = 2,
        NONE = 3,
    }

    public enum RPSResult
    {
        RED = 0,
        BLUE = 1,
        DRAW = 2,
    }

    public RockPaperScissorsSide red { get; set; } = null!;

    public RockPaperScissorsSide blue { get; set; } = null!;

    /// <summary>Buttons accept choices.</summary>
    public bool choosingAllowed { get; private set; }

    /// <summary>The sounds of the four swings, in their order.</summary>
    public AudioClip[] swingClips { get; set; } = [];

    /// <summary>By the figure that wins.</summary>
    public AudioClip[] victorySounds { get; set; } = [];

    /// <summary>By the figure on the button.</summary>
    public AudioClip[] buttonSounds { get; set; } = [];

    /// <summary>Two for each button: those of blue, then those of red, by figure.</summary>
    public Graphic[] buttonImages { get; set; } = [];

    /// <summary>Colour of buttons that are closed, or were not chosen.</summary>
    public Color disabledColor { get; set; }

    /// <summary>Blue's buttons, hidden against the computer.</summary>
    public SceneObject blueButtonsPanel { get; set; } = null!;

    /// <summary>A pressed button's size over its duration, from 0 to 1.</summary>
    public Curve buttonAnimation { get; set; } = null!;

    public float buttonAnimationDuration { get; set; }

    /// <summary>Seconds before the first swing.</summary>
    public float initialDelay { get; set; }

    public float swingTime { get; set; }

    /// <summary>How far the hands have swung, from 0 to 1.</summary>
    public Curve swingCurve { get; set; } = null!;

    public float timeBetweenSwings { get; set; }

    /// <summary>In degrees.</summary>
    public float swingAngle { get; set; }

    public TextRenderer countdownText { get; set; } = null!;

    /// <summary>Duration and height of the winner's strike.</summary>
    public float hitTime { get; set; }

    public float yOffsetAtHit { get; set; }

    /// <summary>Seconds before the point counts.</summary>
    public float delayBetweenRounds { get; set; }

    public Particles shine { get; set; } = null!;

    public Particles hit { get; set; } = null!;

    public float timeAfterShine { get; set; }

    public float timeAfterHit { get; set; }

    /// <summary>How the hand of a side that chose nothing sinks down.</summary>
    public float noPressSwingTime { get; set; }

    public float originalHandScale { get; set; } = 1;

    public float noPressHandScale { get; set; }

    public Curve noPressScaleCurve { get; set; } = null!;

    private RockPaperScissorsSide[] Sides => [blue, red];

    /// <summary>The figure that beats this one.</summary>
    public static RPSType WinnerOver(RPSType figure) => (RPSType)(((int)figure + 1) % 3);

    public void RedChooseRock() => Choose(red, RPSType.ROCK);

    public void RedChoosePaper() => Choose(red, RPSType.PAPER);

    public void RedChooseScissor() => Choose(red, RPSType.SCISSOR);

    public void BlueChooseRock() => Choose(blue, RPSType.ROCK);

    public void BlueChoosePaper() => Choose(blue, RPSType.PAPER);

    public void BlueChooseScissor() => Choose(blue, RPSType.SCISSOR);

    /// <summary>Who wins with what both chose.</summary>
    public RPSResult Fight()
    {
        if (red.choice == blue.choice) return RPSResult.DRAW;
        if (red.choice == RPSType.NONE) return RPSResult.BLUE;
        if (blue.choice == RPSType.NONE) return RPSResult.RED;
        return WinnerOver(blue.choice) == red.choice ? RPSResult.RED : RPSResult.BLUE;
    }

    protected override void OnFirstFrame()
    {
        base.OnFirstFrame();
        if (Side.Blue.IsComputer) blueButtonsPanel.Active = false;
        countdownText.Text = "";
        foreach (var side in Sides)
        {
            side.origin = side.hand.Transform.Position;
            ShowRock(side);
        }

        originalColors = Array.ConvertAll(buttonImages, image => image.Color);
        foreach (var image in buttonImages) image.Color = disabledColor;
    }

    /// <summary>A round begins.</summary>
    protected override void Inizializza()
    {
        base.Inizializza();
        choosingAllowed = false;
        foreach (var side in Sides)
        {
            side.group.SortingOrder = RestingOrder;
            side.hand.Transform.Position = side.origin;
            side.choice = RPSType.NONE;
            ShowRock(side);
        }

        Run(DelayedGameRoutine());
    }

    private static void ShowRock(RockPaperScissorsSide side)
    {
        foreach (var figure in side.figures) figure.Recover();
        TurnFigure(side, RPSType.ROCK);
    }

    /// <summary>Shows a figure; the rock when nothing was chosen.</summary>
    private static void TurnFigure(RockPaperScissorsSide side, RPSType choice)
    {
        var shown = choice == RPSType.NONE ? RPSType.ROCK : choice;
        for (var i = 0; i < side.figures.Length; i++) side.figures[i].Owner.Active = i == (int)shown;
    }

    private static SceneObject SlotOf(SceneObject button) => button.Transform.Parent!.Owner;

    private void Choose(RockPaperScissorsSide side, RPSType choice)
    {
        if (!choosingAllowed) return;
        side.choice = choice;
        buttonSounds[(int)choice].Play();
        for (var i = 0; i < side.highlights.Length; i++)
        {
            side.highlights[i].Active = i == (int)choice;
            TarselTween.Scala(SlotOf(side.buttons[i]), i == (int)choice ? ChosenSize : OtherSize, JumpTime)
                .SetCurvaAnimazione(TipoCurvaAnimazione.BackOut)
                .SetCancellaTweenSimili();
        }

        side.buttonAnimationRoutine?.Stop();
        foreach (var button in side.buttons) button.Transform.LocalScale = Vector3.One;
        side.buttonAnimationRoutine = Run(ButtonAnimationRoutine(side.buttons[(int)choice].Transform));
    }

    /// <summary>
    /// The computer decides when red can no longer change anything. It wins as often as its interval is wide, and else
    /// loses as often as it draws.
    /// </summary>
    private RPSType ChooseForComputer()
    {
        if (red.choice == RPSType.NONE) return (RPSType)Randomness.Range(0, 3);
        var interval = impostazioneDifficolta.Pick(intervalloDifficoltaEasy, intervalloDifficoltaMedium, intervalloDifficoltaHard);
        var value = Randomness.Value;
        if (value >= MathF.Min(interval.X, interval.Y) && value <= MathF.Max(interval.X, interval.Y)) return WinnerOver(red.choice);
        return Randomness.Value < 0.5f ? red.choice : WinnerOver(WinnerOver(red.choice));
    }

    /// <summary>Leads from one point, or set of angles, to another.</summary>
    private readonly record struct Lerper(Vector3 a, Vector3 b)
    {
        public Vector3 this[float t] => Vector3.Lerp(a, b, Math.Clamp(t, 0, 1));
    }
}
