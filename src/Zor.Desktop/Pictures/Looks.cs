namespace Zor.Desktop;

/// <summary>How the clubs, people and competitions of the open career look, from their records.</summary>
public static class Looks
{
    /// <summary>Added to the ids of staff, so that nobody looks like the player with the same id.</summary>
    private const int FirstStaffFace = 900_000_000;

    /// <summary>An id whose head suits every beard and hat. All faces of users have its shape.</summary>
    private const int UserFace = 4;

    private const int YoungestEmployee = 36,
        EmployeeAges = 26;

    private static readonly Dictionary<short, ClubLook> Clubs = [];
    private static Game? known;

    // Forgets all clubs when names change, since badges depend on them.
    static Looks()
    {
        DataPackController.GetInstance().OnNamesChanged += Forget;
        CreateClub.OnUpdateCreateClubData += Forget;
    }

    /// <summary>The colours, shirt and badge of a club, or of a country if the id is below 0. An unknown id gets a grey shirt.</summary>
    public static ClubLook Club(int clubID)
    {
        if (clubID < 0)
            return Nation((short)-clubID);
        // Reads the clubs again if the career is another one, or if the club was unknown because the world had not been loaded yet.
        if (known != Game.instance || !Clubs.ContainsKey((short)clubID) && Game.clubData((short)clubID) != null)
            Learn();
        return Clubs.GetValueOrDefault((short)clubID, ClubLook.None);
    }

    /// <summary>A side of a match between clubs or countries; null while it is not known.</summary>
    public static ClubLook? Team(short id, GameMode mode) =>
        id == 0 ? null
        : mode == GameMode.Club ? Club(id)
        : Nation(id);

    /// <summary>The team that the user looks after now: his club, or his country, whose id is below 0.</summary>
    public static ClubLook Own() =>
        UI.IsClubMode ? Club(Game.GetCurrentUserClubID()) : Nation(Game.GetInstance().CurrentManagedAssociationId);

    /// <summary>Whether a team is the user's club or his country.</summary>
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

    /// <summary>A team's name for places with little room.</summary>
    public static string ShortNameOf(ClubLook? side) =>
        side == null ? Translation.GetText("tba")
        : side.Id > 0 ? World.Club.GetMediumName((short)side.Id)
        : side.Name;

    /// <summary>A club's look; null for a club that does not exist in the career.</summary>
    public static ClubLook? KnownClub(short id) => Game.clubData(id) == null ? null : Club(id);

    /// <summary>A country's look; null for a country without a national team.</summary>
    public static ClubLook? KnownNation(short country) => Game.TryGetInternationalTeam(country, out _) ? Nation(country) : null;

    /// <summary>Has the clubs read again, after one of them has changed its colours.</summary>
    public static void Forget() => known = null;

    /// <summary>Frees what belongs to a career that has been left.</summary>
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

    /// <param name="playsForCountry">Whether he wears his country's shirt instead of his club's.</param>
    public static FaceRecipe Player(PlayerData player, bool playsForCountry) =>
        playsForCountry ? Player(player) with { Club = Nation(player.CountryDataID) } : Player(player);

    /// <summary>The user's portrait: a picture if one was taken, or else a drawing of the look that he has chosen.</summary>
    public static FaceRecipe User() =>
        User(Game.GetInstance().managerCreationSaveData) with
        {
            // A career that was never saved has no pictures.
            Photo = Save.saveUID == "" ? null : ImageController.Instance.LoadManagerCreationImage(Save.saveUID),
        };

    /// <summary>The user's portrait with a certain look.</summary>
    public static FaceRecipe User(ManagerCreationSaveData look)
    {
        // The user chooses his look before there is a career. Today's date serves until then.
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

    /// <summary>The drawing that stands in for the picture of an id, or a placeholder where there is no such record.</summary>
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

    /// <summary>The emblem of a competition. All friendlies have the same.</summary>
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

    // Most records have no picture, and searching for one takes time.
    private static PhotoRecipe? PhotoOf(ImageType type, int id, string address) =>
        address == "" ? null : ImageController.Instance.Photo(type, id);

    /// <summary>Youth players get another id when they sign, but must keep their face. So it depends on things that don't change.</summary>
    private static int FaceOf(PlayerData player) =>
        player.IsRespawn ? DateOnly.FromDateTime(player.DateOfBirth).DayNumber * 997 + player.Height * 31 + player.Weight : player.Id;

    private static MarkRecipe Mark(ImageType type, int id, string name) =>
        new(id, MarkRecipe.LettersOf(name)) { Photo = ImageController.Instance.Photo(type, id) };

    // Reads all clubs. Badges are chosen in the order of the clubs' strength at the start of the career, which never changes, unlike their
    // leagues.
    private static void Learn()
    {
        known = Game.instance;
        Clubs.Clear();
        if (known == null)
            return;
        var worn = new HashSet<BadgeRecipe>();
        foreach (var country in known.g_ClubData.Values.GroupBy(club => club.AssociationID).OrderBy(country => country.Key))
        {
            // The user can rename his own club at any time. So it does not count here, or other clubs' badges would change with it.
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
