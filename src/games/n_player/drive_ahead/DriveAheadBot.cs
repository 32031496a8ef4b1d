using System.Collections;
using Corvane.NPlayers.DriveAhead.BotStates;
using Corvane.Shared.NPlayers;

namespace Corvane.NPlayers.DriveAhead;

/// <summary>
/// The computer's car. A state machine says where it drives; slowing down, stopping at holes, keeping upright and getting
/// loose are reflexes. Unlike a person's, its body can also be tipped apart from where it drives.
/// </summary>
public sealed partial class DriveAheadBot : DriveAheadEntity
{
    public const float LeastWheelDrag = 0.05f;

    private const float BrakingDrag = 15;
    private const float stallThreshold = 0.5f;
    private const float movingThreshold = 2.5f;
    private const float Patience = 2;
    private const float TimeToGetLoose = 1;

    private BotDifficultyDefinition skill = null!;
    private DriveAheadSurface? previousOpponentSurface;
    private Vector2 lastStalledPosition;
    private Sequence? stallCheck;

    public DriveAheadBotState? currentState { get; private set; }

    public DriveAheadArenaSettings arenaSettings { get; set; } = null!;

    /// <summary>Tips the body: 1 is counter-clockwise.</summary>
    public int myRotationInput { get; set; }

    /// <summary>It has turned round because somebody flew over it.</summary>
    public bool hasInvertedDirection { get; set; }

    public bool hasInvertedDirectionOnStall { get; private set; }

    /// <summary>It was stuck, and drives back until there is something new to think about.</summary>
    public bool isStalled { get; private set; }

    /// <summary>It has taken its run-up.</summary>
    public bool reachedInitialWaypoint { get; set; }

    /// <summary>It has decided whether it wants one.</summary>
    public bool evaluatedRetreatChance { get; set; }

    public DriveAheadEntity? Opponent => driveAheadController.playersEntity.Find(car => car != this);

    /// <summary>The way to the opponent.</summary>
    public int WayToOpponent => Opponent is { } rival && rival.Transform.Position.X > Transform.Position.X ? 1 : -1;

    private Body2D[] Wheels => [frontWheelRigidbody, backWheelRigidbody];

    /// <summary>Goes on as it is when it already is in such a state.</summary>
    public void ChangeState(DriveAheadBotState state)
    {
        if (currentState?.GetType() == state.GetType()) return;
        currentState?.OnExit();
        currentState = state;
        state.OnEnter();
    }

    /// <summary>Brakes the wheels as hard as that.</summary>
    public void Brake(float drag)
    {
        foreach (var wheel in Wheels) wheel.AngularDrag = drag;
    }

    public override void UpdateSurfaceStatus()
    {
        var before = CurrentSurface;
        base.UpdateSurfaceStatus();
        if (!canMove) return;
        var surface = Opponent?.CurrentSurface;
        if (CurrentSurface == before && (surface is null || surface == previousOpponentSurface)) return;
        previousOpponentSurface = surface;
        SetDirection(WayToOpponent);
        ResetInvertDirectionFlag();
        DriveAheadController.TriggerBotDecisionRequired();
    }

    protected override void OnCreated()
    {
        base.OnCreated();
        Enabled = myPlayer.Side.IsComputer;
        skill = driveAheadController.driveAheadSettings.GetSettings(GameView.instance.difficulty);
        wheelSpeed = skill.wheelSpeed;
        vehicleTorque = skill.vehicleTorque;
        vehicleMaxAngularVelocity = skill.vehicleMaxAngularVelocity;
        wheelsMaxAngularVelocity = skill.wheelsMaxAngularVelocity;
    }

    protected override void OnEnabled()
    {
        base.OnEnabled();
        DriveAheadController.OnBotDecisionRequired += CallDecisionState;
        DriveAheadController.OnGameInited += CallDecisionState;
    }

    protected override void OnDisabled()
    {
        base.OnDisabled();
        DriveAheadController.OnBotDecisionRequired -= CallDecisionState;
        DriveAheadController.OnGameInited -= CallDecisionState;
    }

    protected override void OnPhysicsStep()
    {
        base.OnPhysicsStep();
        if (!canMove) return;
        if (CurrentSurface is not null) PreventStalling();
        UpdateBotBehavior();
    }

    protected override void StopMovement(Player hit)
    {
        base.StopMovement(hit);
        myRotationInput = 0;
    }

    private void CallDecisionState()
    {
        if (currentState is DriveAheadRefugeState or DriveAheadIdleState or DriveAheadRetreatState || isVehicleOnAir) return;
        ChangeState(new DriveAheadDecisionState(this));
    }

    private void UpdateBotBehavior()
    {
        CheckForBrakingZones();
        if (!isStalled && currentState is { KeepsDirection: false })
        {
            SetDirection(0);
            myRotationInput = 0;
        }

        if (isVehicleOnAir)
        {
            myRotationInput = GetStabilizationRotationOnAir();
            return;
        }

        if (CheckForHoles() || isStalled) return;
        myRotationInput = 0;
        currentState?.UpdateState();
    }

    private void CheckForBrakingZones()
    {
        var drag = LeastWheelDrag;
        foreach (var place in arenaSettings.brakingWaypoints)
        {
            var distance = MathF.Abs(Transform.Position.X - place.X) / skill.brakingAreaDetectionRadius;
            if (distance < 1) drag = float.Lerp(BrakingDrag, LeastWheelDrag, distance);
        }

        Brake(drag);
    }

    /// <summary>True when it has to stop before one.</summary>
    private bool CheckForHoles()
    {
        if (currentState is DriveAheadIdleState) return false;
        foreach (var place in arenaSettings.holeWaypoints)
        {
            var distance = place.X - Transform.Position.X;
            if (MathF.Abs(distance) >= skill.holeDetectionRadius || distance > 0 != movementInput >= 0) continue;
            ChangeState(new DriveAheadIdleState(this));
            return true;
        }

        return false;
    }

    private void PreventStalling()
    {
        if (stallCheck is not null || movementInput == 0 || vehicleBodyRigidbody.Velocity.Length() >= stallThreshold) return;
        lastStalledPosition = vehicleBodyRigidbody.Position;
        stallCheck = Run(HandleStalledRoutine());
    }

    private IEnumerator HandleStalledRoutine()
    {
        yield return Wait.Seconds(Patience);
        var isMoving = vehicleBodyRigidbody.Velocity.Length() > movingThreshold
            || Vector2.Distance(vehicleBodyRigidbody.Position, lastStalledPosition) > 1;
        if (!isMoving)
        {
            isStalled = true;
            myRotationInput = Lean >= 0 ? 1 : -1;
            SetDirection(-movementInput);
            hasInvertedDirectionOnStall = !isVehicleOnAir;
        }

        yield return Wait.Seconds(TimeToGetLoose);
        myRotationInput = 0;
        stallCheck = null;
    }

    private void ResetInvertDirectionFlag()
    {
        hasInvertedDirection = hasInvertedDirectionOnStall = isStalled = false;
        stallCheck?.Stop();
        stallCheck = null;
    }
}
