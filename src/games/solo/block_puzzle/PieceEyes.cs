namespace Corvane.Lumira.BlockPuzzle;

/// <summary>A piece's eyes: they follow what is carried, blink, and nap while there is no room for the piece.</summary>
public sealed class PieceEyes : Component
{
    private const float BlinkDuration = 0.12f;
    private const float LookSpeed = 12;

    private float untilBlink;

    public Piece piece { get; set; } = null!;
    public SceneObject open { get; set; } = null!;
    public SceneObject closed { get; set; } = null!;
    public Transform pupils { get; set; } = null!;

    /// <summary>How far the pupils move from the middle.</summary>
    public float reach { get; set; }

    private Vector3 SeenPoint
    {
        get
        {
            var controller = BlockPuzzleController.instance;
            var carried = controller.carriedPiece;
            return (carried is null || carried == piece ? controller.gridParent : carried.Transform).Position;
        }
    }

    public void Sit(PieceTile tile) => Transform.SetParent(tile.Transform, keepWorldPose: false);

    /// <summary>Stays behind on the board where the piece was laid, and goes to sleep.</summary>
    public void Leave(Slot slot)
    {
        Enabled = false;
        (open.Active, closed.Active) = (false, true);
        Transform.SetParent(slot.block.Transform, keepWorldPose: false);
        TarselTween.Scala(Owner, 0, 0.3f).SetCurvaAnimazione(TipoCurvaAnimazione.Esponenziale).SetOnComplete(Owner.Destroy);
    }

    protected override void OnEnabled() => untilBlink = TarselFramework.Random(0.5f, 4f);

    protected override void OnFrame()
    {
        untilBlink -= Clock.Delta;
        if (untilBlink < -BlinkDuration) untilBlink = TarselFramework.Random(3f, 5f);
        open.Active = piece.isAvailable && untilBlink > 0;
        closed.Active = !open.Active;

        var look = Vector3.Normalize(SeenPoint - Transform.Position) * reach;
        pupils.LocalPosition = Vector3.Lerp(pupils.LocalPosition, look, 1 - MathF.Exp(-LookSpeed * Clock.Delta));
    }
}
