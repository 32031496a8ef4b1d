namespace Corvane.Lumira.Duell;

public interface IUncuttableItem
{
    void HitByBlade();
}
