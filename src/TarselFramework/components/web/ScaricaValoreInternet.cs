/// <summary>Fetches a text from its address when told to.</summary>
public sealed class ScaricaValoreInternet : Component
{
    private const float Timeout = 20;

    private NetworkManager? network;

    public string address { get; set; } = "";

    /// <summary>With the text.</summary>
    public EventoWrapped<string> onSuccess { get; } = new();

    /// <summary>With the reason.</summary>
    public EventoWrapped<string> onError { get; } = new();

    public void ScaricaValore()
    {
        network ??= new NetworkManager(this);
        network.ScaricaValore(address, onSuccess.Invoke, onError.Invoke, Timeout);
    }
}
