/// <summary>Gloves for what two people throw at each other.</summary>
public static class ThrowingGloves
{
    /// <summary>The side's keys run after a thing in its half, hold it and swing it over the middle.</summary>
    /// <param name="isHolding">The side has it in its hand.</param>
    public static PointerKeys AddThrowingGlove(this SceneObject hand, Side side, SceneObject thing, Func<bool> isHolding)
    {
        var glove = hand.Add<PointerKeys>(keys =>
        {
            keys.Side = side;
            keys.Target = thing;
            keys.FollowsTarget = true;
        });
        hand.Add<GloveRoom>(room =>
        {
            room.Keys = glove;
            room.IsHolding = isHolding;
        });
        return glove;
    }
}
