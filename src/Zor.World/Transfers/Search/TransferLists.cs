namespace Zor.World;

/// <summary>The lists of players who can be signed, and of the season's transfers.</summary>
public static class TransferLists
{
    private const int BestForSale = 90;
    private const int MostShown = 100;
    private const int MostOfAGroup = 15;

    private static readonly PlayerPosition[] Groups =
    [
        PlayerPosition.GK,
        PlayerPosition.AnyDef,
        PlayerPosition.AnyMid,
        PlayerPosition.AnyFwd,
    ];

    private static Game Game => World.Game.GetInstance();

    /// <summary>The players whom other clubs would really sell.</summary>
    public static List<PlayerData> TransferList() =>
        [.. ClubList.BuildNonManagedClubsTransferList(BestForSale).Select(World.Game.playerData).Where(player => player.IsTransferListed)];

    /// <summary>The players whom other clubs offer for loan, the most valuable first.</summary>
    /// <param name="wishes">
    /// Names the positions that they must be able to play, and says whether only those count who would come; null for everybody.
    /// </param>
    public static List<PlayerData> LoanList(PlayerSearch? wishes = null)
    {
        var offered = TransfersController.GetInstance().LoanManager.LoanList.List.ToHashSet();
        return
        [
            .. Game
                .g_PlayerData.Values.Where(player =>
                    player is { HasClub: true, IsAtUserClub: false }
                    && wishes?.HasPositions(player) != false
                    && offered.Contains(player.Id)
                    && (wishes?.interestedOnly != true || WouldComeOnLoan(player))
                )
                .OrderByDescending(player => player.Value)
                .Take(MostShown),
        ];
    }

    public static List<PlayerData> ShortList() =>
        [
            .. (World.Game.LastUserClub?.PlayerShortlist.Keys ?? Enumerable.Empty<int>())
                .Where(Game.g_PlayerData.ContainsKey)
                .Select(World.Game.playerData),
        ];

    /// <summary>
    /// Players without a club. Those who would join the user come first, the most valuable at the top. Unless he looks for certain positions,
    /// each part of the team is limited to a certain number.
    /// </summary>
    public static List<PlayerData> FreeAgents(PlayerSearch wishes)
    {
        int mostOfAGroup = wishes.selectedPositions.Count > 0 ? MostShown : MostOfAGroup;
        List<PlayerData> shown = [];
        int[] drawn = new int[Groups.Length];
        foreach (
            var player in Game
                .g_PlayerData.Values.Where(player => player is { IsFreeAgent: true, IsRetired: false } && wishes.HasPositions(player))
                .OrderByDescending(WouldJoin)
                .ThenByDescending(player => player.Value)
        )
        {
            int group = Array.IndexOf(Groups, (PlayerPosition)player.Position);
            if (group >= 0 && ++drawn[group] > mostOfAGroup)
                continue;
            shown.Add(player);
            if (shown.Count == MostShown)
                break;
        }
        return shown;
    }

    /// <summary>Whether a player would talk to the user about a contract.</summary>
    public static bool WouldJoin(PlayerData player) =>
        World.Game.CurrentUserClubData is { } club
        && player.RatingForClub(club.ID) >= PlayerData.PlayerTalkToClubRequiredScore
        && player.Age < player.RetirementAge;

    private static bool WouldComeOnLoan(PlayerData player) =>
        World.Game.CurrentUserClubData is { } club
        && player.WillConsiderLoanToDifferentCountry(club.ID)
        && player.IsRatingForClubSuitableForLoan(club.ID)
        && !player.ClubData!.AreBitterRivals(club.ID);

    /// <summary>
    /// This season's purchases and loans of players who play in a country of the career, the latest first and each player once.
    /// </summary>
    public static List<Transfer> AllTransfers()
    {
        int country = World.Game.CurrentUserClubAssociationID;
        var start = Association.GetSeasonStartDate(country, Game.g_season.SeasonID).Date;
        var end = Game.g_season.Schedule.GetLastMatchDateForCountry(country).Date;
        return
        [
            .. TransfersController
                .GetInstance()
                .HistoryManager.HistorySince(start)
                .Where(move => move.Date > start && move.Date <= end && move.IsTransfer && Game.g_PlayerData.ContainsKey(move.PlayerId))
                .Reverse()
                .DistinctBy(move => move.PlayerId)
                .Where(move => Game.ChosenCountries.Contains(move.playerData.AssociationID)),
        ];
    }
}
