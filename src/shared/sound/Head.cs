/// <summary>Whose voice it is: Dot has a middle head, Box a big one, babies and small animals a small one.</summary>
public enum Head
{
    Middle,
    Small,
    Big,
}
