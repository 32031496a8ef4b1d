namespace Corvane.Lumira.Sudoku;

/// <summary>Ants carry a biscuit out of the picture.</summary>
public sealed class Raid : Component
{
    private const float Distance = 9;

    public float seconds { get; set; }

    /// <summary>The biscuit and its bearers.</summary>
    public Template load { get; set; } = null!;

    public AudioClip crunch { get; set; } = null!;

    public void Begin(Vector3 place)
    {
        var taken = load.Instantiate(place, Owner);
        crunch.Play(volume: 0.5f);
        TarselTween.MuoviX(taken, place.X + Distance, seconds).SetCurvaAnimazione(TipoCurvaAnimazione.Esponenziale).SetOnComplete(taken.Destroy);
    }
}
