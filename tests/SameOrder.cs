using Xunit.Abstractions;

/// <summary>Runs the tests in the same order each time, so that what passes once passes everywhere.</summary>
internal sealed class SameOrder : ITestCollectionOrderer
{
    public IEnumerable<ITestCollection> OrderTestCollections(IEnumerable<ITestCollection> testCollections) =>
        testCollections.OrderBy(tests => tests.DisplayName, StringComparer.Ordinal);
}
