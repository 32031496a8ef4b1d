using System.Globalization;

namespace Engine;

/// <summary>What a <see cref="Throat"/> does at one time. The last three are the mouth's resonances in hertz.</summary>
internal readonly record struct ThroatMoment(float Time, float Pitch, float Buzz, float Breath, float First, float Second, float Third)
{
    public static ThroatMoment Parse(string text)
    {
        var numbers = text.Split(':', '/').Select(number => float.Parse(number, CultureInfo.InvariantCulture)).ToArray();
        return numbers is [var time, var pitch, var buzz, var breath, var first, var second, var third]
            ? new ThroatMoment(time, pitch, buzz, breath, first, second, third)
            : throw new FormatException($"{text} is not time:pitch:buzz:breath:first/second/third.");
    }

    public static ThroatMoment Between(ThroatMoment a, ThroatMoment b, float time)
    {
        var part = Recipe.Ease(Math.Clamp((time - a.Time) / (b.Time - a.Time), 0, 1));
        return new ThroatMoment(time, Mix(a.Pitch, b.Pitch), Mix(a.Buzz, b.Buzz), Mix(a.Breath, b.Breath), Mix(a.First, b.First), Mix(a.Second, b.Second), Mix(a.Third, b.Third));

        float Mix(float from, float to) => float.Lerp(from, to, part);
    }

    public ThroatMoment Repeated(float later, float pitch, float loudness) =>
        this with { Time = Time + later, Pitch = Pitch * pitch, Buzz = Buzz * loudness, Breath = Breath * loudness };
}
