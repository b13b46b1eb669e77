namespace Zor.World;

/// <summary>The weeks before a season.</summary>
[Pending("Pre-season tournaments: there are none.")]
public static class PreSeason
{
    public static bool isPreseasonTournamentActive => preSeasonSelectedEvent != null;

    public static List<PreSeasonCompetition> preSeasonCompetitionList => Game.GetInstance().PreSeasonCompetitions;

    /// <summary>The tournament that the user's club has entered.</summary>
    public static PreSeasonCompetition? preSeasonSelectedEvent => Game.GetInstance().PreSeasonEvent;

    public static bool isPreseasonModalShownThisSeason
    {
        get => Game.GetInstance().IsPreSeasonShown;
        set => Game.GetInstance().IsPreSeasonShown = value;
    }

    public static void LaunchPreSeasonIfRequired()
    {
    }

    /// <summary>There are none to cancel.</summary>
    public static void CancelFriendliesNearCompetitiveMatches(List<short> clubs, DateTime date)
    {
    }

    /// <summary>The user's country comes first among those that are played, as other rules expect.</summary>
    public static void GenerateFriendlies()
    {
        var chosen = Game.GetInstance().ChosenCountries;
        int own = Game.CurrentUserClubAssociationID;
        if (chosen.Remove(own))
            chosen.Insert(0, own);
    }

    /// <summary>A friendly of two clubs; the dice say who is at home.</summary>
    public static void CreateFixture(int associationID, short clubOneId, short clubTwoId, DateTime friendlyDate)
    {
        var fixture = new Fixture { countryid = associationID, competitiontype = (int)CompetitionType.Friendly, Time = friendlyDate };
        bool isFirstAtHome = Game.Rand.GetRand(0, 1) == 1;
        fixture.SetTeamsAndStadium(isFirstAtHome ? clubOneId : clubTwoId, isFirstAtHome ? clubTwoId : clubOneId);
        Game.GetInstance().g_season.Schedule.AddFixture(fixture, friendlyDate);
    }
}
