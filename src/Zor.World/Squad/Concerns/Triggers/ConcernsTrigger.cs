namespace Zor.World;

/// <summary>Decides when the players of each club are checked for one concern. The clubs take turns over several days.</summary>
/// <param name="concern">
/// The class of the concern, whose [Concern] attribute says how often. Only triggers with other rules need a subclass.
/// </param>
public class ConcernsTrigger(Type concern)
{
    private readonly ConcernAttribute kind = ConcernKinds.Of(concern);

    public ConcernType PlayerConcernType => kind.Type;

    public bool AfterMatch => kind.AfterMatch;

    /// <summary>When the last round of checks began; the minimum date before the first one.</summary>
    public DateTime dateLastTriggered { get; set; }

    /// <summary>How many clubs are checked each day.</summary>
    public int queueDailyProcessNum { get; set; }

    public List<short> clubIdQueue { get; set; } = [];

    public List<ConcernsQueueJob> clubIdPriorityQueue { get; set; } = [];

    protected static DateTime Today => Game.GetInstance().CurrentDate;

    protected bool IsFirstTime => dateLastTriggered == DateTime.MinValue;

    protected int RunEveryNDays => kind.RunEveryNDays;

    protected virtual bool IsTriggerPoint => RunEveryNDays > 0 && (Today - dateLastTriggered).Days >= RunEveryNDays;

    /// <summary>Over how many days a round of checks is spread; 0 when all clubs are checked at once.</summary>
    protected virtual int DaysToProcess => IsFirstTime ? 0 : RunEveryNDays;

    public void IfTriggerPointThenProcess()
    {
        if (!IsTriggerPoint)
            return;
        ProcessTriggerPoint();
        dateLastTriggered = Today;
    }

    /// <summary>Checks the players of all clubs now.</summary>
    public void ForceConcernsCheck()
    {
        ProcessTriggerPoint();
        dateLastTriggered = Today;
        queueDailyProcessNum = clubIdQueue.Count;
        ProcessQueue();
    }

    public void ProcessQueue()
    {
        foreach (short club in clubIdQueue.Take(queueDailyProcessNum).ToList())
        {
            RunConcernChecks(club);
            clubIdQueue.Remove(club);
        }
    }

    /// <summary>Plans a check for a club, and takes it off the regular queue so that it is not checked twice.</summary>
    public void AddToPriorityQueue(short clubID, DateTime runDate)
    {
        if (clubIdPriorityQueue.Exists(job => job.ClubID == clubID && job.RunDate == runDate.Date))
            return;
        clubIdPriorityQueue.Add(new ConcernsQueueJob(clubID, runDate));
        clubIdQueue.Remove(clubID);
    }

    public void ProcessPriorityQueue()
    {
        for (int i = clubIdPriorityQueue.Count - 1; i >= 0; i--)
        {
            var job = clubIdPriorityQueue[i];
            if (job.RunDate > Today.Date)
                continue;
            RunConcernChecks(job.ClubID);
            clubIdPriorityQueue.Remove(job);
        }
    }

    /// <summary>Checks the players of a club.</summary>
    public virtual void RunConcernChecks(short clubID) => Ask(GetPlayers(clubID));

    protected virtual void ProcessTriggerPoint() => AddToQueue(GetClubs(), DaysToProcess);

    protected virtual List<short> GetClubs() =>
        !kind.OnlyAtUserClub ? ClubList.BuildGlobalPlayableClubList()
        : Game.CurrentUserClub is { } user ? [user.ClubID]
        : [];

    /// <summary>The players of a club without those on loan, whose concerns wait until they are back.</summary>
    protected virtual List<PlayerData> GetPlayers(short clubID)
    {
        var players = PlayersOf(clubID);
        players.RemoveAll(player => player.IsOnLoan);
        return players;
    }

    protected void AddToQueue(List<short> clubIDs, int daysToProcess)
    {
        var queued = clubIdQueue.ToHashSet();
        clubIdQueue.AddRange(clubIDs.Where(queued.Add));
        clubIdQueue.Shuffle();
        queueDailyProcessNum = daysToProcess == 0 ? clubIdQueue.Count : (int)MathF.Ceiling(clubIdQueue.Count / (float)daysToProcess);
    }

    protected static List<PlayerData> PlayersOf(short clubID)
    {
        var players = Club.GetPlayers(clubID).playerData;
        players.Fetch(player => player.Concerns.ClubResults.Concern ^ player.AmbitionValue);
        return players;
    }

    /// <summary>Checks players one after the other.</summary>
    /// <param name="mostWorse">
    /// The checks end when the concern of so many players has grown, so that not all of the user's players come to him on one day.
    /// </param>
    protected void Ask(List<PlayerData> players, int mostWorse = int.MaxValue)
    {
        int worse = 0;
        foreach (var player in players)
        {
            if (PlayerConcernsManager.Find(player, kind.Type) is not { } concern)
                continue;
            int before = concern.Concern;
            concern.Process(player);
            if (concern.Concern > before && ++worse == mostWorse)
                return;
        }
    }
}
