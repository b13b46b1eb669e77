namespace Zor.World;

/// <summary>The injuries of the world by player.</summary>
public partial class InjuredPlayers
{
    /// <summary>At most one for each player.</summary>
    public OrderedDictionary<int, InjuredPlayer> Injuries { get; set; } = [];

    /// <summary>Those of this season that are over.</summary>
    public OrderedDictionary<int, List<InjuredPlayer>> InjuriesThisSeason { get; set; } = [];

    /// <summary>Those that ended since the last save.</summary>
    public OrderedDictionary<int, List<InjuredPlayer>> InjuriesCompleted { get; set; } = [];

    private static DateTime Today => Game.GetInstance().CurrentDate;

    /// <summary>Takes the place of an injury that the player already has; one that is over goes straight to the season's list.</summary>
    public void AddPlayerInjury(int playerId, DateTime startDate, DateTime endDate, int type)
    {
        var injury = new InjuredPlayer
        {
            Start = startDate,
            End = endDate,
            Type = type,
        };
        if (endDate > Today)
            Injuries[playerId] = injury;
        else
            Add(InjuriesThisSeason, playerId, injury);
    }

    /// <summary>Ends the player's injury when its time has come; false while he is injured and for a fit player.</summary>
    public bool isRecovered(int playerId)
    {
        if (!Injuries.TryGetValue(playerId, out var injury) || injury.End > Today)
            return false;
        Recovered(playerId);
        return true;
    }

    /// <summary>Ends the player's injury at once.</summary>
    public void Recovered(int playerId)
    {
        if (!Injuries.Remove(playerId, out var injury))
            return;
        // By its end alone a save knows that it is over.
        if (injury.End > Today)
            injury.End = Today;
        Add(InjuriesCompleted, playerId, injury);
        Add(InjuriesThisSeason, playerId, injury);
    }

    /// <summary>Moves the end by a number of days, below 0 for an earlier one, and tells whether the player is fit now.</summary>
    public bool ReduceInjuryLength(int playerId, int NumDays)
    {
        if (!Injuries.TryGetValue(playerId, out var injury))
            return false;
        injury.End = injury.End.AddDays(NumDays);
        return isRecovered(playerId);
    }

    /// <summary>The daily round, from the latest injury to the first.</summary>
    public void Process()
    {
        for (int i = Injuries.Count - 1; i >= 0; i--)
            isRecovered(Injuries.GetAt(i).Key);
    }

    public void ClearSeasonHistory() => InjuriesThisSeason = [];

    public void Clear() => InjuriesCompleted.Clear();

    /// <summary>Writes the injuries of this season to the history.</summary>
    public void Persist()
    {
        var table = SQLiteService.Current.playerInjuryTbl;
        table.RecreateTable();
        foreach (var (player, injury) in Injuries)
            table.Add(player, injury);
        foreach (var (player, injuries) in InjuriesThisSeason)
            injuries.ForEach(injury => table.Add(player, injury));
    }

    private static void Add(OrderedDictionary<int, List<InjuredPlayer>> injuries, int playerId, InjuredPlayer injury)
    {
        if (!injuries.TryGetValue(playerId, out var list))
            injuries[playerId] = list = [];
        list.Add(injury);
    }
}
