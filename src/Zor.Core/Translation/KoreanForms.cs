using System.Text.RegularExpressions;

namespace Zor.Core;

/// <summary>Particles that follow the last sound of a name or a number: "{Player Name}{Player Name:이|가}", first the one after a consonant.</summary>
internal sealed partial class KoreanForms : NameForms
{
    private const int SyllablesOfOneEnding = 28,
        EndingInL = 8;

    /// <summary>Names that end in a vowel when Koreans read them, unlike "Gale", "Stone" and "Guillaume".</summary>
    private static readonly HashSet<string> HeardE =
    [
        .. (
            "avallone barone basile carbone carmine daniele emanuele falcone gabriele gentile gioele leone mele michele natale pasquale perrone "
            + "raffaele samuele simone valle vitale canale jaime riquelme guilherme geovane hernane hajime yamane arne aune balle frane halme heine "
            + "hjelle hurme jarle jelle kalle kvale kvamme laine lyhne mile nurme ole olle pavle pelle rebane rene rune senne stene stole thiele "
            + "thrane thune tome tsotne vasile vatne vetle ville manole iftime ene kale šime mattle eberle andrle seoane kwame "
            + "gävle halle joinville marseille mühle rivne topole udine vejle zwolle"
        ).Split(' '),
    ];

    public override bool AreOfNames(string[] forms) => forms.Length == 2 && !forms[0].Any(char.IsAsciiLetter);

    public override string? Choose(string[] forms, string value) =>
        AreOfNames(forms) ? forms[FollowsConsonant(value, forms[0]) ? 0 : 1] : null;

    /// <summary>Whether the particle follows a consonant. Foreign letters and figures count as Koreans read them.</summary>
    private static bool FollowsConsonant(string value, string first)
    {
        value = value.TrimEnd().ToLowerInvariant();
        if (SilentE().IsMatch(value) && !HeardE.Contains(value[(value.LastIndexOf(' ') + 1)..]))
            value = value[..^1];
        char last = value.LastOrDefault(char.IsLetterOrDigit);
        int ending = last is >= '가' and <= '힣' ? (last - '가') % SyllablesOfOneEnding : 0;
        bool isL = ending == EndingInL || last is 'l' or '1' or '7' or '8',
            isConsonant = ending > 0 || isL || last is 'm' or 'n' or '0' or '3' or '6' || ShortEnding().IsMatch(value);
        // The particle "로" treats an L like a vowel.
        return isConsonant && !(isL && first.StartsWith('으'));
    }

    [GeneratedRegex("[lmn]e$")]
    private static partial Regex SilentE();

    /// <summary>
    /// Endings of names in Latin letters that Koreans pronounce with a final consonant, as in Whitlock, Olympic, Barrett, Cup, Young, Baek,
    /// Ohk and Hanbit. "Park" has one as a surname, but not as the name of a ground.
    /// </summary>
    [GeneratedRegex("(ck|c|tt|[aeiou]p|[aeiou]h?k|ng|bit|^[bp]ark|-[a-z]+ [bp]ark)$")]
    private static partial Regex ShortEnding();
}
