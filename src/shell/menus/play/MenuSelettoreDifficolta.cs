/// <summary>Asks how strong the computer plays. Its face wakes up as the slider goes from easy to hard.</summary>
public class MenuSelettoreDifficolta : MenuInterfaccia
{
    private static readonly Curve CurvaTrasparenzaEasy = Curve.Smooth((0, 1), (0.3f, 0), (1, 0));
    private static readonly Curve CurvaTrasparenzaNormal = Curve.Smooth((0, 0), (0.2f, 0), (0.5f, 1), (0.8f, 0), (1, 0));
    private static readonly Curve CurvaTrasparenzaHard = Curve.Smooth((0, 0), (0.7f, 0), (1, 1));

    public DifficultySlider slider { get; set; } = null!;

    /// <summary>By where the knob goes, so that a quick person gets what they chose.</summary>
    public Difficolta difficultySelected => DifficultySlider.GetDifficultyStaticValue(slider.TargetValue) switch
    {
        0 => Difficolta.Easy,
        1 => Difficolta.Hard,
        _ => Difficolta.Medium,
    };

    public Color coloreEasy { get; set; } = Palette.Floors.Mint.Base;

    public Color coloreNormal { get; set; } = Palette.Floors.Butter.Base;

    public Color coloreHard { get; set; } = Palette.Tangerine.Base;

    public Label scritta_Easy { get; set; } = null!;

    public Label scritta_Normale { get; set; } = null!;

    public Label scritta_Hard { get; set; } = null!;

    /// <summary>What the difficulty changes in the chosen game; none where several are played.</summary>
    public Label? Note { get; set; }

    /// <summary>Stands there instead of the robot for whoever plays alone.</summary>
    public SceneObject? Soloist { get; set; }

    /// <summary>Its clip goes from asleep to fierce.</summary>
    public ClipPlayer animazioneViso { get; set; } = null!;

    /// <summary>The antenna, which stands up with the difficulty.</summary>
    public Transform rotazioneRullo { get; set; } = null!;

    public float rotazioneRulloEasy { get; set; } = 80;

    public float rotazioneRulloHard { get; set; } = -6;

    public Image[] immaginiDaColorare { get; set; } = [];

    public Image[] immaginiDaColorareScure { get; set; } = [];

    /// <summary>Lets the knob breathe while nobody holds it.</summary>
    public Scala scriptScalaCursore { get; set; } = null!;

    public virtual void OnPressedPlay()
    {
        if (Controller.Instance.isSoloMode) Controller.Instance.GiocoSoloMode(difficultySelected);
        else Controller.Instance.GiocoPlayerVSCPU(difficultySelected);
    }

    public override void Chiudi() => Esci();

    protected override void OnCreated()
    {
        slider.Place(0.5f);
        slider.OnSliderPressed += () => scriptScalaCursore.isPlaying = false;
        slider.OnSliderReleased += () => scriptScalaCursore.isPlaying = true;
    }

    protected override void OnEnabled()
    {
        Soloist?.Active = Controller.Instance is { isSoloMode: true } or { giocoSelezionato.isSingle: true };
        animazioneViso.Owner.Active = Soloist is not { Active: true };
        animazioneViso.Speed = 0;
        animazioneViso.Play();
        Note?.Text = Controller.Instance.giocoSelezionato.difficultyNote?.GetStringaTradotta() ?? "";
        Show();
    }

    protected override void OnFrame() => Show();

    private void Show()
    {
        var value = slider.Value;
        scritta_Easy.Color = scritta_Easy.Color.WithAlpha(CurvaTrasparenzaEasy.Evaluate(value));
        scritta_Normale.Color = scritta_Normale.Color.WithAlpha(CurvaTrasparenzaNormal.Evaluate(value));
        scritta_Hard.Color = scritta_Hard.Color.WithAlpha(CurvaTrasparenzaHard.Evaluate(value));
        animazioneViso.NormalizedTime = value;
        rotazioneRullo.LocalAngle = float.Lerp(rotazioneRulloEasy, rotazioneRulloHard, value);

        var color = value < 0.5f
            ? Color.Lerp(coloreEasy, coloreNormal, 2 * value)
            : Color.Lerp(coloreNormal, coloreHard, 2 * value - 1);
        foreach (var image in immaginiDaColorare) image.Color = color;
        foreach (var image in immaginiDaColorareScure) image.Color = color.CambiaLuminosita(0.8f);
    }
}
