using System.Globalization;
using System.Reflection;
using Xunit.Abstractions;
using Xunit.Sdk;

/// <summary>
/// Runs one share of the tests, so that several processes can run them side by side: with <c>WIDE_AWAKE_TEST_SHARE=1/3</c>
/// the first of three, without it all of them.
/// </summary>
internal sealed class SharedOut(IMessageSink messages) : XunitTestFramework(messages)
{
    protected override ITestFrameworkExecutor CreateExecutor(AssemblyName assembly) =>
        new Executor(assembly, SourceInformationProvider, DiagnosticMessageSink);

    private sealed class Executor(AssemblyName assembly, ISourceInformationProvider sources, IMessageSink messages)
        : XunitTestFrameworkExecutor(assembly, sources, messages)
    {
        protected override void RunTestCases(IEnumerable<IXunitTestCase> tests, IMessageSink results, ITestFrameworkExecutionOptions options)
        {
            var share = (Environment.GetEnvironmentVariable("WIDE_AWAKE_TEST_SHARE") ?? "1/1").Split('/').Select(int.Parse).ToArray();
            base.RunTestCases(tests.Where(test => Number(test) % share[1] == share[0] - 1), results, options);
        }

        /// <summary>A number for the test that is the same in every process.</summary>
        private static int Number(IXunitTestCase test) => int.Parse(test.UniqueID[..6], NumberStyles.HexNumber, CultureInfo.InvariantCulture);
    }
}
