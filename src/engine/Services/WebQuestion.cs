namespace Engine;

/// <summary>A question to a web server.</summary>
public sealed record WebQuestion(HttpMethod Method, string Address)
{
    public HttpContent? Body { get; init; }

    public TimeSpan Timeout { get; init; } = TimeSpan.FromSeconds(20);

    public static WebQuestion Get(string address) => new(HttpMethod.Get, address);

    public static WebQuestion Head(string address) => new(HttpMethod.Head, address);

    public static WebQuestion PostForm(string address, params IEnumerable<KeyValuePair<string, string>> fields) =>
        new(HttpMethod.Post, address) { Body = new FormUrlEncodedContent(fields) };

    public static WebQuestion PutJson(string address, string json) =>
        new(HttpMethod.Put, address) { Body = new StringContent(json, new System.Net.Http.Headers.MediaTypeHeaderValue("application/json")) };
}
