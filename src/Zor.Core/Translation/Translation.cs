using System.Text.Json;
using System.Text.RegularExpressions;

namespace Zor.Core;

/// <summary>The game's texts in the chosen language, each under its key.</summary>
public static partial class Translation
{
    /// <summary>The first letters of the keys for names of countries.</summary>
    public const string CountryPrefix = "cn-";

    private const string Prefix = "string-";
    private const string Joint = "\u2060";
    private const int LongText = 14;

    private static readonly Lock gate = new();
    private static readonly List<string> missing = [];

    // Loading replaces the whole dictionary, so that other threads can read texts while the user changes the language.
    private static volatile Dictionary<string, string>? translationDictionary;
    private static volatile HashSet<string> countries = [];
    private static readonly Dictionary<string, string> newTranslationText = [];

    /// <summary>Reads the text file of a language; null when there is none. Tools can replace this with texts of their own.</summary>
    public static Func<string, string?> Files { get; set; } = language => Assets.Text(FileOf(language));

    /// <summary>Keys that were asked for and have no text, in the order of their first miss.</summary>
    public static IReadOnlyList<string> missingTranslations
    {
        get
        {
            lock (gate)
                return missing.ToArray();
        }
    }

    /// <summary>The text of a key. If there is none, the key is shown between "###", so that it stands out.</summary>
    public static string GetText(TextKey textKey)
    {
        string key = textKey.Name;
        if (key.StartsWith(Prefix, StringComparison.Ordinal))
            key = key[Prefix.Length..];
        var texts = translationDictionary ?? Load();
        if (texts.TryGetValue(key, out string? text) || newTranslationText.TryGetValue(key, out text))
            return Constants.ZULU_MODE ? "zzz" : text;
        if (Constants.ZULU_MODE)
            Debug.LogError("no translation for : " + key);
        else
            Remember(key);
        return $"###{key}###";
    }

    /// <summary>All keys that the game knows, in the order of the English file.</summary>
    public static IReadOnlyCollection<string> Keys => (translationDictionary ?? Load()).Keys;

    /// <summary>True when the key has a text. The answer is the same in every language, since rules ask too.</summary>
    public static bool Has(TextKey key) => (translationDictionary ?? Load()).ContainsKey(key.Name);

    /// <summary>Whether this is the name of a country in the present language.</summary>
    internal static bool IsCountry(string name)
    {
        if (translationDictionary == null)
            Load();
        return countries.Contains(name);
    }

    /// <summary>Whether the game has texts in a language.</summary>
    public static bool HasTexts(string language) => Assets.Find(FileOf(language)) != null;

    /// <summary>Reads the texts again, after the language has changed.</summary>
    public static void LoadTranslationFromFile() => Load();

    private static Dictionary<string, string> Load()
    {
        string language = GetSavedLanguage();
        string? file = Files(language);
        if (file == null)
        {
            Debug.LogWarning($"There are no texts in {language}; English takes their place");
            language = DefaultLanguage;
            // English is not the user's choice here. Without a stored choice his language can be used again when its texts exist.
            Settings.DeleteKey(Constants.PREF_LANG);
            Use(language);
        }
        string english = Files(DefaultLanguage) ?? throw new FileNotFoundException("The English texts are missing", DefaultLanguage);
        var texts = Read(english, DefaultLanguage);
        if (file != null && language != DefaultLanguage)
        {
            var own = Read(file, language);
            Translate(
                texts,
                language switch
                {
                    "es_ES" => FreeArticles(own),
                    "ko_KR" => KeepWordsWhole(own),
                    "pl_PL" => JoinSingleLetters(own),
                    _ => own,
                }
            );
        }
        countries = texts
            .Where(text => text.Key.StartsWith(CountryPrefix, StringComparison.Ordinal))
            .Select(text => text.Value)
            .ToHashSet();
        return translationDictionary = texts;
    }

    /// <summary>Replaces English texts by translated ones. Where a translation is missing, the English text stays.</summary>
    private static void Translate(Dictionary<string, string> texts, Dictionary<string, string> own)
    {
        foreach (var (key, text) in own)
        {
            if (text != "" && texts.ContainsKey(key))
                texts[key] = text;
        }
    }

    /// <summary>
    /// Adds marks that keep lines from ending in the middle of Korean words. Short texts need none, since they fit into one line.
    /// </summary>
    private static Dictionary<string, string> KeepWordsWhole(Dictionary<string, string> texts) =>
        texts.ToDictionary(text => text.Key, text => text.Value.Length < LongText ? text.Value : KeepWordsWhole(text.Value));

    private static string KeepWordsWhole(string text) => Syllables().Replace(text, Joint);

    /// <summary>
    /// Keeps Polish lines from ending in a word of one letter. Names of countries are searched for as they are typed, so they stay as they are.
    /// </summary>
    private static Dictionary<string, string> JoinSingleLetters(Dictionary<string, string> texts) =>
        texts.ToDictionary(
            text => text.Key,
            text =>
                text.Key.StartsWith(CountryPrefix, StringComparison.Ordinal) ? text.Value : SingleLetters().Replace(text.Value, "$1\u00A0")
        );

    /// <summary>
    /// Lets the Spanish article in front of a club depend on its name, since some have none. So "del {Club}", as people write it, becomes
    /// "{Club:de} {Club}".
    /// </summary>
    private static Dictionary<string, string> FreeArticles(Dictionary<string, string> texts) =>
        texts.ToDictionary(text => text.Key, text => ClubArticles().Replace(text.Value, "{$2:$1} {$2}"));

    /// <summary>"el" as a whole, but "de" and "a" without the article that has merged with them.</summary>
    [GeneratedRegex(@"\b(el|de(?=l)|a(?=l))l? \{([^{}:]*(?:club|opponent name)[^{}:]*|team name \d)\}", RegexOptions.IgnoreCase)]
    private static partial Regex ClubArticles();

    [GeneratedRegex(@"(?<![\w’'])([aiouwz]) (?=\S)", RegexOptions.IgnoreCase)]
    private static partial Regex SingleLetters();

    /// <summary>Where a word goes on: between syllables, and behind a name, a number or the gap for one: "{Club}에서", "9월".</summary>
    [GeneratedRegex("(?<=[가-힣])(?=[가-힣.,!?])|(?<=[A-Za-z0-9}])(?=[가-힣]|{[^{}]+:[^{}]*[가-힣])")]
    private static partial Regex Syllables();

    private static Dictionary<string, string> Read(string file, string language)
    {
        try
        {
            using var document = JsonDocument.Parse(file);
            var texts = new Dictionary<string, string>();
            foreach (var entry in document.RootElement.EnumerateObject())
                texts[entry.Name] = entry.Value.ToString();
            return texts;
        }
        catch (JsonException fault)
        {
            throw new InvalidDataException($"{language}.json cannot be read: {fault.Message}", fault);
        }
    }

    private static string FileOf(string language) => "Translation_File_" + language;

    private static void Remember(string key)
    {
        lock (gate)
        {
            if (!missing.Contains(key))
                missing.Add(key);
        }
    }
}
