using System.Collections;
using Corvane.Shared.NPlayers;

namespace Corvane.NPlayers.Connect4;

/// <content>What the machine shows.</content>
public sealed partial class ControllerConnect4
{
    private const float PonderingStep = 0.28f;
    private const float PayoutPause = 0.1f;

    private Sequence? pondering;
    private int _lastHighlightedCol = -1;

    /// <summary>Height at which what falls next floats.</summary>
    public float _pieceStartPosition { get; set; }

    /// <summary>Of a fall.</summary>
    public float _pinSpeed { get; set; }

    public float _highlightTime { get; set; } = 0.5f;

    /// <summary>Between the last coin and the victory screen.</summary>
    public float _delayBeforeWinnerAnimation { get; set; } = 1;

    public Camera _gameCamera { get; set; } = null!;

    public Template _rPiece { get; set; } = null!;

    public Template _bPiece { get; set; } = null!;

    /// <summary>Where coins are, by column and row; the places above the columns first.</summary>
    public Func<int, int, Vector3> PlaceOf { get; set; } = null!;

    /// <summary>What falls next; red's look, then blue's.</summary>
    public Figure[] _floatingPiece { get; set; } = [];

    public SceneObject _winnerLine { get; set; } = null!;

    /// <summary>One behind each column.</summary>
    public SpriteRenderer[] _BoardBackgroudHighlights { get; set; } = [];

    /// <summary>Where the machine pays out.</summary>
    public Transform Hatch { get; set; } = null!;

    public AudioClip[] _pinHittingBottomSoundEffect { get; set; } = [];

    public AudioClip _highlightingColumnSoundEffect { get; set; } = null!;

    public AudioClip _winnerLineSoundEffect { get; set; } = null!;

    public AudioClip PayoutSound { get; set; } = null!;

    private Figure Floating => _floatingPiece[CurrentTurn - Player.RED];

    /// <summary>The next coin floats over that column; at -1 over the middle.</summary>
    public void Hover(int column)
    {
        if (column == _lastHighlightedCol) return;
        _lastHighlightedCol = column;
        for (var i = 0; i < Columns; i++)
        {
            TarselTween.Alpha(_BoardBackgroudHighlights[i], i == column ? 1 : 0, _highlightTime).SetCancellaTweenSimili();
        }

        if (column >= 0) _highlightingColumnSoundEffect.Play(volume: 0.5f, channel: 3);
        var x = PlaceOf(column < 0 ? Columns / 2 : column, -1).X;
        TarselTween.MuoviX(Floating.Owner, x, 0.08f).SetCancellaTweenSimili();
    }

    private void ShowTurn()
    {
        foreach (var piece in _floatingPiece) piece.Owner.Active = piece == Floating;
        Floating.Transform.Position = PlaceOf(Columns / 2, -1);
        TarselTween.Scala(Floating.Owner, 1, 0.2f).SetFrom(0.4f).SetCurvaAnimazione(TipoCurvaAnimazione.BackOut);
        _lastHighlightedCol = -1;
        _gameCamera.ShowTurn(CurrentTurn);
        gameView.ChangeTurn(CurrentTurn);
    }

    private Connect4Pin Place(int column, int row)
    {
        Hover(-1);
        foreach (var piece in _floatingPiece) piece.Owner.Active = false;
        gameView.HideTurn();
        var pin = (CurrentTurn == Player.RED ? _rPiece : _bPiece).Instantiate(PlaceOf(column, -1), Owner).Get<Connect4Pin>()!;
        pins[column, row] = pin;
        pin.Drop(PlaceOf(column, row).Y, _pinSpeed, () =>
        {
            _pinHittingBottomSoundEffect[CurrentTurn - Player.RED].Play(volume: 0.5f, channel: 3, randomPitch: 0.04f);
            Effects.Dust(pin.Transform.Position - new Vector3(0, 0.3f, 0), Color.White.WithAlpha(0.7f), 0.6f, order: 8);
            if (row + 1 < Rows) pins[column, row + 1]?.Complain();
        });
        return pin;
    }

    /// <summary>The computer's carton wanders to and fro while it thinks.</summary>
    private void Ponder(bool isPondering)
    {
        pondering?.Stop();
        if (isPondering) pondering = Run(Wander());
    }

    private IEnumerator Wander()
    {
        while (true)
        {
            yield return Wait.Seconds(PonderingStep);
            Hover(Randomness.Range(0, Columns));
        }
    }

    private IEnumerator ShowChoice(int column)
    {
        Hover(column);
        yield return Wait.Seconds(PonderingStep);
    }

    /// <summary>A bar joins them, and the machine pays them out.</summary>
    private void ShowWinningLine(List<(int Column, int Row)> line)
    {
        var winners = line.ConvertAll(cell => pins[cell.Column, cell.Row]!);
        var (first, last) = (winners[0].Transform.Position, winners[^1].Transform.Position);
        _winnerLine.Active = true;
        _winnerLine.Transform.Position = (first + last) / 2;
        _winnerLine.Transform.Angle = Rotations.Of((last - first).ToVector2());
        TarselTween.Scala(_winnerLine, Vector3.Distance(first, last) + 1, 1, 1, 0.25f).SetFrom(new Vector3(0, 1, 1))
            .SetCurvaAnimazione(TipoCurvaAnimazione.BackOut);
        _winnerLineSoundEffect.Play();
        for (var i = 0; i < winners.Count; i++)
        {
            var pin = winners[i];
            var place = Hatch.Position + new Vector3((i - (winners.Count - 1) / 2f) * 0.85f, 0, 0);
            pin.Figure.Eyes.Mood = Mood.Hooray;
            pin.Figure.SortingOrder += 30;
            TarselTween.DelayedCall(pin.Owner, () =>
            {
                PayoutSound.Play(randomPitch: 0.06f);
                TarselTween.Muovi(pin.Owner, place, 0.45f).SetCurvaAnimazione(TipoCurvaAnimazione.Esponenziale).SetOnComplete(() => pin.Figure.Rejoice(0.4f));
            }, 0.7f + i * PayoutPause);
        }

        foreach (var pin in pins)
        {
            if (pin is not null && !winners.Contains(pin)) pin.Figure.Eyes.Target = Hatch;
        }
    }

    /// <summary>Nobody has won: everything falls asleep.</summary>
    private void Wipe()
    {
        foreach (var pin in pins) pin!.Figure.Eyes.Mood = Mood.Asleep;
    }
}
