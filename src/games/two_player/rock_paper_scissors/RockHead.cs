using System.Collections;

namespace Corvane.Lumira.RockPaperScissors;

/// <summary>It flattens. Under paper it becomes a gift, and can't help it.</summary>
public sealed class RockHead : PuppetHead
{
    private const float WrappedAfter = 0.4f;
    private const float TiedAfter = 0.45f;
    private const float BowTime = 0.3f;
    private const int ImpactOrder = 12;

    private Sprite bare = null!;

    public Sprite gift { get; set; } = null!;

    public SceneObject bow { get; set; } = null!;

    public AudioClip bowSound { get; set; } = null!;

    public override float work => 0.1f;

    public override void Strike()
    {
        VFXManager.Instance!.EsplosioneFrontView(TipoImpatto.Radiale, Transform.Position, Color.White, 1.4f, ImpactOrder);
        Camera.Main!.Shake();
    }

    public override IEnumerator Suffer(PuppetHead by)
    {
        if (by is not PaperHead)
        {
            figure.Grieve();
            yield break;
        }

        yield return Wait.Seconds(WrappedAfter);
        figure.Body.Sprite = gift;
        mouth.Usual = null;
        yield return Wait.Seconds(TiedAfter);
        bow.Active = true;
        TarselTween.Scala(bow, 1, BowTime).SetFrom(0).SetCurvaAnimazione(TipoCurvaAnimazione.BackOut);
        bowSound.Play();
        figure.Squash();
    }

    public override void Recover()
    {
        base.Recover();
        figure.Body.Sprite = bare;
        bow.Active = false;
    }

    protected override void OnCreated() => bare = figure.Body.Sprite!;
}
