/// <summary>A series of games drawn at random, played back to back.</summary>
public sealed class Tournament : Component
{
    /// <summary>
    /// Null until OnCreated has run, although its type does not say so. TournamentTemplate.Build
    /// adds the component, and whoever reads this earlier gets null. A second component would take
    /// the first one's place.
    /// </summary>
    public static Tournament instance { get; private set; } = null!;

    public bool isPlayingTournament { get; private set; }

    protected override void OnCreated() => instance = this;

    public void EnableStartScreen(bool valore) => throw new NotImplementedException();

    public void Score(Giocatore winner)
    {
    }

    public void ReturnToLobby() => throw new NotImplementedException();

    public void OpenAbortScreen(Action? listener) => throw new NotImplementedException();
}
