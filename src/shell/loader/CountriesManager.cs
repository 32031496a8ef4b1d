/// <summary>The countries of the player and of the rival.</summary>
public sealed class CountriesManager : SingletonBaseView<CountriesManager>
{
    public void Initialize() => throw new NotImplementedException();
}
