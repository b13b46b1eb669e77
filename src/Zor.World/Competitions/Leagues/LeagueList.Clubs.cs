namespace Zor.World;

public static partial class LeagueList
{
    /// <summary>Counts the fans of the clubs in the chosen countries anew.</summary>
    public static void RecalcFanbaseSize()
    {
        var game = Game.GetInstance();
        foreach (var league in game.g_LeagueData.Values)
            if (game.ChosenCountries.Contains(league.AssociationID))
                league.Clubs.ForEach(club => club.RecalcFanbaseSize());
    }

    /// <summary>The club's place in its table; 0 until the league has played, because the table has no order before that.</summary>
    public static byte GetPlayedPosition(short club) =>
        Game.GetInstance().g_season.Leagues.Exists(league => league.ClubID.Contains(club) && league.GamesPld.Any(played => played > 0))
            ? GetLeaguePosition(club)
            : (byte)0;

    /// <summary>The club's place in its table, 1 for the top; 0 for a club whose league is not played.</summary>
    public static byte GetLeaguePosition(short clubid)
    {
        foreach (var league in Game.GetInstance().g_season.Leagues)
            for (byte place = 0; place < league.NumClubs; place++)
                if (league.ClubID[league.ClubIX[place]] == clubid)
                    return (byte)(place + 1);
        return 0;
    }
}
