namespace Corvane.Lumira.Carrom;

/// <summary>What the computer sees on the board.</summary>
public sealed partial class CarromAI
{
    private static readonly int[] BarPositions = [0, 1, 2, 3, 4, 5, 6, 7, -1, -2, -3, -4, -5, -6, -7];

    /// <summary>Pucks with a free way into a pocket, which the bar's line goes through.</summary>
    private List<CarromPlayDataForAI> _playsWithFirstPriority = [];

    /// <summary>The others with a free way into a pocket.</summary>
    private List<CarromPlayDataForAI> _playsWithSecondPriority = [];

    private IEnumerable<CarromPuck> PucksOnBoard => _pucks.Where(static puck => !puck.IsPocketed);

    /// <summary>The queen comes only after somebody else.</summary>
    public void UpdatePlaysAvailable()
    {
        var plays =
            from puck in PucksOnBoard
            where puck.Type != PuckType.QUEEN_PUCK || _pucks.Exists(static other => other.IsPocketed)
            let isBelow = puck.Transform.Position2D.Y < _blueStriker.Position.Y
            from pocket in _pockets
            where pocket.IsBottomPocket == isBelow
            let play = new CarromPlayDataForAI(pocket, puck)
            where SeesFirst(pocket.Position, puck.Transform.Position2D, _puckCircleRadius, puck)
            orderby play.PuckDistanceToPocket
            select play;
        var byPriority = plays.ToLookup(IsInLineWithBar);
        _playsWithFirstPriority = [.. byPriority[true]];
        _playsWithSecondPriority = [.. byPriority[false]];
    }

    public CarromPlayDataForAI SelectPlayToExecute()
    {
        List<CarromPlayDataForAI> plays = [.. _playsWithFirstPriority, .. _playsWithSecondPriority];
        return NeedToPrioritizeQueen() ? CreateQueenPlay(plays) : Choose(plays) ?? CreateRandomPlay();
    }

    private CarromPlayDataForAI? Choose(List<CarromPlayDataForAI> plays)
    {
        foreach (var play in plays) CalculateAngles(play);
        return FindBestPlayToExecute(plays);
    }

    private void CalculateAngles(CarromPlayDataForAI play)
    {
        var toPocket = CarromPhysics.Unit(play.PocketPosition - play.PuckPosition);
        play.AnglesBasedOnBarPositions.AddRange(
            from x in BarPositions
            let position = new Vector3(x, _blueStriker.Position.Y, 0)
            where _blueStrikerInput.IsValidPosition(position)
            let angle = GetCutAngle(CarromPhysics.Unit(play.PuckPosition - position.ToVector2()), toPocket)
            orderby MathF.Abs(angle)
            select (position, angle));
    }

    /// <summary>The first play with a free way and a good angle, else the straightest one.</summary>
    private CarromPlayDataForAI? FindBestPlayToExecute(List<CarromPlayDataForAI> plays) =>
        plays.Find(FindGoodPosition)
        ?? plays.Where(static play => play.StrikerHasFreePathToPuck).MinBy(static play => MathF.Abs(play.AngleForBarPositionSelected))
        ?? plays.FirstOrDefault();

    /// <summary>Chooses the place from which the puck is straightest ahead. True when it can be potted from there.</summary>
    private bool FindGoodPosition(CarromPlayDataForAI play)
    {
        var free = play.AnglesBasedOnBarPositions.FindIndex(place =>
        {
            var start = place.Position.ToVector2();
            return SeesFirst(start, FindMeeting(start, play.PuckPosition, place.Angle), _strikerCircleRadius, play.puck);
        });
        (play.BarPositionSelected, play.AngleForBarPositionSelected) = play.AnglesBasedOnBarPositions.ElementAtOrDefault(Math.Max(free, 0));
        play.StrikerHasFreePathToPuck = free >= 0;
        return play.StrikerHasFreePathToPuck && MathF.Abs(play.AngleForBarPositionSelected) <= _angleThresholdToSelectAnotherPlay;
    }

    /// <summary>The last puck must wait for the queen.</summary>
    private bool NeedToPrioritizeQueen() =>
        PucksOnBoard.Count(static puck => puck.Type == PuckType.BLUE_PUCK) == 1
        && PucksOnBoard.Any(static puck => puck.Type == PuckType.QUEEN_PUCK);

    private CarromPlayDataForAI CreateQueenPlay(List<CarromPlayDataForAI> plays) =>
        Choose(plays.FindAll(static play => play.puck.Type == PuckType.QUEEN_PUCK))
        ?? CreatePlay(_pucks.Find(static puck => puck.Type == PuckType.QUEEN_PUCK)!);

    private CarromPlayDataForAI CreateRandomPlay() => CreatePlay(TarselFramework.RandomElemento(PucksOnBoard.ToList())!);

    private CarromPlayDataForAI CreatePlay(CarromPuck puck) =>
        new(_pockets.MinBy(pocket => Vector2.Distance(pocket.Position, puck.Transform.Position2D))!, puck);

    /// <summary>Degrees from the striker's way to the puck's; above 0 counter-clockwise.</summary>
    private static float GetCutAngle(Vector2 striker, Vector2 puck)
    {
        var angle = MathF.Acos(Math.Clamp(Vector2.Dot(striker, puck), -1, 1)) * 180 / MathF.PI;
        return striker.X * puck.Y - striker.Y * puck.X >= 0 ? angle : -angle;
    }

    /// <summary>Where a striker has to touch a puck that is to leave its way by this angle.</summary>
    private Vector2 FindMeeting(Vector2 striker, Vector2 puck, float cut)
    {
        var push = cut + Math.Clamp(Drag * cut, -MostDrag, MostDrag);
        return puck - Rotations.Turn(CarromPhysics.Unit(puck - striker), push) * _strikerAngleOffsetRadius;
    }

    private bool SeesFirst(Vector2 from, Vector2 to, float radius, CarromPuck puck) =>
        Physics2D.CircleCast(from, radius, to - from, mask: _puckContacts, triggers: false) is { } hit
        && hit.Object == puck.Owner;

    private bool IsInLineWithBar(CarromPlayDataForAI play) =>
        Physics2D.Raycast(play.PocketPosition, play.PuckPosition - play.PocketPosition, mask: _strikerBarContacts) is { } hit
        && hit.Object.Get<CarromStrikerBar>() is { giocatore: Giocatore.BLU }
        && play.PuckDistanceToPocket < hit.Distance;
}
