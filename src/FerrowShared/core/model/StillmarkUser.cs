namespace Corvane.FerrowShared;

/// <summary>The person, in the sibling product Stillmark, which registers it as its <see cref="User"/>.</summary>
public sealed class StillmarkUser : User
{
    public static new StillmarkUser instance => (StillmarkUser)User.instance;
}
