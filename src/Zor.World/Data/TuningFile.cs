using System.Text.Json;

namespace Zor.World;

/// <summary>Reads packaged tables that only tune the game: without one of them a career goes on, and the fault is named.</summary>
public static class TuningFile
{
    public static T Read<T>(string asset)
        where T : new()
    {
        try
        {
            return Parse<T>(asset);
        }
        catch (Exception fault) when (fault is JsonException or NotSupportedException or IOException or UnauthorizedAccessException)
        {
            Debug.LogError($"The file {asset} cannot be read: {fault.Message}");
            return new T();
        }
    }

    /// <exception cref="JsonException">The file does not hold such a table.</exception>
    /// <exception cref="NotSupportedException">An entry does not name its type.</exception>
    /// <exception cref="IOException">The file is missing or cannot be opened.</exception>
    public static T Parse<T>(string asset)
        where T : new()
    {
        string text = Assets.Text(asset) ?? throw new FileNotFoundException("it is missing");
        return JsonSerializer.Deserialize<T>(text) ?? throw new JsonException("there is nothing in it");
    }
}
