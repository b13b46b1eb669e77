namespace Zor.Desktop;

/// <summary>The club that the user is designing, while he is at it.</summary>
public sealed class ClubDesign
{
    public ClubDesign(CreatedClubData club, bool isNew)
    {
        (Club, IsNew) = (club, isNew);
        // The ground follows the club's name until the user has named it himself.
        IsStadiumNamed = !isNew;
        Changed += () => HasBegun = true;
    }

    /// <summary>Whether the user has changed anything that would be lost if he left.</summary>
    public bool HasBegun { get; private set; }

    /// <summary>Raised after every change of the design.</summary>
    public event Action? Changed;

    /// <summary>The parts of a kit that have colours of their own.</summary>
    public enum KitSection
    {
        PrimaryColour = 1,
        SecondaryColour,
        Shorts,
        Socks,
    }

    /// <summary>The parts of a badge that have colours of their own.</summary>
    public enum BadgeSection
    {
        PrimaryColour = 1,
        SecondaryColour,
        Motif,
        Name,
    }

    public CreatedClubData Club { get; }

    /// <summary>Whether the club is being founded and still needs a league.</summary>
    public bool IsNew { get; }

    /// <summary>Where the user is, for when the window is resized.</summary>
    public CreateClubStep Step { get; set; }

    /// <summary>The league that the new club joins, in place of one of its clubs.</summary>
    public int League { get; private set; } = CreateClub.SelectableLeagues[0];

    public ClubLook Look => DesignedLook.Of(Club, founded: Founded);

    private bool IsStadiumNamed { get; set; }

    private static int Founded => Game.CurrentUserClubData?.YearFounded ?? Game.GameStartDate.Year;

    public CreateClubKitData Kit(KitKind kind) => kind == KitKind.Away ? Club.AwayKit : Club.HomeKit;

    public void NameClub(string name)
    {
        // On the badge stands the club's name until the user writes something else there.
        bool isOnBadge = Club.BadgeData.TeamName == BadgeNameOf(Club.ClubName);
        // The abbreviation is made of the name until the user writes his own.
        bool isAbbreviated = Club.ClubAbbrName == "" || Club.ClubAbbrName == CreatedClubData.AbbreviationOf(Club.ClubName);
        Club.ClubName = name;
        if (isOnBadge)
            Club.BadgeData.TeamName = BadgeNameOf(name);
        if (isAbbreviated)
            Club.ClubAbbrName = CreatedClubData.AbbreviationOf(name);
        if (!IsStadiumNamed)
            Club.StadiumName = StadiumData.NameAfter(Helpers.TidyName(name));
        Changed?.Invoke();
    }

    public void Abbreviate(string name) => Change(() => Club.ClubAbbrName = name.ToUpperInvariant());

    public void NameStadium(string name)
    {
        IsStadiumNamed = true;
        Change(() => Club.StadiumName = name);
    }

    /// <summary>Takes needless spaces out of all names. Not while the user types, since another word may follow.</summary>
    public void TidyNames()
    {
        (Club.ClubName, Club.ClubAbbrName) = (Helpers.TidyName(Club.ClubName), Helpers.TidyName(Club.ClubAbbrName));
        (Club.StadiumName, Club.BadgeData.TeamName) = (Helpers.TidyName(Club.StadiumName), Helpers.TidyName(Club.BadgeData.TeamName));
    }

    /// <summary>Gives the club the badge and both kits of one bundle.</summary>
    public void Wear(CacWorldCupBundle bundle) =>
        Change(() =>
        {
            Club.BadgeData = new CreateClubBadgeData(bundle.Badge) { TeamName = Club.BadgeData.TeamName };
            Club.HomeKit = new CreateClubKitData(KitLoader.GetReadyMadeKit(bundle.HomeKit)!);
            Club.AwayKit = new CreateClubKitData(KitLoader.GetReadyMadeKit(bundle.AwayKit)!);
        });

    public void Choose(int league) => Change(() => League = league);

    public void Change(Action change)
    {
        change();
        Changed?.Invoke();
    }

    public string ColourOf(BadgeSection section) =>
        section switch
        {
            BadgeSection.PrimaryColour => Club.BadgeData.BadgePrimCol,
            BadgeSection.SecondaryColour => Club.BadgeData.BadgeSecCol,
            BadgeSection.Motif => Club.BadgeData.MotifCol,
            _ => Club.BadgeData.TeamNameCol,
        };

    public void Paint(BadgeSection section, string colour) =>
        Change(() =>
        {
            var badge = Club.BadgeData;
            _ = section switch
            {
                BadgeSection.PrimaryColour => badge.BadgePrimCol = colour,
                BadgeSection.SecondaryColour => badge.BadgeSecCol = colour,
                BadgeSection.Motif => badge.MotifCol = colour,
                _ => badge.TeamNameCol = colour,
            };
        });

    public string ColourOf(KitKind kind, KitSection section) =>
        section switch
        {
            KitSection.PrimaryColour => Kit(kind).PrimColour,
            KitSection.SecondaryColour => Kit(kind).SecColour,
            KitSection.Shorts => Kit(kind).ShortsColour,
            _ => Kit(kind).SocksColour,
        };

    public void Paint(KitKind kind, KitSection section, string colour) =>
        Change(() =>
        {
            var kit = Kit(kind);
            // A ready-made kit whose colours are changed becomes a kit of the user's own.
            kit.CustomKitID = "";
            _ = section switch
            {
                KitSection.PrimaryColour => kit.PrimColour = colour,
                KitSection.SecondaryColour => kit.SecColour = colour,
                KitSection.Shorts => kit.ShortsColour = colour,
                _ => kit.SocksColour = colour,
            };
        });

    /// <summary>A long name is cut to its first word, which still can be read.</summary>
    private static string BadgeNameOf(string name)
    {
        const int Longest = 14;
        name = Helpers.TidyName(name);
        return name.Length <= Longest ? name : name.Split(' ')[0];
    }
}
