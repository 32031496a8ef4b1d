namespace Engine;

/// <summary>
/// A sound. It is computed from its recipe on a background thread, and only where there is a device to
/// hear it with. When it repeats it takes turns with a few others of its kind, as nothing in nature sounds the same
/// twice.
/// </summary>
public sealed class AudioClip
{
    private const int MostTakes = 4;

    private readonly Func<uint, Waveform> compute;
    private readonly int mostTakes;
    private readonly List<Task<Recording>> takes = new(MostTakes);
    private int last = -1;

    public AudioClip(Recipe recipe)
        : this(recipe.Length, MostTakes, variation => Waveform.Of(recipe.Varied(variation))) =>
        HasNotes = recipe.HasNotes;

    /// <summary>Music, which is always the same.</summary>
    internal AudioClip(float length, Func<Waveform> compose)
        : this(length, 1, _ => compose()) => HasNotes = true;

    private AudioClip(float length, int mostTakes, Func<uint, Waveform> compute)
    {
        ArgumentOutOfRangeException.ThrowIfNegativeOrZero(length);
        Length = length;
        this.mostTakes = mostTakes;
        this.compute = compute;
        Prepare();
    }

    /// <summary>Seconds.</summary>
    public float Length { get; }

    /// <summary>It must keep its pitch.</summary>
    public bool HasNotes { get; }

    /// <summary>False while a device waits for the sound to be computed.</summary>
    public bool Ready => !SoundOutput.IsOpen || takes is [{ IsCompleted: true }, ..];

    public static implicit operator AudioClip(Recipe recipe) => SharedClips.Of(recipe);

    /// <summary>Begins to compute it, if that is not done and there is a device to hear it with.</summary>
    public void Prepare()
    {
        if (SoundOutput.IsOpen && takes.Count == 0) AddTake();
    }

    /// <summary>Gives its memory back until it is played again.</summary>
    public void Forget() => takes.Clear();

    /// <summary>A take to play now. Another one is begun whenever the sound repeats, until there are enough.</summary>
    internal Task<Recording> Take()
    {
        Prepare();
        if (last >= 0 && takes.Count < mostTakes && takes[^1].IsCompleted) AddTake();
        last = (last + 1) % takes.Count;
        if (!takes[last].IsCompleted) last = 0;
        return takes[last];
    }

    private void AddTake()
    {
        var variation = (uint)takes.Count;
        var take = Task.Run(() => ComputeSafely(variation));
        if (SoundOutput.IsInMemory) take.Wait();
        takes.Add(take);
    }

    private Recording ComputeSafely(uint variation)
    {
        try
        {
            return Recording.Of(compute(variation));
        }
        catch (Exception exception)
        {
            EngineLog.Exception(exception);
            return Recording.Silence;
        }
    }
}
