using System.Collections;

namespace Corvane.Lumira.RockPaperScissors;

/// <summary>It wraps. Scissors make a row of dolls of it, who are glad of the company.</summary>
public sealed class PaperHead : PuppetHead
{
    private const float UnfoldTime = 0.4f;
    private const float Astonishment = 0.25f;
    private const float HopHeight = 0.35f;
    private const float HopDelay = 0.09f;
    private const int ScrapsPerSnip = 9;

    /// <summary>Crumples three times.</summary>
    private static readonly Curve Wrapping = Curve.Smooth((0, 0), (0.2f, -0.14f), (0.35f, 0.08f), (0.5f, -0.14f), (0.65f, 0.08f), (0.8f, -0.1f), (1, 0));

    /// <summary>From left to right.</summary>
    public Figure[] dolls { get; set; } = [];

    public float dollDistance { get; set; }

    public Particles scraps { get; set; } = null!;

    public override float work => 0.55f;

    public override void Strike() => TarselTween.Valore(Owner, 0f, 1f, work).SetOnUpdate((float share) => figure.Stretch = Wrapping.Evaluate(share));

    public override IEnumerator Suffer(PuppetHead by)
    {
        figure.Eyes.Mood = Mood.Ouch;
        for (var snip = 0; snip < ScissorsHead.Snips; snip++)
        {
            scraps.Emit(ScrapsPerSnip);
            figure.Squash();
            yield return Wait.Seconds(ScissorsHead.SnipTime);
        }

        figure.Owner.Active = false;
        foreach (var doll in dolls) doll.Eyes.Mood = Mood.Awake;
        Show(dolls: true);
        for (var t = 0f; t < 1;)
        {
            t = MathF.Min(1, t + Clock.Delta / UnfoldTime);
            Unfold(CurvaAnimazione.PerTween(TipoCurvaAnimazione.BackOut).Evaluate(t));
            yield return null;
        }

        yield return Wait.Seconds(Astonishment);
        for (var i = 0; i < dolls.Length; i++)
        {
            dolls[i].Eyes.Mood = Mood.Hooray;
            TarselTween.Salta(dolls[i].Owner, new Vector3(0, HopHeight, 0)).SetLocalCoordinate().SetDelay(i * HopDelay);
        }
    }

    public override void Recover()
    {
        base.Recover();
        Show(dolls: false);
    }

    private void Show(bool dolls)
    {
        foreach (var doll in this.dolls) doll.Transform.Parent!.Owner.Active = dolls;
    }

    /// <param name="share">0 when all lie on each other.</param>
    private void Unfold(float share)
    {
        for (var i = 0; i < dolls.Length; i++)
        {
            var place = i - (dolls.Length - 1) / 2f;
            dolls[i].Transform.Parent!.LocalPosition = new Vector3(place * dollDistance * share, 0, 0);
        }
    }
}
