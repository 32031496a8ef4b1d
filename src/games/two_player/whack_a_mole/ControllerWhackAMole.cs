using Corvane.Shared.NPlayers;

namespace Corvane.Lumira.WhackAMole;

/// <summary>Moles come out of their holes, faster and faster. Each hit is a point for the side whose cap the mole wears.</summary>
public sealed class ControllerWhackAMole : LevelController
{
    private const float SecondMole = 0.5f;
    private const float ShortestReaction = 0.2f;
    private const float ComputerError = 1.5f;
    private const float BurstSize = 0.3f;
    private const int BurstOrder = 100;
    private const float CarrotFlight = 0.45f;
    private const float CarrotHeight = 1.2f;

    private Vector2 intervalloTempo;
    private int talpeBluUscite;
    private Player prossimoColore;
    private float timer;
    private float sogliaTempo;

    /// <summary>How near to a hole's middle a hit must be.</summary>
    public float raggioBuca { get; set; }

    /// <summary>Seconds between two waves, at first and at full pace.</summary>
    public Vector2 intervalloTempoFacile { get; set; }

    public Vector2 intervalloTempoDifficile { get; set; }

    /// <summary>How often the computer is taken in by a red mole, at strength 0 and 1.</summary>
    public Vector2 wrongHitPercentageByDifficulty { get; set; }

    /// <summary>Blue moles until the pace is full.</summary>
    public int difficoltaMassima { get; set; } = 10;

    public ToccoVirtuale toccoCPU { get; set; } = null!;

    public BucaTalpa[] buche { get; set; } = [];

    public PerSide<Figure> Baskets { get; set; } = null!;

    public Template Mallet { get; set; } = null!;

    /// <summary>A stolen carrot on its way.</summary>
    public Template Carrot { get; set; } = null!;

    public AudioClip suonoColpito { get; set; } = null!;

    public AudioClip suonoMancato { get; set; } = null!;

    public AudioClip suonoTerra { get; set; } = null!;

    /// <summary>A carrot falls into a basket.</summary>
    public AudioClip CarrotSound { get; set; } = null!;

    /// <summary>The pace, from 0 to 1.</summary>
    public float difficolta { get; private set; }

    /// <summary>A mallet comes down there.</summary>
    public void Colpisci(Vector3 place)
    {
        if (!canTap) return;
        Mallet.Instantiate(place, Owner);
        var mole = Colpito(place);
        var color = mole is null ? Palette.Floors.Night.Pattern : PlayerMethods.GetColor(mole.coloreTalpa);
        if (mole is null) Miss();
        else mole.Colpita();
        VFXManager.Instance!.EsplosioneFrontView(TipoImpatto.Radiale, place, color, BurstSize, BurstOrder);
    }

    /// <summary>It flies into the player's basket, and both baskets watch it.</summary>
    public void SendCarrot(Vector3 from, Player player)
    {
        var (basket, envious) = (Baskets[player.Side], Baskets[player.Side.Other]);
        var carrot = Carrot.Instantiate(from, Owner);
        var (up, to) = (new Vector3(0, CarrotHeight, 0), basket.Transform.Position);
        basket.Eyes.Target = envious.Eyes.Target = carrot.Transform;
        TarselTween.Muovi(carrot, new CurvaBezier(from, from + up, to + up, to), CarrotFlight).SetOnComplete(() =>
        {
            carrot.Destroy();
            basket.Squash();
            basket.Eyes.Show(Mood.Hooray, 0.4f);
            envious.Eyes.Show(Mood.Ouch, 0.4f);
            CarrotSound.Play(randomPitch: 0.05f, volume: 0.5f);
        });
    }

    protected override void OnFirstFrame()
    {
        base.OnFirstFrame();
        prossimoColore = Randomness.Value < 0.5f ? Player.RED : Player.BLUE;
        intervalloTempo = intervalloTempoFacile;
    }

    protected override void OnFrame()
    {
        if (!canTap) return;
        timer += Clock.Delta;
        if (timer < sogliaTempo) return;
        Sbuca();
        if (Randomness.Value < SecondMole) Sbuca();
        timer = 0;
        sogliaTempo = Randomness.Range(intervalloTempo);
    }

    private void Miss()
    {
        suonoMancato.Play(randomPitch: 0.1f, volume: 0.7f);
        foreach (var hole in buche.Where(hole => hole.IsFuori())) hole.Gloat();
    }

    /// <summary>Sends out one mole; the colours take turns.</summary>
    private void Sbuca()
    {
        var free = buche.Where(hole => hole.IsFree).ToList();
        if (free.Count == 0) return;
        if (prossimoColore == Player.BLUE) talpeBluUscite++;
        difficolta = Math.Clamp((float)talpeBluUscite / difficoltaMassima, 0, 1);
        intervalloTempo = Vector2.Lerp(intervalloTempoFacile, intervalloTempoDifficile, difficolta);

        var hole = TarselFramework.RandomElemento(free)!;
        hole.EsciTalpa(prossimoColore);
        suonoTerra.Play(channel: 5);
        if (Side.Blue.IsComputer) LetComputerAim(hole);
        prossimoColore = PlayerMethods.Invert(prossimoColore);
    }

    protected override void OnMatchEnded(Side? winner) => Celebrate(winner, 0.3f);

    private void LetComputerAim(BucaTalpa hole)
    {
        var strength = Math.Clamp(difficultyCalculated, 0, 1);
        var temptation = float.Lerp(wrongHitPercentageByDifficulty.X, wrongHitPercentageByDifficulty.Y, strength);
        if (hole.coloreTalpa == Player.RED && Randomness.Value > temptation) return;
        var error = (1 - strength) * ComputerError;
        var place = hole.Transform.Position + (Randomness.InsideCircle() * raggioBuca * error).ToVector3();
        TarselTween.DelayedCall(Owner, () =>
        {
            toccoCPU.SetPosizione(place);
            toccoCPU.Tap();
        }, ShortestReaction + error);
    }

    /// <summary>The mole that is hit there, if one is out.</summary>
    private BucaTalpa? Colpito(Vector3 place)
    {
        var hole = Array.Find(buche, hole => Vector2.Distance(hole.Transform.Position2D, place.ToVector2()) <= raggioBuca);
        return hole?.IsFuori() == true ? hole : null;
    }
}
