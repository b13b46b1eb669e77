namespace Zor.World;

public partial class PlayerData
{
    /// <summary>Whether the user counts him among his first team; false for players of other clubs.</summary>
    public bool IsFirstTeam
    {
        get
        {
            if (FindStatusInfo() is { } status)
                return status.firstTeam;
            Debug.Log($"{Name} has no StatusInfo property set");
            return false;
        }
        set
        {
            if (StatusInfo is { } status)
                status.firstTeam = value;
        }
    }

    /// <summary>Moves him to the first team; false when it is full.</summary>
    public bool SetFirstTeam()
    {
        Debug.Assert(IsAtUserClub, $"FAIL managedClubID:: {Game.GetCurrentUserClubID()}");
        if (!IsAtUserClub || !ClubData!.CheckMaxFirstTeam())
            return false;
        IsFirstTeam = true;
        return true;
    }

    /// <summary>Moves him to the reserves. False when the first team would become too small; then the user sees a message.</summary>
    public bool SetReserveTeam()
    {
        if (!IsAtUserClub)
            return false;
        if (!ClubData!.CheckMinFirstTeam())
        {
            Helpers.FirstTeamMinToast();
            return false;
        }
        IsFirstTeam = false;
        return true;
    }

    /// <summary>Whether he belongs to the first team. At other clubs than the user's the best 25 do.</summary>
    public bool GetFirstTeam() =>
        IsAtUserClub ? FindStatusInfo() is { firstTeam: true } : HasClub && ClubData!.IsAmongBest(this, Constants.NumFirstTeamPlayers);
}
