/// <summary>A value for each difficulty of a match.</summary>
public sealed record ValoreDifficolta(float valoreEasy, float valoreMedium, float valoreHard)
{
    public float PrendiValore(Difficolta difficolta) => difficolta switch
    {
        Difficolta.Hard => valoreHard,
        Difficolta.Medium => valoreMedium,
        _ => valoreEasy,
    };
}
