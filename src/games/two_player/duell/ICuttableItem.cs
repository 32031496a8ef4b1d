namespace Corvane.Lumira.Duell;

public interface ICuttableItem
{
    void CutByBladeFromLeftDirection();

    void CutByBladeFromRightDirection();
}
