using Corvane.Shared.NPlayers;

namespace Corvane.NPlayers.Wrestle;

/// <summary>A wrestler, whose limbs are its object's children. Whoever derives it says who holds the button.</summary>
public abstract class WrestlerEntity : Component
{
    private WrestlerCloth[] myClothes = [];

    /// <summary>Raised when a wrestler appears, with its root object.</summary>
    public static event Action<SceneObject> OnPlayerSpawn = delegate { };

    public Player myPlayer { get; set; }

    public bool isLookingLeft { get; set; }

    /// <summary>Multiplies the force of all motors.</summary>
    public float rotationMultiplicator { get; set; } = 1;

    public WrestlerLeg myLeg { get; set; } = null!;

    public WrestlerHead myHead { get; set; } = null!;

    /// <summary>The parts that stand still until the release.</summary>
    public Body2D[] kinematicRigidbodies2D { get; set; } = [];

    /// <summary>The parts whose gravity the arena sets.</summary>
    public Body2D[] myRigidbodies2D { get; set; } = [];

    public Body2D myFootRigidbody2D { get; set; } = null!;

    /// <summary>The limbs that motors measure.</summary>
    public Transform body { get; set; } = null!;

    public Transform thigh { get; set; } = null!;

    public Transform shin { get; set; } = null!;

    /// <summary>Air streams that it is in.</summary>
    public int pipesCollidingCount { get; set; }

    /// <summary>The push of the last one that it came into.</summary>
    public float lastPipeAirForce { get; set; }

    public Vector2 lastPipeAirDirection { get; set; }

    protected static WrestleSettings Settings => WrestleController.instance.settings;

    /// <summary>The wrestler that a thing belongs to, if it is a limb.</summary>
    public static WrestlerEntity? OfLimb(SceneObject item) => item.Transform.Parent?.Owner.Get<WrestlerEntity>();

    protected override void OnCreated()
    {
        SetLayer(Transform);
        myClothes = [.. Owner.GetAllInChildren<WrestlerCloth>()];
        WrestleController.instance.playersTransform.Add(myHead.Transform);
    }

    protected override void OnEnabled()
    {
        WrestleController.OnPlayersRelease += OnPlayersRelease;
        WrestleController.OnRoundEnd += OnRoundEnd;
    }

    protected override void OnDisabled()
    {
        WrestleController.OnPlayersRelease -= OnPlayersRelease;
        WrestleController.OnRoundEnd -= OnRoundEnd;
    }

    protected override void OnFirstFrame()
    {
        var arena = WrestleArenaManager.instance.currentArenaInfo;
        SetClothes(arena);
        OnPlayerSpawn(Owner);
        foreach (var part in myRigidbodies2D) part.GravityScale = arena.wrestlersBodyGravityValue;
        myFootRigidbody2D.GravityScale = arena.wrestlersFootGravityValue;
    }

    protected override void OnPhysicsStep()
    {
        if (pipesCollidingCount == 0) return;
        foreach (var part in myRigidbodies2D) part.AddForce(lastPipeAirForce * lastPipeAirDirection);
    }

    protected virtual void OnPlayersRelease()
    {
        foreach (var part in kinematicRigidbodies2D) part.Kind = BodyKind.Dynamic;
    }

    protected virtual void OnRoundEnd()
    {
        foreach (var part in myRigidbodies2D) part.GravityScale = Settings.gravityValueOnRoundEnd;
    }

    private void SetClothes(WrestleArenaInfo arena)
    {
        var color = myPlayer == Player.BLUE ? WrestleController.instance.bluePlayerColor : WrestleController.instance.redPlayerColor;
        foreach (var piece in myClothes)
        {
            piece.ShowFor(arena.clothTag);
            piece.TryToPaintCloth(color);
        }
    }

    private static void SetLayer(Transform at)
    {
        at.Owner.Layer = WrestleController.instance.playerLayer;
        foreach (var child in at.Children) SetLayer(child);
    }
}
