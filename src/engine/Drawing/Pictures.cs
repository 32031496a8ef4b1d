namespace Engine;

/// <summary>Gives objects of the world their pictures.</summary>
public static class Pictures
{
    public static SpriteRenderer AddSprite(this SceneObject item, Sprite sprite, int order) =>
        item.Add<SpriteRenderer>(picture =>
        {
            picture.Sprite = sprite;
            picture.SortingOrder = order;
        });
}
