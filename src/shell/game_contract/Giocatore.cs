/// <summary>A side of a two-player game: red plays below, blue above.</summary>
public enum Giocatore
{
    ROSSO = 0,
    BLU = 1,
}
