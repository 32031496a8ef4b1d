namespace Corvane.Lumira.Memory;

/// <summary>A napkin with a snack under it.</summary>
public sealed partial class MemoryCard : Component
{
    /// <summary>The card's place in the table's layout.</summary>
    public int ID { get; set; }

    public SceneObject shadow { get; set; } = null!;
    public SceneObject front { get; set; } = null!;
    public SceneObject back { get; set; } = null!;

    /// <summary>The crumbs that stay on the blanket when the snack is taken.</summary>
    public SceneObject Crumbs { get; set; } = null!;

    /// <summary>On the front.</summary>
    public SpriteRenderer picture { get; set; } = null!;

    /// <summary>While it is on, the card is drawn as one, above those that lie.</summary>
    public SortingGroup sortingGroup { get; set; } = null!;

    /// <summary>It is being turned, or lies face up.</summary>
    public bool animating { get; private set; }

    public bool turnedBack { get; private set; } = true;

    /// <summary>It waits for the deal.</summary>
    public bool movedOut { get; private set; }

    /// <summary>Its place on the table.</summary>
    public Vector2 originalPosition { get; private set; }

    public bool IsFaceDown => turnedBack && !animating;

    private static MemoryController Game => MemoryController.instance;

    public void SetPicture(Sprite sprite) => picture.Sprite = sprite;

    /// <summary>It is the other card with the same picture.</summary>
    public bool Matches(MemoryCard other) => other != this && other.picture.Sprite == picture.Sprite;

    /// <summary>A finger touches it.</summary>
    public void OnPress()
    {
        if (Game.FreeCards.Contains(this)) Run(ShowRoutine(chosenByBot: false));
    }

    public void Hide()
    {
        if (!turnedBack) Run(HideRoutine());
    }

    protected override void OnFirstFrame() => MoveOut();

    /// <summary>The higher the card, the farther its shadow.</summary>
    protected override void OnFrame()
    {
        var lift = Math.Clamp((Transform.LocalScale.X - 1) / (Game.cardFlipScale - 1), 0, 1);
        shadow.Transform.Position2D = Transform.Position2D + Vector2.Lerp(Game.shadowOffset, Game.shadowOffsetAtFlipLimit, lift);
    }

    /// <summary>Goes to where it waits for the deal, usually outside of what the window shows.</summary>
    private void MoveOut()
    {
        var layout = Game.difficultySetting.Pick(Game.easyPositions, Game.mediumPositions, []);
        originalPosition = ID < layout.Length ? layout[ID] : Transform.Position2D;
        var corner = Game.cam.ScreenToWorld(Screen.Window.Max);
        Transform.Position2D = Game.cardsStartInMiddle ? Vector2.Zero : (corner.ToVector2() + Vector2.One).Length() * RandomDirection();
        movedOut = true;
    }

    private static Vector2 RandomDirection() => Rotations.Direction(Randomness.Range(0f, 360f));
}
