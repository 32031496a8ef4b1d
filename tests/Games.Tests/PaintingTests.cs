using System.Reflection;
using SkiaSharp;

/// <summary>The window paints only what changed, and nobody may see that.</summary>
public sealed class PaintingTests
{
    private const int Width = 480;
    private const int Height = 270;

    /// <summary>How far a colour of a pixel may differ, of 255: edges may be rounded differently, here and there by more.</summary>
    private const int Tolerance = 24;
    private const int Exceptions = 40;

    // Games are found in loaded assemblies only.
    static PaintingTests() => Assembly.Load("Games");

    public static TheoryData<string> Games => [.. new ShellCatalogue().Games.Select(game => game.Id)];

    [Theory]
    [MemberData(nameof(Games))]
    public void APictureThatGrewInPartsIsTheWholeOne(string id)
    {
        var catalogue = new ShellCatalogue();
        var game = catalogue.Games.First(game => game.Id == id);
        using var match = new StagedMatch(catalogue, game, StageOptions.Parse([id, "--seed", "3"]));
        Display.WindowSize = new Vector2(Width, Height);
        using var window = SKSurface.Create(new SKImageInfo(Width, Height));
        for (var second = 1; second <= 6; second++)
        {
            for (var frame = 0; frame < 60; frame++)
            {
                match.PlayFrame();
                if (Display.Changed) Display.Draw(window.Canvas, Display.WindowSize, holdsLast: true);
            }

            using var whole = SKSurface.Create(new SKImageInfo(Width, Height));
            Display.Draw(whole.Canvas, Display.WindowSize);
            Assert.True(CountDifferent(window, whole) < Exceptions, $"After {second} s something old is still to be seen.");
        }
    }

    private static int CountDifferent(SKSurface one, SKSurface other)
    {
        using var a = one.PeekPixels();
        using var b = other.PeekPixels();
        var first = a.GetPixelSpan<byte>();
        var second = b.GetPixelSpan<byte>();
        var count = 0;
        for (var i = 0; i < first.Length; i++)
        {
            if (Math.Abs(first[i] - second[i]) > Tolerance) count++;
        }

        return count;
    }
}
