using System.Text.RegularExpressions;

namespace Zor.World;

/// <summary>
/// The Netherlands write "Daan van Dijk", but "Van Dijk" alone. In Belgium and elsewhere such names keep their capital, and so they stand in
/// the game's lists of names.
/// </summary>
public static partial class DutchSurnames
{
    /// <summary>Gives the people of an older career the small letter that those of new ones have from the start.</summary>
    public static void Write(Game game)
    {
        foreach (var player in game.g_PlayerData.Values)
            Write(player);
        foreach (var manager in game.g_ManagerController.g_ManagerData.Values)
            Write(manager);
        // Staff have one name for both. Scouts come from the country of the user's club.
        foreach (var member in game.g_staffdata.Values)
            member.Name = InFull(member.Name, member.CountryDataID);
        foreach (var scout in game.g_scoutManager.g_Scouts.Values)
            scout.Name = InFull(scout.Name, Game.CurrentUserClubData?.CountryDataID ?? 0);
    }

    /// <summary>The surname as it follows a forename.</summary>
    public static string AfterForename(string surname, int country) =>
        country == Association.NetherlandsID && Particle().IsMatch(surname) ? char.ToLowerInvariant(surname[0]) + surname[1..] : surname;

    private static void Write(PersonData person) => person.WrittenSurname = AfterForename(person.WrittenSurname, person.CountryDataID);

    private static string InFull(string name, int country)
    {
        int surname = name.IndexOf(' ') + 1;
        return name[..surname] + AfterForename(name[surname..], country);
    }

    [GeneratedRegex("^(De|Den|Te|Ten|Ter|Van) ")]
    private static partial Regex Particle();
}
