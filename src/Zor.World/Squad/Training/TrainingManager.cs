namespace Zor.World;

/// <summary>What the user's players have gained by training, and this week's drills.</summary>
public sealed partial class TrainingManager
{
    private const int MonthsOfImprovement = 1;

    /// <summary>The gains by player id. A player who leaves the club keeps his.</summary>
    public OrderedDictionary<int, TrainingPlayer> TrainingPlayer { get; set; } = [];

    /// <summary>The minimum date before the first session.</summary>
    public DateTime LastSessionDate { get; set; }

    public TrainingReportSummary LastReportSummary { get; set; } = new();

    /// <summary>The changes of each session.</summary>
    public List<TrainingPlayerChanges> PlayerChanges { get; set; } = [];

    /// <summary>When a session last raised a player's rating.</summary>
    public OrderedDictionary<int, DateTime> ImprovedPlayers { get; set; } = [];

    /// <summary>The most minutes that a player of the user's club can have played in this season's league.</summary>
    public int TotalGameTime =>
        Math.Max((int)Game.CurrentUserClubData!.NumberOfLeagueGamesPlayed, 0) * Constants.CONST_NUM_MINUTES_PER_MATCH;

    /// <summary>The share of the effect that is left when the training ground is too small for the squad.</summary>
    public float CapacityPen => 1 - Training.GetCapacityDecrease() / 100;

    /// <summary>For developers: 0 uses the real minutes of young players, 1 assumes that they play little, 2 that they play much.</summary>
    public int DebugYouthTraining { get; set; }

    /// <summary>Whether today is the weekday of the last session; before the first one, whether it is a Monday.</summary>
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

    /// <summary>Whether the regular session of the week can be held. It can be a few hours early.</summary>
    public bool IsTrainingAvailable() => (LastSessionDate.AddDays(Training.DaysBetweenTraining) - Game.GetInstance().CurrentDate).Days < 1;

    /// <summary>Adds a player. So far he has developed by one day each day.</summary>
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

    /// <summary>Starts training in careers from before it existed. All players have developed by one day each day until now.</summary>
    public void BeginIfNew()
    {
        if (Sessions.Count > 0)
            return;
        TrainingPlayer.Clear();
        Reset();
    }

    /// <summary>Resets training when the user takes a new job. Only what players have gained is kept.</summary>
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
