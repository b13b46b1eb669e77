namespace Zor.World;

/// <summary>Turns a club of the world into the one that the user has designed: its name, its looks, its ground and its people.</summary>
public static class CreateClub
{
    /// <summary>The lowest league that is played in each of nine countries.</summary>
    public static readonly int[] SelectableLeagues = [32, 83, 38, 41, 90, 96, 15, 52, 98];

    private const int ShirtNumbers = 99;
    private const int LowestLevel = 1;

    /// <summary>Raised when the user has changed the name, badge, kits or ground of his own club.</summary>
    public static event Action? OnUpdateCreateClubData;

    private static Game Game => World.Game.GetInstance();

    private static TransfersController Market => TransfersController.GetInstance();

    public static bool IsClubCreatedClub(int clubID) => World.Game.instance is { IsCreateClubSave: true } && World.Game.IsUserClub(clubID);

    /// <summary>
    /// Draws by lot the club whose place the user's own club takes. The last club of the league is never drawn, nor is one that has won
    /// something, if there are others: its titles, and its place among the best of the continent, would be those of the new club.
    /// </summary>
    public static short GetRandomClubFromLeague(int league)
    {
        var clubs = LeagueData.GetLeague(league)!.ClubIDs.SkipLast(1).ToList();
        if (clubs.FindAll(club => WonTitle.OfClub(club).Count == 0) is { Count: > 0 } unsung)
            clubs = unsung;
        return clubs[World.Game.RandomRange(0, clubs.Count)];
    }

    /// <summary>Turns the drawn club into the one that the user has designed. What is not set here stays as it was.</summary>
    public static void OverrideClubData(Club club, CreatedClubData data)
    {
        OverwriteClubName(club, data);
        club.AvailableSquadNo = [.. Enumerable.Range(1, ShirtNumbers).Select(number => (byte)number)];
        OverwriteBadgeData(club, data);
        OverwriteKitData(club, data);
        club.TeamFormation = 0;
        PlayBalanced(club);
        // Rivals of the old club are no rivals of the new one.
        foreach (short rival in club.BitterRivals)
            World.Game.clubData(rival)?.BitterRivals.Remove(club.ID);
        club.BitterRivals = [];
        club.YearFounded = (short)Game.CurrentDate.Year;
        SendAnalyticEvents(data);
    }

    /// <summary>The user's own club takes another name and other colours; its ground stays as large as it is.</summary>
    public static void Redesign(CreatedClubData data)
    {
        var club = World.Game.CurrentUserClubData!;
        Game.CurrentManagedClub.CacData = data;
        OverwriteBadgeData(club, data);
        OverwriteKitData(club, data);
        OverwriteClubName(club, data);
        OverwriteStadiumName(Game.g_StadiumData[club.StadiumDataID], data.StadiumName);
        if (UserManagerProfileController.UserHasCareerEntry(Save.saveUID))
            UserManagerProfileController.UpdateCareerEntry(Save.saveUID, Game.ManagedClubProfile.GetCurrentCareerEntry()!);
        Save.SaveData();
    }

    public static void OverwriteClubName(Club club, CreatedClubData data)
    {
        (club.Name, club.ShortName, club.MediumName) = (data.ClubName, data.ClubAbbrName, "");
        OnUpdateCreateClubData?.Invoke();
    }

    public static void OverwriteBadgeData(Club club, CreatedClubData data) =>
        club.photoFile = new PhotoFileURL { FileName = data.BadgeName == "" ? CreatedClubData.DefaultBadgeName : data.BadgeName };

    public static void OverwriteKitData(Club club, CreatedClubData data)
    {
        Wear(club.HomeKit, KitLoader.Worn(data.HomeKit));
        Wear(club.AwayKit, KitLoader.Worn(data.AwayKit));
        OnUpdateCreateClubData?.Invoke();
    }

    public static void OverwriteStadiumName(StadiumData stadium, string name)
    {
        stadium.Name = name;
        OnUpdateCreateClubData?.Invoke();
    }

    /// <summary>The players of the old club leave, and the founding players of the new one come.</summary>
    public static void InitialiseNewSquad()
    {
        var club = World.Game.clubData(Game.g_startClubID)!;
        int leagueRating = LeagueData.GetRating(club.LeagueID);
        EndLoans(club);
        foreach (var player in club.squad.playerData)
            ReleasePlayer(club, player);
        AddPlayersFromJson(club, leagueRating);
        club.profile.Update(club, setOriginalRatings: false);
        club.OrigAverageRating = club.AverageRating;
        // The old club's best men no longer play here.
        club.TopPlayers = [];
        club.Captain = club.ViceCaptain = 0;
        // The board must not expect of the new players what the old ones could do.
        Helpers.GetLeagueFromSeason(club.LeagueID)?.GeneratePredictedLeagueStandings();
    }

    /// <summary>Names the ground and tears it down to a few rows all round.</summary>
    public static void CreateNewStadium(short clubID, string name)
    {
        var club = World.Game.clubData(clubID)!;
        var stadium = Game.g_StadiumData[club.StadiumDataID];
        OverwriteStadiumName(stadium, name);
        var pieces = Game.g_ClubFacilities[clubID].Stadium;
        foreach (var piece in pieces)
            piece.pieceLevel = LowestLevel;
        stadium.Size = SeatsOfFirstDay(pieces);
        club.RecalcFanbaseSize();
        club.OrigFanbase = club.CurrentFanbase;
        // Wages have to fit the small income of so small a ground.
        ClubOutlook.FitWages(club, loss: 0);
    }

    /// <summary>
    /// Older careers counted the seats in the corners of the new ground, though nothing was built there. This builds them.
    /// </summary>
    internal static void BuildCorners()
    {
        var stadium = Game.g_StadiumData.GetValueOrDefault(Club.GetStadiumDataID(Game.g_startClubID));
        if (
            !Game.IsCreateClubSave
            || Game.g_ClubFacilities.GetValueOrDefault(Game.g_startClubID) is not { Stadium.Length: > 0 } built
            || stadium?.Size != SeatsOfFirstDay(built.Stadium)
        )
            return;
        foreach (var piece in built.Stadium)
            piece.pieceLevel = Math.Max(piece.pieceLevel, LowestLevel);
        built.AddedStadiumSeats =
            built.Stadium.Sum(piece =>
                StadiumStaticData.GetStadiumPieceCapacity(
                    piece.underConstruction ? Game.g_PrevStandLevel : piece.pieceLevel,
                    piece.pieceLocation
                )
            ) - stadium.Size;
    }

    /// <summary>Shows investors' offers from the second to the sixth day of a season, unless the club already has an investor.</summary>
    public static void ShowInvestors()
    {
        const int FirstDay = 1,
            LastDay = 6;
        if (Game.ManagedClubProfile.CurInvestorObjective.Objective != null)
            return;
        var start = Association.GetSeasonStartDate(World.Game.CurrentUserClubAssociationID, Season.GetCurrentSeasonID());
        if (Game.CurrentDate > start.AddDays(FirstDay) && Game.CurrentDate <= start.AddDays(LastDay))
            GameLoopController.Instance.PauseGameLoopForInvestorObjectives();
    }

    private static int SeatsOfFirstDay(StadiumPiece[] pieces) =>
        pieces.Sum(piece => StadiumStaticData.GetStadiumPieceCapacity(LowestLevel, piece.pieceLocation));

    /// <summary>Gives the club moderate tactics. Club records count each setting from 0, the tactics themselves from 1.</summary>
    private static void PlayBalanced(Club club)
    {
        club.TacklingStyle = Tactics.TacklingStyleNormal - 1;
        club.Mentality = Tactics.MentalityNormal - 1;
        club.PassingStyleID = Tactics.PassingStyleMixed - 1;
        club.AttackingStyle = Tactics.AttackingStyleMixed - 1;
        club.TempoID = Tactics.TempoNormal - 1;
        club.PressingID = Tactics.PressingOwnHalf - 1;
    }

    private static void Wear(Kit kit, CreateClubKitData design)
    {
        (kit.Colour1, kit.Colour2) = (design.PrimColour, design.SecColour);
        (kit.ShortsColour1, kit.ShortsColour2) = (design.ShortsColour, design.SocksColour);
        kit.KitID = CreateClubKitData.GetStyleIDFromIndex(design.Style);
    }

    /// <summary>
    /// Ends all loans of the old club: borrowed players go home, and lent ones come back, to be released with the others.
    /// </summary>
    private static void EndLoans(Club club)
    {
        var loans = Market.LoanManager.ReturnManager.ReturnDates;
        foreach (var loan in loans.FindAll(loan => loan.ClubBidFromId == club.ID || loan.ClubBidToId == club.ID))
        {
            var player = loan.playerData;
            if (player.IsOnLoan)
            {
                short parent = player.LoanParentClubId;
                player.ClubData?.squad.RemovePlayer(player.Id, eSquadAction.Ignore);
                player.ReturnFromLoan(parent);
                World.Game.clubData(parent)!.squad.AddPlayer(player.Id, eSquadAction.Ignore);
            }
            Market.HistoryManager.RemoveAllTransferHistoryForPlayer(player.Id);
            loans.Remove(loan);
        }
    }

    /// <summary>Makes the player a free agent, and leaves no trace in his history of a club that no longer exists.</summary>
    private static void ReleasePlayer(Club club, PlayerData player)
    {
        club.squad.RemovePlayer(player.Id, eSquadAction.Ignore);
        player.ClubId = 0;
        player.SquadNo = 0;
        player.Contract.Expire();
        Market.ReleasePlayer(
            new Transfer
            {
                Type = eType.FreeAgent,
                ClubBidToId = club.ID,
                PlayerId = player.Id,
                Date = Game.CurrentDate,
                SeasonId = Game.g_season.SeasonID,
            },
            addHistory: false
        );
        Market.HistoryManager.RemoveAllTransferHistoryForPlayer(player.Id);
    }

    private static void AddPlayersFromJson(Club club, int leagueRating)
    {
        string asset = CreateClubPlayerCollection.PathOf(CountryData.GetCode(club.AssociationID));
        foreach (var entry in TuningFile.Read<CreateClubPlayerCollection>(asset).CreatedPlayers)
        {
            int id = PlayerRespawnController.AllocateNextPlayerId();
            var player = Game.g_PlayerData[id] = entry.CreatePlayerData(id, club, leagueRating);
            var terms = new PlayerContract();
            terms.Generate(player, club, 2);
            player.Contract.Wage = terms.Wage;
            club.squad.AddPlayer(id, eSquadAction.Ignore);
        }
        Game.ActivePlayers.Changed();
        PlayerSquad.SquadStatusManager.SetSquadStatusesForClubPlayers(club.ID, initNewGame: true);
    }

    private static void SendAnalyticEvents(CreatedClubData data)
    {
        AnalyticsController.LogEvent("selectTeamName", ("name", data.ClubName));
        AnalyticsController.LogEvent("selectStadiumName", ("name", data.StadiumName));
        LogKit("selectHomeKit", data.HomeKit);
        LogKit("selectAwayKit", data.AwayKit);
        var badge = data.BadgeData;
        AnalyticsController.LogEvent("selectBadge", ("badgeID", $"{badge.BadgePrimCol}_{badge.BadgeSecCol}_style{badge.BadgeStyle}"));

        static void LogKit(string choice, CreateClubKitData kit) =>
            AnalyticsController.LogEvent(
                choice,
                ("shirt", $"{kit.PrimColour}_{kit.SecColour}_{(KitStyleAssetID)kit.Style}"),
                ("socks", kit.SocksColour),
                ("shorts", kit.ShortsColour)
            );
    }
}
