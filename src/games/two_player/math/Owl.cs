/*
 * Plays the owl's reactions to an answer card. Praise and Stare both go through React, which ends
 * the reaction still running before it starts the coroutine of the new one. The coroutines time
 * the beak and the frown, while the turn of the face and the swelling of the head run as tweens
 * beside them. OnFrame sways the head meanwhile, so head and face must stay separate objects, or
 * the two angles would overwrite each other.
 */
using System.Collections;

namespace Corvane.Lumira.MathGame;

/// <summary>The teacher. At a right answer her head turns right round. At a wrong one it turns slowly, and says nothing.</summary>
public sealed class Owl : Component
{
    private const float FullTurn = 360;
    private const float QuickTurn = 0.4f;
    private const float SlowTurn = 0.7f;
    private const float StareTime = 1.4f;
    private const float StareSize = 1.04f;
    private const float Sway = 5;
    private const float SwayPace = 1.7f;

    private float angle;
    private float nextAngle;

    /// <summary>The face and what it is on.</summary>
    public SceneObject head { get; set; } = null!;

    /// <summary>What turns.</summary>
    public SceneObject face { get; set; } = null!;

    public Eyes eyes { get; set; } = null!;

    public SceneObject beak { get; set; } = null!;

    public SceneObject openBeak { get; set; } = null!;

    public void Praise(ButtonAnswerHandler card) => React(card, Hoot());

    public void Stare(ButtonAnswerHandler card) => React(card, Glare());

    protected override void OnFrame() => head.Transform.LocalAngle = Sway * MathF.Sin(SwayPace * Clock.Now);

    private void React(ButtonAnswerHandler card, IEnumerator reaction)
    {
        // A stopped sequence doesn't reach its own last steps: Hoot may leave the beak open, and
        // Glare the frown. Both are undone here, after the stop and before the next reaction.
        StopSequences();
        OpenBeak(false);
        Frown(false);
        eyes.Target = card.Transform;
        Run(reaction);
    }

    private IEnumerator Hoot()
    {
        Turn(QuickTurn, TipoCurvaAnimazione.BackOut);
        Get<SquashStretch>()!.PlayOneShot();
        for (var hoots = 0; hoots < 2; hoots++)
        {
            OpenBeak(true);
            yield return Wait.Seconds(0.5f);
            OpenBeak(false);
            yield return Wait.Seconds(0.26f);
        }
    }

    private IEnumerator Glare()
    {
        Turn(SlowTurn, TipoCurvaAnimazione.Smooth);
        Frown(true);
        yield return Wait.Seconds(StareTime);
        Frown(false);
    }

    private void Turn(float seconds, TipoCurvaAnimazione curve)
    {
        // The goal grows by a whole turn at each call, while the start is the angle reached so
        // far. A turn cut short at 200 on its way to 360 goes on from 200 to 720, without a jump,
        // and still ends upright.
        nextAngle += FullTurn;
        TarselTween.Valore(face, angle, nextAngle, seconds)
            .SetCurvaAnimazione(curve)
            .SetCancellaTweenSimili()
            .SetOnUpdate((float value) => face.Transform.LocalAngle = angle = value);
    }

    private void OpenBeak(bool open)
    {
        openBeak.Active = open;
        beak.Active = !open;
    }

    private void Frown(bool frowns)
    {
        eyes.Lids = frowns ? Palette.Grape.Shade : null;
        TarselTween.Scala(head, frowns ? StareSize : 1, frowns ? SlowTurn : 0.2f)
            .SetCurvaAnimazione(TipoCurvaAnimazione.Smooth)
            .SetCancellaTweenSimili();
    }
}
