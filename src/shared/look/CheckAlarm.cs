/// <summary>Tells everybody of a king in danger: with a word, rings around him and a sound that stays.</summary>
public sealed class CheckAlarm : Component
{
    private const float Fading = 1;

    private static readonly StringaTradotta Check = new("Check!");

    internal Particles Rings { get; set; } = null!;

    internal AudioSource Sound { get; set; } = null!;

    /// <param name="isMate">Another word says so.</param>
    public void Warn(Vector3 king, bool isMate = false)
    {
        Transform.Position = king with { Z = -1 };
        Rings.Play();
        TarselTween.Audio(Sound, 0.5f, Fading);
        if (!isMate) SquareBoards.ShowWord(king, Check, Palette.Tangerine);
    }

    public void CalmDown()
    {
        Rings.Stop();
        TarselTween.Audio(Sound, 0, Fading);
    }
}
