namespace Corvane.FerrowShared;

/// <summary>Colours and fades all pictures on and below its object as one.</summary>
public sealed class SpriteGroup2 : Component
{
    private List<SpriteRenderer> spriteRendererList = [];
    private Color[] initialColors = [];

    public float alpha { get; private set; } = 1;

    public Color color { get; private set; } = Color.White;

    /// <summary>Looks for the pictures again, and takes their colours for the ones to go back to.</summary>
    public void Reset()
    {
        FetchChildren();
        SaveInitialValues();
    }

    public void FetchChildren() => spriteRendererList = Owner.GetAllInChildren<SpriteRenderer>(includeInactive: true);

    public void SaveInitialValues() => initialColors = [.. spriteRendererList.Select(sprite => sprite.Color)];

    public void ResetInitialValues()
    {
        foreach (var (sprite, initial) in spriteRendererList.Zip(initialColors)) sprite.Color = initial;
    }

    /// <summary>A share of each picture's own opacity.</summary>
    public void SetAlpha(float alfa)
    {
        if (initialColors.Length == 0) SaveInitialValues();
        color = color.WithAlpha(alfa);
        foreach (var (sprite, initial) in spriteRendererList.Zip(initialColors)) sprite.Color = sprite.Color.WithAlpha(initial.A * alfa);
    }

    /// <summary>Gives every picture exactly this colour.</summary>
    public void SetColore(Color colore)
    {
        alpha = colore.A;
        foreach (var sprite in spriteRendererList) sprite.Color = colore;
    }

    public void FadeOut(float duration) => TarselTween.Valore(Owner, 1, 0, duration).SetOnUpdate(SetAlpha);

    protected override void OnCreated() => Reset();
}
