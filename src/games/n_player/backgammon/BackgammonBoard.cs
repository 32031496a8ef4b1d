namespace Corvane.NPlayers.Backgammon;

/// <summary>The camp: where the places of a <see cref="Lineup"/> are for each side, and who lies there.</summary>
public sealed class BackgammonBoard : Component
{
    private const float TraceAlpha = 0.75f;
    private const float FrightTime = 0.7f;

    /// <summary>In the order in which red passes them.</summary>
    public BackgammonPilon[] Pilons { get; set; } = [];

    public BackgammonBoardCenter Camel { get; set; } = null!;

    public Ghost Ghost { get; set; } = null!;

    public PerSide<BackgammonBoardSlot> Ponds { get; set; } = null!;

    public IEnumerable<Spot> Spots => [.. Pilons, Camel, .. Ponds];

    public IEnumerable<BackgammonPiece> Pieces => Spots.SelectMany(spot => spot.Pieces);

    /// <param name="place">Steps from the side's home.</param>
    public Spot SpotOf(Side side, int place) => place switch
    {
        Lineup.Home => Ponds[side],
        Lineup.Camel => Camel,
        _ => Pilons[side == Side.Red ? Pilons.Length - place : place - 1],
    };

    /// <summary>Who lies where, as that side counts.</summary>
    public Lineup GetLineup(Side side)
    {
        var rival = side.Other;
        return new Lineup(
            [.. Enumerable.Range(0, Lineup.Camel + 1).Select(place => SpotOf(side, place).Count(side))],
            [.. Enumerable.Range(0, Lineup.Camel + 1).Select(place => SpotOf(rival, Lineup.Camel - place).Count(rival))]);
    }

    /// <summary>Everybody follows it with their eyes, if they are awake.</summary>
    public void Watch(Transform target)
    {
        foreach (var piece in Pieces) piece.Figure.Eyes.Target = target;
        Camel.Head.Eyes.Target = target;
    }

    /// <summary>Whoever lies alone sees it coming.</summary>
    public void Frighten(Side side, BackgammonPlayData play)
    {
        foreach (var spot in play.Steps.Skip(1).Select(place => SpotOf(side, place)).OfType<BackgammonPilon>())
        {
            spot.GetTop(side.Other)?.Figure.Eyes.Show(Mood.Ouch, FrightTime);
        }
    }

    /// <summary>Somebody tells one, while others have to think. Whoever lies alone hears it, too.</summary>
    public void TellGhostStory()
    {
        var tents = Pilons.Where(pilon => pilon.Pieces.Count > 1).ToList();
        if (TarselFramework.RandomElemento(tents) is not { } tent) return;
        var teller = tent.Pieces[^1];
        Ghost.Appear(teller.Transform.Position);
        teller.StorySound.Play(randomPitch: 0.1f, volume: 0.15f);
        foreach (var pilon in Pilons.Where(pilon => pilon.Pieces.Count == 1)) pilon.Pieces[0].Figure.Eyes.Show(Mood.Ouch, FrightTime);
    }

    /// <summary>The tents between which a side just moved keep its colour until the other side moves.</summary>
    public void ShowTraces(Side side, IEnumerable<BackgammonPlayData> plays)
    {
        foreach (var pilon in Pilons) pilon.Trace.Owner.Active = false;
        foreach (var play in plays)
        {
            foreach (var place in new[] { play.Origin, play.Destiny })
            {
                if (SpotOf(side, place) is not BackgammonPilon pilon) continue;
                pilon.Trace.Owner.Active = true;
                pilon.Trace.Color = side.Colors.Light.WithAlpha(TraceAlpha);
            }
        }
    }
}
