namespace Zor.World;

public partial class Club
{
    private const int AnyType = -1;

    public double SquadValue => squad.TotalValue;
    public long AverageSquadValue => squad.AverageSquadValue;
    public int PlayerWages => squad.TotalWages;
    public int NumPlayers => squad.Count;

    /// <summary>What players and staff cost a week.</summary>
    public int Wages => PlayerWages + StaffWages;

    /// <summary>What the named staff cost a week.</summary>
    public int StaffWages => GetStaff(ID, AnyType).Sum(id => Staff.GetWages(id, ID));

    public int AverageAge => squad.AverageSquadAge;

    /// <summary>Minutes of this season that the user's club gave to players who were 22 at most when it began.</summary>
    public int YouthPlayedMinutes(string seasonID)
    {
        var club = Game.CurrentUserClubData!;
        var start = Association.GetSeasonStartDate(club.AssociationID, seasonID);
        return club
            .squad.playerData.Where(player => player.AgeAtDate(start) <= PlayerData.YouthPlayerMaxAge && player.HasCareerStats)
            .Sum(player => player.CareerStats.CurrentSeasonStats.GetStat(StatType.MinutesPlayed));
    }

    /// <summary>The staff of a club, of one type or of any. Moves that are agreed but still to come count as done.</summary>
    public static List<int> GetStaff(int clubid, int stafftype)
    {
        var game = Game.GetInstance();
        var found = new List<int?>();
        var places = new Dictionary<int, int>();
        foreach (var (id, member) in game.g_staffdata)
        {
            if (member.ClubID != clubid || stafftype != AnyType && member.Type != stafftype)
                continue;
            places[id] = found.Count;
            found.Add(id);
        }
        for (int i = game.g_stafftransferbids.Count - 1; i >= 0 && game.g_stafftransferbids[i].Date > game.CurrentDate; i--)
        {
            var move = game.g_stafftransferbids[i];
            if (stafftype != AnyType && Staff.GetType(move.PlayerId) != stafftype)
                continue;
            if (move.ClubBidFromId == clubid && move.Processed == eBidStatus.Finalised && places.TryGetValue(move.PlayerId, out int place))
                found[place] = null;
            if (move.ClubBidToId != clubid || move.Processed is not (eBidStatus.Finalised or eBidStatus.Released))
                continue;
            if (places.TryAdd(move.PlayerId, found.Count))
                found.Add(move.PlayerId);
            else
                found[places[move.PlayerId]] = move.PlayerId;
        }
        return found.OfType<int>().ToList();
    }
}
