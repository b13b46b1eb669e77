using System.Security.Cryptography;
using System.Text;

namespace Zor.World;

/// <summary>Knows, by their hashes alone, the names of real clubs and well-known real players, so that no drawn name hits one.</summary>
public sealed class NameGuard(IEnumerable<string> hashes)
{
    public const string FileName = "guarded-names.json";

    private const int HashBytes = 6;

    // csharpier-ignore
    private static readonly HashSet<string> ClubWords =
    [
        "fc", "afc", "cf", "sc", "ac", "ssc", "as", "us", "ss", "cd", "ud", "sd", "rc", "fk", "nk", "hnk", "sv", "vfl", "vfb", "tsv", "tsg", "fsv",
        "if", "ifk", "ik", "bk", "sk", "kv", "krc", "rsc", "gd", "club", "de", "del", "of", "the",
    ];

    private readonly HashSet<string> hashes = [.. hashes];

    public bool IsReal(string name) => hashes.Contains(HashOf(name));

    /// <summary>Word order, accents, case and club abbreviations make no difference.</summary>
    public static string HashOf(string name)
    {
        // Searches take more letters for plain ones. Here each must stay what it was when the hashes were made.
        var letters = name.Normalize(NormalizationForm.FormD).Where(c => char.GetUnicodeCategory(c) != UnicodeCategory.NonSpacingMark);
        string plain = new string([.. letters])
            .Normalize(NormalizationForm.FormC)
            .ToLowerInvariant()
            .Replace("ı", "i")
            .Replace("ł", "l")
            .Replace("ø", "o")
            .Replace("ß", "ss")
            .Replace("'", "")
            .Replace(".", "");
        var words = new string([.. plain.Select(c => char.IsLetterOrDigit(c) ? c : ' ')]).Split(' ', StringSplitOptions.RemoveEmptyEntries);
        var telling = words.Where(w => !ClubWords.Contains(w)).Order(StringComparer.Ordinal).ToArray();
        byte[] hash = SHA256.HashData(Encoding.UTF8.GetBytes(string.Join(' ', telling.Length > 0 ? telling : words)));
        return Convert.ToHexStringLower(hash.AsSpan(0, HashBytes));
    }
}
