using SQLite;

namespace Zor.World;

/// <summary>All moves of the career.</summary>
public sealed class TransferHistoryTbl(SQLiteConnection connection) : DataServiceTbl<TransferHistoryRec>(connection)
{
    /// <summary>How many players have left a club without joining another.</summary>
    public int Releases => Rows.Count(row => row.TransferType == (int)eType.FreeAgent && row.ToClubId == 0);

    public void Add(IEnumerable<Transfer> moves)
    {
        using var rows = new RowWriter<TransferHistoryRec>(dbConnection);
        foreach (var day in moves.GroupBy(move => move.Date))
        {
            // The date of a move decides its season, because a move of June may only be stored in August.
            string season = Association.GetAllSeasonIDsForDate(Game.CurrentUserClubAssociationID, day.Key)[^1];
            foreach (var move in day)
                Write(move, move.SeasonId.Length > 0 ? move.SeasonId : season, rows);
        }
    }

    public List<Transfer> GetHistory() => Moves(Rows);

    /// <summary>Transfers alone: no loans, no releases.</summary>
    public List<Transfer> GetHistoryForSeason(string seasonId) =>
        Moves(Rows.Where(row => row.SeasonId == seasonId && row.TransferType == (int)eType.Transfer));

    public List<Transfer> GetHistoryForPlayer(int playerId) => Moves(Rows.Where(row => row.PlayerId == playerId));

    /// <summary>All moves to and from a club.</summary>
    public List<Transfer> GetHistoryForClub(short clubId) => Moves(Rows.Where(row => row.FromClubId == clubId || row.ToClubId == clubId));

    public List<Transfer> GetHistorySince(DateTime date) => Moves(Rows.Where(row => row.Date >= date));

    private static List<Transfer> Moves(IEnumerable<TransferHistoryRec> rows) => rows.Select(row => new Transfer(row)).ToList();

    private static void Write(Transfer move, string season, RowWriter<TransferHistoryRec> rows)
    {
        var player = Game.playerData(move.PlayerId);
        Club? from = Game.clubData(move.ClubBidToId),
            to = Game.clubData(move.ClubBidFromId);
        rows.Add((int)move.Type).Add(season).Add(move.Date).Add(move.PlayerId);
        WriteClub(from, move.ClubBidToId, move.IsUndisclosed ? TransferHistoryRec.Undisclosed : from?.AssociationID ?? 0, rows);
        WriteClub(to, move.ClubBidFromId, to?.AssociationID ?? 0, rows);
        rows.Add(player.ShortName)
            .Add(player.CacheRating)
            .Add((int)player.PrimaryRole)
            .Add(player.Age)
            .Add(move.Amount)
            .Add(from?.transferTier ?? 0)
            .Add(to?.transferTier ?? 0)
            .End();
    }

    private static void WriteClub(Club? club, short id, int association, RowWriter<TransferHistoryRec> rows) =>
        rows.Add(association)
            .Add(club?.LeagueID ?? 0)
            .Add(id)
            .Add(club?.Name ?? "")
            .Add(club == null ? "" : LeagueData.GetName(club.LeagueID))
            .Add(club == null ? "" : CountryData.GetName(club.AssociationID));
}
