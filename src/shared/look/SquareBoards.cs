/// <summary>What games on a board of eight by eight squares have in common. Squares are a unit wide, from the world's origin on.</summary>
public static class SquareBoards
{
    private const float Size = 8;

    /// <summary>Share of the screen that a finger moves to lift a piece: hardly any.</summary>
    private const float FirstStep = 0.004f;

    // The width of a word's letter and the height to which the word rises, both at size 1.
    private const float LetterWidth = 0.36f;
    private const float Rise = 1.5f;

    /// <summary>The board. To drag a piece is to tap its square and the one where it is let go.</summary>
    /// <param name="onTap">Is told the square, counted from the board's lower left corner.</param>
    public static SceneObject AddSquareBoard(this SceneObject root, string picture, Action<Vector2Int> onTap)
    {
        var board = root.AddPoint(Size / 2, Size / 2).Owner;
        board.AddPicture(picture, order: 0);
        board.Add<BoxCollider2D>(box => box.Size = new Vector2(Size));
        var area = board.AddTapArea(touch => onTap(SquareAt(touch.posizioneWorld)));
        area.dragDistanceThreshold = FirstStep;

        // A quick hand is elsewhere already when it is known to drag.
        area.eventiTocco.onBeginDrag += touch => onTap(SquareAt(touch.posizioneInizialeWorld));
        area.eventiTocco.onEndDrag += touch =>
        {
            var goal = SquareAt(touch.posizioneWorld);
            if (!touch.wasTakenAway && goal != SquareAt(touch.posizioneInizialeWorld)) onTap(goal);
        };
        return board;
    }

    /// <summary>A word that rises from a square. Near an edge it begins further inside, to be seen in full.</summary>
    public static void ShowWord(Vector3 square, string word, ColorRamp colors, float size = 1.6f)
    {
        var margin = MathF.Min(LetterWidth * word.Length * size / 2, Size / 2);
        var place = new Vector3(Math.Clamp(square.X, margin, Size - margin), MathF.Min(square.Y, Size - Rise * size), 0);
        Effects.FloatingText(place, word, colors, size);
    }

    /// <summary>Marks that let everybody follow the moves.</summary>
    public static MoveMarks AddMoveMarks(this SceneObject root) => new SceneObject("Moves", root).Add<MoveMarks>(marks =>
    {
        marks.From = AddMark(marks.Owner, "squares/trace", order: 4);
        marks.To = AddMark(marks.Owner, "squares/trace", order: 4);
        marks.Hand = AddMark(marks.Owner, "squares/hand", order: 5);
    });

    /// <summary>Marks for the squares that a piece can go to.</summary>
    /// <param name="tag">None for squares that are only marked.</param>
    public static PoolSystem AddSquareMarks(this SceneObject root, string picture = "squares/goal", string tag = StageTags.PlaceToGo) =>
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

    /// <param name="sound">Heard for as long as a king is in danger.</param>
    public static CheckAlarm AddCheckAlarm(this SceneObject root, AudioClip sound) => new SceneObject("Alarm", root).Add<CheckAlarm>(alarm =>
    {
        alarm.Rings = AddRings(alarm.Owner);
        alarm.Sound = alarm.Owner.AddLoop(sound, volume: 0);
    });

    private static Vector2Int SquareAt(Vector3 place) => new((int)MathF.Floor(place.X), (int)MathF.Floor(place.Y));

    private static Particles AddRings(SceneObject alarm) => alarm.Add<Particles>(rings =>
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

    private static SceneObject AddMark(SceneObject marks, string picture, int order)
    {
        var mark = new SceneObject("Mark", marks);
        mark.AddPicture(picture, order);
        mark.Add<Transizione>();
        mark.Active = false;
        return mark;
    }
}
