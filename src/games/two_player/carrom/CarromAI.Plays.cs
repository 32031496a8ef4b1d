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

    public void UpdatePlaysAvailable()
    {
        var plays =
            from puck in PucksOnBoard
            let isBelow = puck.Place.Y < _blueStriker.Position.Y
            from pocket in _pockets
            where pocket.IsBottomPocket == isBelow
            let play = new CarromPlayDataForAI(pocket, puck)
            where SeesFirst(pocket.Position, puck.Place, _puckCircleRadius, puck)
            orderby play.PuckDistanceToPocket
            select play;
        var byPriority = plays.ToLookup(IsInLineWithBar);
        _playsWithFirstPriority = [.. byPriority[true]];
        _playsWithSecondPriority = [.. byPriority[false]];
    }

    public CarromPlayDataForAI SelectPlayToExecute()
    {
        var plays = _playsWithFirstPriority.Count > 0 ? _playsWithFirstPriority : _playsWithSecondPriority;
        foreach (var play in plays) CalculateAngles(play);
        var best = FindBestPlayToExecute(plays);
        return NeedToPrioritizeQueen() ? CreateQueenPlay() : best ?? CreatePlay(TarselFramework.RandomElemento(_pucks)!);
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

    /// <summary>The first play with a free way and a good angle, else the first with a free way.</summary>
    private CarromPlayDataForAI? FindBestPlayToExecute(List<CarromPlayDataForAI> plays) =>
        plays.Find(FindGoodPosition)
        ?? plays.Find(static play => play.StrikerHasFreePathToPuck)
        ?? plays.FirstOrDefault();

    /// <summary>Chooses a place from which nothing lies before the puck. True when its angle is a good one.</summary>
    private bool FindGoodPosition(CarromPlayDataForAI play)
    {
        (play.BarPositionSelected, play.AngleForBarPositionSelected) = play.AnglesBasedOnBarPositions.FirstOrDefault();
        foreach (var (position, angle) in play.AnglesBasedOnBarPositions)
        {
            var place = position.ToVector2();
            if (!SeesFirst(place, FindAim(play, place, angle), _strikerCircleRadius, play.puck)) continue;
            play.StrikerHasFreePathToPuck = true;
            (play.BarPositionSelected, play.AngleForBarPositionSelected) = (position, angle);
            if (MathF.Abs(angle) <= _angleThresholdToSelectAnotherPlay) return true;
        }

        return false;
    }

    /// <summary>The last puck must wait for the queen.</summary>
    private bool NeedToPrioritizeQueen() =>
        PucksOnBoard.Count(static puck => puck.Type == PuckType.BLUE_PUCK) == 1
        && PucksOnBoard.Any(static puck => puck.Type == PuckType.QUEEN_PUCK);

    private CarromPlayDataForAI CreateQueenPlay() =>
        _playsWithFirstPriority.Find(static play => play.puck.Type == PuckType.QUEEN_PUCK)
        ?? CreatePlay(_pucks.Find(static puck => puck.Type == PuckType.QUEEN_PUCK)!);

    private CarromPlayDataForAI CreatePlay(CarromPuck puck) =>
        new(_pockets.MinBy(pocket => Vector2.Distance(pocket.Position, puck.Place))!, puck);

    /// <summary>Degrees from the striker's way to the puck's; above 0 counter-clockwise.</summary>
    private static float GetCutAngle(Vector2 striker, Vector2 puck)
    {
        var angle = float.RadiansToDegrees(MathF.Acos(Math.Clamp(Vector2.Dot(striker, puck), -1, 1)));
        return Vector2.Cross(striker, puck) >= 0 ? angle : -angle;
    }

    private bool SeesFirst(Vector2 from, Vector2 to, float radius, CarromPuck puck) =>
        Physics2D.CircleCast(from, radius, to - from, mask: _puckContacts, triggers: false) is { } hit
        && hit.Object == puck.Owner;

    private bool IsInLineWithBar(CarromPlayDataForAI play) =>
        Physics2D.Raycast(play.PocketPosition, play.PuckPosition - play.PocketPosition, mask: _strikerBarContacts) is { } hit
        && hit.Object.Get<CarromStrikerBar>() is { giocatore: Giocatore.BLU }
        && play.PuckDistanceToPocket < hit.Distance;
}
