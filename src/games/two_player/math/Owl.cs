using System.Collections;

namespace Corvane.Lumira.MathGame;

/// <summary>The teacher. Her head turns right round to whoever answers: upright for red below, upside down for blue above.</summary>
public sealed class Owl : Component
{
    private const float QuickTurn = 0.4f;
    private const float SlowTurn = 0.7f;
    private const float StareTime = 1.3f;
    private const float StareSize = 1.14f;

    private Giocatore watched;

    /// <summary>What turns.</summary>
    public SceneObject face { get; set; } = null!;

    /// <summary>The face and what it is on.</summary>
    public SceneObject head { get; set; } = null!;

    public Eyes eyes { get; set; } = null!;

    public SceneObject beak { get; set; } = null!;

    public SceneObject openBeak { get; set; } = null!;

    /// <summary>Hoots twice.</summary>
    public void Praise(ButtonAnswerHandler card)
    {
        TurnTo(card, QuickTurn, TipoCurvaAnimazione.BackOut);
        Get<SquashStretch>()!.PlayOneShot();
        Run(Hoot());
    }

    /// <summary>Says nothing.</summary>
    public void Stare(ButtonAnswerHandler card)
    {
        TurnTo(card, SlowTurn, TipoCurvaAnimazione.Smooth);
        Run(Glare());
    }

    private void TurnTo(ButtonAnswerHandler card, float seconds, TipoCurvaAnimazione curve)
    {
        StopSequences();
        OpenBeak(false);
        Frown(false);
        eyes.Target = card.Transform;
        TarselTween.RuotaZ(face, card.player == watched ? 360 : 180, seconds).SetAdditivo().SetCurvaAnimazione(curve);
        watched = card.player;
    }

    private IEnumerator Hoot()
    {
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
        Frown(true);
        yield return Wait.Seconds(StareTime);
        Frown(false);
    }

    private void OpenBeak(bool open) => (openBeak.Active, beak.Active) = (open, !open);

    private void Frown(bool frowns)
    {
        eyes.Lids = frowns ? Palette.Grape.Shade : null;
        TarselTween.Scala(head, frowns ? StareSize : 1, frowns ? SlowTurn : 0.2f)
            .SetCurvaAnimazione(TipoCurvaAnimazione.Smooth)
            .SetCancellaTweenSimili();
    }
}
