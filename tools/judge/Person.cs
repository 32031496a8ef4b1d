using Corvane.Shared.NPlayers;

/// <summary>
/// A person who plays one game. Each game has its own, marked with <see cref="PlaysAttribute"/>, which says what they want
/// to touch and when; their senses and hands are the same in every game.
/// </summary>
internal abstract class Person(Seat seat)
{
    /// <summary>How long somebody looks elsewhere.</summary>
    private const float AbsentTime = 0.6f;

    private readonly Dictionary<SceneObject, Sight> sights = [];
    private readonly Queue<Vector2> plan = [];
    private float backAt;
    private float chooseAt;
    private bool couldAct;

    /// <summary>A touch or a key of this person could do something that counts now.</summary>
    public virtual bool CanAct =>
        (Hands.InTurn ?? Side) == Side && (Game.Get<ControllerLivello>()?.canTap ?? Game.Get<LevelController>()!.canTap);

    protected Side Side => seat.Side;

    protected Hand Hand => seat.Hand;

    protected Random Random => seat.Random;

    protected Skill Skill => seat.Skill;

    /// <summary>1 for red, who plays upwards; -1 for blue.</summary>
    protected int Up => Side.Forward;

    /// <summary>The middle of this person's half of the playfield.</summary>
    protected Vector2 OwnHalf => new(Screen.Width / 2, Screen.Height * (0.5f - 0.25f * Up));

    /// <summary>The running game's root.</summary>
    protected static SceneObject Game => Controller.Instance.gameScene!;

    /// <summary>Seconds that they think before they choose, beyond seeing what there is.</summary>
    protected virtual float Thinking => 0;

    /// <summary>
    /// By how many seconds they miss the moment this time, when they act at one that they foresaw. It stays until they have
    /// acted: whoever waits for a moment that cannot come so late, or so early, never does.
    /// </summary>
    protected float Slip { get; private set; } = seat.Random.Normal(seat.Skill.Timing);

    /// <summary>Once a frame.</summary>
    public void Play()
    {
        foreach (var (thing, sight) in sights)
        {
            if (thing.Exists()) sight.Look();
            else sights.Remove(thing);
        }

        Hand.Move();
        if (Clock.RealNow < backAt) return;
        if (Random.Happens(seat.Skill.Absent / AbsentTime * Clock.FrameLength)) backAt = Clock.RealNow + Random.Time(AbsentTime);

        Look();
        var canAct = CanAct;
        if (canAct && !couldAct) TakeTime();
        couldAct = canAct;
        if (!canAct) plan.Clear();
        else if (!Hand.Busy) Act();
    }

    /// <summary>In every frame in which they don't look elsewhere: for what must be kept in mind.</summary>
    protected virtual void Look()
    {
    }

    /// <summary>In every frame in which they can act and the hand is free: for what flows or has its moment.</summary>
    protected virtual void Watch()
    {
    }

    /// <summary>Whenever they had the time to choose anew: for what is decided first and then done.</summary>
    protected virtual void Choose()
    {
    }

    protected bool IsMine(Player player) => PlayerMethods.GetSide(player) == Side;

    protected bool IsMine(Giocatore giocatore) => IsMine(giocatore.ToPlayer());

    protected Sight See(SceneObject thing)
    {
        if (sights.TryGetValue(thing, out var sight)) return sight;
        sights[thing] = sight = new Sight(thing, seat.Skill, Random);
        sight.Look();
        return sight;
    }

    protected Sight See(Component thing) => See(thing.Owner);

    /// <summary>Whether they see this threat or chance.</summary>
    protected bool Notices() => Random.Happens(seat.Skill.Notices);

    /// <summary>The best of the choices that they see; any of them when several are as good.</summary>
    protected T Best<T>(IEnumerable<T> choices, Func<T, float> value)
    {
        var all = choices.ToArray();
        Random.Shuffle(all);
        return all.Where(_ => Notices()).DefaultIfEmpty(all[0]).MaxBy(value)!;
    }

    /// <summary>Touches points of the playfield, one after the other.</summary>
    protected void Tap(params IEnumerable<Vector2> points)
    {
        foreach (var point in points) plan.Enqueue(point);
    }

    /// <summary>Where the playfield shows it.</summary>
    protected static Vector2 Pixel(SceneObject thing) => Screen.PlaceOf(thing)!.Value;

    protected static Vector2 Pixel(Component thing) => Pixel(thing.Owner);

    protected static Vector2 Pixel(Vector2 place) => Camera.Main!.WorldToScreen(place.ToVector3());

    private void Act()
    {
        if (plan.Count == 0) Watch();
        if (plan.Count == 0 && !Hand.Busy && Clock.RealNow >= chooseAt)
        {
            Choose();
            TakeTime();
        }

        if (plan.TryDequeue(out var point)) Hand.Tap(point);
        if (Hand.Busy) Slip = Random.Normal(seat.Skill.Timing);
    }

    private void TakeTime() => chooseAt = Clock.RealNow + Random.Time(seat.Skill.Choice + Thinking);
}
