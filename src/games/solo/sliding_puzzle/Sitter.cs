using System.Collections;

namespace Corvane.Lumira.SlidingPuzzle;

/// <summary>Whom the portrait shows. The painted face feels a sneeze coming; the living one is laid over it.</summary>
public sealed class Sitter : Component
{
    private const float SneezeInterval = 5;
    private const float LidTime = 0.14f;

    /// <summary>Of the sound of a sneeze.</summary>
    private const float BeforeBlast = 0.36f;

    private static readonly StringaTradotta Achoo = new("Achoo!");
    private static readonly AudioClip SneezeSound = Voices.Sneeze(Head.Small);

    public SpriteRenderer Mouth { get; set; } = null!;

    /// <summary>Flat, they are shut, and the painted lids show.</summary>
    public Transform[] Eyes { get; set; } = [];

    /// <summary>Sneezes wherever the piece with the mouth is, softer with every piece that is at home.</summary>
    public void Sneeze() => Run(SneezeRoutine());

    /// <summary>A last big one, then a look around, and a wink.</summary>
    public void Recover()
    {
        StopSequences();
        Run(RecoverRoutine());
    }

    private static void Open(Transform eye, bool open) =>
        TarselTween.ScalaY(eye.Owner, open ? 1 : 0, LidTime).SetCurvaAnimazione(TipoCurvaAnimazione.Smooth);

    private IEnumerator SneezeRoutine()
    {
        while (true)
        {
            var board = SlidingPuzzleLayoutOrganizer.Instance;
            var mouth = board.pieces[board.gameField.X * (board.gameField.Y / 2) + board.gameField.X / 2];
            SneezeSound.Play(volume: 0.5f * (1 - 0.9f * board.PiecesAtHome / board.pieces.Length));
            yield return Wait.Seconds(BeforeBlast);
            TarselTween.Punch(mouth.spriteRender!.Owner, 1.12f);
            Effects.FloatingText(mouth.Transform.Position, Achoo, Palette.Grape);
            yield return Wait.Seconds(SneezeInterval);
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
