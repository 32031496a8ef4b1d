/// <summary>Lives, throws or balls in a row. What is lost leaves a pale trace.</summary>
public sealed class Stakes : Component
{
    private const float Pale = 0.25f;
    private const float Small = 0.7f;
    private const float Duration = 0.2f;

    public SceneObject[] Items
    {
        get;
        set
        {
            field = value;
            Left = value.Length;
        }
    } = [];

    public int Left
    {
        get;
        set
        {
            var (before, after) = (field, Math.Clamp(value, 0, Items.Length));
            field = after;
            for (var i = Math.Min(before, after); i < Math.Max(before, after); i++) Show(Items[i], i < after);
        }
    }

    private static void Show(SceneObject item, bool isLeft)
    {
        TarselTween.Cancella(item);
        TarselTween.Alpha(item, isLeft ? 1 : Pale, Duration);
        TarselTween.Scala(item, isLeft ? 1 : Small, Duration).SetCurvaAnimazione(TipoCurvaAnimazione.BackOut);
    }
}
