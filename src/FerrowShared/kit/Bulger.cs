namespace Corvane.FerrowShared;

/// <summary>Bulges one object, not too often, and always back to the same size.</summary>
public sealed class Bulger
{
    private readonly TimerExcludingAppPauses timeSinceBulged = new();
    private Vector2? origScale;

    public long TimeSinceBulgedMs => timeSinceBulged.Ms;

    /// <summary>Takes the object's scale, if none is known yet, for the one at rest.</summary>
    public void InitInitialObjScale(ObjWithTransform obj) => AnimUtils.GetScale(obj, ref origScale);

    public void InitInitialObjScale(Vector2 scale) => origScale = scale;

    public void QuickBulge(
        ObjWithTransform obj, float delay = 0, float timeMultiplier = 1, float bulgeAmount = 1.44f, float pauseTimeMultiplier = 1,
        float minTimeBetweenBulges = 0)
    {
        if (CanBulge(obj, minTimeBetweenBulges)) AnimUtils.QuickBulge(obj, delay, timeMultiplier, 1, origScale, bulgeAmount, pauseTimeMultiplier);
    }

    public void Bulge(
        ObjWithTransform obj, float delay = 0, float timeMultiplier = 1, float bulgeAmount = 1.44f, float pauseTimeMultiplier = 1,
        bool easeGrowPart = false, float minTimeBetweenBulges = 0.3f)
    {
        if (CanBulge(obj, minTimeBetweenBulges)) AnimUtils.Bulge(obj, delay, timeMultiplier, 1, origScale, bulgeAmount, pauseTimeMultiplier, easeGrowPart);
    }

    private bool CanBulge(ObjWithTransform obj, float minTimeBetweenBulges)
    {
        if (timeSinceBulged.Seconds < minTimeBetweenBulges) return false;
        timeSinceBulged.Reset();
        InitInitialObjScale(obj);
        return true;
    }
}
