using Zor.World;

namespace Zor.Tools;

/// <summary>Test runs with a club, each of which measures one value.</summary>
public static class ClubPlays
{
    private const int Weeks = 12,
        WeeksOfSeason = 45,
        Draws = 20_000,
        Prices = 400,
        DaysOfRest = 4,
        Tired = 60,
        Years = 30;

    private static Game Game => World.Game.GetInstance();

    private static Club Club => World.Game.CurrentUserClubData!;

    private static ManagedClub User => World.Game.CurrentUserClub!;

    private static List<PlayerData> Squad => Club.squad.playerData;

    /// <summary>How many days of development a week of training gives some of the squad.</summary>
    public static double DaysOfGrowth(Func<PlayerData, bool> who)
    {
        Training.GetInstance().AddMissingTrainingPlayers();
        var records = Squad
            .Where(player => player.RatingState == PlayerRatingState.INCREASING && !player.IsInjured && who(player))
            .Select(player => Game.g_trainingManager.TrainingPlayer[player.Id])
            .ToList();
        double before = records.Sum(record => record.DaysIncrease);
        for (int week = 0; week < Weeks; week++)
            TrainingSheet.TrainAWeek();
        return (records.Sum(record => record.DaysIncrease) - before) / records.Count / Weeks;
    }

    /// <summary>A value of the squad after a training session with one kind of drill, or with none.</summary>
    public static double AfterSession(Training.TrainingSession? drill, Func<PlayerData, double> look)
    {
        var manager = Game.g_trainingManager;
        manager.SetDrillsAvailable();
        for (int slot = 0; slot < manager.SessionCap; slot++)
            manager.RemoveSession(slot);
        if (drill is { } one)
            manager.AddSession(one, 0);
        foreach (var player in Squad)
        {
            player.SetFitness(Tired);
            player.TeamCohesion!.TrainingAmount = 0;
        }
        manager.LastSessionDate = Game.CurrentDate.AddDays(-Training.DaysBetweenTraining);
        WeeklyTraining.Run();
        return Squad.Where(player => !player.IsInjured && !player.NotPlayedInLastMonth).Average(look);
    }

    /// <summary>How many players are injured in training, and how many days they are out on average.</summary>
    public static (double Count, double Days) Injuries()
    {
        int count = 0;
        double days = 0;
        Game.g_injuredPlayers.Injuries.Clear();
        for (int day = 0; day < Draws; day++)
            if (PlayerSquad.ProcessDailyInjuries() is > 0 and var victim)
            {
                var injury = Game.g_injuredPlayers.Injuries[victim];
                count++;
                days += (injury.End - injury.Start).TotalDays;
                Game.g_injuredPlayers.Injuries.Clear();
                User.messages.Clear();
            }
        return (count, days / count);
    }

    /// <summary>How much fitness some days without a match restore.</summary>
    public static double Rest()
    {
        Squad.ForEach(player => player.SetFitness(Tired));
        for (int day = 0; day < DaysOfRest; day++)
            Club.squad.ProcessFitness(0);
        return Squad.Average(player => player.Fitness) - Tired;
    }

    /// <summary>The total that players of other clubs demand, for example as a fee or a wage.</summary>
    public static double OfNewcomers(Func<PlayerData, double> wish) =>
        Game.g_PlayerData.Values.Where(player => player.ClubId > 0 && !player.IsAtUserClub).Take(Prices).Sum(wish);

    /// <summary>The average rating of the best players who would join.</summary>
    public static double BestToJoin() =>
        Game
            .g_PlayerData.Values.Where(player => player.ClubId > 0 && !player.IsAtUserClub && player.IsWillingToTransferToClub(Club.ID))
            .Select(player => (double)player.RatingQuick)
            .OrderDescending()
            .Take(3)
            .Average();

    /// <summary>What the club earns in a season as it is today, match by match and week by week.</summary>
    public static double Season()
    {
        int home = Club.League.NumHomeMatches;
        var guests = Club.League.Clubs.Where(other => other != Club).ToList();
        User.UpdateRevenueAmounts();
        User.Attendance = Economy.CalcClubAttendance(Club, false);
        User.BalanceSheet = [new BalanceSheet()];
        User.CurrentBalanceSheet = 0;
        for (int match = 0; match < home; match++)
        {
            Economy.ApplyPostMatchFinanaces(true, Economy.CalcMatchAttendance(Club, guests[match % guests.Count]), CompetitionType.League);
            Economy.ApplyPostMatchFinanaces(false, 0, CompetitionType.League);
        }
        for (int week = 0; week < WeeksOfSeason; week++)
            User.WeeklyBalanceSheetUpdate();
        return User.BalanceSheet.Sum(week => week.UsualIncome - week.Sponsor - week.GroundMaintenance)
            + Economy.CalcSeasonTicketSales(Club);
    }

    public static double Merchandise()
    {
        User.BalanceSheet = [new BalanceSheet()];
        User.CurrentBalanceSheet = 0;
        Economy.ApplyPostMatchFinanaces(true, Club.Attendance, CompetitionType.League);
        return User.BalanceSheet[0].Merchandise;
    }

    public static double Sponsors()
    {
        User.GenerateSponsors();
        return User.AvailableSponsors.Sum(offer => (double)offer.GetPerSeasonAmount());
    }

    /// <summary>How often players become concerned, as a share over many years.</summary>
    public static double Worries()
    {
        var today = Game.CurrentDate;
        int worries = 0;
        for (int year = 0; year < Years; year++)
        {
            Game.CurrentDate = today.AddYears(year);
            worries += Squad.Count(player => !PlayerConcern.RandomChanceToAvoidConcern(player));
        }
        return worries;
    }

    /// <summary>How many players come on trial in two years, and their average potential.</summary>
    public static (double Count, double Potential) Boys()
    {
        int count = 0;
        double potential = 0;
        for (int day = 0; day < 2 * 364; day++)
        {
            var due = Game.g_youthManager.NextYouthIntakeDate;
            YouthAcademy.ProcessYouthIntake();
            if (Game.g_youthManager.NextYouthIntakeDate != due)
                foreach (var boy in Game.g_youthManager.CurrentIntakePlayers)
                    (count, potential) = (count + 1, potential + boy.SupposedPotential);
            Game.CurrentDate = Game.CurrentDate.AddDays(1);
        }
        return (count, potential / count);
    }

    /// <summary>How many days a scout needs to look at one player.</summary>
    public static double DaysOfScout()
    {
        Game.g_scoutManager.g_ScoutingSearch.Clear();
        Scouting.CreateScoutPlayerReport(
            Game.g_PlayerData.Values.First(player => player.ClubId > 0 && !player.IsAtUserClub && Scouting.CanReach(player)).Id
        );
        int days = 0;
        for (; !Scouting.Process(); days++)
            Game.CurrentDate = Game.CurrentDate.AddDays(1);
        return days;
    }

    /// <summary>After how many weeks a board that has lost its trust can dismiss the user.</summary>
    public static double WeeksToDismissal()
    {
        Game.ManagedClubProfile.CurrentClubConfidence.BoardConfidence = 0;
        Game.ManagedClubProfile.GetCurrentCareerEntry()!.seasonHistory.TryAdd("next", new SeasonHistory("next") { GamesPlayed = 1 });
        while (!ClubSacking.IsUserInDanger)
            Game.CurrentDate = Game.CurrentDate.AddDays(7);
        return ManagerList.GetWeeksAtClub(ManagerController.UserManagerID);
    }
}
