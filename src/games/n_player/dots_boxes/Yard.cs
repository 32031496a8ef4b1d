using Corvane.Shared.NPlayers;

namespace Corvane.NPlayers.DotsBoxes;

/// <summary>The asphalt with its chalk: lines, and the doors of boxes where nobody lives.</summary>
public sealed class Yard : Component
{
    private const float DrawingTime = 0.16f;
    private const float InvitationTime = 1;

    /// <summary>One box after the other sounds a step higher, for as long as somebody goes on.</summary>
    private const float PitchStep = 0.08f;
    private const float SameChain = 0.6f;

    private readonly Dictionary<BoardLine, SpriteRenderer> lines = [];
    private SpriteRenderer? newest;
    private float lastBox = float.NegativeInfinity;
    private int chain;

    /// <summary>A line's place in the world.</summary>
    public Func<Vector2, Vector3> PlaceOf { get; set; } = null!;

    public Template Line { get; set; } = null!;

    public PerSide<Template> Doodles { get; set; } = null!;

    public Dictionary<BoardBox, SceneObject> Doors { get; set; } = [];

    /// <summary>Shows where a finger would draw.</summary>
    public SceneObject Preview { get; set; } = null!;

    public PerSide<SceneObject> Chalks { get; set; } = null!;

    public Color _lineStaticColor { get; set; }

    public AudioClip _lineCompletedSFX { get; set; } = null!;

    public AudioClip _boxCompletedSFX { get; set; } = null!;

    public void ShowPreview(BoardLine? line)
    {
        Preview.Active = line is not null;
        if (line is not null) Put(Preview, line);
    }

    /// <summary>A line draws itself and fades, so that everybody sees what to do.</summary>
    public void Invite(BoardLine line)
    {
        ShowPreview(line);
        var picture = Preview.Get<SpriteRenderer>()!;
        TarselTween.ScalaX(Preview, 1, InvitationTime / 2).SetFrom(new Vector3(0, 1, 1));
        TarselTween.Alpha(picture, 0, InvitationTime / 2).SetDelay(InvitationTime).SetOnComplete(() =>
        {
            ShowPreview(null);
            picture.Color = Color.White;
        });
    }

    /// <summary>Only the newest line has its player's colour.</summary>
    public void ShowLine(BoardLine line, Player player)
    {
        ShowPreview(null);
        if (newest is not null) newest.Color = _lineStaticColor;
        var item = Line.Instantiate(Vector3.Zero, Owner);
        Put(item, line);
        newest = lines[line] = item.Get<SpriteRenderer>()!;
        newest.Color = player.Side.Colors.Light;
        TarselTween.ScalaX(item, 1, DrawingTime).SetFrom(new Vector3(0, 1, 1));
        _lineCompletedSFX.Play(pitch: player == Player.RED ? 1 : 1.15f, randomPitch: 0.04f);

        var chalk = Chalks[player.Side];
        var half = (line.IsUpright ? Vector3.UnitY : Vector3.UnitX) * 0.6f;
        chalk.Active = true;
        chalk.Transform.Position = item.Transform.Position - half;
        TarselTween.Muovi(chalk, item.Transform.Position + half, DrawingTime).SetCancellaTweenSimili();
        TarselTween.DelayedCall(chalk, () => chalk.Active = false, 2 * DrawingTime).SetCancellaTweenSimili();
    }

    /// <summary>A doodle moves in and waves.</summary>
    public void ShowBox(BoardBox box, Player player)
    {
        Doors[box].Active = false;
        var place = PlaceOf(box.Place);
        var doodle = Doodles[player.Side].Instantiate(place, Owner);
        TarselTween.Scala(doodle, 1, 0.3f).SetFrom(0.3f).SetCurvaAnimazione(TipoCurvaAnimazione.BackOut);
        doodle.GetInChildren<Figure>()!.Eyes.Show(Mood.Hooray, 0.8f);
        Effects.Dust(place, Color.White.WithAlpha(0.6f), order: 4);

        chain = Clock.Now < lastBox + SameChain ? chain + 1 : 0;
        lastBox = Clock.Now;
        _boxCompletedSFX.Play(pitch: 1 + PitchStep * chain);
    }

    private void Put(SceneObject item, BoardLine line)
    {
        item.Transform.Position = PlaceOf(line.Place);
        item.Transform.Angle = line.IsUpright ? 90 : 0;
    }
}
