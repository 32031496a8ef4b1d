public enum Asse
{
    X = 0,
    Y = 1,
    Z = 2,
}
