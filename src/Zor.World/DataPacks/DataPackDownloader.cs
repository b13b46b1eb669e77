namespace Zor.World;

/// <summary>Fetches packs from the web into the folder of packs.</summary>
public sealed class DataPackDownloader : IDisposable
{
    private static readonly TimeSpan downloadTimeout = TimeSpan.FromSeconds(120);

    private readonly HttpClient client;

    public DataPackDownloader(HttpMessageHandler? handler = null)
    {
        client = handler == null ? new HttpClient() : new HttpClient(handler);
        client.Timeout = downloadTimeout;
        client.MaxResponseContentBufferSize = DataPackReader.MaxPackBytes;
    }

    /// <returns>Why there is no new pack; nothing when all went well.</returns>
    public async Task<string?> Download(string address)
    {
        if (!Uri.TryCreate(address, UriKind.Absolute, out var uri) || uri.Scheme != Uri.UriSchemeHttps)
            return Translation.GetText("enter-valid-url");
        string name = Path.GetFileNameWithoutExtension(uri.LocalPath),
            file = Path.Combine(Path.GetTempPath(), Path.GetRandomFileName(), (name == "" ? uri.Host : name) + ".json");
        try
        {
            Directory.CreateDirectory(Path.GetDirectoryName(file)!);
            await File.WriteAllBytesAsync(file, await client.GetByteArrayAsync(uri));
            return DataPackFolder.Add(file);
        }
        catch (Exception fault) when (fault is HttpRequestException or TaskCanceledException or IOException or UnauthorizedAccessException)
        {
            Debug.LogWarning($"No pack came from {address}: {fault.Message}");
            return Translation.GetText("error-server");
        }
        finally
        {
            if (Path.GetDirectoryName(file) is { } folder && Directory.Exists(folder))
                Directory.Delete(folder, recursive: true);
        }
    }

    public void Dispose() => client.Dispose();
}
