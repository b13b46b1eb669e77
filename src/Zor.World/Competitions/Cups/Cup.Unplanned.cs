namespace Zor.World;

/// <remarks>Cups without planned rounds: all clubs of the leagues enter, and there is a round each month.</remarks>
public partial class Cup
{
    private const short SecondCupKickOff = 20;
    private const int DivisionWithoutSecondCup = 5;

    public static void StartCupOldWay(Cup cup, int associd, CupTypeID cuptype)
    {
        switch (cuptype, cup.CupOrderIndex)
        {
            case (CupTypeID.CommunityShield, _):
                StartSuperCupOldWay(cup, associd);
                break;
            case (CupTypeID.DomesticCup, 1):
                StartMainDomesticCupOldWay(cup, associd);
                break;
            case (CupTypeID.DomesticCup, 2):
                StartSecondDomesticCupOldWay(cup, associd);
                break;
        }
    }

    public static void StartMainDomesticCupOldWay(Cup cup, int associd)
    {
        var clubs = ClubsOf(Association.GetAllLeagues(associd));
        var day = GetMainCupFirstRoundDate(associd, RoundsFor(clubs.Count));
        StartKnockout(cup, clubs, day, day, GetMainCupNextRoundDate);
    }

    public static void StartSecondDomesticCupOldWay(Cup cup, int associd)
    {
        var leagues = Association.GetAllLeagues(associd);
        if (associd == Association.EnglandID)
            leagues = leagues.FindAll(league => league.Division != DivisionWithoutSecondCup);
        var day =
            leagues.Count == 0 ? DateTime.MinValue : Game.GetInstance().g_season.Schedule.GetFirstMatchDateForCountry(associd).AddDays(28);
        StartKnockout(
            cup,
            ClubsOf(leagues),
            day,
            day.Date.AddDays(4).AddHours(SecondCupKickOff),
            date => InNextMonth(date, 3, DayOfWeek.Wednesday)
        );
    }

    /// <summary>One match, on the last Sunday before the league begins.</summary>
    public static void StartSuperCupOldWay(Cup cup, int associd)
    {
        var schedule = Game.GetInstance().g_season.Schedule;
        var day = schedule.GetFirstLeagueMatchDateForCountry(associd);
        if (day != DateTime.MinValue)
            day = day.AddDays(-(int)day.DayOfWeek);
        cup.LeagueTeamsForRound = new() { [1] = 2 };
        CreateClubListForShield(cup);
        cup.NumRounds = 1;
        cup.InCup = cup.TeamsLeftToJoin.ConvertAll(entrant => entrant.ClubId);
        cup.TeamsLeftToJoin = [];
        cup.Turn = [new Turn { Date = day }];
        if (cup.InCup.Count < 2)
            return;
        var order = new List<int> { 0, 1 };
        order.Shuffle();
        var final = NewFinal(cup);
        final.SetTeams(cup.InCup[order[0]], cup.InCup[order[1]]);
        cup.Turn[0].Fixture.Add(final);
        schedule.AddFixture(final, day);
    }

    /// <summary>
    /// Starts a knockout. The first clubs of the list have no match in the first round, so that a power of two is left after it.
    /// </summary>
    private static void StartKnockout(Cup cup, List<short> clubs, DateTime day, DateTime kickOff, Func<DateTime, DateTime> next)
    {
        int rounds = RoundsFor(clubs.Count),
            slots = 1 << rounds,
            byes = slots - clubs.Count;
        cup.NumRounds = (byte)rounds;
        (cup.InCup, cup.TeamsLeftToJoin) = ([.. clubs], []);
        cup.Turn = [new Turn { Date = day }];
        DrawFirstRound(cup, clubs[Math.Min(byes, clubs.Count)..], kickOff);
        for (int matches = slots / 4; matches > 0; matches /= 2)
        {
            day = next(day);
            cup.Turn.Add(
                new Turn
                {
                    Date = day,
                    Fixture = [.. Enumerable.Range(0, matches).Select(_ => matches == 1 ? NewFinal(cup) : NewMatch(cup, ""))],
                }
            );
        }
    }

    private static Fixture NewFinal(Cup cup)
    {
        var match = NewMatch(cup, "");
        (match.stadiumid, match.finalCompetitionFixture) = (GetCupFinalStadiumID(cup.CupDataID), true);
        return match;
    }

    private static List<short> ClubsOf(List<ChosenLeague> leagues) =>
        leagues.SelectMany(league => league.ClubID.Take(league.NumClubs)).ToList();

    private static int RoundsFor(int clubs) => (int)Math.Ceiling(Math.Log2(Math.Max(clubs, 1)));
}
