namespace Zor.Desktop;

/// <summary>How the clubs, people and competitions of the open career look, from their records.</summary>
public static class Looks
{
    /// <summary>Nobody who works for a club is to look like the player with his number.</summary>
    private const int FirstStaffFace = 900_000_000;

    /// <summary>The shape of a head that every beard and hat becomes.</summary>
    private const int UserFace = 4;

    private const int YoungestEmployee = 36,
        EmployeeAges = 26;

    private static readonly Dictionary<short, ClubLook> Clubs = [];
    private static Game? known;

    // A badge follows the name of its club.
    static Looks()
    {
        DataPackController.GetInstance().OnNamesChanged += Forget;
        CreateClub.OnUpdateCreateClubData += Forget;
    }

    /// <summary>The colours, shirt and badge of a club, or of the country with that id below 0; grey for an id without one.</summary>
    public static ClubLook Club(int clubID)
    {
        if (clubID < 0)
            return Nation((short)-clubID);
        // A club may also have been asked for before the world was read.
        if (known != Game.instance || !Clubs.ContainsKey((short)clubID) && Game.clubData((short)clubID) != null)
            Learn();
        return Clubs.GetValueOrDefault((short)clubID, ClubLook.None);
    }

    /// <summary>A side of a match between clubs or between countries; null while it is not known.</summary>
    public static ClubLook? Team(short id, GameMode mode) =>
        id == 0 ? null
        : mode == GameMode.Club ? Club(id)
        : Nation(id);

    /// <summary>The team that the user looks after now: his club, or below 0 his country.</summary>
    public static ClubLook Own() =>
        UI.IsClubMode ? Club(Game.GetCurrentUserClubID()) : Nation(Game.GetInstance().CurrentManagedAssociationId);

    /// <summary>The user's club or his country.</summary>
    public static bool IsOwn(ClubLook team) => Game.IsUserClub(team.Id) || Game.IsUserCountry(-team.Id);

    public static ClubLook Nation(short country) =>
        Game.TryGetInternationalTeam(country, out var team)
            ? new ClubLook(
                -country,
                InternationalTeam.GetName(country),
                team.HomeColour1,
                team.HomeColour2,
                AwayColour1: team.AwayColour1,
                AwayColour2: team.AwayColour2,
                Nation: team.Code
            )
            {
                Photo = PhotoOf(ImageType.International, country, team.LogoFilename),
            }
            : ClubLook.None;

    /// <summary>What a small place has room for.</summary>
    public static string ShortNameOf(ClubLook? side) =>
        side == null ? Translation.GetText("tba")
        : side.Id > 0 ? World.Club.GetMediumName((short)side.Id)
        : side.Name;

    /// <summary>Nothing for a club that is not in the world.</summary>
    public static ClubLook? KnownClub(short id) => Game.clubData(id) == null ? null : Club(id);

    /// <summary>Nothing for a country without a national team.</summary>
    public static ClubLook? KnownNation(short country) => Game.TryGetInternationalTeam(country, out _) ? Nation(country) : null;

    /// <summary>Reads the clubs anew, for when one has changed its colours.</summary>
    public static void Forget() => known = null;

    /// <summary>Lets go of a career that has been left.</summary>
    public static void Close()
    {
        known = null;
        Clubs.Clear();
    }

    public static FaceRecipe Player(PlayerData player) =>
        new(FaceOf(player), player.Age, player.SkinColour, player.HairColour, player.HairStyle, player.FacialHair, Club(player.ClubId))
        {
            Photo = PhotoOf(ImageType.Player, player.Id, player.PhotoFileName),
        };

    /// <param name="playsForCountry">He wears its shirt, not that of his club.</param>
    public static FaceRecipe Player(PlayerData player, bool playsForCountry) =>
        playsForCountry ? Player(player) with { Club = Nation(player.CountryDataID) } : Player(player);

    /// <summary>The user as he has made himself: his picture where one was taken, else a drawing.</summary>
    public static FaceRecipe User() =>
        User(Game.GetInstance().managerCreationSaveData) with
        {
            // A career that was never saved has no pictures.
            Photo = Save.saveUID == "" ? null : ImageController.Instance.LoadManagerCreationImage(Save.saveUID),
        };

    /// <summary>The user as he would be with a look.</summary>
    public static FaceRecipe User(ManagerCreationSaveData look)
    {
        // He chooses what he is like before there is a career.
        var today = Game.instance is { CurrentDate.Year: > 1 } game ? game.CurrentDate : AppState.Clock.GetLocalNow().DateTime;
        return new(UserFace, Math.Clamp(DateOfBirth.AgeOn(today), 18, 80)) { Own = ManagerLook.Of(look) };
    }

    public static FaceRecipe Manager(ManagerData manager) =>
        manager.Id == ManagerController.UserManagerID
            ? User()
            : new(manager.Id, manager.Age, Club: Club(manager.ClubID), Dress: manager.Id % 2 == 0 ? FaceDress.Suit : FaceDress.Tracksuit)
            {
                Photo = PhotoOf(ImageType.Manager, manager.Id, manager.PhotoFileName),
            };

    public static FaceRecipe Scout(Scout scout) => Employee(scout.id, FaceDress.Suit);

    public static FaceRecipe Staff(int staffID) =>
        Employee(
            FirstStaffFace + staffID,
            Zor.World.Staff.GetType(staffID) is Zor.World.Staff.SCOUT or Zor.World.Staff.ASSISTANT_MANAGER
                ? FaceDress.Suit
                : FaceDress.Tracksuit
        );

    private static FaceRecipe Employee(int face, FaceDress dress) =>
        new(face, YoungestEmployee + face % EmployeeAges, Club: Club(Game.GetCurrentUserClubID()), Dress: dress);

    /// <summary>The drawing that stands for the picture of an id; the placeholder where there is no record.</summary>
    public static PictureRecipe Of(ImageType type, int id) =>
        type switch
        {
            ImageType.Player when Game.instance?.g_PlayerData.TryGetValue(id, out var player) == true => Player(player),
            ImageType.Club when Game.clubData((short)id) != null => new BadgeRecipe(Club(id)),
            ImageType.Cup when CupData.GetCupData(id) is { } cup => Mark(type, id, cup.Name),
            ImageType.League => Mark(type, id, LeagueData.GetName(id)),
            ImageType.ContiComp when Game.instance?.g_competitions.TryGetValue(id, out var competition) == true => Mark(
                type,
                id,
                competition.Name
            ),
            ImageType.International when KnownNation((short)id) is { } nation => nation.Badge,
            ImageType.InternationalCup => TrophyImageController.GetInternationalTrophyImage(id),
            _ => ImageController.LoadDefaultImage(type),
        };

    /// <summary>The mark of a competition; friendlies share one.</summary>
    public static PictureRecipe? Competition(CompetitionType type, int id) =>
        type switch
        {
            CompetitionType.League or CompetitionType.PromotionPlayoff or CompetitionType.RelegationPlayoff => Of(ImageType.League, id),
            CompetitionType.Cup => Of(ImageType.Cup, id),
            CompetitionType.Continental => Of(ImageType.ContiComp, id),
            CompetitionType.International => Of(ImageType.InternationalCup, id),
            CompetitionType.InternationalFriendly or CompetitionType.Friendly or CompetitionType.PreSeasonComp => new IconRecipe(
                "icon_friendly"
            ),
            _ => null,
        };

    // Most records have none, and looking for it takes time.
    private static PhotoRecipe? PhotoOf(ImageType type, int id, string address) =>
        address == "" ? null : ImageController.Instance.Photo(type, id);

    /// <summary>Boys get another id when they sign, and keep their face.</summary>
    private static int FaceOf(PlayerData player) =>
        player.IsRespawn ? DateOnly.FromDateTime(player.DateOfBirth).DayNumber * 997 + player.Height * 31 + player.Weight : player.Id;

    private static MarkRecipe Mark(ImageType type, int id, string name) =>
        new(id, MarkRecipe.LettersOf(name)) { Photo = ImageController.Instance.Photo(type, id) };

    // The strength at the start of the career never changes, unlike the league.
    private static void Learn()
    {
        known = Game.instance;
        Clubs.Clear();
        if (known == null)
            return;
        var worn = new HashSet<BadgeRecipe>();
        foreach (var country in known.g_ClubData.Values.GroupBy(club => club.AssociationID).OrderBy(country => country.Key))
        {
            // The user may call his own club anything, and whenever he likes: other badges are written without it.
            var uses = country
                .Where(club => !CreateClub.IsClubCreatedClub(club.ID))
                .SelectMany(club => club.Name.Split(' ').Distinct())
                .CountBy(word => word)
                .ToDictionary();
            var clubs = country
                .OrderByDescending(club => club.OrigAverageRating)
                .ThenBy(club => club.ClubDataID)
                .Select(club =>
                    CreateClub.IsClubCreatedClub(club.ID) && Game.CurrentUserClub is { } user
                        ? DesignedLook.Of(user.CacData, club.ID, club.YearFounded)
                        : Read(club, uses)
                );
            foreach (var look in BadgeDesigner.WithoutTwins(clubs, worn))
                Clubs[(short)look.Id] = look;
        }
    }

    private static ClubLook Read(Club club, Dictionary<string, int> uses)
    {
        var (home, away) = (Strip(KitType.HOME), Strip(KitType.AWAY));
        var (first, second, style) = Shirt(home, club.HomeKit);
        var (awayFirst, awaySecond, awayStyle) = Shirt(away, club.AwayKit);
        return new(club.ID, club.Name, first, second, style, awayFirst, awaySecond, awayStyle, club.YearFounded, ShortName(club.Name, uses))
        {
            Photo = PhotoOf(ImageType.Club, club.ID, club.LogoFilename),
            HomeStrip = home,
            AwayStrip = away,
            KeeperStrip = Strip(KitType.GOALKEEPER),
        };

        KitLook? Strip(KitType type) => KitLook.Of(LicencedKitData.GetLicencedKitForClub(club.ID, type));

        static (string, string, ClubKitStyle) Shirt(KitLook? strip, Kit kit) =>
            strip == null
                ? (kit.Colour1, kit.Colour2, Zor.World.Club.GetKitStyle(kit.KitID))
                : (
                    FixtureKitHelper.ColorToHex(strip.Kit.shirtPrimaryColour),
                    FixtureKitHelper.ColorToHex(strip.Kit.shirtSecondaryColour),
                    strip.Kit.shirtPattern
                );
    }

    /// <summary>The part of a name that no other club of the country has, such as the town in "Nacional de Juiz de Fora".</summary>
    private static string ShortName(string name, Dictionary<string, int> uses)
    {
        const int longest = 13;
        string[] words = name.Split(' ');
        int rarest = words.Min(word => uses[word]);
        int first = Array.FindIndex(words, word => uses[word] == rarest),
            last = Array.FindLastIndex(words, word => uses[word] == rarest);
        string whole = string.Join(' ', words[first..(last + 1)]);
        return whole.Length <= longest ? whole : words[first];
    }
}
