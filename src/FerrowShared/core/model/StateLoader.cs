namespace Corvane.FerrowShared;

/// <summary>
/// Keeps one game's state, so that it goes on where the player left it. What the state looks like as text is the
/// game's business.
/// </summary>
public sealed class StateLoader(string modelKey)
{
    private const string STATE_KEY = "state";
    private const string STATE_KEY2 = "state2";
    private const string EXTRA_INFO_KEY = "state_extra";

    private readonly Model state = new(modelKey);

    public bool CheckIfAnyPreviousSaveStateExists() => state.GetString(STATE_KEY).Length > 0;

    /// <summary>The extra information stays.</summary>
    public void ClearState()
    {
        state.SetString(STATE_KEY, "");
        state.SetString(STATE_KEY2, "");
    }

    /// <summary>A finished game leaves no state.</summary>
    public void SaveState(Func<string> serializeState, bool gameIsFinished, Func<string>? serializeState2 = null)
    {
        using var log = CreateLog(nameof(SaveState));
        log.Info("Saving state...");
        if (gameIsFinished)
        {
            ClearState();
            return;
        }

        state.SetString(STATE_KEY, serializeState());
        if (serializeState2 is not null) state.SetString(STATE_KEY2, serializeState2());
    }

    public void SaveState<T>(Func<string> serializeState, bool gameIsFinished, T? extraPersistentInfo, Func<string>? serializeState2 = null)
    {
        SaveState(serializeState, gameIsFinished, serializeState2);
        SaveJustExtraInfo(extraPersistentInfo);
    }

    public void SaveJustExtraInfo<T>(T? extraPersistentInfo)
    {
        using var timer = new DisposableTimer($"{nameof(SaveJustExtraInfo)}({modelKey}) #STATE");
        if (extraPersistentInfo is not null) state.Set(EXTRA_INFO_KEY, extraPersistentInfo);
    }

    /// <summary>False when there is no state, or when the function could not use it.</summary>
    public bool LoadState(Func<string, bool> deserializeState)
    {
        using var log = CreateLog(nameof(LoadState));
        return Load(log, STATE_KEY, deserializeState);
    }

    public bool LoadState(Func<string, bool> deserializeState, Func<string, bool>? deserializeState2, bool state2NotFoundIsAFail = true)
    {
        using var log = CreateLog(nameof(LoadState));
        return Load(log, STATE_KEY, deserializeState)
            && (deserializeState2 is null || Load(log, STATE_KEY2, deserializeState2, state2NotFoundIsAFail));
    }

    /// <summary>The extra information is there in any case.</summary>
    public bool LoadState<T>(Func<string, bool> deserializeState, out T extraPersistentInfo, Func<string, bool>? deserializeState2 = null)
        where T : new()
    {
        var isLoaded = LoadState(deserializeState, deserializeState2, state2NotFoundIsAFail: false);
        LoadJustExtraInfo(out extraPersistentInfo);
        return isLoaded;
    }

    public void LoadJustExtraInfo<T>(out T extraPersistentInfo) where T : new() =>
        extraPersistentInfo = state.TryGet<T>(EXTRA_INFO_KEY, out var stored) && stored is not null ? stored : new T();

    private bool Load(PrefixedLogWithTimer log, string stateKey, Func<string, bool> deserializeState, bool notFoundIsAFail = true)
    {
        var text = state.GetString(stateKey);
        if (text.Length == 0) return !notFoundIsAFail;
        try
        {
            if (deserializeState(text)) return true;
            log.Error($"DeserializeState returned false for stateKey:{stateKey}");
        }
        catch (Exception exception)
        {
            log.Error($"Error deserializing state for stateKey:{stateKey}");
            Log.Exception(exception);
        }

        return false;
    }

    private PrefixedLogWithTimer CreateLog(string operation) => new($"{operation}({modelKey}) #STATE");
}
