using System.Net;
using System.Net.Http;

namespace Zor.Desktop;

/// <summary>Fetches pictures from the servers that data packs name.</summary>
public sealed class RemoteTexture(HttpMessageHandler? wire = null)
{
    private const int MostSeconds = 20;

    /// <summary>A page can need hundreds of pictures, and small servers refuse callers who ask for all of them at once.</summary>
    private const int MostAtOnce = 6;

    /// <summary>How often a picture is asked for if the server is busy.</summary>
    private const int Attempts = 3;

    private static readonly TimeSpan betweenAttempts = TimeSpan.FromSeconds(1.5);

    private readonly SemaphoreSlim places = new(MostAtOnce);

    private readonly HttpClient client = new(wire ?? new SocketsHttpHandler())
    {
        Timeout = TimeSpan.FromSeconds(MostSeconds),
        MaxResponseContentBufferSize = PictureFile.MostBytes,
    };

    /// <summary>The file at an address. If it can't be fetched or must not be asked for, logs a warning and returns null.</summary>
    public async Task<byte[]?> GetRemoteTexture(string url)
    {
        if (!Uri.TryCreate(url, UriKind.Absolute, out var address) || address.Scheme != Uri.UriSchemeHttps)
        {
            Debug.LogWarning($"The picture {url} is not fetched: only https addresses are.");
            return null;
        }
        for (int attempt = 1; ; attempt++)
        {
            await places.WaitAsync();
            try
            {
                return await client.GetByteArrayAsync(address);
            }
            catch (Exception fault) when (fault is HttpRequestException or TaskCanceledException)
            {
                if (attempt == Attempts || !MayPass(fault))
                {
                    Debug.LogWarning($"The picture {url} could not be fetched: {fault.Message}");
                    return null;
                }
            }
            finally
            {
                places.Release();
            }
            await Task.Delay(betweenAttempts * attempt);
        }
    }

    private static bool MayPass(Exception fault) =>
        fault
            is HttpRequestException { StatusCode: HttpStatusCode.TooManyRequests or >= HttpStatusCode.InternalServerError }
                or HttpRequestException { HttpRequestError: HttpRequestError.ConnectionError or HttpRequestError.ResponseEnded };
}
