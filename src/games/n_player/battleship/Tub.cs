namespace Corvane.NPlayers.Battleship;

/// <summary>One side's bath: a board under foam, with the toys in it.</summary>
public sealed class Tub : Component
{
    private const float SinkingStep = 0.1f;
    private const float WaveStep = 0.03f;
    private const float Dimness = 0.4f;
    private const float DimmingTime = 0.25f;

    private readonly Dictionary<BattleshipCell, SpriteRenderer> tiles = [];
    private readonly Dictionary<BattleshipCell, SceneObject> victims = [];

    public BattleshipBoard Board { get; set; } = null!;

    public float CellSize { get; set; }

    /// <summary>One for each cell.</summary>
    public Template Foam { get; set; } = null!;

    public SceneObject Crosshair { get; set; } = null!;

    /// <summary>Stays where nothing was hit.</summary>
    public Template Ripple { get; set; } = null!;

    /// <summary>Somebody whom a shot has found looks out of the foam.</summary>
    public Template Victim { get; set; } = null!;

    /// <summary>Lies over the bath while it isn't fired at.</summary>
    public SpriteRenderer Shade { get; set; } = null!;

    public BattleshipPlacementShip[] Toys { get; set; } = [];

    /// <summary>Beside the bath, once the battle has begun: the toys that are still hidden in it.</summary>
    public SceneObject Display { get; set; } = null!;

    public Figure[] Icons { get; set; } = [];

    public bool IsComplete => Board.PlacedShips.Count == Toys.Length;

    public bool IsDefeated => Board.PlacedShips.TrueForAll(ship => ship.IsDestroyed);

    /// <param name="cell">May lie between cells.</param>
    public Vector3 PlaceOf(Vector2 cell) => Transform.Position + ((cell - Middle) * CellSize).ToVector3();

    /// <summary>Counted in cells, from the middle of the lower left one.</summary>
    public Vector2 ToCells(Vector3 place) => (place - Transform.Position).ToVector2() / CellSize + Middle;

    public BattleshipCell? CellAt(Vector3 place) => Board[Round(ToCells(place))];

    public static Vector2Int Round(Vector2 cell) => new((int)MathF.Round(cell.X), (int)MathF.Round(cell.Y));

    /// <summary>The object that a finger finds a cell by.</summary>
    public SceneObject ObjectOf(BattleshipCell cell) => tiles[cell].Owner;

    /// <summary>Foam is darker where no toy can start. Below a toy that isn't laid yet, it is green where that one has room, and red elsewhere.</summary>
    public void ShowFreeCells()
    {
        foreach (var (cell, tile) in tiles) tile.Color = Board.ValidatePosition(cell.Position) ? Color.White : Palette.Floors.Ice.Pattern;
        foreach (var cell in Toys.Where(toy => !toy.IsPlaced).SelectMany(toy => toy.CellsBelow))
        {
            tiles[cell].Color = Board.ValidatePosition(cell.Position) ? Palette.Leaf.Light : Palette.Red.Light;
        }

        foreach (var toy in Toys) toy.EditElements.Show(toy);
    }

    /// <summary>All toys are hidden: nothing tells where.</summary>
    public void HideToys()
    {
        foreach (var tile in tiles.Values) tile.Color = Color.White;
        foreach (var toy in Toys) toy.Owner.Active = toy.EditElements.Owner.Active = false;
    }

    /// <summary>Puts a toy before all others, for the eye and for the finger.</summary>
    public void PutOnTop(BattleshipPlacementShip toy)
    {
        var above = Toys.Where(other => other.SortingOrder > toy.SortingOrder).ToList();
        toy.SortingOrder += above.Count;
        foreach (var other in above) other.SortingOrder--;
    }

    /// <summary>A wave runs through the foam that can be fired at.</summary>
    public void Invite()
    {
        foreach (var cell in Board.AllCells.Where(cell => !cell.HasBeenHit))
        {
            TarselTween.Punch(ObjectOf(cell), 1.12f).SetDelay((cell.Position.X + cell.Position.Y) * WaveStep);
            ObjectOf(cell).Tag = StageTags.PlaceToGo;
        }
    }

    /// <summary>The bath that is fired at is the bright one.</summary>
    public void Dim(bool isDim) => TarselTween.Alpha(Shade, isDim ? Dimness : 0, DimmingTime);

    /// <summary>A person has chosen that cell, until the shot arrives.</summary>
    public void Aim(BattleshipCell cell)
    {
        Crosshair.Transform.Position = PlaceOf(cell.Position);
        Crosshair.Appari();
    }

    public void ShowMiss(BattleshipCell cell)
    {
        Wipe(cell);
        Ripple.Instantiate(PlaceOf(cell.Position), Owner);
    }

    public void ShowHit(BattleshipCell cell, Transform shooter)
    {
        Wipe(cell);
        var victim = victims[cell] = Victim.Instantiate(PlaceOf(cell.Position), Owner);
        var eyes = victim.GetInChildren<Eyes>()!;
        eyes.Target = shooter;
        eyes.Show(Mood.Ouch);
        TarselTween.Punch(victim, 1.3f);
    }

    /// <summary>What is left of the foam above a toy goes, cell by cell, and the toy goes down the plug hole.</summary>
    public void Sink(BattleshipShip ship)
    {
        for (var i = 0; i < ship.Cells.Count; i++)
        {
            var victim = victims[ship.Cells[i]];
            TarselTween.DelayedCall(victim, victim.Destroy, (i + 1) * SinkingStep);
        }

        Run(Toys[ship.ID].Sink());
        var icon = Icons[ship.ID];
        icon.Eyes.Mood = Mood.Asleep;
        icon.Squash();
        TarselTween.Colore(icon.Body, Palette.Ink.WithAlpha(0.25f), 0.5f);
    }

    /// <summary>Toys that are not gone are seen through the foam, each with its own face only.</summary>
    public void Reveal(float opacity)
    {
        foreach (var (cell, victim) in victims)
        {
            if (cell.Ship is { IsDestroyed: false }) victim.Destroy();
        }

        foreach (var toy in Toys) toy.Reveal(opacity);
    }

    /// <summary>They come out of the foam.</summary>
    public void Uncover(float opacity)
    {
        Reveal(opacity);
        foreach (var cell in Board.PlacedShips.Where(ship => !ship.IsDestroyed).SelectMany(ship => ship.Cells)) Scatter(cell);
    }

    protected override void OnCreated()
    {
        foreach (var cell in Board.AllCells) tiles[cell] = Foam.Instantiate(PlaceOf(cell.Position), Owner).Get<SpriteRenderer>()!;
    }

    private Vector2 Middle => new Vector2(Board.Columns - 1, Board.Rows - 1) / 2;

    private void Wipe(BattleshipCell cell)
    {
        Crosshair.Scompari();
        ObjectOf(cell).Tag = "";
        TarselTween.Alpha(tiles[cell], 0, 0.25f);
        Scatter(cell);
    }

    /// <summary>Flakes of foam fly up.</summary>
    private void Scatter(BattleshipCell cell) => Effects.Dust(PlaceOf(cell.Position), Color.White, 0.8f, order: 30);
}
