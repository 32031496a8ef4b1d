/*
 * Runs one endless coroutine that waits until the game can be tapped, plays a half-second hint,
 * and repeats it only after punteggioRosso has stayed the same for a whole pause.
 */
using System.Collections;

namespace Corvane.Lumira.SlidingPuzzle;

/// <summary>Shows whoever waits what to do: the gap glows, and the pieces around it lean towards it.</summary>
public sealed class GapGlow : Component
{
    private const float Pause = 2.5f;
    private const float Lean = 0.09f;
    private const float LeanTime = 0.5f;

    /// <summary>
    /// Peaks at 40% of the time and returns to 0, so light and pieces end at rest without a reset.
    /// </summary>
    private static readonly Curve There = Curve.Smooth((0, 0), (0.4f, 1), (1, 0));

    public SpriteRenderer Light { get; set; } = null!;

    protected override void OnFirstFrame()
    {
        Light.Color = Color.White.WithAlpha(0);
        Run(Invite());
    }

    private IEnumerator Invite()
    {
        var game = SlidingPuzzleGameController.Instance;
        while (true)
        {
            yield return Wait.Until(() => game.canTap);
            var moves = game.punteggioRosso;
            foreach (var piece in SlidingPuzzleLayoutOrganizer.Instance.pieces)
            {
                Vector2 way = piece.WayToGap;
                // A way of (1, 0) passes; (0, 0) and (1, 1), about 1.41 long, do not.
                if (way.Length() != 1) continue;
                // Shifts the sprite's local position, at most 0.09 towards the gap, and leaves the
                // piece's own transform alone.
                TarselTween.Valore(piece.Owner, 0f, 1f, LeanTime).SetCurvaAnimazione(There)
                    .SetOnUpdate((float share) => piece.spriteRender!.Transform.LocalPosition = new Vector3(way * share * Lean, 0));
            }

            TarselTween.Valore(Owner, 0f, 1f, LeanTime).SetCurvaAnimazione(There).SetOnUpdate((float share) => Light.Color = Color.White.WithAlpha(share));
            yield return Wait.Seconds(Pause);

            // Whoever is at it needs no hints.
            while (game.punteggioRosso != moves)
            {
                // Takes the new count, so that another change within the next 2.5 seconds prolongs
                // the wait again.
                moves = game.punteggioRosso;
                yield return Wait.Seconds(Pause);
            }
        }
    }
}
