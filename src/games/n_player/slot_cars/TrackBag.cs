namespace Corvane.NPlayers.SlotCars;

/// <summary>Each track has its turn before one comes again, and none comes twice in a row unless it is the only one.</summary>
public sealed class TrackBag(IReadOnlyList<RaceTrack> tracks)
{
    private readonly List<RaceTrack> tracksUsed = [];
    private RaceTrack? lastTrackSelected;

    public RaceTrack Draw()
    {
        var fresh = tracks.Except(tracksUsed).ToArray();
        if (fresh.Length == 0)
        {
            tracksUsed.Clear();
            fresh = [.. tracks.Where(track => track != lastTrackSelected)];
        }

        lastTrackSelected = TarselFramework.RandomElemento(fresh) ?? tracks[0];
        tracksUsed.Add(lastTrackSelected);
        return lastTrackSelected;
    }
}
