namespace Corvane.Lumira.BlockPuzzle;

/// <content>The pieces that wait in the tray.</content>
public sealed partial class BlockPuzzleController
{
    private readonly List<Piece> alivePieces = [];

    /// <summary>What each piece may take of the tray.</summary>
    public Vector2 PieceRoom
    {
        get;
        set
        {
            field = value;
            foreach (var piece in alivePieces) piece.FitTray();
        }
    }

    /// <summary>Replaces one piece of the tray. It is a hard one less often than among three new ones.</summary>
    public void CreatePiece(Transform place) => AddPiece(place, difficulty.X + difficulty.Y);

    private void CreatePieces()
    {
        foreach (var anchor in anchors) AddPiece(anchor, difficulty.Y);
    }

    /// <param name="mediumShare">The share of draws that give an easy or medium shape.</param>
    private void AddPiece(Transform place, float mediumShare)
    {
        var draw = Randomness.Value;
        var category = draw <= difficulty.X ? Difficulty.Easy : draw <= mediumShare ? Difficulty.Medium : Difficulty.Hard;
        var shapes = pieces.Where(piece => piece.difficulty == category).ToList();
        var piece = piecePrefab.Instantiate(Owner).Get<Piece>()!;
        alivePieces.Add(piece);
        piece.Setup(place, TarselFramework.RandomElemento(shapes)!.shape, scale);
    }

    private void UpdatePiecesAvailability(bool needsToWaitPieceSpawn)
    {
        foreach (var piece in alivePieces) piece.UpdateAvailability();
        Run(TryGameOverRoutine(needsToWaitPieceSpawn ? 2 * spawnDuration : 0));
    }
}
