namespace Corvane.FerrowShared.Cards;

/// <summary>Where a card should go and how it should look there. The pile begins it, its layout completes it, and the animator does it.</summary>
public sealed record CardTransition<T>(SceneCard<T> sceneCard) where T : notnull
{
    /// <summary>In the world.</summary>
    public Vector3 position { get; set; }

    public Quaternion rotation { get; set; } = Quaternion.Identity;

    public float scale { get; set; } = 1;

    public int sortingOrder { get; set; }

    public bool isRevealed { get; set; }

    public bool canInteract { get; set; }

    public bool isDimmed { get; set; }

    /// <summary>Lies a little outside the row.</summary>
    public bool isStandout { get; set; }

    /// <summary>Seconds until it leaves.</summary>
    public float animationDelay { get; set; }

    /// <summary>Lifts it above the others on its way.</summary>
    public int animatingSortingOrderBoost { get; set; }

    /// <summary>Says nothing yet but which card it is about.</summary>
    public static CardTransition<T> FromSceneCard(SceneCard<T> sceneCard) => new(sceneCard) { rotation = default, scale = 0 };

    public override string ToString() => $"{sceneCard}";
}
