/// <summary>Areas for games in which a finger counts wherever it goes down: each side's half of the screen, or all of it.</summary>
public static class Halves
{
    /// <summary>What happens there is told by its <see cref="Touchable.eventiTocco"/>; the side's keys touch it, too.</summary>
    public static Touchable AddHalf(this SceneObject root, Side side) =>
        new SceneObject($"{side} half", root).Add<Touchable>(area => area.Half = side);

    /// <summary>For whoever may act; whose finger it is, nobody knows.</summary>
    public static Touchable AddWholeScreen(this SceneObject root) =>
        new SceneObject("Whole screen", root).Add<Touchable>(area => area.dontRequirePressesToBeOnGameObject = true);
}
