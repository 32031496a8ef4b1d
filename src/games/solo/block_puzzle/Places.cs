namespace Corvane.Lumira.BlockPuzzle;

/// <summary>Where records and tray lie: above and below the board, and in a wide window beside it, so that the board fills the height.</summary>
internal sealed class Places(BlockPuzzleController game)
{
    private const float PixelsPerUnit = BlockPuzzleTemplate.PixelsPerUnit;
    private const float Step = 226 / PixelsPerUnit;
    private const float StepWhenWide = 186 / PixelsPerUnit;

    // In pixels from the playfield's middle.
    private static readonly Vector2 Records = new(0, 548);
    private static readonly Vector2 RecordsWhenWide = new(570, 410);
    private static readonly Rect WideView = new(-364, -262, 1156, 744);

    /// <summary>Less than the view, so that the glove of the keys stays in it.</summary>
    private static readonly Rect WideReach = new(WideView.X, WideView.Y, WideView.Width - 90, WideView.Height);

    private static readonly Vector2 BesideBoard = new Vector2(RecordsWhenWide.X, -57) / PixelsPerUnit;

    private readonly Sprite tray = Sprite.Load("block_puzzle/tray", PixelsPerUnit);
    private readonly Sprite uprightTray = Sprite.Load("block_puzzle/tray-upright", PixelsPerUnit);

    public void Arrange(bool isWide)
    {
        var (view, board) = (game.myCamera.View, game.gridParent.Position2D);
        var belowBoard = new Vector2(0, float.Lerp(view.Y, game.frameBottom.Position.Y, game.pieceHeightRate));
        foreach (var (i, anchor) in game.anchors.Index())
        {
            anchor.Position2D = isWide ? board + BesideBoard + new Vector2(0, (1 - i) * StepWhenWide) : belowBoard + new Vector2((i - 1) * Step, 0);
        }

        game.tray.Sprite = isWide ? uprightTray : tray;
        game.PieceRoom = (isWide ? new Vector2(360, 150) : new Vector2(216, 300)) / PixelsPerUnit;
        ((RectTransform)ScoreController.instance.Transform).AnchoredPosition = isWide ? RecordsWhenWide : Records;
        game.myCamera.Needs(isWide ? WideView / PixelsPerUnit : null);
        game.Get<PointerKeys>()!.Area = isWide
            ? Rect.Around(WideReach.Center + Screen.Size / 2, WideReach.Size)
            : new Rect(0, 0, Screen.Width, Screen.Height);
    }
}
