using System.Text.Encodings.Web;
using System.Text.Json;
using System.Text.RegularExpressions;
using Zor.Core;

namespace Zor.Tools;

/// <summary>
/// An invented language, made from the English texts. It shows whether pages have enough room for translations before there are any.
/// </summary>
public sealed partial class MadeUpLanguage
{
    private const string Filling = "lorempisumdavit";

    private static readonly JsonSerializerOptions Plain = new() { Encoder = JavaScriptEncoder.UnsafeRelaxedJsonEscaping };

    public static readonly IReadOnlyList<MadeUpLanguage> All =
    [
        new("longer", Translation.DefaultLanguage, "ǎ b c d ẻ f g h ǐ j k l m n ǒ p q r s t ǔ v w x y z") { Longer = .4 },
        new("arabic", "ar_EG", "أ ب ك د ي ف غ ه ي ج ك ل م ن و ب ق ر س ت و ف و خ ي ز"),
        new("greek", "el_GR", "ά β κ δ ε φ γ η ί ξ κ λ μ ν ό π θ ρ σ τ ύ β ω χ ψ ζ"),
        new("thai", "th_TH", "อา บ ค ด อี ฟ ก ห อิ้ จ ข ล ม น อู ป ฆ ร ส ต อุ ว ธ ซ ย ช") { Between = "\u200B" },
        new("japanese", "ja_JP", "あ 試 の 合 い 選 す 手 る 監 ま 督 リ グ カ ラ 戦 得 点 練 習 移 籍 契 約 新")
        {
            Between = "",
            LettersInOne = 2,
        },
    ];

    /// <summary>The replacements for the letters a to z.</summary>
    private readonly string[] alphabet;

    private MadeUpLanguage(string name, string code, string letters)
    {
        Name = name;
        Code = code;
        alphabet = letters.Split(' ');
    }

    public string Name { get; }

    /// <summary>The code of a real language, whose dates, signs and reading direction are used.</summary>
    public string Code { get; }

    /// <summary>By which share its texts are longer than the English ones.</summary>
    private double Longer { get; init; }

    /// <summary>The text between two words.</summary>
    private string Between { get; init; } = " ";

    private int LettersInOne { get; init; } = 1;

    public static MadeUpLanguage? Find(string name) => All.FirstOrDefault(language => language.Name == name);

    /// <summary>Whether a text is in this language. Its letters occur in no name of the game.</summary>
    public bool Wrote(string text) =>
        text.ToLowerInvariant().Any(letter => !char.IsAscii(letter) && alphabet.Any(own => own.Contains(letter)));

    /// <summary>Translates the English text file.</summary>
    public string WriteFile(string english) =>
        JsonSerializer.Serialize(
            JsonSerializer.Deserialize<Dictionary<string, string>>(english)!.ToDictionary(text => text.Key, text => Write(text.Value)),
            Plain
        );

    /// <summary>Translates a text. Placeholders, markup and line breaks stay as they are.</summary>
    public string Write(string text)
    {
        if (text.Contains("://"))
            return text;
        double owed = 0;
        return Parts()
            .Replace(
                text,
                part =>
                {
                    if (part.Groups["word"] is not { Success: true, Value: var word })
                        return part.Value;
                    owed += part.Length * Longer;
                    int more = (int)Math.Round(owed);
                    owed -= more;
                    return Spell(word + Filling[..Math.Min(more, Filling.Length)]) + (part.Groups["blank"].Success ? Between : "");
                }
            );
    }

    private string Spell(string word) => string.Concat(word.Where(char.IsLetter).Where((_, i) => i % LettersInOne == 0).Select(Spell));

    private string Spell(char letter) =>
        !char.IsAsciiLetter(letter) ? letter.ToString()
        : char.IsAsciiLetterUpper(letter) ? alphabet[letter - 'A'].ToUpperInvariant()
        : alphabet[letter - 'a'];

    [GeneratedRegex(@"<[^>]*>|\{[^{}:]+[:}]|(?<word>\p{L}[\p{L}'’]*)(?<blank> (?=\p{L}))?")]
    private static partial Regex Parts();
}
