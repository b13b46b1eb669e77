namespace Zor.World;

/// <remarks>The club and the country that the user leads.</remarks>
public partial class Game
{
    /// <summary>The user's business at the club that he leads. Null while he leads none: before his career has begun, and between two jobs.</summary>
    public static ManagedClub? CurrentUserClub => LastUserClub is { ClubID: not 0, sacked: false } club ? club : null;

    /// <summary>The user's office, which he keeps after a sacking: his letters, his shortlist, and the club that he led last.</summary>
    public static ManagedClub? LastUserClub => instance?.managedClub is { Length: > 0 } clubs ? clubs[instance.g_currUser] : null;

    /// <summary>Whether the user has lost his club and not found another one yet.</summary>
    public static bool IsOutOfWork => LastUserClub != null && CurrentUserClub == null;

    /// <summary>The club that the user leads, for code that only runs while he leads one. Throws when he leads none.</summary>
    public ManagedClub CurrentManagedClub => CurrentUserClub ?? throw new InvalidOperationException("The user manages no club.");

    public short CurrentManagedClubId => GetCurrentUserClubID();

    public static Club? CurrentUserClubData => CurrentUserClub?.Club;

    /// <summary>
    /// The id of the club that the user leads; 0 while he leads none. In the first hour of a career, before he has an office, the club at
    /// which he starts.
    /// </summary>
    public static short GetCurrentUserClubID() =>
        LastUserClub is { } office
            ? office.sacked
                ? (short)0
                : office.ClubID
            : instance != null && instance.CurrentDate == instance.StartDate
                ? instance.g_startClubID
                : (short)0;

    /// <summary>Whether the user leads this club. An id of 0 means no club, and is never his.</summary>
    public static bool IsUserClub(int clubID) => clubID != 0 && clubID == GetCurrentUserClubID();

    /// <summary>
    /// The country in which the user works, or worked last if he is between two jobs. At the start of a career, the country in which it
    /// begins.
    /// </summary>
    public static short CurrentUserClubAssociationID =>
        LastUserClub is { ClubID: not 0 } office ? office.AssociationID : (short)(instance?.ManagedClubCountryID ?? 0);

    /// <summary>Whether the user leads a club of this country. Between two jobs he leads none.</summary>
    public static bool HasUserClub(int countryID) => CurrentUserClub?.AssociationID == countryID;

    public static Association CurrentUserClubAssociation => GetInstance().g_association[CurrentUserClubAssociationID];

    public static LeagueData? CurrentUserClubLeagueData =>
        CurrentUserClubData is { } club ? GetInstance().g_LeagueData[club.LeagueID] : null;

    public short CurrentManagedLeagueId => CurrentUserClubData?.LeagueID ?? 0;

    public static ManagedAssociation? CurrentUserManagedAssociation =>
        instance?.InternationalController.ManagedAssociation is { AssociationID: > 0 } managed ? managed : null;

    public short CurrentManagedAssociationId => InternationalController.ManagedAssociation.AssociationID;

    /// <summary>Whether the user leads this country's team. An id of 0 means no country, and is never his.</summary>
    public static bool IsUserCountry(int countryID) => countryID != 0 && countryID == GetInstance().CurrentManagedAssociationId;

    public bool ManagesInternationalTeam => CurrentManagedAssociationId > 0;

    /// <summary>The national team that the user leads; null when he leads none.</summary>
    public InternationalTeam? CurrentManagedInternationalTeam =>
        ManagesInternationalTeam ? GetInternationalTeam(CurrentManagedAssociationId) : null;

    public int GetUserTeamId(bool isInternationalMode) => isInternationalMode ? CurrentManagedAssociationId : CurrentManagedClubId;
}
