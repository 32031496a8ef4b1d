/// <summary>Fades several pictures as one.</summary>
public sealed class SpriteGroup : Component
{
    /// <summary>The pictures; all below the object when none are named.</summary>
    public List<SpriteRenderer> sprites { get; } = [];

    /// <summary>Only a record: <see cref="SetAlfa"/> applies it.</summary>
    public float alfa { get; set; } = 1;

    public void SetAlfa(float alfa)
    {
        this.alfa = alfa;
        if (sprites.Count == 0) sprites.AddRange(Owner.GetAllInChildren<SpriteRenderer>(includeInactive: true));
        foreach (var sprite in sprites) TarselFramework.SetAlpha(sprite, alfa);
    }
}
