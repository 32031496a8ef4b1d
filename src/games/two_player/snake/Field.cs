namespace Corvane.Lumira.Snake;

/// <summary>Where the snakes crawl, around the world's middle. Who leaves it at one edge comes in at the other.</summary>
public readonly record struct Field(Vector2 Size)
{
    /// <summary>The same place, counted from the middle of the field.</summary>
    public Vector2 Wrap(Vector2 place) => place - Size * Vector2.Round(place / Size);

    /// <summary>The shortest way, which may lead across an edge.</summary>
    public Vector2 Way(Vector2 from, Vector2 to) => Wrap(to - from);
}
