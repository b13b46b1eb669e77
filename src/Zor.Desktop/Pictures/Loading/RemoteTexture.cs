using System.Net.Http;

namespace Zor.Desktop;

/// <summary>Fetches pictures from the servers that data packs name.</summary>
public sealed class RemoteTexture(HttpMessageHandler? wire = null)
{
    private const int MostSeconds = 20;

    /// <summary>A page can want hundreds of pictures, and small servers turn away who asks for all at once.</summary>
    private const int MostAtOnce = 6;

    private readonly SemaphoreSlim places = new(MostAtOnce);

    private readonly HttpClient client = new(wire ?? new SocketsHttpHandler())
    {
        Timeout = TimeSpan.FromSeconds(MostSeconds),
        MaxResponseContentBufferSize = PictureFile.MostBytes,
    };

    /// <summary>The file at the address, or nothing, with a line in the log, when it cannot be had or may not be asked for.</summary>
    public async Task<byte[]?> GetRemoteTexture(string url)
    {
        if (!Uri.TryCreate(url, UriKind.Absolute, out var address) || address.Scheme != Uri.UriSchemeHttps)
        {
            Debug.LogWarning($"The picture {url} is not fetched: only https addresses are.");
            return null;
        }
        await places.WaitAsync();
        try
        {
            return await client.GetByteArrayAsync(address);
        }
        catch (Exception fault) when (fault is HttpRequestException or TaskCanceledException)
        {
            Debug.LogWarning($"The picture {url} could not be fetched: {fault.Message}");
            return null;
        }
        finally
        {
            places.Release();
        }
    }
}
