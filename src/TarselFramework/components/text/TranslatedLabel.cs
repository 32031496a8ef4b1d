/// <summary>Labels for texts that are longer in other languages.</summary>
public static class TranslatedLabel
{
    private const float Smallest = 0.55f;

    /// <summary>Ink text that fills its parent, as large as fits there.</summary>
    public static Label AddLabel(this SceneObject parent, StringaTradotta text, float size, FontWeight weight = FontWeight.SemiBold)
    {
        var label = parent.AddLabel((string)text, size, weight);
        label.MinSize = Smallest * size;
        return label;
    }
}
