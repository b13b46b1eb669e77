namespace Zor.World;

/// <summary>The injuries of the world by player.</summary>
public partial class InjuredPlayers
{
    /// <summary>The present injuries, by player; each player has one at most.</summary>
    public OrderedDictionary<int, InjuredPlayer> Injuries { get; set; } = [];

    /// <summary>Injuries of this season that have healed.</summary>
    public OrderedDictionary<int, List<InjuredPlayer>> InjuriesThisSeason { get; set; } = [];

    /// <summary>Injuries that have healed since the last save.</summary>
    public OrderedDictionary<int, List<InjuredPlayer>> InjuriesCompleted { get; set; } = [];

    private static DateTime Today => Game.GetInstance().CurrentDate;

    /// <summary>
    /// Adds an injury, which replaces one that the player already has. One that has already healed only goes to the season's list.
    /// </summary>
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

    /// <summary>Ends the player's injury if its time is over. False while he is injured, and also for a fit player.</summary>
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
        // A save recognises a healed injury only by its end date.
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

    /// <summary>Ends the injuries that have healed; runs every day. It goes backwards because entries are removed.</summary>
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
