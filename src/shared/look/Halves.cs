/// <summary>Each side's half of the screen, for games in which a finger counts wherever it goes down there.</summary>
public static class Halves
{
    /// <summary>What happens there is told by its <see cref="Touchable.eventiTocco"/>; the side's keys touch it, too.</summary>
    public static Touchable AddHalf(this SceneObject root, Side side) =>
        new SceneObject($"{side} half", root).Add<Touchable>(area => area.Half = side);
}
