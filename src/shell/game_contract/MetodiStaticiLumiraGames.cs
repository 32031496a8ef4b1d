public static class MetodiStaticiLumiraGames
{
    public static bool IsRosso(this Giocatore giocatore) => giocatore == Giocatore.ROSSO;

    public static bool IsBlu(this Giocatore giocatore) => giocatore == Giocatore.BLU;

    /// <summary>The other side.</summary>
    public static Giocatore Inverso(this Giocatore giocatore) => giocatore.IsRosso() ? Giocatore.BLU : Giocatore.ROSSO;
}
