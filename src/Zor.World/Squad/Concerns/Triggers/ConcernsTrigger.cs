namespace Zor.World;

/// <summary>When the players of which clubs think about one concern. Not everybody does on the same day.</summary>
public abstract class ConcernsTrigger
{
    /// <summary>The minimum date until the first time.</summary>
    public DateTime dateLastTriggered { get; set; }

    /// <summary>How many clubs a day.</summary>
    public int queueDailyProcessNum { get; set; }

    public List<short> clubIdQueue { get; set; } = [];

    public List<ConcernsQueueJob> clubIdPriorityQueue { get; set; } = [];

    protected static DateTime Today => Game.GetInstance().CurrentDate;

    protected static short UserClub => Game.GetCurrentUserClubID();

    protected bool IsFirstTime => dateLastTriggered == DateTime.MinValue;

    protected abstract bool IsTriggerPoint { get; }

    public void IfTriggerPointThenProcess()
    {
        if (!IsTriggerPoint)
            return;
        ProcessTriggerPoint();
        dateLastTriggered = Today;
    }

    /// <summary>Asks everybody now.</summary>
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

    /// <summary>The club does not wait for its turn as well.</summary>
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

    /// <summary>Asks the players of a club.</summary>
    public abstract void RunConcernChecks(short clubID);

    protected abstract void ProcessTriggerPoint();

    protected bool IsDue(int days) => (Today - dateLastTriggered).Days >= days;

    /// <summary>Lets the clubs take turns over a number of days; without any they all come next.</summary>
    protected void AddToQueue(List<short> clubIDs, int daysToProcess)
    {
        var queued = clubIdQueue.ToHashSet();
        clubIdQueue.AddRange(clubIDs.Where(queued.Add));
        clubIdQueue.Shuffle();
        queueDailyProcessNum = daysToProcess == 0 ? clubIdQueue.Count : (int)MathF.Ceiling(clubIdQueue.Count / (float)daysToProcess);
    }

    protected static List<PlayerData> PlayersOf(short clubID) => Club.GetPlayers(clubID).playerData;

    protected static List<PlayerData> PlayersWithoutLoans(short clubID) => PlayersOf(clubID).FindAll(player => !player.IsOnLoan);

    /// <summary>Asks the user's players in turn until so many have grown more worried: not all of them come to him on one day.</summary>
    protected static void ProcessUntilWorse<T>(
        List<PlayerData> players,
        int most,
        Func<PlayerConcernsManagedClub, T> find,
        Action<T, PlayerData> process
    )
        where T : PlayerConcern
    {
        int worse = 0;
        foreach (var player in players)
        {
            if (player.ConcernsManagedClub is not { } concerns)
                continue;
            var concern = find(concerns);
            int before = concern.Concern;
            process(concern, player);
            if (concern.Concern > before && ++worse == most)
                return;
        }
    }
}
