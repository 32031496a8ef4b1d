using Corvane.Shared.NPlayers;

namespace Corvane.NPlayers.Wheelie;

/// <summary>
/// A moped with its baker. It stays where it is while the promenade passes; two inputs make its speed and the angle at which it
/// stands on its rear wheel.
/// </summary>
public abstract partial class WheelieEntity : Component
{
    public enum State
    {
        /// <summary>Before the start, and on the way back to it.</summary>
        Preparing,

        Grounded,

        /// <summary>The front wheel is up, but not in the band that counts most, or the moped is too slow.</summary>
        Flying,

        Wheeling,
        Dead,
    }

    public enum InputState
    {
        Neutral,
        Accelerating,
        Braking,
    }

    public event Action<State>? onStateChanged;

    public WheelieController game { get; set; } = null!;

    public Player myPlayer { get; set; }

    public WheelieSoundManager soundManager { get; set; } = null!;

    public State state { get; private set; }

    public InputState inputState { get; private set; }

    public bool isPressingAcceleration { get; private set; }

    public bool isPressingBrake { get; private set; }

    /// <summary>False until it is released, and from a fall until it is back.</summary>
    public bool canMove { get; private set; }

    public bool isGameFinished { get; private set; }

    protected WheelieSettings settings => game.settings;

    public virtual void SetAccelerationInput(bool isPressed)
    {
        isPressingAcceleration = isPressed && !isGameFinished;
        UpdateInputState();
    }

    public void SetBrakeInput(bool isPressed)
    {
        isPressingBrake = isPressed && !isGameFinished;
        UpdateInputState();
    }

    public void ResetInputs()
    {
        isPressingAcceleration = isPressingBrake = false;
        UpdateInputState();
    }

    public void ReleaseBiker()
    {
        ChangeState(State.Grounded);
        canMove = true;
    }

    /// <summary>It rolls out; nobody steers it any more.</summary>
    public void FinishGame(bool disableSounds)
    {
        if (!isGameFinished)
        {
            isGameFinished = true;
            ResetInputs();
            StopOverturn();
            StopEmitters();
            Settle();
        }

        soundManager.StopAllSounds(disableSounds);
    }

    /// <summary>It has all the points that it needs.</summary>
    public void OnGameFinished(Player winner) => FinishGame(disableSounds: false);

    public void OnSoloGameEnd() => FinishGame(disableSounds: true);

    protected override void OnCreated() => game.OnGameInited += ReleaseBiker;

    protected override void OnFirstFrame()
    {
        ForgetSequence();
        startPosition = Transform.LocalPosition;
        PutOnWheels();
    }

    protected override void OnDestroyed() => game.OnGameInited -= ReleaseBiker;

    protected override void OnFrame()
    {
        if (!isGameFinished && LevelController.gameView.finished) FinishGame(disableSounds: false);
        HandlePlayerInput(Clock.Delta);
        UpdateBrakeSmoke();
        soundManager.Tick(this, Clock.Delta);
        if (canMove && state != State.Preparing) Ride(Clock.Delta);
        else accelerationTimeToWheelie = 0;
    }

    /// <summary>For whoever decides anew in each frame what to press.</summary>
    protected virtual void HandlePlayerInput(float deltaTime)
    {
    }

    /// <summary>For whoever feels the ride in their hands.</summary>
    protected virtual void HandleHaptics()
    {
    }

    protected virtual void ChangeState(State newState)
    {
        if (newState == state) return;
        if (newState is not (State.Flying or State.Wheeling)) ForgetSequence();
        state = newState;
        soundManager.OnStateChanged(newState);
        onStateChanged?.Invoke(newState);
    }

    private void UpdateInputState()
    {
        inputState = isPressingAcceleration ? InputState.Accelerating : isPressingBrake ? InputState.Braking : InputState.Neutral;
        if (inputState == InputState.Neutral) accelerationTimeToWheelie = 0;
    }
}
