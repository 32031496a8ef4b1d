using System.Globalization;

namespace Corvane.Shared;

public static class ListUtil
{
    public static void Shuffle<T>(IList<T> list)
    {
        for (var n = list.Count; n > 1;)
        {
            var k = Randomness.Range(0, n--);
            (list[k], list[n]) = (list[n], list[k]);
        }
    }

    public static T GetRandomItem<T>(List<T> list) => list[Randomness.Range(0, list.Count)];

    public static int RemoveRandomItem(List<int> list)
    {
        var index = Randomness.Range(0, list.Count);
        var item = list[index];
        list.RemoveAt(index);
        return item;
    }

    /// <summary>"[ 1 2 3 ]"</summary>
    public static string ToString(IList<int> list) =>
        $"[ {string.Concat(list.Select(item => item.ToString(CultureInfo.InvariantCulture) + " "))}]";

    public static bool EqualItems(List<int> a, List<int> b) => a.SequenceEqual(b);
}
