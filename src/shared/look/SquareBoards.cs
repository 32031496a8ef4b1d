/// <summary>What games on a board of squares have in common. Squares are a unit wide, from the world's origin on.</summary>
public static class SquareBoards
{
    /// <summary>The board, which can be tapped anywhere.</summary>
    /// <param name="size">Squares in a row.</param>
    public static SceneObject AddSquareBoard(this SceneObject root, string picture, int size, Action<Tocco> onTap)
    {
        var board = root.AddPoint(size / 2f, size / 2f).Owner;
        board.AddPicture(picture, order: 0);
        board.Add<BoxCollider2D>(box => box.Size = new Vector2(size));
        board.Add<Touchable>(area =>
        {
            // A slow or shaky click is still one.
            area.tapTimeThreshold = 1;
            area.dragDistanceThreshold = 0.04f;
            area.eventiTocco.onTap += onTap;
        });
        return board;
    }

    /// <summary>The square below a finger, counted from the board's lower left corner.</summary>
    public static Vector2Int GetSquare(this Tocco touch) =>
        new((int)MathF.Floor(touch.posizioneWorld.X), (int)MathF.Floor(touch.posizioneWorld.Y));

    /// <summary>Shows where a move began, once it appears.</summary>
    public static SceneObject AddStartMark(this SceneObject root)
    {
        var mark = new SceneObject("Start", root);
        mark.AddPicture("squares/start", order: 5);
        mark.Add<Transizione>();
        mark.Active = false;
        return mark;
    }

    /// <summary>Marks for the squares that a piece can go to.</summary>
    /// <param name="tag">The stage's people look for the tag "Place to go".</param>
    public static PoolSystem AddSquareMarks(this SceneObject root, string picture = "squares/goal", string tag = "Place to go") =>
        new SceneObject("Marks", root).Add<PoolSystem>(pool =>
        {
            pool.template = new Template("Mark", mark =>
            {
                mark.Tag = tag;
                mark.AddPicture(picture, order: 6);
                mark.Add<Transizione>(transition => transition.appearsOnEnable = true);
            });
            pool.numeroOggetti = 28;
            pool.canExpand = true;
        });

    /// <summary>Rings that spread from a piece in danger for as long as they play.</summary>
    public static Particles AddAlarm(this SceneObject root) => new SceneObject("Alarm", root).Add<Particles>(rings =>
    {
        rings.PlaysOnEnable = false;
        rings.Looping = true;
        rings.Rate = 2;
        rings.Shape = ParticleShape.Sprite;
        rings.Sprite = Sprite.Load("squares/alarm");
        rings.Speed = (0, 0);
        rings.Lifetime = (0.9f, 0.9f);
        rings.Size = (2, 2);
        rings.SizeOverLife = Curve.Smooth((0, 0.4f), (1, 1));
        rings.AlphaOverLife = Curve.Smooth((0, 1), (0.5f, 0.8f), (1, 0));
        rings.SortingOrder = 40;
    });
}
