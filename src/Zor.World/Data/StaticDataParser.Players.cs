/*
 * Loads the players of a new career, gives them their attributes, fills the club squads and starts
 * the running loans. PopulatePlayerData must come first, because the other steps find players by
 * id, and the clubs must already exist. Squads are sorted and transfer tiers worked out last, once
 * the loans have been carried out.
 */
namespace Zor.World;

public static partial class StaticDataParser
{
    private static void PopulatePlayerData(DataFile file, Game game)
    {
        MaxStaticDataPlayerDataID = 0;
        int highest = 0;
        foreach (var row in file.Rows(section: 5, leastFields: 24))
        {
            int id = row.Int(0);
            // Rows without a positive id are skipped and do not count towards either maximum.
            if (id <= 0)
                continue;
            int dataId = row.Int(PlayerData.DataIdField);
            game.g_PlayerData[id] = new PlayerData(row);
            game.g_playerDataIDLookup![dataId] = id;
            MaxStaticDataPlayerDataID = Math.Max(MaxStaticDataPlayerDataID, dataId);
            highest = Math.Max(highest, id);
        }
        Awards.PopulateFirstSeasonGoal50();
        // Highest id plus one: players 4 and 9 give 10.
        game.g_PlayerData_NextPlayerID = highest + 1;
    }

    private static void PopulatePlayerAttributesRank(DataFile file, Game game)
    {
        foreach (var row in file.Rows(section: 13, leastFields: 3))
            if (game.g_PlayerData.TryGetValue(row.Int(0), out var player))
                player.SetAttributeData(row);
    }

    /// <summary>Fills the squads, then carries out the loans that run when the career begins.</summary>
    private static void PopulatePlayerClubData(DataFile file, Game game)
    {
        // Loans wait until all rows are read, so every player has joined his own club first.
        var loans = new List<(PlayerData Player, Club Parent, Club Borrower)>();
        foreach (var row in file.Rows(section: 10, leastFields: 2))
        {
            var player = game.g_PlayerData[row.Int(0)];
            var club = game.g_ClubData[row.Short(1)];
            player.ClubId = club.ID;
            if (!club.squad.players.Contains(player.Id))
                club.squad.players.Add(player.Id);
            Club.SetSquadNoAvailablity(club.ID, player.SquadNo, false);
            // A missing or zero third field means no loan; the row 12, 3, 8 lends player 12 of
            // club 3 to club 8.
            if (row.Count > 2 && row.Short(2) != 0)
                loans.Add((player, club, game.g_ClubData[row.Short(2)]));
        }
        foreach (var (player, parent, borrower) in loans)
            LoanOut(player, parent, borrower);
        foreach (var club in game.g_ClubData.Values)
        {
            club.squad.Sort();
            club.CalculateTransferTier();
        }
    }

    private static void LoanOut(PlayerData player, Club parent, Club borrower)
    {
        Debug.Assert(parent != borrower, $"loan and parent club the same club, club: {parent.Name}, player ID: {player.Id}");
        // The borrower counts as the bidder, the parent club as the one bid to.
        var loan = new LoanReturn
        {
            ClubBidFromId = borrower.ID,
            ClubBidToId = parent.ID,
            PlayerId = player.Id,
        };
        TransfersController.GetInstance().LoanManager.ReturnManager.AddReturnDate(loan);
        loan.ActionLoan();
    }
}
