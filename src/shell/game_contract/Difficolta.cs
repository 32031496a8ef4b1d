public enum Difficolta
{
    Easy = 0,
    Medium = 1,
    Hard = 2,
    Online = 3,
}
