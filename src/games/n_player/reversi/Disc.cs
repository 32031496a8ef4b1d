namespace Corvane.NPlayers.Reversi;

/// <summary>A pebble with two faces, one for each side that it may be on.</summary>
public sealed class Disc : Component
{
    private const float HalfFlip = 0.1f;
    private const float FlipHeight = 0.25f;

    private Figure? up;

    public PerSide<Figure> Faces { get; set; } = null!;

    public Figure Face => up!;

    public void Spawn(Side side)
    {
        Show(side);
        TarselTween.Scala(Owner, 1, 0.2f).SetFrom(0.3f).SetCurvaAnimazione(TipoCurvaAnimazione.BackOut);
    }

    public void Flip(Side side)
    {
        TarselTween.Salta(up!.Owner, new Vector3(0, FlipHeight, 0), 2 * HalfFlip).SetLocalCoordinate();
        TarselTween.ScalaX(Owner, 0, HalfFlip).SetOnComplete(() =>
        {
            Show(side);
            TarselTween.ScalaX(Owner, 1, HalfFlip).SetOnComplete(up.Squash);
        });
    }

    public void Watch(Transform newcomer)
    {
        foreach (var face in Faces) face.Eyes.Target = newcomer;
    }

    private void Show(Side side)
    {
        foreach (var face in Faces) face.Owner.Active = face == Faces[side];
        up = Faces[side];
        up.Transform.LocalPosition = Vector3.Zero;
        up.Eyes.Mood = Mood.Awake;
    }
}
