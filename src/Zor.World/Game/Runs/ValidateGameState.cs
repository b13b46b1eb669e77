namespace Zor.World;

/// <summary>Looks for broken links between players, clubs, loans and the calendar. It reads only, and goes on after each fault.</summary>
public sealed partial class ValidateGameState
{
    public enum State
    {
        Ok = 0,
        NotOk = 1,
    }

    public State GameState { get; set; }

    /// <summary>One line for each broken link since the last reset.</summary>
    public List<string> Findings { get; } = [];

    private static Game Game => World.Game.GetInstance();

    private static TransfersController Market => TransfersController.GetInstance();

    public void Reset()
    {
        GameState = State.Ok;
        Findings.Clear();
    }

    public void ValidatePlayersAndClubs()
    {
        var squads = Game.g_ClubData.ToDictionary(club => club.Key, club => club.Value.squad.players.ToHashSet());
        var loans = Market.LoanManager.ReturnManager.ReturnDates.ToLookup(loan => loan.PlayerId);
        foreach (var player in Game.g_PlayerData.Values)
        {
            if (player.IsRetired)
            {
                CheckRetired(player);
                continue;
            }
            CheckClub(player, squads);
            CheckLoan(player, loans[player.Id]);
        }
        foreach (var club in Game.g_ClubData.Values)
        {
            CheckSquad(club);
            CheckLoanedOut(club);
        }
        CheckLoanReturns();
    }

    private static bool IsFreeAgent(PlayerData player) => Market.UnattachedPlayerManager.IsFreeAgent(player.Id);

    private void CheckRetired(PlayerData player)
    {
        if (player.ClubId != 0)
            Fail($"Player {Text(player)} is retired but at the club {Text(player.ClubId)}");
        if (player.LoanParentClubId != 0)
            Fail($"Player {Text(player)} is retired but is on loan from the club {Text(player.LoanParentClubId)}");
        if (IsFreeAgent(player))
            Fail($"Player {Text(player)} is on the free-agent list but shouldn't be as he is retired");
    }

    private void CheckClub(PlayerData player, Dictionary<short, HashSet<int>> squads)
    {
        if (player.ClubId < 1)
        {
            if (!IsFreeAgent(player))
                Fail($"Player {Text(player)} is not on the free-agent list but should be");
            return;
        }
        var club = Game.clubData(player.ClubId);
        if (club == null)
            Fail($"Player {Text(player)} at non-existant club {player.ClubId}");
        else if (!squads[player.ClubId].Contains(player.Id))
            Fail($"Player {Text(player)} not in squad for {Text(club)}");
        if (IsFreeAgent(player))
            Fail($"Player {Text(player)} is on the free-agent list but shouldn't be as he plays for {Text(club)}");
    }

    private void CheckLoan(PlayerData player, IEnumerable<LoanReturn> loans)
    {
        if (player.LoanParentClubId < 1)
            return;
        if (Game.clubData(player.LoanParentClubId) is not { } parent)
        {
            Fail($"Player {Text(player)} on loan from non-existant club {player.LoanParentClubId}");
            return;
        }
        if (!loans.Any(loan => loan.ClubBidToId == parent.ID))
            Fail($"Player {Text(player)} not on loan from {Text(parent)}");
        if (!loans.Any(loan => loan.ClubBidToId == parent.ID && loan.ClubBidFromId == player.ClubId))
            Fail($"Invalid LoanReturn entry for Player {Text(player)}");
    }

    private void CheckSquad(Club club)
    {
        foreach (int id in club.squad.players)
        {
            if (!Game.g_PlayerData.TryGetValue(id, out var player))
            {
                Fail($"Non-existent player {id} at club {Text(club)}");
                continue;
            }
            if (player.ClubId != club.ID)
                Fail($"Player {Text(player)} club {Text(player.ClubData)} does not match his squad {Text(club)}");
            if (IsFreeAgent(player))
                Fail($"Player {Text(player)} is on the free-agent list but shouldn't be as he plays for {Text(club)}");
            if (player.IsRetired)
                Fail($"Player {Text(player)} is retired but at the club {Text(club)}");
        }
    }

    private void CheckLoanedOut(Club club)
    {
        foreach (int id in club.squad.LoanedOutPlayerIds)
        {
            if (!Game.g_PlayerData.TryGetValue(id, out var player))
            {
                Fail($"Non-existent player {id} loaned out from club {Text(club)}");
                continue;
            }
            var parent = Game.clubData(player.LoanParentClubId);
            if (player.LoanParentClubId != club.ID)
                Fail($"Player {Text(player)} parent club {Text(parent)} does not match his squad {Text(club)}");
            if (IsFreeAgent(player))
                Fail(
                    $"Player {Text(player)} is on the free-agent list but shouldn't be as he plays for {Text(club)} on loan from {Text(parent)}"
                );
            if (player.IsRetired)
                Fail($"Player {Text(player)} is retired but at the club {Text(club)} on loan from {Text(parent)}");
        }
    }

    private void CheckLoanReturns()
    {
        HashSet<int> known = [];
        foreach (var loan in Market.LoanManager.ReturnManager.ReturnDates)
        {
            if (!Game.g_PlayerData.TryGetValue(loan.PlayerId, out var player))
            {
                Fail($"Non-existent player {loan.PlayerId} in loan returns");
                continue;
            }
            int parent = player.LoanParentClubId < 1 ? -1 : player.LoanParentClubId;
            if (loan.ClubBidFromId != player.ClubId || loan.ClubBidToId != parent)
                Fail($"Player loan return invalid {Text(player)}");
            if (!known.Add(loan.PlayerId))
                Fail($"Player in loan returns twice {Text(player)}");
        }
    }

    private static string Text(PlayerData player) => $"{player.Name}({player.Id})";

    private static string Text(Club? club) => club == null ? "()" : $"{club.Name}({club.ID})";

    private static string Text(short clubId) => $"{Game.clubData(clubId)?.Name}({clubId})";

    private void Fail(string line)
    {
        GameState = State.NotOk;
        Findings.Add(line);
        DebugZor.LogError(line);
    }
}
