namespace Zor.World;

/// <remarks>The daily work on the user's squad. The order of the draws is part of a career.</remarks>
public partial class PlayerSquad
{
    private const int MildInjury = 2;
    private const int SevereInjury = 5;
    private const int LongInjuryDays = 28;
    private const int ToldInjuryDays = 5;

    private static RNG Random => Game.GetInstance().Random;

    public void Process()
    {
        ProcessFitness(0);
        ProcessDailyInjuries();
        ProcessBoosts();
        if (Game.GetInstance().CurrentDate.DayOfWeek == DayOfWeek.Wednesday)
            ProcessWeekly();
    }

    /// <summary>Trains the players' fitness. Injured players take part only in the daily recovery of their last week.</summary>
    public bool ProcessFitness(int increaseAmount)
    {
        foreach (var player in playerData)
            if (!player.IsInjured || increaseAmount == 0 && Math.Ceiling(player.InjuryDaysLeft) < 7)
                player.ProcessFitnessForTraining(increaseAmount);
        return false;
    }

    /// <summary>Sometimes injures a player of the user's club in training; returns his id, or 0.</summary>
    public static int ProcessDailyInjuries()
    {
        var squad = Game.CurrentUserClubData!.squad.playerData;
        var injured = squad.FindAll(player => player.IsInjured);
        if (
            injured.Count >= Training.MaxInjuriesPerClub
            || Random.GetRand(100) <= Training.InjuryChance
            || Training.GetTrainingInjuryPronePercentage() <= Random.GetRand(100)
        )
            return 0;
        bool sparesKeepers = injured.Exists(player => player.IsGoalKeeper);
        var candidates = squad.FindAll(player =>
            player is { IsInjured: false, IsAbsentFromSquad: false, IsOnInternationalDuty: false }
            && player.GetFirstTeam()
            && !(sparesKeepers && player.IsGoalKeeper)
        );
        if (candidates.Count == 0)
            return 0;
        var victim = candidates.RandomElement();
        int injury = DrawInjury();
        var kind = InjuriesData.g_newInjuries[injury];
        Hurt(victim, injury, AfterTreatment(Random.GetRand(kind.MinDays, kind.MaxDays)));
        return victim.Id;
    }

    /// <summary>How many days a player of the user's club misses with an injury that would last this long elsewhere.</summary>
    public static int AfterTreatment(int days) => Math.Max(days - (int)(Facilities.GetClubzoneInjuryRecovery() / 100 * days), 1);

    /// <summary>What a talk has done for a player's mood wears off week by week.</summary>
    public void ProcessBoosts()
    {
        var today = Game.GetInstance().CurrentDate.Date;
        foreach (var player in playerData)
            if (
                player.StatusInfo is { moraleBoost: > 0 } status
                && (today - status.moraleBoostDate.Date).Days is > 0 and var days
                && days % 7 == 0
            )
                status.moraleBoost--;
    }

    public void ProcessWeekly()
    {
        bool hasPlayed = Game.CurrentUserClubData!.GetPlayedFixturesSince(Game.GetInstance().CurrentDate.AddDays(-7)).Count > 0;
        foreach (var player in playerData)
        {
            Training.ApplyTeamChemistryDecreaseWeekly(player);
            if (hasPlayed)
                player.TeamCohesion?.AlterMatchCohesionWeekly(player);
        }
        foreach (var player in LoanedOutPlayers)
            Training.ApplyLoanedOutPlayerIncrease(player);
        Training.ApplyFormerPlayersIncrease();
    }

    /// <summary>Rates the players again after training, without using up the career's random numbers.</summary>
    public void RefreshPlayerCachedRatings()
    {
        int seed = Random.GetSeed();
        foreach (int id in AllPlayersIds(true))
            Game.playerData(id).RefreshCachedRating();
        Random.SetSeed(seed);
    }

    /// <summary>Mild injuries are by far the most frequent.</summary>
    private static int DrawInjury()
    {
        List<int> lots = [];
        foreach (var (id, kind) in InjuriesData.g_newInjuries)
        {
            if (kind.Severity <= MildInjury)
                lots.Add(id);
            if (
                Random.GetRand() % (kind.Severity < SevereInjury ? Training.InjurySeriousProportion : Training.InjuryVerySeriousProportion)
                == 0
            )
                lots.Add(id);
        }
        return lots[Random.GetRand(lots.Count)];
    }

    private static void Hurt(PlayerData player, int injury, int days)
    {
        var today = Game.GetInstance().CurrentDate;
        Game.GetInstance().g_injuredPlayers.AddPlayerInjury(player.Id, today, today.AddDays(days), injury);
        if (days >= LongInjuryDays)
            MessageManager.PlayerLongTermInjured(player.Id, days, injury);
        else if (days >= ToldInjuryDays)
            MessageManager.PlayerInjuredFromTraining(player.Id, days, injury);
        player.ReduceFitnessForInjury(days);
        EventSystemController.TriggerEvents(RandomGameEvent.TriggerPoint.TrainingInjury);
    }
}
