using System.Collections;
using Corvane.Shared.NPlayers;

namespace Corvane.Lumira.Carrom;

/// <summary>What counts after a shot.</summary>
public sealed partial class CarromController
{
    private const float TimeBeforeReturn = 0.15f;
    private const float TimeBetweenReturns = 0.1f;
    private const float TimeBeforeQueenReturns = 0.1f;
    private const int LastPuckPenalty = 2;
    private const float Party = 3.5f;

    private static readonly StringaTradotta QueenHasCompany = new("All\nhail!");

    private bool _redPocketedStriker;
    private bool _bluePocketedStriker;
    private bool _redPocketedPuck;
    private bool _bluePocketedPuck;
    private bool _redPocketedQueen;
    private bool _bluePocketedQueen;
    private bool _queenIsCovered;
    private bool _queenValidationStarted;

    /// <summary>Settles whether the queen, potted with the last shot, has found her company.</summary>
    private void ValidateQueenCoverForPlayer(Player player)
    {
        if (!_queenValidationStarted || _queenIsCovered) return;
        if (HasPocketedPuck(player) && !HasPocketedPuck(PlayerMethods.Invert(player)) && !HasPocketedStriker(player)) CoverQueen(player);
        else ResetQueenToBoard();
        _redPocketedQueen = _bluePocketedQueen = _queenValidationStarted = false;
    }

    /// <summary>True when the same player shoots again.</summary>
    private bool ValidateTurnForPlayer(Player player)
    {
        var own = PocketedBy(player);
        var hasPocketedQueen = (player == Player.RED ? _redPocketedQueen : _bluePocketedQueen) && !_queenIsCovered;
        if (HasPocketedStriker(player))
        {
            var returned = 1 + _pucksPocketedThisTurn.Count(puck => puck.Type == ColorOf(player));
            DecreasePlayerScore(player, returned);
            if (hasPocketedQueen) ResetQueenToBoard();
            Run(ResetPuckToBoardRoutine(own, returned));
            _carromWarning.ActivateFoulStrikerWarning();
            return false;
        }

        if (hasPocketedQueen)
        {
            if (HasPocketedPuck(player))
            {
                CoverQueen(player);
            }
            else if (own.Count == 0)
            {
                ResetQueenToBoard();
                _carromWarning.ActivateQueenBeforeFirstPuckWarning();
                return false;
            }
            else
            {
                _queenValidationStarted = true;
                IndicatorOf(player).QueenPocketed();
                return true;
            }
        }

        if (!HasPocketedPuck(player)) return false;
        if (_numberOfPucksOnBoard[ColorOf(player)] > 0 || _queenIsCovered) return true;
        _carromWarning.ActivateLastPuckBeforeQueenWarning();
        DecreasePlayerScore(player, LastPuckPenalty);
        Run(ResetPuckToBoardRoutine(own, LastPuckPenalty));
        return false;
    }

    /// <summary>Whoever has no puck left on the board wins; when that is both, the one who did not shoot.</summary>
    private bool CompletedMatch()
    {
        var isRedCleared = _numberOfPucksOnBoard[PuckType.RED_PUCK] == 0;
        var isBlueCleared = _numberOfPucksOnBoard[PuckType.BLUE_PUCK] == 0;
        if (!isRedCleared && !isBlueCleared) return false;
        var winner = isRedCleared == isBlueCleared ? PlayerMethods.Invert(CurrentPlayer) : isRedCleared ? Player.RED : Player.BLUE;
        Celebrate(winner);
        EndMatch(winner.Side, _victoryScreenDelay);
        return true;
    }

    /// <summary>The winner's bees come out of the pots and dance around the queen.</summary>
    private void Celebrate(Player winner)
    {
        foreach (var puck in _carromPucks)
        {
            if (puck.Type == ColorOf(PlayerMethods.Invert(winner)))
            {
                puck.Figure.Grieve();
                continue;
            }

            if (puck.IsPocketed) puck.ResetPuck(Randomness.InsideCircle(Party).ToVector3(), TimeBeforeReturn);
            puck.Figure.Rejoice();
        }
    }

    private void OnPuckPocketed(CarromPuck puck)
    {
        _pucksPocketedThisTurn.Add(puck);
        switch (puck.Type)
        {
            case PuckType.RED_PUCK:
                _redPocketedPuck = true;
                CountPuck(puck, Player.RED);
                break;
            case PuckType.BLUE_PUCK:
                _bluePocketedPuck = true;
                CountPuck(puck, Player.BLUE);
                break;
            default:
                _redPocketedQueen = isRedTurn;
                _bluePocketedQueen = isBlueTurn;
                break;
        }
    }

    /// <summary>A puck counts for the player of its colour, whoever shot.</summary>
    private void CountPuck(CarromPuck puck, Player owner)
    {
        PocketedBy(owner).Add(puck);
        _numberOfPucksOnBoard[puck.Type]--;
        AddPoints(owner.Side);
        Effects.FloatingText(puck.Transform.Position, "+1", owner.Side.Colors, WordSize);
    }

    private void OnStrikerPocketed(CarromStriker striker)
    {
        _redPocketedStriker = isRedTurn;
        _bluePocketedStriker = isBlueTurn;
    }

    /// <summary>Gives pucks back to the board, the last potted ones first.</summary>
    private IEnumerator ResetPuckToBoardRoutine(List<CarromPuck> pucks, int count)
    {
        foreach (var puck in pucks.AsEnumerable().Reverse().Take(count).ToList())
        {
            puck.ResetPuck(Randomness.InsideCircle(_puckResetCenterRadius).ToVector3(), TimeBeforeReturn);
            pucks.Remove(puck);
            _numberOfPucksOnBoard[puck.Type]++;
            yield return Wait.Seconds(TimeBetweenReturns);
        }
    }

    private void ResetQueenToBoard()
    {
        _redPocketedQueen = _bluePocketedQueen = _queenValidationStarted = false;
        _redQueenIndicator.QueenNotCovered();
        _blueQueenIndicator.QueenNotCovered();
        queenPuck.ResetPuck(Vector3.Zero, TimeBeforeQueenReturns);
    }

    private void CoverQueen(Player player)
    {
        _queenIsCovered = true;
        _queenValidationStarted = false;
        IndicatorOf(player).QueenCovered();
        Effects.Announce(Beside(PlayerMethods.Invert(player)), QueenHasCompany, Palette.Grape, WordSize);
    }

    private static PuckType ColorOf(Player player) => player == Player.RED ? PuckType.RED_PUCK : PuckType.BLUE_PUCK;

    private List<CarromPuck> PocketedBy(Player player) => player == Player.RED ? _redPucksPocketed : _bluePucksPocketed;

    private CarromQueenIndicator IndicatorOf(Player player) => player == Player.RED ? _redQueenIndicator : _blueQueenIndicator;

    private bool HasPocketedPuck(Player player) => player == Player.RED ? _redPocketedPuck : _bluePocketedPuck;

    private bool HasPocketedStriker(Player player) => player == Player.RED ? _redPocketedStriker : _bluePocketedStriker;
}
