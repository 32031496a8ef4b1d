using System.Collections;

namespace Corvane.Lumira.SlidingPuzzle;

/// <summary>Whom the portrait shows. The painted face sleeps; the waking one is laid over it.</summary>
public sealed class Sitter : Component
{
    private const float Breath = 3.6f;
    private const float LidTime = 0.14f;

    private static readonly AudioClip Snore = Voices.Snore();

    public SpriteRenderer Yawn { get; set; } = null!;

    /// <summary>Flat, they are shut, and the painted lids show.</summary>
    public Transform[] Eyes { get; set; } = [];

    /// <summary>Snores from wherever the piece with the mouth is, softer with every piece that is at home.</summary>
    public void Sleep() => Run(SnoreRoutine());

    /// <summary>Yawns, looks, winks.</summary>
    public void WakeUp()
    {
        StopSequences();
        Run(WakeUpRoutine());
    }

    private static void Open(Transform eye, bool open) =>
        TarselTween.ScalaY(eye.Owner, open ? 1 : 0, LidTime).SetCurvaAnimazione(TipoCurvaAnimazione.Smooth);

    private IEnumerator SnoreRoutine()
    {
        while (true)
        {
            var board = SlidingPuzzleLayoutOrganizer.Instance;
            var mouth = board.pieces[board.gameField.X * (board.gameField.Y / 2) + board.gameField.X / 2].Transform;
            Snore.Play(volume: 0.5f * (1 - 0.9f * board.PiecesAtHome / board.pieces.Length));
            for (var i = 0; i < 3; i++)
            {
                Effects.FloatingText(mouth.Position + new Vector3(0.25f * i, 0.2f, 0), "z", Palette.Grape, 0.7f + 0.2f * i);
                yield return Wait.Seconds(0.3f);
            }

            yield return Wait.Seconds(Breath);
        }
    }

    private IEnumerator WakeUpRoutine()
    {
        var mouth = Yawn.Owner;
        TarselTween.Scala(mouth, 1, 0.35f).SetCurvaAnimazione(TipoCurvaAnimazione.BackOut);
        yield return Wait.Seconds(0.8f);
        TarselTween.Scala(mouth, 0, 0.15f);
        foreach (var eye in Eyes) Open(eye, open: true);
        yield return Wait.Seconds(0.4f);
        Open(Eyes[1], open: false);
        yield return Wait.Seconds(0.3f);
        Open(Eyes[1], open: true);
    }
}
