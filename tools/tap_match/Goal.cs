namespace Corvane.Lumira.TapMatch.Making;

/// <summary>
/// What a level should be like. Five levels make a wave: each is harder than the one before, the next wave begins easily
/// again. The waves of a chapter grow, and so do the chapters.
/// </summary>
/// <param name="Losses">How often a casual player should lose, from 0 to 1.</param>
internal sealed record Goal(float Losses, int Tiles)
{
    public const int LevelsOfWave = 5;

    public static Goal Of(Chapter chapter, int position)
    {
        var progress = (chapter.number - 1f) / (Chapter.CHAPTERS_COUNT - 1);
        var (wave, step) = Math.DivRem(position - 1, LevelsOfWave);
        var waves = chapter.levelsCount / LevelsOfWave;
        var height = float.Lerp(0.6f, 1, wave / (waves - 1f));
        var rise = step / (LevelsOfWave - 1f);
        return new Goal(
            float.Lerp(float.Lerp(0, 0.1f, progress), height * float.Lerp(0.12f, 0.65f, progress), rise),
            (int)float.Lerp(float.Lerp(30, 42, progress), height * float.Lerp(48, 69, progress), rise));
    }
}
