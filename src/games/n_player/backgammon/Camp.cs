namespace Corvane.NPlayers.Backgammon;

/// <summary>Builds the camp: two rows of tents, the camel between their halves, and a pond for each side.</summary>
internal sealed class Camp
{
    public const int Campers = 15;

    private const string Folder = "backgammon";
    private const int TentsInRow = 12;

    // Across the board, and along it.
    private const float RopePlace = 2.4f;
    private const float TentLength = 2.06f;
    private const float TentDistance = 0.62f;
    private const float FirstTent = -4.62f;
    private const float CamelPlace = -0.6f;
    private const float CamelWidth = 1.26f;
    private const float PondPlace = 4.34f;

    private const int LandOrder = 0;
    private const int ShineOrder = 4;
    private const int CamelOrder = 8;
    private const int GhostOrder = 50;
    private const int RopeOrder = 12;

    private readonly SceneObject root;

    public Camp(SceneObject root)
    {
        this.root = root;
        AddRopes();
        Board = root.Add<BackgammonBoard>(board =>
        {
            board.Pilons = [.. Enumerable.Range(0, 2 * TentsInRow).Select(AddTent)];
            board.Camel = AddCamel();
            board.Ghost = AddGhost();
            board.Ponds = new(AddPond);
        });
        foreach (var side in Enum.GetValues<Side>())
        {
            var pond = Board.Ponds[side];
            for (var i = 0; i < Campers; i++) pond.Receive(AddCamper(side));
            pond.Arrange();
        }
    }

    public BackgammonBoard Board { get; }

    /// <summary>The middle of the half where a side rolls.</summary>
    public static Vector3 HalfMiddle(Side side) =>
        new(0, AlongOf(side == Side.Red ? 0 : TentsInRow / 2) + (TentsInRow / 2 - 1) / 2f * TentDistance, 0);

    /// <summary>Where a tent stands in its row, from red's end on.</summary>
    private static float AlongOf(int column) => FirstTent + column * TentDistance + (column < TentsInRow / 2 ? 0 : CamelWidth);

    private void AddRopes()
    {
        foreach (var side in Enum.GetValues<Side>())
        {
            foreach (var half in Enum.GetValues<Side>())
            {
                root.AddItem(side.Forward * RopePlace, HalfMiddle(half).Y).AddThickPicture($"{Folder}/rope", RopeOrder, 0.04f);
            }
        }
    }

    /// <summary>Red walks from the ponds along blue's row, and back along its own.</summary>
    private BackgammonPilon AddTent(int index)
    {
        var isBlueRow = index < TentsInRow;
        var column = isBlueRow ? TentsInRow - 1 - index : index - TentsInRow;
        var inwards = isBlueRow ? 1 : -1;
        var item = root.AddItem(-inwards * (RopePlace - TentLength / 2), AlongOf(column));
        return item.Add<BackgammonPilon>(pilon =>
        {
            pilon.Inwards = inwards;
            if (column == 0) pilon.Crossing = isBlueRow ? Side.Red : Side.Blue;
            pilon.Reach = new Vector2(TentLength / 2, TentDistance / 2);
            AddLayer("tent-shape", LandOrder, Palette.Shadow).Hang = 0.06f;
            AddLayer(column % 2 == 0 ? "tent-mint" : "tent-peach", LandOrder + 1, Color.White);
            pilon.Trace = AddLayer("tent-shape", ShineOrder, Color.White);
            pilon.Shine = AddLayer("tent-shape", ShineOrder + 1, Color.White).Owner;
            pilon.Trace.Owner.Active = pilon.Shine.Active = false;
        });

        SpriteRenderer AddLayer(string picture, int order, Color color)
        {
            var layer = item.AddItem(0, 0);
            layer.Transform.LocalAngle = isBlueRow ? 0 : 180;
            var drawn = layer.AddPicture($"{Folder}/{picture}", order);
            drawn.Color = color;
            return drawn;
        }
    }

    private Ghost AddGhost()
    {
        var ghost = root.AddItem(0, 0);
        ghost.Add<StaysUpright>();
        return ghost.Add<Ghost>(spirit => spirit.Look = ghost.AddItem(0, 0).AddPicture($"{Folder}/ghost", GhostOrder));
    }

    private BackgammonBoardCenter AddCamel()
    {
        var item = root.AddItem(0, CamelPlace);
        item.AddPicture($"{Folder}/camel", CamelOrder);
        item.AddPicture($"{Folder}/camel-lip", CamelOrder - 1).Hang = 0.06f;
        var shadow = item.AddPicture($"{Folder}/camel-lip", CamelOrder - 2);
        (shadow.Color, shadow.Hang) = (Palette.Shadow, 0.14f);
        var head = root.AddItem(1.9f, CamelPlace);
        head.Add<StaysUpright>();
        return item.Add<BackgammonBoardCenter>(camel =>
        {
            camel.Reach = new Vector2(1.3f, CamelWidth / 2);
            camel.Head = head.AddFigure($"{Folder}/camel-head", CamelOrder + 2, face: new Vector2(0, 0.09f), faceSize: 0.46f);
            camel.Groan = Animals.Camel();
        });
    }

    private BackgammonBoardSlot AddPond(Side side)
    {
        var item = root.AddItem(side.Forward * 1.44f, PondPlace);
        item.AddThickPicture($"{Folder}/pond-{side.Name}", LandOrder + 2, 0.05f);
        return item.Add<BackgammonBoardSlot>(pond =>
        {
            pond.Reach = new Vector2(1.3f, 0.65f);
            pond.Shine = item.AddItem(0, 0);
            pond.Shine.AddPicture($"{Folder}/pond-shape", ShineOrder);
            pond.Shine.Active = false;
        });
    }

    private BackgammonPiece AddCamper(Side side)
    {
        var item = root.AddItem(0, 0);
        item.Add<StaysUpright>();
        return item.Add<BackgammonPiece>(piece =>
        {
            piece.Side = side;
            piece.Figure = item.AddFigure($"{Folder}/camper", 30, side, face: new Vector2(0, 0.07f), faceSize: 0.46f);
            piece.Glow = piece.Figure.Owner.AddItem(0, 0);
            piece.Glow.AddPicture($"{Folder}/glow-{side.Name}", -1);
            piece.Arrow = piece.Glow.AddPoint(0, 0);
            piece.Arrow.Owner.AddPicture($"{Folder}/arrow", -1);
            piece.Glow.Active = false;
            piece.Mark = piece.Figure.Owner.AddItem(0, 0);
            piece.Mark.Transform.LocalScale = new Vector3(1.16f);
            piece.Mark.AddPicture($"{Folder}/glow-{side.Name}", -2).Color = Palette.Ink;
            piece.Mark.Active = false;
            piece.Cap = piece.Figure.Owner.AddItem(0, 0);
            piece.Cap.AddPicture($"{Folder}/cap-{side.Name}", 1);
            piece.Hold = item.AddItem(0.12f, -0.12f);
            piece.Hopper = item.Add<Hopper>(hopper => hopper.Look = piece.Figure.Owner);
            piece.LandingSound = Things.Pillow();
            piece.StorySound = Animals.Owl().With(Voices.Giggle(side.Head), 0.8f);
        });
    }
}
