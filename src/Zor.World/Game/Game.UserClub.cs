namespace Zor.World;

public partial class Game
{
    public ManagedClub CurrentManagedClub => managedClub?[g_currUser] ?? throw new InvalidOperationException("The user manages no club.");

    public short CurrentManagedClubId => CurrentManagedClub.ClubID;

    public static ManagedClub? CurrentUserClub => instance?.managedClub is { Length: > 0 } clubs ? clubs[instance.g_currUser] : null;

    public static Club? CurrentUserClubData => CurrentUserClub is { } userClub ? GetInstance().g_ClubData[userClub.ClubID] : null;

    /// <summary>Before the user has a club: the one he starts at while the career stands on its first hour, else 0.</summary>
    public static short GetCurrentUserClubID()
    {
        if (CurrentUserClub is { } userClub)
            return userClub.ClubID;
        return instance != null && instance.CurrentDate == instance.StartDate ? instance.g_startClubID : (short)0;
    }

    /// <summary>The club whose matches are the user's business: 0 while he has none, and once he has been sacked.</summary>
    public static short LedClubID => CurrentUserClub is { sacked: true } ? (short)0 : GetCurrentUserClubID();

    /// <summary>In a career without a user's club, the country that the calendar follows.</summary>
    public static short CurrentUserClubAssociationID =>
        CurrentUserClub is { } userClub ? userClub.AssociationID
        : instance is { g_startClubID: not 0 and var club } ? Club.GetAssociationID(club)
        : (short)(instance?.ManagedClubCountryID ?? 0);

    public static Association CurrentUserClubAssociation => GetInstance().g_association[CurrentUserClubAssociationID];

    public static LeagueData? CurrentUserClubLeagueData =>
        CurrentUserClubData is { } club ? GetInstance().g_LeagueData[club.LeagueID] : null;

    public short CurrentManagedLeagueId => CurrentUserClubData?.LeagueID ?? 0;

    public static ManagedAssociation? CurrentUserManagedAssociation =>
        instance?.InternationalController.ManagedAssociation is { AssociationID: > 0 } managed ? managed : null;

    public int CurrentManagedAssociationId => InternationalController.ManagedAssociation.AssociationID;

    public bool ManagesInternationalTeam => CurrentManagedAssociationId > 0;

    /// <summary>Nothing for a user who leads no country.</summary>
    public InternationalTeam? CurrentManagedInternationalTeam =>
        ManagesInternationalTeam ? GetInternationalTeam(CurrentManagedAssociationId) : null;

    public int GetUserTeamId(bool isInternationalMode) => isInternationalMode ? CurrentManagedAssociationId : CurrentManagedClubId;
}
