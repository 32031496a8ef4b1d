namespace Corvane.Lumira.Cornhole;

/// <content>What the template sets.</content>
public sealed partial class ControllerCornhole
{
    /// <summary>How many bags each side has.</summary>
    public int numberOfBags { get; set; } = 4;

    public int scoreInBoard { get; set; } = 1;

    public int scoreInHole { get; set; } = 3;

    public float delayAfterThrow { get; set; } = 0.5f;

    /// <summary>How fast a full throw rises, in units a physics step.</summary>
    public float throwPower { get; set; } = 0.5f;

    public float maxBagSpeed { get; set; } = 15;

    /// <summary>The height at which a bag is drawn largest and its shadow lies furthest off.</summary>
    public float maxBagHeight { get; set; } = 25;

    /// <summary>A slower bag lies still.</summary>
    public float bagStopSpeed { get; set; } = 0.1f;

    /// <summary>For each difficulty: a faster bag slides on over the hole.</summary>
    public float[] maxSpeedToEnterHole { get; set; } = [2, 2, 2];

    /// <summary>A hand that is slower puts the bag back.</summary>
    public float speedToTriggerThrow { get; set; } = 10;

    /// <summary>What a flying bag loses of its rise each second.</summary>
    public float gravityMultiplier { get; set; } = 1;

    public float bagAirborneDrag { get; set; }

    public float bagLandedDrag { get; set; } = 3;

    public float bagScale { get; set; } = 0.8f;

    /// <summary>How dark the cloth gets where it hangs over an edge.</summary>
    public float bagFoldIntensity { get; set; } = 0.5f;

    public float bagMaxDragHeight { get; set; } = 10;

    public int bagSortingOrder { get; set; } = 50;

    /// <summary>Keeps the held bag out from under the finger.</summary>
    public Vector3 bagHeldOffset { get; set; } = new(0, 2, 0);

    public float standbyBagScale { get; set; } = 0.5f;

    public float spaceBetweenStandbyBags { get; set; } = 0.5f;

    public Vector2 bagShadowOffset { get; set; } = new(0.2f, -0.2f);

    public Vector2 bagShadowMaxHeightOffset { get; set; } = new(15, -7);

    public float zoomOutCameraSize { get; set; } = 25;

    public float zoomInCameraSize { get; set; } = 15;

    /// <summary>From the throwing spot to where the computer lets go.</summary>
    public Vector3 aiThrowPosition { get; set; } = new(0, 6, 0);

    public Vector2 aiHorizontalVariance { get; set; } = new(-2, 2);

    public Vector2 aiVerticalVariance { get; set; } = new(-3, 1);

    /// <summary>For each difficulty: how strongly people's throws are drawn to the hole.</summary>
    public float[] magnetStrength { get; set; } = [4, 1, 0.5f];

    public float[] holeSize { get; set; } = [1.5f, 1, 1];

    public float[] holeColliderSize { get; set; } = [1.2f, 0.95f, 0.95f];

    /// <summary>How high a bag is lifted on its way from the throwing spot to the end of the area.</summary>
    public Curve DragSizeCurve { get; set; } = null!;

    public Camera _camera { get; set; } = null!;

    public Board _board { get; set; } = null!;

    public CircleCollider2D MagnetArea { get; set; } = null!;

    /// <summary>Where a bag can be carried.</summary>
    public Rect DraggableArea { get; set; }

    /// <summary>The throwing spot.</summary>
    public Transform BagLaunchPoint { get; set; } = null!;

    public Transform redBagSpawnPoint { get; set; } = null!;

    public Transform blueBagSpawnPoint { get; set; } = null!;

    public Template RedBagPrefab { get; set; } = null!;

    public Template BlueBagPrefab { get; set; } = null!;

    public CornholeAudioClips _audios { get; set; } = null!;

    public Marmot Marmot { get; set; } = null!;

    public Guests Guests { get; set; } = null!;

    public SpeechBubble Bubble { get; set; } = null!;

    /// <summary>Behind the guests.</summary>
    public int LeavingOrder { get; set; }
}
