using System.Net;
using System.Net.Http.Headers;

namespace Zor.World;

/// <summary>Fetches packs from the web into a temporary place, which goes when the object is disposed of.</summary>
public sealed class DataPackDownloader(HttpMessageHandler? handler = null) : IDisposable
{
    private static readonly TimeSpan downloadTimeout = TimeSpan.FromSeconds(120),
        longestSilence = TimeSpan.FromSeconds(20);

    private readonly HttpClient client = new(handler ?? new SocketsHttpHandler()) { Timeout = Timeout.InfiniteTimeSpan };
    private readonly string folder = Path.Combine(Path.GetTempPath(), Path.GetRandomFileName());

    /// <param name="progress">Gets the number of bytes that have arrived, and the total if the server names it.</param>
    /// <returns>A file to add to the folder of packs, or why there is none. Both are null when the user has cancelled.</returns>
    public async Task<(string? File, string? Fault)> Download(
        string address,
        Action<long, long?>? progress = null,
        CancellationToken cancel = default
    )
    {
        if (!Uri.TryCreate(address, UriKind.Absolute, out var uri) || uri.Scheme != Uri.UriSchemeHttps || uri.Host == "")
            return (null, Translation.GetText("enter-valid-url"));
        using var end = new CancellationTokenSource(downloadTimeout);
        using var patience = CancellationTokenSource.CreateLinkedTokenSource(cancel, end.Token);
        try
        {
            var (pack, fault) = await Fetch(uri, progress, patience);
            if (pack == null)
                return (null, fault);
            string file = Path.Combine(Directory.CreateDirectory(folder).FullName, NameOf(uri) + ".json");
            await File.WriteAllBytesAsync(file, pack, cancel);
            return (file, null);
        }
        catch (OperationCanceledException)
        {
            return (null, cancel.IsCancellationRequested ? null : Translation.GetText("pack-web-slow"));
        }
        catch (Exception problem) when (problem is HttpRequestException or IOException or UnauthorizedAccessException)
        {
            // The log only names the server, because the rest of the address may hold a password.
            Debug.LogWarning($"No pack came from {uri.Host}: {problem.Message}");
            return (null, Translation.GetText(ReasonOf(problem)));
        }
    }

    public void Dispose()
    {
        client.Dispose();
        if (Directory.Exists(folder))
            GameFiles.DeleteFolder(folder);
    }

    private async Task<(byte[]? Pack, string? Fault)> Fetch(Uri uri, Action<long, long?>? progress, CancellationTokenSource patience)
    {
        patience.CancelAfter(longestSilence);
        using var answer = await client.GetAsync(uri, HttpCompletionOption.ResponseHeadersRead, patience.Token);
        if (Refusal(answer) is { } refusal)
            return (null, refusal);
        long? length = answer.Content.Headers.ContentLength;
        using var pack = new MemoryStream();
        await using var stream = await answer.Content.ReadAsStreamAsync(patience.Token);
        byte[] part = new byte[1 << 16];
        while (length is not > DataPackReader.MaxPackBytes && pack.Length <= DataPackReader.MaxPackBytes)
        {
            progress?.Invoke(pack.Length, length);
            patience.CancelAfter(longestSilence);
            int read = await stream.ReadAsync(part, patience.Token);
            if (read == 0)
                return (pack.ToArray(), null);
            pack.Write(part, 0, read);
        }
        return (null, Translation.GetText("pack-web-large", ("Size", $"{DataPackReader.MaxPackBytes >> 20}")));
    }

    /// <summary>Why an answer of the server contains no pack; null when it may contain one.</summary>
    private static string? Refusal(HttpResponseMessage answer) =>
        answer.StatusCode switch
        {
            HttpStatusCode.NotFound or HttpStatusCode.Gone => Translation.GetText("pack-web-missing"),
            HttpStatusCode.Unauthorized or HttpStatusCode.Forbidden => Translation.GetText("pack-web-forbidden"),
            // Safe redirects have already been followed, so this one is not safe.
            >= HttpStatusCode.Ambiguous and < HttpStatusCode.BadRequest => Translation.GetText("pack-web-redirect"),
            _ when !answer.IsSuccessStatusCode => Translation.GetText("pack-web-error", ("Code", $"{(int)answer.StatusCode}")),
            _ when answer.Content.Headers.ContentType is MediaTypeHeaderValue { MediaType: "text/html" } => Translation.GetText(
                "pack-web-page"
            ),
            _ => null,
        };

    private static TextKey ReasonOf(Exception problem) =>
        problem switch
        {
            HttpRequestException { HttpRequestError: HttpRequestError.NameResolutionError } => "pack-web-name",
            HttpRequestException { HttpRequestError: HttpRequestError.ConnectionError } => "pack-web-silent",
            HttpRequestException { HttpRequestError: HttpRequestError.SecureConnectionError } => "pack-web-unsafe",
            _ => "pack-web-broken",
        };

    /// <summary>
    /// The name for a pack from the web. Many files are called "pack.json"; these get the name of their folder or their server.
    /// </summary>
    private static string NameOf(Uri uri)
    {
        string name = uri
            .Segments.Select(part => Uri.UnescapeDataString(part.TrimEnd('/')))
            .LastOrDefault(part => part != "" && part != DataPackFolder.PackFile, uri.Host);
        name = name.EndsWith(".json", StringComparison.OrdinalIgnoreCase) ? Path.GetFileNameWithoutExtension(name) : name;
        return DataPackFolder.CanBeCalled(name) ? name : uri.Host.Trim('[', ']').Replace(':', '-');
    }
}
