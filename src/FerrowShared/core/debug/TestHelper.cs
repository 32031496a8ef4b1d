namespace Corvane.FerrowShared;

/// <summary>Would hand prepared levels to a game; the game comes with none.</summary>
public sealed class TestHelper : Component
{
    public Action<object> OnTestLevelSelectedChanged { get; set; } = _ => { };

    public int currentTestIndex { get; set; } = -1;

    public TestHelperSet? testSet { get; set; }

    /// <summary>Would go on to the next level.</summary>
    public Key? keyCode { get; set; }

    public bool onlyUpdateOnKeyPress { get; set; }

    public bool TryGetCurrentTestData<T>(out T? testData) where T : class
    {
        testData = null;
        return false;
    }
}
