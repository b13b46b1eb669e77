namespace Zor.World;

/// <remarks>Repairs careers whose lists of players contradict each other. In a sound career it changes nothing.</remarks>
public static partial class GameHealthCheck
{
    /// <summary>Makes sure that every player whom the user's country has called up has a record there.</summary>
    public static void FixInternationalSquadBug()
    {
        var countries = InternationalController.Instance;
        foreach (var player in countries.ManagedAssociation.Data?.Squad.playerData ?? [])
        {
            countries.PlayerController.CreateOrGetPlayer(player);
            countries.ManagedAssociation.AddPlayer(player);
        }
    }

    /// <summary>Makes sure that every player is in the squad of his own club and in no other.</summary>
    public static void FixMultiSquadPlayersBug()
    {
        try
        {
            BringSquadsIntoLine();
        }
        catch (Exception fault)
        {
            // A career with a gap in a list is better than one that does not open.
            Debug.LogException(fault);
        }
    }

    private static void BringSquadsIntoLine()
    {
        var game = Game.GetInstance();
        if (Game.CurrentUserClubData is { } own)
            foreach (var player in own.squad.playerData.FindAll(player => player.ClubId != own.ID))
            {
                Debug.LogError($"{player.FullName} is in the user's squad and believes to be at another club.");
                player.ClubId = own.ID;
                if (player.FindStatusInfo() == null)
                    PlayerStatusInfo.Init(Game.CurrentUserClub!.PlayerStatus, player, 0, true);
            }
        var market = TransfersController.GetInstance();
        market.PendingTransferList.list.RemoveAll(transfer => transfer.PlayerId == 0);
        market.LoanManager.ReturnManager.ReturnDates.RemoveAll(loan =>
            Game.playerData(loan.PlayerId) is not { LoanParentClubId: not 0, ClubId: not 0 }
        );
        var strays = new List<PlayerData>();
        foreach (var club in game.g_ClubData.Values)
        foreach (int id in club.squad.players.ToList())
        {
            var player = game.g_PlayerData.GetValueOrDefault(id);
            if (player?.ClubId == club.ID)
                continue;
            club.squad.RemovePlayer(id, eSquadAction.FreeOut);
            if (player != null)
                strays.Add(player);
        }
        foreach (var player in strays)
            if (player is { ClubId: > 0, IsRetired: false })
                Game.clubData(player.ClubId)?.squad.AddPlayer(player.Id, eSquadAction.FreeIn);
    }
}
