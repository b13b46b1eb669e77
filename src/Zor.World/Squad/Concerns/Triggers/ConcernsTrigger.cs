namespace Zor.World;

/// <summary>When the players of which clubs think about one concern. Not everybody does on the same day.</summary>
/// <param name="concern">Its class, whose [Concern] says when. A trigger has a class of its own only for what cannot be said there.</param>
public class ConcernsTrigger(Type concern)
{
    private readonly ConcernAttribute kind = ConcernKinds.Of(concern);

    public ConcernType PlayerConcernType => kind.Type;

    public bool AfterMatch => kind.AfterMatch;

    /// <summary>The minimum date until the first time.</summary>
    public DateTime dateLastTriggered { get; set; }

    /// <summary>How many clubs a day.</summary>
    public int queueDailyProcessNum { get; set; }

    public List<short> clubIdQueue { get; set; } = [];

    public List<ConcernsQueueJob> clubIdPriorityQueue { get; set; } = [];

    protected static DateTime Today => Game.GetInstance().CurrentDate;

    protected bool IsFirstTime => dateLastTriggered == DateTime.MinValue;

    protected int RunEveryNDays => kind.RunEveryNDays;

    protected virtual bool IsTriggerPoint => RunEveryNDays > 0 && (Today - dateLastTriggered).Days >= RunEveryNDays;

    /// <summary>Over how many days the clubs take turns; 0 when they all come next.</summary>
    protected virtual int DaysToProcess => IsFirstTime ? 0 : RunEveryNDays;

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
    public virtual void RunConcernChecks(short clubID) => Ask(GetPlayers(clubID));

    protected virtual void ProcessTriggerPoint() => AddToQueue(GetClubs(), DaysToProcess);

    protected virtual List<short> GetClubs() =>
        !kind.OnlyAtUserClub ? ClubList.BuildGlobalPlayableClubList()
        : Game.CurrentUserClub is { } user ? [user.ClubID]
        : [];

    /// <summary>Who is on loan thinks about his place at home when he is back.</summary>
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

    /// <summary>Asks players in turn.</summary>
    /// <param name="mostWorse">It ends when so many have grown more worried: not all of the user's players come to him on one day.</param>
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
