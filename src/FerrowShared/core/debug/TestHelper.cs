namespace Corvane.FerrowShared;

/// <summary>Would hand prepared levels to a game; the game comes with none.</summary>
public sealed class TestHelper : Component
{
    public bool TryGetCurrentTestData<T>(out T? testData) where T : class
    {
        testData = null;
        return false;
    }
}
