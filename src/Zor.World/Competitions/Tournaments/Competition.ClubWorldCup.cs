namespace Zor.World;

/// <remarks>The world cup of clubs: the winners of four continents, two semi-finals and a final.</remarks>
public partial class Competition
{
    private const int FirstMonthOfClubWorldCup = 9;

    /// <summary>The winner of a continent's competition, or by chance one of its best clubs when no winner is known.</summary>
    public static short GetWinnerFromSeason(CompetitionID competition, string seasonID)
    {
        var game = Game.GetInstance();
        if (game.g_continental_seasonlog.TryGetValue((int)competition, out var log) && log.ContainsKey(seasonID))
            return log[seasonID];
        var clubs = CompetitionRules
            .Of((int)competition)
            .StrongLeagues.SelectMany(entry => LeagueData.GetTopRatedClubsForLeague(entry.League, entry.Clubs))
            .ToList();
        return clubs[game.Random.GetRand(0, clubs.Count - 1)];
    }

    /// <summary>An evening in the middle of the week, before the winter.</summary>
    public static DateTime GetSemiFinalDateForClubWorldCup()
    {
        int country = Game.CurrentUserClubAssociationID;
        int week = (Continent)CountryData.GetContinent(country) switch
        {
            Continent.Europe => WeekNumToScheduleSemiForEurope,
            Continent.SouthAmerica or Continent.NorthAmerica => WeekNumToScheduleSemiForAmericas,
            Continent.Asia or Continent.Australia => WeekNumToScheduleSemiForAsia,
            _ => 0,
        };
        return Helpers.GetDateFromWeekNum(week, country, true, DayOfWeek.Thursday);
    }

    /// <summary>Whether a club plays in the world cup of clubs, or is good enough to do so one day.</summary>
    public static bool IsClubLikelyInvolvedInClubWorldCup(short clubId)
    {
        if (!Game.GetInstance().g_competitions.TryGetValue((int)CompetitionID.ClubWorldCup, out var competition))
            return false;
        if (competition.Cup.InCup.Contains(clubId))
            return true;
        var club = Game.clubData(clubId);
        var strong = CompetitionRules
            .OfClubs.SelectMany(rules => rules.StrongLeagues)
            .FirstOrDefault(entry => entry.League == club?.LeagueID);
        return strong.Clubs > 0 && LeagueData.GetLeague(strong.League)?.IsAmongTopRated(club!, strong.Clubs) == true;
    }

    /// <summary>Does nothing before the autumn; until then it is called again every day.</summary>
    internal void CreateClubWorldCup(string seasonId)
    {
        if (Game.GetInstance().CurrentDate.Month < FirstMonthOfClubWorldCup)
            return;
        Status = ContinentalCompStatus.WorldSemiStage;
        List<short> clubs = IsFirstEdition(seasonId)
            ?
            [
                .. new[] { Continent.Europe, Continent.NorthAmerica, Continent.Asia, Continent.SouthAmerica }.Select(continent =>
                    ClubIDs.Find(club => Club.GetContinentID(club) == (short)continent)
                ),
            ]
            :
            [
                .. new[]
                {
                    CompetitionID.UefaChampionsLeague,
                    CompetitionID.NorthCentralAmerican,
                    CompetitionID.CopaLibertadores,
                    CompetitionID.AfcChampionsLeague,
                }.Select(competition => GetWinnerFromSeason(competition, PreviousSeason)),
            ];
        Cup = new Cup { NumRounds = 2, InCup = [.. clubs] };
        QualifiedForContinentalCup(clubs);
        var turn = new Turn { Date = GetSemiFinalDateForClubWorldCup() };
        Cup.Turn.Add(turn);
        AddMatch(turn, clubs[0], clubs[1], SemiFinal, StadiumData.ClubWorldCupStadiumOne);
        AddMatch(turn, clubs[2], clubs[3], SemiFinal, StadiumData.ClubWorldCupStadiumTwo);
        ClubWorldCupMessageHandler.TriggerDrawMessage(turn, clubs);
    }

    /// <summary>After both semi-finals, adds the final two days later, on the ground of the first of them.</summary>
    private static void PostWorldSemiStage(Competition comp, Fixture fixture)
    {
        comp.Cup.InCup.Remove(fixture.homeActualScore >= fixture.awayActualScore ? fixture.AwayTeamID : fixture.HomeTeamID);
        if (comp.Cup.InCup.Count > 2)
            return;
        var semiFinals = comp.Cup.Turn[0];
        comp.AddFinal(semiFinals.Date.AddDays(DaysBetweenClubWorldCupSemiAndFinal), semiFinals.Fixture[0].stadiumid);
        comp.Status = ContinentalCompStatus.CupStage;
        ClubWorldCupMessageHandler.TriggerSemiFinalsMessage(comp);
    }
}
