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
    private float backAt;
    private float chosenAt;
    private bool couldAct;

    /// <summary>A touch or a key of this person could do something that counts now.</summary>
    public virtual bool CanAct => Rules<ControllerLivello>()?.canTap ?? Rules<LevelController>()!.canTap;

    protected Side Side => seat.Side;

    protected Skill Skill => seat.Skill;

    protected Hand Hand => seat.Hand;

    protected Random Random => seat.Random;

    /// <summary>1 for red, who plays upwards; -1 for blue.</summary>
    protected int Up => Side == Side.Red ? 1 : -1;

    /// <summary>The running game.</summary>
    protected static SceneObject Game => Controller.Instance.gameScene!;

    /// <summary>Seconds that an average person thinks before they choose, beyond seeing what there is.</summary>
    protected virtual float Thinking => 0;

    /// <summary>Once a frame.</summary>
    public void Play()
    {
        foreach (var sight in sights.Values) sight.Look();
        Hand.Move();
        if (Clock.RealNow < backAt) return;
        if (Random.Happens(Skill.Absent / AbsentTime * Clock.FrameLength)) backAt = Clock.RealNow + Random.Time(AbsentTime);

        var canAct = CanAct;
        if (canAct && !couldAct) chosenAt = Clock.RealNow + TimeToChoose();
        couldAct = canAct;
        if (!canAct || Hand.Busy) return;
        Watch();
        if (Clock.RealNow < chosenAt || Hand.Busy) return;
        Choose();
        chosenAt = Clock.RealNow + TimeToChoose();
    }

    /// <summary>In every frame in which they can act and the hand is free: for what flows or has its moment.</summary>
    protected virtual void Watch()
    {
    }

    /// <summary>Whenever there was time to choose anew: for what is decided and then done.</summary>
    protected virtual void Choose()
    {
    }

    protected static T? Rules<T>() where T : class => Game.Get<T>();

    protected Sight See(SceneObject thing)
    {
        if (sights.TryGetValue(thing, out var sight)) return sight;
        sights[thing] = sight = new Sight(thing, Skill, Random);
        sight.Look();
        return sight;
    }

    protected Sight See(Component thing) => See(thing.Owner);

    /// <summary>They see this threat or chance.</summary>
    protected bool Notices() => Random.Happens(Skill.Notices);

    protected void Tap(SceneObject thing) => Hand.Tap(Screen.PlaceOf(thing)!.Value);

    protected static Vector2 Pixel(Vector2 place) => Camera.Main!.WorldToScreen(place.ToVector3());

    private float TimeToChoose() => Random.Time(Skill.Choice + Thinking);
}
