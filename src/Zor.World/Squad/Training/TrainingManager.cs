namespace Zor.World;

/// <summary>What the user's players have gained by training, and what they train this week.</summary>
public sealed partial class TrainingManager
{
    private const int MonthsOfImprovement = 1;

    /// <summary>By player. Who leaves the club keeps his record.</summary>
    public OrderedDictionary<int, TrainingPlayer> TrainingPlayer { get; set; } = [];

    /// <summary>The minimum date before the first session.</summary>
    public DateTime LastSessionDate { get; set; }

    public TrainingReportSummary LastReportSummary { get; set; } = new();

    /// <summary>Session by session.</summary>
    public List<TrainingPlayerChanges> PlayerChanges { get; set; } = [];

    /// <summary>When a session last raised a player's rating.</summary>
    public OrderedDictionary<int, DateTime> ImprovedPlayers { get; set; } = [];

    /// <summary>The minutes that nobody of the user's club can have passed in this season's league.</summary>
    public int TotalGameTime =>
        Math.Max((int)Game.CurrentUserClubData!.NumberOfLeagueGamesPlayed, 0) * Constants.CONST_NUM_MINUTES_PER_MATCH;

    /// <summary>The share of a session that is left in a crowd.</summary>
    public float CapacityPen => 1 - Training.GetCapacityDecrease() / 100;

    /// <summary>0 measures how much players play, 1 takes it for little and 2 for much.</summary>
    public int DebugYouthTraining { get; set; }

    /// <summary>The weekday of the last session; a Monday before the first.</summary>
    public bool IsTrainingDay => LastSessionDate.DayOfWeek == Game.GetInstance().CurrentDate.DayOfWeek;

    public static void AddImprovedPlayer(int playerId)
    {
        var game = Game.GetInstance();
        if (Game.playerData(playerId).RatingState != PlayerRatingState.INCREASING)
            return;
        var improved = game.g_trainingManager.ImprovedPlayers;
        var oldest = game.CurrentDate.AddMonths(-MonthsOfImprovement);
        foreach (int id in improved.Where(entry => entry.Key == playerId || entry.Value < oldest).Select(entry => entry.Key).ToList())
            improved.Remove(id);
        improved.Add(playerId, game.CurrentDate);
    }

    /// <summary>Less than a day before the week is over the squad can train again.</summary>
    public bool IsTrainingAvailable() => (LastSessionDate.AddDays(Training.DaysBetweenTraining) - Game.GetInstance().CurrentDate).Days < 1;

    /// <summary>Until he trains, a player has grown by the calendar.</summary>
    public void AddTrainingPlayer(PlayerData player)
    {
        if (TrainingPlayer.ContainsKey(player.Id))
            return;
        TrainingPlayer[player.Id] = new TrainingPlayer
        {
            DaysIncrease = (Game.GetInstance().CurrentDate - player.GetStartDate()).Days,
            attributeAlterations = new float[Attribs.GetAttributesForDisplay(player).attrsDisplay.Length],
        };
        if (player.IsOnLoan && !Game.IsUserClub(player.ClubId))
            StartLoanReport(player.Id);
    }

    public void RemovePlayer(int playerId) => TrainingPlayer.Remove(playerId);

    /// <summary>In careers older than the training ground everybody has grown by the calendar, and the first week begins now.</summary>
    public void BeginIfNew()
    {
        if (Sessions.Count > 0)
            return;
        TrainingPlayer.Clear();
        Reset();
    }

    /// <summary>For a new job: what the players have learned stays, everything else belongs to the old club.</summary>
    public void Reset()
    {
        (LastSessionDate, LastReportSummary, DebugYouthTraining) = (DateTime.MinValue, new TrainingReportSummary(), 0);
        (TrainingCreditCost, UsedRewardAd) = (TrainingCreditStartCost, false);
        PlayerChanges.Clear();
        ImprovedPlayers.Clear();
        LoanReports.Clear();
        (Sessions, SessionCount, ManagerTraitSession) = (NewWeek(), 0, Training.TrainingSession.LOCKED);
    }
}
