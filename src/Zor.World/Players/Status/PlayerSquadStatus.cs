namespace Zor.World;

/// <summary>The order of the squad statuses, what they are called and who may be offered which.</summary>
public static class PlayerSquadStatus
{
    /// <summary>The kind of talks in which a status is offered.</summary>
    public enum Mode
    {
        OwnPlayer = 0,
        TransferBid = 1,
        LoanBid = 2,
    }

    /// <summary>
    /// The statuses with their ranks. Their order decides which is the next one down: from backup it is prospect, not youngster.
    /// </summary>
    private static readonly (ePlayerSquadStatus Status, int Rank)[] Ranking =
    [
        (ePlayerSquadStatus.KeyPlayer, 5),
        (ePlayerSquadStatus.FirstTeam, 4),
        (ePlayerSquadStatus.Rotation, 3),
        (ePlayerSquadStatus.Backup, 2),
        (ePlayerSquadStatus.HotProspect, 1),
        (ePlayerSquadStatus.Youngster, 1),
        (ePlayerSquadStatus.NotNeeded, 0),
        (ePlayerSquadStatus.None, 0),
    ];

    /// <summary>Above 0 when the first status is the better one.</summary>
    public static int Compare(ePlayerSquadStatus status1, ePlayerSquadStatus status2) => Rank(status1) - Rank(status2);

    public static string GetStatusString(ePlayerSquadStatus status) =>
        Translation.GetText(
            status switch
            {
                ePlayerSquadStatus.KeyPlayer => "key-player",
                ePlayerSquadStatus.FirstTeam => "first-team-player",
                ePlayerSquadStatus.Rotation => "rotation-player",
                ePlayerSquadStatus.Backup => "backup-player",
                ePlayerSquadStatus.HotProspect => "hot-prospect",
                ePlayerSquadStatus.Youngster => "youngster",
                _ => "not-needed",
            }
        );

    public static List<ePlayerSquadStatus> GetAvailableSquadStatuses(PlayerData playerData, Mode mode)
    {
        List<ePlayerSquadStatus> statuses =
        [
            ePlayerSquadStatus.KeyPlayer,
            ePlayerSquadStatus.FirstTeam,
            ePlayerSquadStatus.Rotation,
            ePlayerSquadStatus.Backup,
        ];
        if (playerData.Age <= PlayerData.YouthPlayerMaxAge && mode != Mode.LoanBid)
            statuses.AddRange([ePlayerSquadStatus.HotProspect, ePlayerSquadStatus.Youngster]);
        if (mode == Mode.OwnPlayer)
            statuses.Add(ePlayerSquadStatus.NotNeeded);
        return statuses;
    }

    public static ePlayerSquadStatus GetNextWorstSquadStatus(ePlayerSquadStatus currentSquadStatus)
    {
        int wanted = Rank(currentSquadStatus) - 1;
        int found = Array.FindIndex(Ranking, row => row.Rank == wanted);
        return found < 0 ? currentSquadStatus : Ranking[found].Status;
    }

    private static int Rank(ePlayerSquadStatus status)
    {
        foreach (var (ranked, rank) in Ranking)
            if (ranked == status)
                return rank;
        return 0;
    }
}
