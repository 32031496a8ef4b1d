public enum Direzione2D
{
    Nord = 0,
    NordEst = 1,
    Est = 2,
    SudEst = 3,
    Sud = 4,
    SudOvest = 5,
    Ovest = 6,
    NordOvest = 7,
}
