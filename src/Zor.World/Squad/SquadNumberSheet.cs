namespace Zor.World;

/// <summary>The shirt numbers of the user's club while he is changing them. Players only get them with <see cref="Submit"/>.</summary>
public sealed class SquadNumberSheet
{
    public const byte Highest = 99;

    private readonly Club club;
    private readonly List<int>? lineup;

    /// <param name="lineup">The players who need a number now; if not given, all who have none.</param>
    public SquadNumberSheet(Club club, List<int>? lineup = null)
    {
        (this.club, this.lineup) = (club, lineup);
        // If two players have the same number, the second loses it at once, even if the user cancels.
        var worn = new HashSet<byte>();
        foreach (var player in club.squad.playerData.Where(player => player.SquadNo != 0 && !worn.Add(player.SquadNo)))
            player.SquadNo = 0;
        UndoChanges();
    }

    /// <summary>The numbers in use, with the ids of their players.</summary>
    public OrderedDictionary<byte, int> unavailableNumbers { get; } = [];

    public List<byte> availableNumbers { get; } = [];

    /// <summary>The ids of players without a number, in the order in which they are shown.</summary>
    public List<int> playersToSet { get; } = [];

    public bool IsChanged { get; private set; }

    /// <summary>Gives a player a number. If another player had it, he needs a new one.</summary>
    public void SetPlayerNumber(byte number, int playerID)
    {
        RemoveNumber(number);
        playersToSet.Remove(playerID);
        availableNumbers.Remove(number);
        unavailableNumbers[number] = playerID;
        IsChanged = true;
    }

    public void RemoveNumber(byte number)
    {
        if (!unavailableNumbers.Remove(number, out int holder))
            return;
        availableNumbers.Add(number);
        playersToSet.Add(holder);
        IsChanged = true;
    }

    /// <summary>Hands out numbers to those who are listed, the best players first.</summary>
    public void AutoPick()
    {
        availableNumbers.RemoveAll(unavailableNumbers.ContainsKey);
        foreach (int id in playersToSet.OrderByDescending(id => Game.playerData(id).GetRating()).ToList())
            if (Game.playerData(id).SetSquadNo(availableNumbers) is > 0 and var number)
                SetPlayerNumber(number, id);
    }

    public void Clear()
    {
        foreach (byte number in unavailableNumbers.Keys.ToList())
            RemoveNumber(number);
    }

    public void UndoChanges()
    {
        unavailableNumbers.Clear();
        foreach (var player in club.squad.playerData.Where(player => player.SquadNo != 0))
            unavailableNumbers[player.SquadNo] = player.Id;
        availableNumbers.Clear();
        availableNumbers.AddRange(club.AvailableSquadNo);
        playersToSet.Clear();
        playersToSet.AddRange(lineup ?? club.UnassignedPlayers);
        IsChanged = false;
    }

    public void Submit()
    {
        club.AvailableSquadNo.Clear();
        club.AvailableSquadNo.AddRange(availableNumbers.Where(number => !unavailableNumbers.ContainsKey(number)));
        foreach (var player in club.squad.playerData)
            player.SquadNo = 0;
        foreach (var (number, id) in unavailableNumbers)
            Game.playerData(id).SquadNo = number;
        IsChanged = false;
    }
}
