/// <summary>The catalogue's band with the matches that each side has won.</summary>
public sealed class FasciaPunteggi : Component
{
    public void Punto(Giocatore giocatore, int numberOfWins) => throw new NotImplementedException();
}
