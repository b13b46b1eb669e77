namespace Zor.World;

/// <summary>A built file of the world is missing or damaged; the message says how to make it again.</summary>
public sealed class WorldDataException(string file, string reason, Exception? inner = null)
    : Exception($"{file} {reason}. Build it again: {RebuildCommand}", inner)
{
    public const string RebuildCommand = "dotnet run -c Release --project src/Zor.Tools -- world build";

    /// <summary>The name of the file.</summary>
    public string File { get; } = file;
}
