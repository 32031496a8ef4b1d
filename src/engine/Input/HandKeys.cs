namespace Engine;

public static class HandKeys
{
    private static readonly HandKey[] Directions = [HandKey.Up, HandKey.Left, HandKey.Down, HandKey.Right];

    extension(HandKey key)
    {
        /// <summary>Where a direction key leads, as the player sees it; nowhere for others.</summary>
        public Vector2 Way => key switch
        {
            HandKey.Up or HandKey.AimUp => Vector2.UnitY,
            HandKey.Left or HandKey.AimLeft => -Vector2.UnitX,
            HandKey.Down or HandKey.AimDown => -Vector2.UnitY,
            HandKey.Right or HandKey.AimRight => Vector2.UnitX,
            _ => Vector2.Zero,
        };
    }

    /// <summary>The direction key that leads that way best.</summary>
    public static HandKey Towards(Vector2 way) => Directions.MaxBy(key => Vector2.Dot(key.Way, way));
}
