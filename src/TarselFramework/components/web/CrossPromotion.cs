/// <summary>Shows one of our other games at some launches.</summary>
public sealed class CrossPromotion : Component
{
    /// <summary>Every how many launches; 0 for none.</summary>
    public int startsBetweenPromotions { get; set; } = 5;

    /// <summary>What shows each game; they take turns.</summary>
    public List<Action> promotions { get; } = [];

    public void MostraAppCrossPromotion(int accensioni)
    {
        if (promotions.Count == 0 || startsBetweenPromotions <= 0 || accensioni <= 0 || accensioni % startsBetweenPromotions != 0) return;
        promotions[accensioni / startsBetweenPromotions % promotions.Count]();
    }
}
