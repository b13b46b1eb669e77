namespace Zor.World;

public static partial class DataPackParser
{
    /// <summary>Gives leagues, grounds and competitions the names that they have when no pack names them.</summary>
    public static void ApplyHardCodedDefaultPackData()
    {
        ApplyNoDataPackToLeagues();
        ApplyNoDataPackToStadiums();
        ApplyNoDataPackToCupCompetitions();
        ApplyNoDataPackToInternationalCompetitions();
    }

    public static void ApplyNoDataPackToCupCompetitions()
    {
        ApplyNoDataPackToDomesticCups();
        ApplyNoDataPackToContinentalCups();
    }

    public static void ApplyNoDataPackToLeagues()
    {
        foreach (var league in Game.GetInstance().g_LeagueData.Values)
            league.LoadNamePack(
                CountryData.NameAfter(league.AssociationID, "comp-league-name", league.Division.ToString(AppState.Culture)),
                ""
            );
    }

    /// <summary>Names each ground after its club; if several clubs share it, after the last of them.</summary>
    public static void ApplyNoDataPackToStadiums()
    {
        var game = Game.GetInstance();
        foreach (var stadium in game.g_StadiumData.Values)
            stadium.Name = "";
        foreach (var club in game.g_ClubData.Values)
            if (game.g_StadiumData.TryGetValue(club.StadiumDataID, out var stadium))
                stadium.Name = StadiumData.NameAfter(club.Name);
        foreach (var (id, stadium) in game.g_StadiumData)
            if (stadium.Name == "")
                stadium.Name = Translation.GetText("stadium-number", ("Number", id.ToString(CultureInfo.InvariantCulture)));
    }

    public static void ApplyNoDataPackToDomesticCups()
    {
        foreach (var cup in Game.GetInstance().g_CupData.Values)
            cup.SetDefaultClubCupNamePack();
    }

    public static void ApplyNoDataPackToContinentalCups()
    {
        foreach (var competition in Game.GetInstance().g_competitions.Values)
            competition.SetDefaultCompNamePack();
    }

    public static void ApplyNoDataPackToInternationalCompetitions()
    {
        foreach (var cup in Game.GetInstance().g_InternationalCupData.Values)
            cup.SetDefaultInternationalCupNamePack();
    }
}
