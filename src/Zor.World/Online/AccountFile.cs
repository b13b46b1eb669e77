using System.Text.Json;
using System.Text.Json.Nodes;

namespace Zor.World;

/// <summary>Keeps the user's account on this machine. Its last good state stays beside it.</summary>
internal static class AccountFile
{
    private const int MostOfAll = 1_000_000_000;

    private static readonly JsonSerializerOptions Strict = new() { RespectNullableAnnotations = true };

    /// <summary>The account, or null when there is none that can be used.</summary>
    /// <param name="isDamaged">Whether the file was there and could not be read. It is put aside, never thrown away.</param>
    public static UserDataContainer? Read(string path, out bool isDamaged)
    {
        isDamaged = false;
        foreach (string file in (ReadOnlySpan<string>)[path, BackupOf(path)])
        {
            if (!File.Exists(file))
                continue;
            if (TryRead(file) is { } account)
                return account;
            isDamaged = true;
            PutAside(file);
        }
        return null;
    }

    /// <summary>At no moment is there less than one whole file.</summary>
    /// <exception cref="IOException">There is no room, or the like.</exception>
    /// <exception cref="UnauthorizedAccessException">The folder cannot be written.</exception>
    public static void Write(string path, UserDataContainer account)
    {
        if (File.Exists(path))
            WholeFile.Write(
                BackupOf(path),
                copy =>
                {
                    using var last = File.OpenRead(path);
                    last.CopyTo(copy);
                }
            );
        WholeFile.Write(path, file => JsonSerializer.Serialize(file, account));
    }

    private static string BackupOf(string path) => path + ".backup";

    private static UserDataContainer? TryRead(string path)
    {
        try
        {
            var root = JsonNode.Parse(File.ReadAllText(path)) as JsonObject ?? throw new JsonException("there is nothing in it");
            // Early accounts were the manager alone, with what he had beside him.
            if (!root.ContainsKey(nameof(UserDataContainer.UserManagerProfile)))
                root = new JsonObject
                {
                    [nameof(UserDataContainer.Credits)] = (int?)root["Credits"] ?? throw new JsonException("it is no account"),
                    [nameof(UserDataContainer.Boosts)] = (int?)root["Boosts"] ?? 0,
                    [nameof(UserDataContainer.UserManagerProfile)] = root,
                };
            return root.Deserialize<UserDataContainer>(Strict) is { } account ? WithinReason(account) : null;
        }
        catch (Exception fault)
            when (fault is JsonException or IOException or UnauthorizedAccessException or NotSupportedException or InvalidOperationException
            )
        {
            Debug.LogWarning($"The account {path} cannot be read: {fault.Message}");
            return null;
        }
    }

    /// <summary>From figures that no game has written, whoever earns something could end with nothing.</summary>
    private static UserDataContainer WithinReason(UserDataContainer account)
    {
        var profile = account.UserManagerProfile;
        (account.Credits, account.Boosts) = (Math.Clamp(account.Credits, 0, MostOfAll), Math.Clamp(account.Boosts, 0, MostOfAll));
        profile.ManagerLevel = Math.Clamp(profile.ManagerLevel, 0, UserManagerProfileController.MaxManagerLevels);
        return account;
    }

    private static void PutAside(string path)
    {
        try
        {
            File.Move(path, path + ".bad", overwrite: true);
        }
        catch (Exception fault) when (fault is IOException or UnauthorizedAccessException)
        {
            Debug.LogException(fault);
        }
    }
}
