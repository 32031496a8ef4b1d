using Corvane.NPlayers.Find;
using SkiaSharp;

public sealed class FindLayoutTests
{
    private const float Radius = 3;

    private static readonly Sprite[] Garments = [.. FindTemplate.Garments.Select(name => Sprite.Load($"find/{name}"))];

    [Fact]
    public void GarmentsOfAllSizesLieOnTheDiscAndNeverOverlap()
    {
        Randomness.Seed(1);
        for (var round = 0; round < 300; round++)
        {
            var items = FindLayout.Lay(Garments[..8], Radius);
            Assert.Equal(3, items.Select(item => item.Tier).Distinct().Count());
            foreach (var item in items)
            {
                Assert.InRange(item.Radius, 0.15f * Radius, Radius - item.Position.Length() + 0.001f);
                Assert.All(items.Where(other => other != item), other =>
                    Assert.True(Vector2.Distance(item.Position, other.Position) > item.Radius + other.Radius));
            }
        }
    }

    /// <summary>However they are turned, and for people who don't see colours.</summary>
    [Fact]
    public void NoTwoGarmentsLookAlike()
    {
        for (var number = 1; number < Garments.Length; number++)
        {
            var look = TonesOf(Garments[number], angle: 0);
            foreach (var other in Garments[..number])
            {
                var difference = Enumerable.Range(0, 36).Min(turn => look.Zip(TonesOf(other, angle: 10 * turn), (a, b) => Math.Abs(a - b)).Average());
                Assert.True(difference > 12, $"{Garments[number].Name} looks like {other.Name}.");
            }
        }
    }

    /// <summary>How bright each pixel is, from 0 to 255.</summary>
    private static int[] TonesOf(Sprite garment, float angle)
    {
        const int Size = 32;
        using var picture = new SKBitmap(Size, Size);
        using var canvas = new SKCanvas(picture);
        canvas.Clear(SKColors.White);
        canvas.RotateDegrees(angle, Size / 2f, Size / 2f);
        garment.Draw(canvas, new Rect(0, 0, Size, Size), Color.White, greyed: true);
        return Array.ConvertAll(picture.Pixels, pixel => (int)pixel.Green);
    }
}
