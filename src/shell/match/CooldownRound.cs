/// <summary>A later round begins with GO alone, beside the field: everybody has seen their keys.</summary>
public sealed class CooldownRound : CooldownBase
{
    private const float GoAside = 150;

    public CountdownNumbers sign { get; set; } = null!;

    public Label roundText { get; set; } = null!;

    /// <summary>Says which round it is, where a match is made of rounds.</summary>
    public SceneObject plate { get; set; } = null!;

    /// <summary>The running one, from 1.</summary>
    public int round { get; set; }

    /// <summary>Keeps fingers from the game, unseen.</summary>
    public Image cover { get; set; } = null!;

    protected override CountdownNumbers[] numbers => [sign];

    protected override Image[] overlays => [cover];

    protected override void SetUp(bool isLandscape)
    {
        roundText.Text = Texts.Round.Fill(round);
        plate.Active = Controller.Instance.hud.HasRounds;
        sign.figures[0].Rect().AnchoredPosition = new Vector2(plate.Active ? GoAside : 0, -8);
    }
}
