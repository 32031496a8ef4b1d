namespace Corvane.FerrowShared;

/// <summary>Prepared levels for a <see cref="TestHelper"/>.</summary>
public sealed class TestHelperSet
{
    public List<object> testsData { get; set; } = [];
}
