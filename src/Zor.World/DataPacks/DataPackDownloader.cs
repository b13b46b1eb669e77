using System.Text.Json;

namespace Zor.World;

/// <summary>Fetches packs, applies them, and keeps the last one so that it need not be fetched again.</summary>
public sealed class DataPackDownloader : IDisposable
{
    private static readonly TimeSpan downloadTimeout = TimeSpan.FromSeconds(120);

    private readonly HttpClient client;

    // Packs come one after the other: two at once would mix their names.
    private readonly SemaphoreSlim turn = new(1);

    public DataPackDownloader(HttpMessageHandler? handler = null)
    {
        client = handler == null ? new HttpClient() : new HttpClient(handler);
        client.Timeout = downloadTimeout;
        client.MaxResponseContentBufferSize = DataPackParser.MaxPackBytes;
    }

    private static string CacheDirectoryPath => DataFolder.PathOf("DataPacks");

    public bool AttemptToLoadFromCache(int packId)
    {
        try
        {
            string path = CachedFile(packId);
            if (!File.Exists(path))
                return false;
            using var file = File.OpenRead(path);
            DataPackParser.ProcessNamePackData(file, DataPackType.Normal);
            return true;
        }
        catch (Exception fault) when (fault is IOException or UnauthorizedAccessException or JsonException)
        {
            Debug.LogWarning($"The kept copy of data pack {packId} cannot be used: {fault.Message}");
            return false;
        }
    }

    /// <summary>Nothing when all went well, else the key of the text that says why no name has changed.</summary>
    public async Task<string?> DownloadAndLoadDataPack(int packId, string packURL)
    {
        await turn.WaitAsync();
        try
        {
            byte[] pack = await Fetch(packURL);
            DataPackParser.ProcessNamePackData(new MemoryStream(pack), DataPackType.Normal);
            if (!IsLocal(packURL))
                Cache(packId, pack);
            return null;
        }
        catch (Exception fault)
            when (fault is HttpRequestException or TaskCanceledException or IOException or UnauthorizedAccessException or JsonException)
        {
            Debug.LogWarning($"Data pack {packId} cannot be used: {fault.Message}");
            return fault is HttpRequestException or TaskCanceledException ? "error-server" : "data-pack-unreadable";
        }
        finally
        {
            turn.Release();
        }
    }

    public void Dispose()
    {
        client.Dispose();
        turn.Dispose();
    }

    private static bool IsLocal(string url) => url.StartsWith(LocalDataPacks.Scheme, StringComparison.Ordinal);

    private async Task<byte[]> Fetch(string url)
    {
        if (IsLocal(url))
            return await File.ReadAllBytesAsync(LocalDataPacks.PathOf(url));
        if (!Uri.TryCreate(url, UriKind.Absolute, out var address) || address.Scheme != Uri.UriSchemeHttps)
            throw new HttpRequestException($"'{url}' is no safe address");
        return await client.GetByteArrayAsync(address);
    }

    /// <summary>Only the last pack is kept.</summary>
    private static void Cache(int packId, byte[] pack)
    {
        try
        {
            Directory.CreateDirectory(CacheDirectoryPath);
            foreach (string old in Directory.EnumerateFiles(CacheDirectoryPath))
                File.Delete(old);
            using var file = File.Create(CachedFile(packId));
            file.Write(pack);
            file.WriteByte((byte)'\n');
        }
        catch (Exception fault) when (fault is IOException or UnauthorizedAccessException)
        {
            Debug.LogWarning($"Data pack {packId} could not be kept: {fault.Message}");
        }
    }

    private static string CachedFile(int packId) =>
        Path.Combine(CacheDirectoryPath, packId.ToString(CultureInfo.InvariantCulture) + ".json");
}
