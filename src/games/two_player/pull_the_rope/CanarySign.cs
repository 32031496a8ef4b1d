namespace Corvane.Lumira.PullTheRope;

/// <summary>Says in large letters what counts now.</summary>
public sealed class CanarySign : Component
{
    private const float LetterSize = 0.85f;

    /// <summary>For a word on the sign.</summary>
    private const float Room = 1.65f;

    private StringaTradotta? said;

    public SceneObject Look { get; set; } = null!;

    public TextRenderer Word { get; set; } = null!;

    /// <param name="word">None takes the sign away.</param>
    public void Say(StringaTradotta? word)
    {
        if (word == said) return;
        said = word;
        Look.Active = word is not null;
        if (word is null) return;
        Look.Transform.LocalScale = Vector3.One;
        (Word.Text, Word.Size) = (word, LetterSize);
        Word.Size *= MathF.Min(1, Room / Word.Bounds.Width);
        TarselTween.Scala(Look, 1, 0.2f).SetFrom(0.4f).SetCurvaAnimazione(TipoCurvaAnimazione.BackOut);
    }
}
