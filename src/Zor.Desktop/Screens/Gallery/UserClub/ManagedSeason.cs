namespace Zor.Desktop;

/// <summary>Plays a club's season until spring, with the user as its manager, and returns its books.</summary>
/// <remarks>
/// The season is played quickly beside the open career, which afterwards is as before, except for players who filled up squads.
/// </remarks>
public sealed class ManagedSeason
{
    private const int Days = 280;
    private const int GamesBeforeBoardJudges = 9;
    private const int SponsorOfChoice = 2;

    private readonly Game game = Game.GetInstance();
    private readonly RNG luck;
    private readonly Queue<Fixture> matches;

    private ManagedSeason(Club club)
    {
        Club = club;
        luck = new RNG(club.ID);
        string season = Season.GetPreviousSeasonID(Association.GetCurrentSeasonID(club.AssociationID));
        game.CurrentDate = Association.GetSeasonStartDate(club.AssociationID, season);
        game.g_season = new Season { SeasonID = season, Leagues = [NewLeague(club.League)] };
        game.g_season.Leagues[0].GeneratePredictedLeagueStandings();
        matches = new Queue<Fixture>(Matches(club.League));
        game.managedClub = [User = new ManagedClub()];
        User.Init(club.ID, null, false);
        game.ManagedClubProfile = Board = new ManagedClubProfile(club.ID);
        Board.Begin();
        User.GenerateSponsors();
        User.CurrentSponsor = User.AvailableSponsors[SponsorOfChoice - 1];
        User.DateSponsorTaken = User.NextSponsorPayment = game.CurrentDate;
        for (int day = 0; day < Days; day++)
        {
            game.CurrentDate = game.CurrentDate.Date.AddDays(1);
            KeepBooks();
            PlayMatches(game.CurrentDate.AddDays(1));
        }
    }

    private Club Club { get; }

    private ManagedClub User { get; }

    private ManagedClubProfile Board { get; }

    public static ClubBooks Of(Club club)
    {
        var game = Game.GetInstance();
        var (season, date, clubs, board) = (game.g_season, game.CurrentDate, game.managedClub, game.ManagedClubProfile);
        var (seed, fans, injured) = (game.Random.GetSeed(), club.CurrentFanbase, game.g_injuredPlayers);
        // The clock goes back to a day before the career's injuries and call-ups, so these are set aside.
        game.g_injuredPlayers = new InjuredPlayers();
        var callUps = game.g_InternationalTeam.Values.Select(team => team.InternationalDutyEnd).ToList();
        foreach (var team in game.g_InternationalTeam.Values)
            team.InternationalDutyEnd = DateTime.MinValue;
        try
        {
            _ = new ManagedSeason(club);
            return ClubBooks.Now();
        }
        finally
        {
            (game.g_season, game.CurrentDate, game.managedClub, game.ManagedClubProfile) = (season, date, clubs, board);
            game.Random.SetSeed(seed);
            (club.CurrentFanbase, game.g_injuredPlayers) = (fans, injured);
            foreach (var (team, end) in game.g_InternationalTeam.Values.Zip(callUps))
                team.InternationalDutyEnd = end;
        }
    }

    private static ChosenLeague NewLeague(LeagueData league) =>
        new()
        {
            LeagueDataID = league.Id,
            ClubID = [.. league.ClubIDs],
            ClubIX = [.. Enumerable.Range(0, league.ClubIDs.Count).Select(place => (byte)place)],
        };

    /// <summary>The matches of a season: all clubs meet each other at home and away, beginning after four weeks.</summary>
    private List<Fixture> Matches(LeagueData league)
    {
        var clubs = league.ClubIDs.ToList();
        if (clubs.Count % 2 == 1)
            clubs.Add(0);
        int rounds = 2 * (clubs.Count - 1);
        var first = game.CurrentDate.Date.AddDays(28).AddHours(15);
        List<Fixture> all = [];
        for (int round = 0; round < rounds; round++)
        {
            var day = first.AddDays(Math.Round(round * (Days - 14.0) / rounds));
            for (int pair = 0; pair < clubs.Count / 2; pair++)
            {
                var (home, away) = (clubs[pair], clubs[^(pair + 1)]);
                if (home != 0 && away != 0)
                    all.Add(Match(league, round % 2 == 0 ? home : away, round % 2 == 0 ? away : home, day));
            }
            // The first club stays in its place and the others move round it, so that everybody meets everybody.
            clubs.Insert(1, clubs[^1]);
            clubs.RemoveAt(clubs.Count - 1);
        }
        return all;
    }

    private Fixture Match(LeagueData league, short home, short away, DateTime day)
    {
        var match = new Fixture
        {
            TeamIDs = [home, away],
            competitiontype = (int)CompetitionType.League,
            CompetitionID = league.Id,
            countryid = league.AssociationID,
        };
        game.g_season.Schedule.AddFixture(match, day);
        return match;
    }

    private void KeepBooks()
    {
        User.UpdateBalanceLog();
        if (User.ShouldPaySponsorMoney())
            User.PaySponsorMoney();
        if (game.CurrentDate.Day == 1)
            Board.CurrentClubConfidence.CalculateBoardConfidenceMonthly();
        if (game.CurrentDate.DayOfWeek == DayOfWeek.Saturday)
            User.WeeklyBalanceSheetUpdate();
    }

    private void PlayMatches(DateTime until)
    {
        bool played = false;
        while (matches.TryPeek(out var match) && match.Time < until)
        {
            matches.Dequeue();
            Play(match);
            played = true;
        }
        if (played)
            game.g_season.Leagues[0]
                .Recount(game.g_season.Schedule.schedule.SelectMany(set => set.Fixtures).Where(match => match.IsPlayed).ToList());
    }

    private void Play(Fixture match)
    {
        int better = Game.clubData(match.HomeTeamID)!.AverageRating - Game.clubData(match.AwayTeamID)!.AverageRating;
        match.score = [Goals(better + 1), Goals(-better)];
        match.isPlayed = true;
        if (!match.IsForSpecificTeam(Club.ID))
            return;
        bool isHome = match.HomeTeamID == Club.ID;
        short opponent = match.OpponentId(Club.ID);
        int attendance = Economy.CalcMatchAttendance(Game.clubData(match.HomeTeamID)!, Game.clubData(match.AwayTeamID)!);
        Economy.ApplyPostMatchFinanaces(isHome, attendance, CompetitionType.League);
        int goals = (match.homeScore - match.awayScore) * (isHome ? 1 : -1);
        var result =
            goals > 0 ? Matchday.MatchResult.Win
            : goals < 0 ? Matchday.MatchResult.Lose
            : Matchday.MatchResult.Draw;
        if (Club.NumberOfLeagueGamesPlayed > GamesBeforeBoardJudges)
            Board.CurrentClubConfidence.ApplyMatchResultBoardConfidence(result, Club.ID, opponent);
        Board.CurrentClubConfidence.ApplyMatchResultFanConfidence(result, Club.ID, opponent);
    }

    private byte Goals(int better)
    {
        const int Chances = 6;
        int likely = Math.Clamp(23 + 3 * better, 6, 60);
        return (byte)Enumerable.Range(0, Chances).Count(_ => luck.GetRand(1, 100) <= likely);
    }
}
