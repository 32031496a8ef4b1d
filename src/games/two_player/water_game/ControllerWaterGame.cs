namespace Corvane.Lumira.WaterGame;

/// <summary>
/// Two tanks of water, each with six balls and a hoop. Two pumps stir a side's water; whoever first has sunk enough balls
/// through the hoop wins.
/// </summary>
public sealed partial class ControllerWaterGame : ControllerLivello
{
    private static readonly StringaTradotta Ding = new("WaterGame_Ding", ("en", "Ding!"));

    /// <summary>Inside the rim of their hoop.</summary>
    private readonly HashSet<BallWaterGame> ballsInsideTopCollider = [];

    /// <summary>The share of each swirl that is lost in a physics step.</summary>
    public float waterFlowDecreaseRatio { get; set; }

    /// <summary>What a press adds to a swirl.</summary>
    public float waterFlowIncreaseAmountPerPress { get; set; }

    /// <summary>From a ball to its weight.</summary>
    public float gravitationalDragRadius { get; set; }

    public float gravitationalDragMaximumWeight { get; set; }

    /// <summary>At which a weight is heaviest.</summary>
    public float gravitationalDragMaximumSpeed { get; set; }

    /// <summary>The share of the greatest weight at each share of the greatest speed.</summary>
    public Curve gravitationalDragWeightPerSpeedCurve { get; set; } = null!;

    public Template gravitationalDragObject { get; set; } = null!;

    public int maxScore
    {
        get => punteggioPerVincere;
        set => punteggioPerVincere = value;
    }

    public float maxMagnetPower { get; set; }

    public SceneObject[] easyBaskets { get; set; } = [];

    public SceneObject[] mediumBaskets { get; set; } = [];

    public SceneObject[] hardBaskets { get; set; } = [];

    public WaterContainer blueWaterContainer { get; set; } = null!;

    public WaterContainer redWaterContainer { get; set; } = null!;

    public BallWaterGame[] ballsPublic { get; set; } = [];

    public SplitScreen Views { get; set; } = null!;

    public Rhino Rhino { get; set; } = null!;

    public void PressLeftButton(Side player) => Press(player, left: true);

    public void PressRightButton(Side player) => Press(player, left: false);

    public void OnTriggerEnterTop(BallWaterGame ball) => ballsInsideTopCollider.Add(ball);

    public void OnTriggerExitTop(BallWaterGame ball) => ballsInsideTopCollider.Remove(ball);

    /// <summary>A ball that comes from below doesn't count.</summary>
    public void OnTriggerEnterBottom(BallWaterGame ball)
    {
        if (!ballsInsideTopCollider.Contains(ball)) return;
        var tank = TankOf(ball.Side);
        tank.ScoreEffect.Play();
        Rhino.Eyes.Show(Mood.Hooray);
        Effects.FloatingText(Views.InFront(ball.Side, tank.Transform.Position + Vector3.UnitY), Ding, ball.Side.Colors, 1.5f);
        if (AddPoints(ball.Side)) EndMatch();
    }

    protected override void OnFirstFrame()
    {
        base.OnFirstFrame();
        foreach (var ball in ballsPublic) SetUp(ball);
        foreach (var basket in (SceneObject[])[.. easyBaskets, .. mediumBaskets, .. hardBaskets]) basket.Active = false;
        var baskets = !CPU ? mediumBaskets : impostazioneDifficolta switch
        {
            Difficolta.Easy => easyBaskets,
            Difficolta.Medium => mediumBaskets,
            _ => hardBaskets,
        };
        foreach (var basket in baskets) basket.Active = true;

        var help = PrendiIntervalloDifficolta().X;
        SetMagnet(redWaterContainer.Magnet, 1 - help);
        SetMagnet(blueWaterContainer.Magnet, help);
    }

    private void SetMagnet(ForceArea2D magnet, float share)
    {
        magnet.Force = new Vector2(0, -share * maxMagnetPower);
        magnet.Owner.Active = CPU;
    }

    private WaterContainer TankOf(Side side) => side == Side.Red ? redWaterContainer : blueWaterContainer;

    private void SetUp(BallWaterGame ball)
    {
        ball.Tank = TankOf(ball.Side);
        ball.CPU = ball.Side.IsComputer;
        ball.speedToGravitationalWeightCurve = gravitationalDragWeightPerSpeedCurve;
        ball.maxWeightGravitationalObject = gravitationalDragMaximumWeight;
        ball.maxSpeedGravitationalObject = gravitationalDragMaximumSpeed;
        ball.waterFlowIncreaseRatio = waterFlowIncreaseAmountPerPress;
        ball.waterFlowDecreaseRatio = waterFlowDecreaseRatio;
        var weight = gravitationalDragObject.Instantiate(ball.Transform.Position + gravitationalDragRadius * Vector3.UnitX, Owner);
        ball.Tether(weight.Get<DistanceJoint2D>()!);
    }

    private void Press(Side side, bool left)
    {
        var tank = TankOf(side);
        (left ? tank.LeftPump : tank.RightPump).Push();
        Rhino.Nod(tank.Transform);
        var pump = left ? tank.leftPumpPos : tank.rightPumpPos;
        var jerk = (left ? 1 : -1) * gravitationalDragRadius * Vector3.UnitX;
        foreach (var other in Physics2D.OverlapBoxAll(pump.Position2D, tank.pumpStartAreaSize))
        {
            if (other.Owner.Get<BallWaterGame>() is { } near) near.ResetGravitionalPoint(near.Transform.Position + jerk);
        }

        foreach (var ball in ballsPublic)
        {
            if (ball.Side == side) ball.Stir(left);
        }
    }
}
