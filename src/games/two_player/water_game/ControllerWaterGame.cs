namespace Corvane.Lumira.WaterGame;

/// <summary>
/// Two tanks of water, each with six balls and a hoop. Two pumps stir a side's water: one tap lifts the balls, too many pin them
/// to the glass. Whoever first has sunk enough of them through the hoop wins.
/// </summary>
public sealed partial class ControllerWaterGame : ControllerLivello
{
    private static readonly StringaTradotta Ding = new("Ding!");

    /// <summary>Balls that came from above, and are still in the rim of their hoop.</summary>
    private readonly HashSet<BallWaterGame> ballsInsideTopCollider = [];

    /// <summary>The share of each swirl that is lost in a physics step.</summary>
    public float waterFlowDecreaseRatio { get; set; }

    /// <summary>What a press adds to a swirl.</summary>
    public float waterFlowIncreaseAmountPerPress { get; set; }

    /// <summary>From a ball to its weight.</summary>
    public float gravitationalDragRadius { get; set; }

    public float gravitationalDragMaximumWeight { get; set; }

    /// <summary>Speed at which a weight is heaviest.</summary>
    public float gravitationalDragMaximumSpeed { get; set; }

    /// <summary>The share of the greatest weight at each share of the greatest speed.</summary>
    public Curve gravitationalDragWeightPerSpeedCurve { get; set; } = null!;

    public Template gravitationalDragObject { get; set; } = null!;

    public int maxScore
    {
        get => punteggioPerVincere;
        set => punteggioPerVincere = value;
    }

    /// <summary>How hard the currents into both hoops pull together. The stronger the computer, the more of it is blue's.</summary>
    public float maxMagnetPower { get; set; }

    public SceneObject[] easyBaskets { get; set; } = [];

    public SceneObject[] mediumBaskets { get; set; } = [];

    public SceneObject[] hardBaskets { get; set; } = [];

    public WaterContainer blueWaterContainer { get; set; } = null!;

    public WaterContainer redWaterContainer { get; set; } = null!;

    public BallWaterGame[] ballsPublic { get; set; } = [];

    /// <summary>The sound of a pump.</summary>
    public AudioClip pressingAudio { get; set; } = null!;

    /// <summary>The sound of a ball in the hoop.</summary>
    public AudioClip scoringAudio { get; set; } = null!;

    public SplitScreen Views { get; set; } = null!;

    public Rhino Rhino { get; set; } = null!;

    public void PressLeftButton(Side player) => Press(player, left: true);

    public void PressRightButton(Side player) => Press(player, left: false);

    /// <summary>A ball came into the rim from above.</summary>
    public void OnTriggerEnterTop(BallWaterGame ball)
    {
        EngineLog.Info("Enter Top");
        ballsInsideTopCollider.Add(ball);
    }

    public void OnTriggerExitTop(BallWaterGame ball)
    {
        EngineLog.Info("exit top");
        ballsInsideTopCollider.Remove(ball);
    }

    /// <summary>A ball reached the end of the net. Each counts once on its way down.</summary>
    public void OnTriggerEnterBottom(BallWaterGame ball)
    {
        EngineLog.Info("enter bot");
        if (vinto || !ballsInsideTopCollider.Remove(ball)) return;
        var (side, tank) = (ball.Side, TankOf(ball.Side));
        scoringAudio.Play(randomPitch: 0.1f);
        tank.ScoreEffect.Play();
        Rhino.Eyes.Show(Mood.Hooray);
        Effects.FloatingText(Views.InFront(side, tank.Transform.Position + 0.7f * Vector3.UnitY), Ding, side.Colors with { Base = Color.White }, 1.2f);
        if (!AddPoints(side)) return;
        Rhino.Eyes.Mood = Mood.Hooray;
        Effects.Confetti(Views.InFront(side, tank.Transform.Position), size: 1.5f);
        EndMatch();
    }

    protected override void OnFirstFrame()
    {
        base.OnFirstFrame();
        foreach (var ball in ballsPublic) SetUp(ball);
        foreach (var basket in (SceneObject[])[.. easyBaskets, .. mediumBaskets, .. hardBaskets]) basket.Active = false;
        foreach (var basket in Side.Blue.IsComputer ? impostazioneDifficolta.Pick(easyBaskets, mediumBaskets, hardBaskets) : mediumBaskets) basket.Active = true;

        var help = PrendiIntervalloDifficolta().X;
        SetMagnet(redWaterContainer, 1 - help);
        SetMagnet(blueWaterContainer, help);
    }

    private WaterContainer TankOf(Side side) => side == Side.Red ? redWaterContainer : blueWaterContainer;

    private void SetMagnet(WaterContainer tank, float share)
    {
        tank.Magnet.Force = new Vector2(0, -share * maxMagnetPower);
        tank.Magnet.Owner.Active = Side.Blue.IsComputer;
    }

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
        pressingAudio.Play(randomPitch: 0.1f, volume: 0.5f);
        (left ? tank.LeftPump : tank.RightPump).Push();
        Rhino.Nod(tank.Transform);

        var pump = left ? tank.leftPumpPos : tank.rightPumpPos;
        var jerk = (left ? 1 : -1) * gravitationalDragRadius * Vector3.UnitX;
        foreach (var near in Physics2D.OverlapBoxAll(pump.Position2D, tank.pumpStartAreaSize))
        {
            if (near.Owner.Get<BallWaterGame>() is { } ball) ball.ResetGravitionalPoint(ball.Transform.Position + jerk);
        }

        foreach (var ball in ballsPublic)
        {
            if (ball.Side == side) ball.Stir(left);
        }
    }
}
