namespace Corvane.NPlayers.Archery2;

/// <summary>Holds the sheet, unless an arrow hits its very middle: then the pegs pop, and it sails off.</summary>
public sealed class WashingLine : Component
{
    private const float PegPause = 0.06f;
    private const float SailingTime = 0.6f;
    private const float HangingTime = 0.35f;

    private int order;

    public SceneObject Sheet { get; set; } = null!;

    public SceneObject[] Pegs { get; set; } = [];

    /// <summary>Those who watch every arrow.</summary>
    public Figure[] Audience { get; set; } = [];

    public AudioClip PegPop { get; set; } = null!;

    public AudioClip Flapping { get; set; } = null!;

    /// <summary>Somebody under the sheet.</summary>
    public Figure Ghost { get; set; } = null!;

    public AudioClip Spook { get; set; } = null!;

    /// <summary>The sheet comes down over the head of whoever is the ghost.</summary>
    public void LetGo()
    {
        for (var i = 0; i < Pegs.Length; i++)
        {
            var (peg, delay) = (Pegs[i], PegPause * i);
            TarselTween.DelayedCall(peg, () => PegPop.Play(randomPitch: 0.04f), delay);
            TarselTween.Salta(peg, new Vector3(0, 1.2f, 0), 0.7f).SetLocalCoordinate().SetDelay(delay);
            TarselTween.RuotaZ(peg, 360, 0.7f).SetAdditivo().SetDelay(delay);
        }

        Flapping.Play();
        Sheet.Get<SortingGroup>()!.SortingOrder = Ghost.SortingOrder;
        var (from, to) = (Sheet.Transform.Position, Ghost.Transform.Position);
        var over = new Vector3(0, 2.2f, 0);
        TarselTween.Muovi(Sheet, new CurvaBezier(from, from + over, to + over, to), SailingTime).SetOnComplete(Haunt);
        TarselTween.Scala(Sheet, 0.5f, SailingTime).SetCurvaAnimazione(TipoCurvaAnimazione.Esponenziale);
        TarselTween.RuotaZ(Sheet, 25, SailingTime);
    }

    /// <summary>Hangs a sheet up again that is gone.</summary>
    public void HangUp()
    {
        if (!Ghost.Owner.Active) return;
        Ghost.Owner.Active = false;
        Sheet.Active = true;
        TarselTween.Muovi(Sheet, Vector3.Zero, HangingTime).SetLocalCoordinate().SetOnComplete(() => Sheet.Get<SortingGroup>()!.SortingOrder = order);
        TarselTween.RuotaZ(Sheet, 0, HangingTime);
        TarselTween.Scala(Sheet, 1, HangingTime).SetCurvaAnimazione(TipoCurvaAnimazione.BackOut);
    }

    public void Watch(Transform arrow)
    {
        foreach (var figure in Audience) figure.Eyes.Target = arrow;
    }

    public void Feel(Mood mood)
    {
        foreach (var figure in Audience)
        {
            figure.Eyes.Show(mood);
            figure.Squash();
        }
    }

    protected override void OnCreated() => order = Sheet.Get<SortingGroup>()!.SortingOrder;

    private void Haunt()
    {
        Sheet.Active = false;
        Ghost.Owner.Active = true;
        Ghost.Squash();
        Spook.Play();
    }
}
