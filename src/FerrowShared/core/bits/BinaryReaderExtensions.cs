/*
 * Widens a stored half to a float, which is exact.
 */
namespace Corvane.FerrowShared;

public static class BinaryReaderExtensions
{
    public static float ReadFloatUsingTwoBytes(this BinaryReader r) => (float)r.ReadHalf();
}
