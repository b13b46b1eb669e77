/*
 * Looks for names that are empty or look like placeholders, in players, managers, clubs, national
 * sides, stadiums, leagues and cups. Each kind has its own placeholder pattern, so a change to how
 * unnamed things are called has to be followed here. Clubs must also differ from each other by
 * name, and the name pack must reach as far as the highest data ids of clubs and players.
 */
namespace Zor.World;

/// <summary>The packs name everything: nobody is "Player 1234" and no club "Club 12".</summary>
public sealed class PackRule() : Rule(DataPackConstants.DefaultPackName)
{
    private const string Unnamed = "UNKNOWN";

    protected override void Test(Game game)
    {
        // A surname that starts with a digit is a number in place of a name. Its length is tested
        // first, because Surname[0] throws on an empty string.
        foreach (var player in game.g_PlayerData.Values)
            Expect(
                player.Forename is not ("" or "Player" or "Unknown") && player.Surname.Length > 0 && !char.IsAsciiDigit(player.Surname[0]),
                $"player {player.Id}",
                $"is called {player.Name}"
            );
        foreach (var manager in game.g_ManagerController.g_ManagerData.Values.Where(m => m.Id != ManagerController.UserManagerID))
            Expect(
                manager.Forename != "Unknown" && manager.Surname is not ("" or "Manager"),
                $"manager {manager.Id}",
                $"is called {manager.Name}"
            );
        // The blank after "Club" matters: "Club 12" is refused, but a name that starts with
        // "Clube" is not.
        foreach (var club in game.g_ClubData.Values)
            Expect(
                club.Name.Length > 0 && !club.Name.StartsWith("Club ", StringComparison.Ordinal) && club.ShortName.Length is > 0 and <= 24,
                $"club {club.ID}",
                $"is called {club.Name}, in short {club.ShortName}"
            );
        var clubs = game.g_ClubData.Values;
        // Full names must be unique among all clubs, short names only within a country, which is
        // why the country id is added to the key. Each group is reported once: three clubs of one
        // name give "2 other clubs".
        foreach (
            var same in clubs.GroupBy(c => c.Name).Concat(clubs.GroupBy(c => c.ShortName + " " + c.CountryDataID)).Where(g => g.Count() > 1)
        )
            Expect(false, Of(same.First()), $"shares its name with {same.Count() - 1} other clubs");
        foreach (var side in game.g_InternationalTeam.Values)
            Expect(side.ShortName.Length > 0, $"national side {side.AssociationID}", $"has no name");
        foreach (var ground in game.g_StadiumData.Values)
            Expect(ground.Name.Length > 0 && !ground.Name.Contains(Unnamed), $"stadium {ground.StadiumID}", $"is called {ground.Name}");
        foreach (var league in LeagueData.GetAllPlayableAndUnplayableLeagueData())
            Expect(!league.Name.StartsWith("League ", StringComparison.Ordinal), $"league {league.Id}", $"is called {league.Name}");
        foreach (var (id, cup) in game.g_CupData)
            Expect(cup.Name.Length > 0 && !cup.Name.Contains(Unnamed), $"cup {id}", $"is called {cup.Name}");
        Expect(
            DataPackParser.MaxNamePackClubDataID >= StaticDataParser.MaxStaticDataClubDataID
                && DataPackParser.MaxNamePackPlayerDataID >= StaticDataParser.MaxStaticDataPlayerDataID,
            "the pack",
            $"ends before the data does, and each career calls it out of date"
        );
    }
}
