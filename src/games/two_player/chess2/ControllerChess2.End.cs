using System.Collections;
using Corvane.Shared.NPlayers;

namespace Corvane.Lumira.Chess2;

/// <content>The last position, which can be looked at before the match closes.</content>
public sealed partial class ControllerChess2
{
    private const float PopupDelay = 1;
    private const float CrownTime = 0.9f;

    private static readonly Vector3 CrownHeight = new(0, 0.45f, 0);

    /// <summary>The word leaves the lost king alone.</summary>
    private static readonly Vector3 UpperWord = new(Size / 2f, 6.2f, 0);
    private static readonly Vector3 LowerWord = new(Size / 2f, 1.8f, 0);

    private static readonly StringaTradotta Checkmate = new("Checkmate!");
    private static readonly StringaTradotta NoMoveLeft = new("No move left!");
    private static readonly StringaTradotta Tie = new("Nobody wins!");

    /// <summary>A button below the board.</summary>
    public SceneObject gameOverPopup { get; set; } = null!;

    /// <summary>The lost king's, on its way to the winner.</summary>
    public SceneObject Crown { get; set; } = null!;

    /// <summary>Everybody has seen how the match ended.</summary>
    public void GameOverHomePressed() => gameOverPopup.Active = false;

    /// <param name="winner">None for a tie.</param>
    private void End(Player? winner)
    {
        EndMatch(winner?.Side, LookAtBoard());
        if (winner is { } side) Camera.Main!.ShowTurn(side, 0.3f);
        var word = winner is null ? Tie : isInCheck ? Checkmate : NoMoveLeft;
        var king = GetKing(player);
        Effects.Announce(king.square!.coordinate.Y < Size / 2 ? UpperWord : LowerWord, word, Palette.Tangerine, size: 1.35f);
        foreach (var piece in Pieces) piece.HearResult(winner);
        if (winner is not null) HandOverCrown(king);
    }

    private IEnumerator LookAtBoard()
    {
        yield return Wait.Seconds(PopupDelay);
        gameOverPopup.Appari();
        yield return Wait.While(() => gameOverPopup.Active);
        CalmDown();
    }

    /// <summary>The lost king gives his crown to whoever moved last.</summary>
    private void HandOverCrown(Chess2Piece king)
    {
        king.LoseCrown();
        var heir = lastMoved!.Transform.Position;
        Crown.Transform.Position = king.Transform.Position + CrownHeight;
        Crown.Active = true;
        TarselTween.Scala(Crown, 1, CrownTime).SetFrom(0.8f);
        var flight = TarselTween.Muovi(Crown, heir + CrownHeight + 0.35f * Vector3.UnitY, CrownTime);
        flight.SetCurvaAnimazione(TipoCurvaAnimazione.Smooth).SetOnComplete(() =>
        {
            Effects.Confetti(heir, 1.4f);
            Effects.Sparkles(Crown.Transform.Position, Palette.Sun.Light);
            suonoPromosso.Play();
        });
    }
}
