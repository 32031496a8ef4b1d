using System.Collections;
using Corvane.Shared.NPlayers;

namespace Corvane.NPlayers.Connect4;

/// <content>What the machine shows.</content>
public sealed partial class ControllerConnect4
{
    /// <summary>Before a bar joins the winning row.</summary>
    private const float BarDelay = 1;

    /// <summary>How long the bar is seen, before what it joins is paid out one by one.</summary>
    private const float BarTime = 1;
    private const float BarGrowth = 0.25f;
    private const float PayoutPause = 0.16f;
    private const float PayoutTime = 0.4f;
    private const float PayoutPitchStep = 0.12f;
    private const float PayoutDistance = 0.8f;
    private const float ColumnPitchStep = 0.07f;

    private int _lastHighlightedCol = -1;
    private SceneObject? chosen;

    /// <summary>Speed of a fall.</summary>
    public float _pinSpeed { get; set; }

    public float _highlightTime { get; set; } = 0.5f;

    /// <summary>Between the last coin and the victory screen.</summary>
    public float _delayBeforeWinnerAnimation { get; set; } = 1;

    public Camera _gameCamera { get; set; } = null!;

    public Template _rPiece { get; set; } = null!;

    public Template _bPiece { get; set; } = null!;

    /// <summary>Where coins are, by column and row; the places above the columns first.</summary>
    public Func<int, int, Vector3> PlaceOf { get; set; } = null!;

    /// <summary>What falls next.</summary>
    public PerSide<Figure> _floatingPiece { get; set; } = null!;

    public LineRenderer _winnerLine { get; set; } = null!;

    /// <summary>One behind each column.</summary>
    public SpriteRenderer[] _BoardBackgroudHighlights { get; set; } = [];

    /// <summary>Where the machine pays out.</summary>
    public Transform Hatch { get; set; } = null!;

    public AudioClip _highlightingColumnSoundEffect { get; set; } = null!;

    public AudioClip _winnerLineSoundEffect { get; set; } = null!;

    public AudioClip PayoutSound { get; set; } = null!;

    /// <summary>The keys of both sides, which hop from column to column.</summary>
    public List<HopKeys> Keys { get; set; } = [];

    /// <summary>Where they hop.</summary>
    public SceneObject[] Slots { get; set; } = [];

    private Figure Floating => _floatingPiece[Turn];

    /// <summary>The next coin floats over that column, or where the finger is; at -1 over the middle.</summary>
    public void Hover(int column, float? finger = null)
    {
        if (column != _lastHighlightedCol) Highlight(column);
        else if (finger is null) return;
        var x = finger ?? PlaceOf(column < 0 ? Columns / 2 : column, -1).X;
        TarselTween.MuoviX(Floating.Owner, Math.Clamp(x, PlaceOf(0, -1).X, PlaceOf(Columns - 1, -1).X), 0.08f).SetCancellaTweenSimili();
    }

    protected override void OnFrame()
    {
        base.OnFrame();
        var choice = Keys.Find(hand => hand.Choice is not null)?.Choice;
        if (choice == chosen) return;
        chosen = choice;
        if (choice is not null) Aim(Array.IndexOf(Slots, choice));
    }

    private void Highlight(int column)
    {
        _lastHighlightedCol = column;
        for (var i = 0; i < Columns; i++)
        {
            TarselTween.Alpha(_BoardBackgroudHighlights[i], i == column ? 1 : 0, _highlightTime).SetCancellaTweenSimili();
        }

        if (column >= 0) _highlightingColumnSoundEffect.Play(pitch: 1 + ColumnPitchStep * column, volume: 0.5f, channel: 3);
    }

    /// <summary>What a person will drop floats above the machine.</summary>
    private void ShowFloating(Side side)
    {
        var piece = _floatingPiece[side];
        if (piece.Owner.Active) return;
        piece.Owner.Active = true;

        // It may have been on its way when it fell.
        TarselTween.Cancella(piece.Owner);
        piece.Transform.Position = PlaceOf(Columns / 2, -1);
        TarselTween.Scala(piece.Owner, 1, 0.2f).SetFrom(0.4f).SetCurvaAnimazione(TipoCurvaAnimazione.BackOut);
    }

    private Connect4Pin Place(int column, int row)
    {
        Highlight(-1);
        Floating.Owner.Active = false;
        var pin = (CurrentTurn == Player.RED ? _rPiece : _bPiece).Instantiate(PlaceOf(column, -1), Owner).Get<Connect4Pin>()!;
        pins[column, row] = pin;
        Drop(column, row);
        return pin;
    }

    /// <summary>It falls to its place, onto the head of whoever is below.</summary>
    private void Drop(int column, int row)
    {
        var pin = pins[column, row]!;
        pin.Drop(PlaceOf(column, row).Y, _pinSpeed, () =>
        {
            Effects.Dust(pin.Transform.Position - new Vector3(0, 0.3f, 0), Color.White.WithAlpha(0.7f), 0.6f, order: 8);
            if (row + 1 < Rows) pins[column, row + 1]?.Complain();
        });
    }

    /// <summary>A bar joins them, the machine pays them out, and whatever lay on them falls.</summary>
    private IEnumerator PayOut(List<(int Column, int Row)> line)
    {
        var winners = line.ConvertAll(cell => pins[cell.Column, cell.Row]!);
        foreach (var pin in pins) pin?.Figure.Eyes.Target = Hatch;
        foreach (var pin in winners) pin.Win();
        yield return Wait.Seconds(BarDelay);
        yield return ShowWinningLine(winners[0].Transform.Position, winners[^1].Transform.Position);
        for (var i = 0; i < winners.Count; i++)
        {
            pins[line[i].Column, line[i].Row] = null;
            PayoutSound.Play(pitch: 1 + PayoutPitchStep * i);
            winners[i].Leave(Hatch.Position + new Vector3((i - (winners.Count - 1) / 2f) * PayoutDistance, 0, 0), PayoutTime);
            yield return Wait.Seconds(PayoutPause);
        }

        for (var column = 0; column < Columns; column++) CloseGaps(column);
        yield return Wait.Seconds(PayoutTime);
        Effects.Confetti(Hatch.Position);
        _gameCamera.Shake();
    }

    private IEnumerator ShowWinningLine(Vector3 first, Vector3 last)
    {
        var width = _winnerLine.StartWidth;
        TarselTween.Valore(_winnerLine.Owner, 0, 0.5f, BarGrowth).SetCurvaAnimazione(TipoCurvaAnimazione.BackOut).SetOnUpdate((float share) =>
            _winnerLine.SetPoints(Vector3.Lerp(first, last, 0.5f - share), Vector3.Lerp(first, last, 0.5f + share)));
        _winnerLineSoundEffect.Play();
        yield return Wait.Seconds(BarTime);
        TarselTween.Valore(_winnerLine.Owner, width, 0, 0.15f)
            .SetOnUpdate((float now) => _winnerLine.StartWidth = _winnerLine.EndWidth = now)
            .SetOnComplete(_winnerLine.Owner.Destroy);
    }

    private void CloseGaps(int column)
    {
        var free = Rows - 1;
        for (var row = free; row >= 0; row--)
        {
            if (pins[column, row] is not { } pin) continue;
            if (row != free)
            {
                (pins[column, row], pins[column, free]) = (null, pin);
                Drop(column, free);
            }

            free--;
        }
    }

    /// <summary>Nobody has won: everything falls asleep.</summary>
    private void Wipe()
    {
        foreach (var pin in pins) pin!.Figure.Eyes.Mood = Mood.Asleep;
    }
}
