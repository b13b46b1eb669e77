using System.Buffers.Binary;
using System.Globalization;
using System.IO.Compression;
using System.Text;

namespace Zor.Core;

public static partial class Helpers
{
    private const int LongestText = 64 * 1024 * 1024;
    private const char FirstSignOfTheFarEast = '\u2E80';

    // These change the reading direction of the text that follows.
    private const string Turns = "\u061C\u200E\u200F\u202A\u202B\u202C\u202D\u202E\u2066\u2067\u2068\u2069";

    /// <summary>Compresses a text. The result has only plain letters and digits: the length and the compressed bytes, in Base64.</summary>
    public static string CompressString(string text)
    {
        byte[] bytes = Encoding.UTF8.GetBytes(text);
        using var packed = new MemoryStream();
        Span<byte> length = stackalloc byte[4];
        BinaryPrimitives.WriteInt32LittleEndian(length, bytes.Length);
        packed.Write(length);
        using (var gzip = new GZipStream(packed, CompressionMode.Compress, leaveOpen: true))
            gzip.Write(bytes);
        return Convert.ToBase64String(packed.GetBuffer().AsSpan(0, (int)packed.Length));
    }

    /// <summary>Unpacks such a text. The length in it may be wrong, so it is only used as a hint.</summary>
    public static string DecompressString(string compressedText)
    {
        byte[] packed = Convert.FromBase64String(compressedText);
        int length = packed.Length < 4 ? -1 : BinaryPrimitives.ReadInt32LittleEndian(packed);
        if (length is < 0 or > LongestText)
            throw new InvalidDataException("The compressed text does not begin with a length that a text can have.");
        using var gzip = new GZipStream(new MemoryStream(packed, 4, packed.Length - 4), CompressionMode.Decompress);
        var text = new MemoryStream();
        var buffer = new byte[Math.Min(length + 1, 81920)];
        int read;
        while (text.Length <= length && (read = gzip.Read(buffer)) > 0)
            text.Write(buffer, 0, read);
        if (text.Length != length)
            throw new InvalidDataException("The compressed text is not as long as it says.");
        return Encoding.UTF8.GetString(text.GetBuffer(), 0, length);
    }

    /// <summary>
    /// Replaces {names} by their values, one after the other. Names in a value that was put in are replaced too, if they come later.
    /// </summary>
    public static string TemplateReplace(string originalString, Dictionary<string, string> replacements)
    {
        foreach (var (name, value) in replacements)
            originalString = originalString.Replace("{" + name + "}", value, StringComparison.Ordinal);
        return originalString;
    }

    /// <summary>
    /// A text as searches compare it, letter by letter: without accents, capitals, hyphens, curved apostrophes and invisible signs, such as the
    /// breaks between Thai words.
    /// </summary>
    public static string ForSearch(string text) =>
        RemoveDiacritics(text)
            .ToLowerInvariant()
            // Greek ends its words with another small s, which has the same capital.
            .Replace('ς', 'σ')
            // Egyptians often leave out the dots of the last letter.
            .Replace('ة', 'ه')
            .Replace('ي', 'ى')
            .Replace('’', '\'')
            .Replace('-', ' ')
            .Replace("ß", "ss", StringComparison.Ordinal);

    /// <summary>Takes off the accents and invisible signs, and makes the wide letters of Japanese keyboards plain ones.</summary>
    public static string RemoveDiacritics(string text)
    {
        var plain = new StringBuilder(text.Length);
        foreach (var rune in text.Normalize(NormalizationForm.FormKD).EnumerateRunes())
        {
            // Unicode takes these for letters of their own, but who lacks their keys types others.
            string typed = rune.Value switch
            {
                'Ł' => "L",
                'ł' => "l",
                'Ø' => "O",
                'ø' => "o",
                'ı' => "i",
                'Đ' or 'Ð' => "D",
                'đ' or 'ð' => "d",
                'Þ' => "Th",
                'þ' => "th",
                'Æ' => "Ae",
                'æ' => "ae",
                _ => "",
            };
            if (typed != "")
                plain.Append(typed);
            else if (Rune.GetUnicodeCategory(rune) is not (UnicodeCategory.NonSpacingMark or UnicodeCategory.Format))
                plain.Append(rune);
        }
        return plain.ToString().Normalize(NormalizationForm.FormC);
    }

    /// <summary>
    /// A name as it is kept: without spaces around it or two in a row, with its accents joined to their letters, and without the marks of
    /// the reading direction that come along when a name is copied from an Arabic text.
    /// </summary>
    public static string TidyName(string name)
    {
        // A pasted text may have been cut in the middle of a character, which only the runes survive.
        string whole = string.Concat(name.EnumerateRunes().Where(rune => !Turns.Contains(rune.ToString())));
        return string.Join(' ', whole.Normalize().Split((char[]?)null, StringSplitOptions.RemoveEmptyEntries));
    }

    /// <summary>
    /// How long a name is without its spaces. A Chinese, Japanese or Korean character counts twice, because many names there have only two.
    /// </summary>
    public static int LengthOfName(string name) =>
        name.Sum(letter =>
            letter == ' ' ? 0
            : letter < FirstSignOfTheFarEast ? 1
            : 2
        );

    /// <summary>Whether a character can stand in a word: a letter, a digit, or a sign above or below a letter, as many Thai vowels are.</summary>
    public static bool IsOfWord(char sign) =>
        char.IsLetterOrDigit(sign)
        || char.GetUnicodeCategory(sign) is UnicodeCategory.NonSpacingMark or UnicodeCategory.SpacingCombiningMark;

    /// <summary>Whether a name has visible characters, and none that would disturb the text around it.</summary>
    public static bool IsReadableName(string name)
    {
        // These count as letters but are blank.
        const string BlankLetters = "\u115F\u1160\u2800\u3164\uFFA0";
        return !name.Any(letter => char.IsControl(letter) || Turns.Contains(letter) || letter is '\u2028' or '\u2029')
            && name.EnumerateRunes()
                .Any(rune =>
                    (Rune.IsLetterOrDigit(rune) || Rune.IsPunctuation(rune) || Rune.IsSymbol(rune))
                    && !BlankLetters.Contains(rune.ToString())
                );
    }

    /// <summary>False for a name with an emoji in it.</summary>
    public static bool StringInputIsValid(string name) => !Emoji.FoundIn(name);

    /// <summary>1st, 2nd, 3rd; languages other than English have a text for each of the first thirty unless it is part of a date.</summary>
    [TextFamily("ordinal-name-", "1..30")]
    public static string GetOrdinalString(int num, bool isDate)
    {
        string number = num.ToString(CultureInfo.InvariantCulture);
        if (!isDate && AppState.CustomerLang != "en_EN")
            return Translation.Has("ordinal-name-" + number) ? Translation.GetText("ordinal-name-" + number) : number;
        bool teen = num / 10 % 10 == 1;
        return number
            + (num % 10) switch
            {
                1 when !teen => "st",
                2 when !teen => "nd",
                3 when !teen => "rd",
                _ => "th",
            };
    }

    /// <summary>What a link in a text leads to.</summary>
    public enum LinkTextType
    {
        Player = 0,
        Club = 1,
        League = 2,
        ContinentalComp = 3,
        Web = 4,
        ScoutReport = 5,
    }

    /// <summary>Texts stand in messages as they are; nothing marks them as links yet.</summary>
    public static string GetLinkText(string text, LinkTextType dataType, int dataID) => text;

    /// <inheritdoc cref="GetLinkText(string, LinkTextType, int)"/>
    public static string GetLinkText(string text, LinkTextType dataType, string data) => text;

    public static string ObjectStringify(List<int> obj) => "[ " + string.Join(", ", obj) + " ]";

    public static string ObjectStringify(int[,] obj)
    {
        var rows = Enumerable
            .Range(0, obj.GetLength(0))
            .Select(row =>
                $"{row}: [ "
                + string.Join(", ", Enumerable.Range(0, obj.GetLength(1)).Select(column => $"{column}: {obj[row, column]}"))
                + " ]"
            );
        return "[ " + string.Join(", ", rows) + " ]";
    }
}
