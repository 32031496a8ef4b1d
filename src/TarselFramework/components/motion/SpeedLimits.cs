public static class SpeedLimits
{
    /// <summary>The object's body never gets faster.</summary>
    public static LimitaVelocita LimitSpeed(this SceneObject item, float most) =>
        item.Add<LimitaVelocita>(limit => limit.velocitaMassima = most);
}
