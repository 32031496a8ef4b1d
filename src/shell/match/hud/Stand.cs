/// <summary>A place around the field, from the window's middle, and the size that something has there.</summary>
internal readonly record struct Stand(Vector2 Place, float Scale)
{
    /// <summary>The stand at the other side of a middle line.</summary>
    public Stand Across(float middle) => this with { Place = new Vector2(2 * middle - Place.X, Place.Y) };
}
