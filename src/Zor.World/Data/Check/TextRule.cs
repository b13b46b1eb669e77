/*
 * Asks the lookup it is given whether there is a text for each nationality, for each country with
 * an id above 3 and for a fixed list of labels.
 */
namespace Zor.World;

/// <summary>What the data refers to has an English text.</summary>
public sealed class TextRule(Func<string, bool> has) : Rule("en_EN.json")
{
    /// <summary>
    /// The list is split at single spaces. A piece that is followed by another must therefore end
    /// with a space, or two labels would melt into one.
    /// </summary>
    private const string Labels =
        "league cup shield super-cup continental stadium world-cup-name "
        + "qualifiers group-stage round-of-32 round-of-16 quarter-final semi-final final inst-wingers inst-diamond inst-defensive inst-sweeper "
        + "empty no-data-pack data-pack-out-of-date error-server no-results enter-valid-name";

    protected override void Test(Game game)
    {
        foreach (string word in Nationalities.Words)
            Expect(has(Nationalities.KeyOf(word)!), Nationalities.KeyOf(word)!, $"has no text, and {word} players no nationality");
        foreach (var (id, country) in game.g_CountryData.Where(c => c.Key > 3))
            Expect(has(CountryData.KeyOf(country.Name)), CountryData.KeyOf(country.Name), $"has no text, and country {id} no name");
        foreach (string label in Labels.Split(' '))
            Expect(has(label), label, $"has no text");
    }
}
