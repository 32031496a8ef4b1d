namespace Corvane.Shared;

/// <summary>A popup that comes and goes with the <see cref="Transizione"/> on its object.</summary>
public abstract class VelmoraPopupView : PopupView
{
    private Transizione transizione = null!;

    protected override void OnCreated()
    {
        base.OnCreated();
        transizione = Get<Transizione>()!;
        transizione.appearsOnEnable = transizione.appearsOnStart = false;
    }

    protected override void Appear(Action done) => transizione.Appari(done);

    /// <summary>What isn't seen leaves at once.</summary>
    protected override void Disappear(Action done)
    {
        if (Owner.ActiveInHierarchy) transizione.Scompari(done);
        else done();
    }
}
