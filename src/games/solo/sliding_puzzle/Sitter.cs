using System.Collections;

namespace Corvane.Lumira.SlidingPuzzle;

/// <summary>Whom the portrait shows. The painted face holds its breath; the living one is laid over it.</summary>
public sealed class Sitter : Component
{
    private const float HiccupInterval = 4;
    private const float HicSize = 1.8f;
    private const float LidTime = 0.14f;

    private static readonly StringaTradotta Hic = new("Hic!");
    private static readonly AudioClip HiccupSound = Voices.Hiccup(Head.Small);

    public SpriteRenderer Mouth { get; set; } = null!;

    /// <summary>Flat, they are shut, and the painted lids show.</summary>
    public Transform[] Eyes { get; set; } = [];

    /// <summary>Jumps wherever the piece with the mouth is, softer with every piece that is at home.</summary>
    public void Hiccup() => Run(HiccupRoutine());

    /// <summary>A deep breath, a look around, and a wink.</summary>
    public void Recover()
    {
        StopSequences();
        Run(RecoverRoutine());
    }

    private static void Open(Transform eye, bool open) =>
        TarselTween.ScalaY(eye.Owner, open ? 1 : 0, LidTime).SetCurvaAnimazione(TipoCurvaAnimazione.Smooth);

    private IEnumerator HiccupRoutine()
    {
        while (true)
        {
            var board = SlidingPuzzleLayoutOrganizer.Instance;
            var mouth = board.pieces[board.gameField.X * (board.gameField.Y / 2) + board.gameField.X / 2];
            HiccupSound.Play(volume: 0.5f * (1 - 0.9f * board.PiecesAtHome / board.pieces.Length));
            TarselTween.Punch(mouth.spriteRender!.Owner, 1.2f);
            Effects.FloatingText(mouth.Transform.Position, Hic, Palette.Grape, HicSize);
            yield return Wait.Seconds(HiccupInterval);
        }
    }

    private IEnumerator RecoverRoutine()
    {
        var mouth = Mouth.Owner;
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
