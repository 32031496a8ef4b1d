using System.Reflection;
using System.Runtime.CompilerServices;
using Xunit.Sdk;

[assembly: SameNumbers]

/// <summary>Every test draws the same random numbers, whatever ran before it.</summary>
[AttributeUsage(AttributeTargets.Assembly)]
internal sealed class SameNumbersAttribute : BeforeAfterTestAttribute
{
    [ModuleInitializer]
    internal static void Seed() => Randomness.Seed(1);

    /// <summary>For the next one, whose constructor may draw already.</summary>
    public override void After(MethodInfo test) => Seed();
}
