/// <summary>What <see cref="TarselFramework.Incrementa"/> does at the upper bound.</summary>
public enum IncreaseKind
{
    Loop,
    Clamp,
}
