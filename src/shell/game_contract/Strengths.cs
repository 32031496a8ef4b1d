/// <summary>What depends on the strength that a person has chosen. Rivals from around the world are as good as the hard one.</summary>
public static class Strengths
{
    public static T Pick<T>(this Difficulty difficulty, T easy, T medium, T hard) => difficulty switch
    {
        Difficulty.Easy => easy,
        Difficulty.Medium => medium,
        _ => hard,
    };

    /// <summary>For games whose computer has three strengths only. Any other is refused.</summary>
    public static T PickOnly<T>(this Difficulty difficultySetting, T easy, T medium, T hard) => difficultySetting is >= Difficulty.Easy and <= Difficulty.Hard
        ? difficultySetting.Pick(easy, medium, hard)
        : throw new ArgumentOutOfRangeException(nameof(difficultySetting), difficultySetting, "Unsupported difficulty");

    /// <summary>The value for the difficulty, out of three in one vector.</summary>
    public static float Pick(this Difficulty difficulty, Vector3 easyMediumHard) =>
        difficulty.Pick(easyMediumHard.X, easyMediumHard.Y, easyMediumHard.Z);

    public static T Pick<T>(this Difficolta difficolta, T easy, T medium, T hard) => ((Difficulty)difficolta).Pick(easy, medium, hard);
}
