namespace Corvane.FerrowShared;

/// <summary>Short, and written anew with every save.</summary>
internal sealed class LevelHistoryInOneText(Model model, Difficulty difficulty) : LevelHistory
{
    private const int CountBits = 24;
    private const int MostKept = 200;

    private readonly string key = difficulty.ToString();

    public override void Save() => model.SetString(key, Pack(0, Chosen.Count, CountBits));

    protected override DequeAndSet<ushort> Read(int newest)
    {
        var chosen = new DequeAndSet<ushort>();
        if (model.GetString(key) is not { Length: > 0 } text) return chosen;
        var reader = new Base64Reader(text);
        for (var left = reader.ReadInt(CountBits); left > 0; left--)
        {
            var number = reader.ReadUShort(NumberBits);
            if (left <= MostKept) chosen.Add(number);
        }

        return chosen;
    }

    protected override void Forget() => model.Remove(key);
}
