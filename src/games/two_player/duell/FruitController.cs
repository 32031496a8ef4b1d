namespace Corvane.Lumira.Duell;

/// <summary>A fruit, which falls apart when it is cut.</summary>
public sealed class FruitController : Component, ICuttableItem
{
    private const float FallTime = 0.35f;
    private const float Turn = 160;

    public FruitType _fruitType { get; set; }

    public SceneObject Whole { get; set; } = null!;

    public SceneObject _fruitTop { get; set; } = null!;

    public SceneObject _fruitBottom { get; set; } = null!;

    public Collider2D _fruitCollider { get; set; } = null!;

    public Particles Juice { get; set; } = null!;

    /// <summary>Where the upper half lands when the cut goes to the right; to the left it is mirrored.</summary>
    public Vector2 _cutPositionMinRange { get; set; }

    public Vector2 _cutPositionMaxRange { get; set; }

    public void CutByBladeFromLeftDirection() => Cut(1);

    public void CutByBladeFromRightDirection() => Cut(-1);

    private void Cut(int way)
    {
        _fruitCollider.Enabled = false;
        Whole.Active = false;
        _fruitTop.Active = _fruitBottom.Active = true;
        Juice.Play();
        var x = way * Randomness.Range(_cutPositionMinRange.X, _cutPositionMaxRange.X);
        var y = Randomness.Range(_cutPositionMinRange.Y, _cutPositionMaxRange.Y);
        TarselTween.Muovi(_fruitTop, x, y, 0, FallTime).SetCurvaAnimazione(TipoCurvaAnimazione.Logaritmica);
        TarselTween.RuotaZ(_fruitTop, -way * Turn, FallTime).SetAdditivo().SetCurvaAnimazione(TipoCurvaAnimazione.Logaritmica);
    }
}
