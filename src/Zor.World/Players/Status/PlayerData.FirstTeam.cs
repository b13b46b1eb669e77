namespace Zor.World;

public partial class PlayerData
{
    private const int FavouriteTeamMates = 5;
    private const int Closeness = 10;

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

    /// <summary>False when the first team is full.</summary>
    public bool SetFirstTeam()
    {
        Debug.Assert(IsAtUserClub, $"FAIL managedClubID:: {Game.GetCurrentUserClubID()}");
        if (!IsAtUserClub || !ClubData!.CheckMaxFirstTeam())
            return false;
        IsFirstTeam = true;
        return true;
    }

    /// <summary>False when the first team would become too small, and the user is told.</summary>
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

    /// <summary>Whether he belongs to the first team; at clubs of others the best 25 do.</summary>
    public bool GetFirstTeam() =>
        IsAtUserClub ? FindStatusInfo() is { firstTeam: true } : HasClub && GetRatingInClub(ClubData!) < Constants.NumFirstTeamPlayers;

    /// <summary>Up to five of his squad, who are most like him.</summary>
    public List<int> GetFavouriteTeamMates()
    {
        return ClubData!
            .squad.playerData.OrderByDescending(other => other.Id != Id && IsChosen(other) == IsChosen(this) ? LikenessTo(other) : 0)
            .Take(FavouriteTeamMates)
            .Select(other => other.Id)
            .ToList();

        // Only the user tells his first team from the rest.
        static bool IsChosen(PlayerData player) => player.FindStatusInfo() is { firstTeam: true };
    }

    private int LikenessTo(PlayerData other)
    {
        int promise = Math.Max(Closeness - Math.Abs(SupposedPotential - other.SupposedPotential), 0);
        int years = Math.Abs((DateOfBirth - other.DateOfBirth).Days) / DaysInYear;
        int home = ClubData!.AssociationID;
        int nation =
            CountryDataID == other.CountryDataID ? 4
            : CountryDataID == home || other.CountryDataID == home ? 0
            : 2;
        return promise + nation + Math.Max(Closeness - years, 0);
    }
}
