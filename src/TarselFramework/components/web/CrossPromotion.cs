/// <summary>Shows one of our other games at some launches.</summary>
public sealed class CrossPromotion : Component
{
    /// <summary>Every how many launches; 0 for none.</summary>
    public int intervalloAccensioni { get; set; } = 5;

    /// <summary>What shows each game; they take turns.</summary>
    public List<Action> promozioni { get; } = [];

    public void MostraAppCrossPromotion(int accensioni)
    {
        if (promozioni.Count == 0 || intervalloAccensioni <= 0 || accensioni <= 0 || accensioni % intervalloAccensioni != 0) return;
        promozioni[accensioni / intervalloAccensioni % promozioni.Count]();
    }
}
