namespace Zor.World;

/// <summary>The user's ground. One of its eight pieces at a time can be rebuilt.</summary>
public static class Stadium
{
    public const int MAX_STAND_LEVEL = 8;

    /// <summary>Stands for the user's club in place of a club's id.</summary>
    public const short Yours = -1;

    public const int RoofsOfACoveredGround = 2;

    /// <summary>The pieces of the user's ground in the order of their places; empty while he has no club.</summary>
    public static StadiumPiece[] yourStadium =>
        Game.GetInstance().g_ClubFacilities.GetValueOrDefault(Game.GetCurrentUserClubID())?.Stadium ?? [];

    /// <summary>How the pitch is mown.</summary>
    public static int yourGrassCut
    {
        get => Settings.GetInt(GrassCutKey);
        set => Settings.SetInt(GrassCutKey, value);
    }

    /// <summary>How many ways of mowing the groundsmen know; a better club zone teaches them more.</summary>
    public static int PatternCount => Facilities.GetFacilityLevel(Facility.ClubZone) + 2;

    private static string GrassCutKey => $"GrassCutType{Save.CurrentSlot}";

    public static StadiumPiece? GetUnderConstructionPiece() => Array.Find(yourStadium, piece => piece.underConstruction);

    /// <summary>
    /// The pieces of a club's ground. Those of the user's ground are only made anew when that is forced, and then all that he has built is
    /// gone.
    /// </summary>
    public static StadiumPiece[] SetupStadium(short clubID, bool forceRegen)
    {
        var game = Game.GetInstance();
        bool isYours = clubID == Yours || Game.IsUserClub(clubID);
        if (isYours && !forceRegen && yourStadium.Length > 0)
            return yourStadium;
        // A club that the user has left keeps what he built there.
        if (!isYours && game.g_ClubFacilities.TryGetValue(clubID, out var built) && built.Stadium.Length > 0)
            return built.Stadium;
        short id = isYours ? game.CurrentManagedClubId : clubID;
        StadiumStaticData.Load();
        var pieces = Build(
            StadiumStaticData.StadiumList.TryGetValue(Club.GetClubDataID(id), out var layout)
                ? layout
                : StadiumStaticData.GetFallbackStadium(id)
        );
        if (!isYours)
            return pieces;
        game.CurrentFacilities.Stadium = pieces;
        game.CurrentFacilities.AddedStadiumSeats = game.g_BuildingSeats = 0;
        game.g_StadiumUpgradeInProgress = false;
        yourGrassCut = 0;
        return pieces;
    }

    /// <summary>A ground that belongs to no club, such as that of a final, with about this many seats.</summary>
    public static StadiumPiece[] SetupNeutralGround(int seats) => Build(StadiumStaticData.GetLayoutFor(seats));

    /// <summary>Closes a piece and begins to rebuild it.</summary>
    public static void UpgradePiece(StadiumPos place, int level)
    {
        var piece = yourStadium[(int)place];
        Game.GetInstance().g_PrevStandLevel = piece.pieceLevel;
        piece.underConstruction = true;
        piece.pieceLevel = level;
        if (ShouldPieceHaveRoof(yourStadium))
            piece.roofType = 1;
        CalculateEndCaps(yourStadium);
    }

    /// <summary>Stops the works and restores the old piece. When the user leaves a club, nobody there would finish them.</summary>
    public static void StopWorks()
    {
        var game = Game.GetInstance();
        if (GetUnderConstructionPiece() is { } piece)
            (piece.pieceLevel, piece.underConstruction) = (game.g_PrevStandLevel, false);
        (game.g_StadiumUpgradeInProgress, game.g_BuildingSeats) = (false, 0);
    }

    /// <summary>Whether a new piece gets a roof: it does when most stands already have one.</summary>
    public static bool ShouldPieceHaveRoof(StadiumPiece[] pieces) =>
        pieces.Count(piece => !piece.isCorner && piece.roofType == 1) >= RoofsOfACoveredGround;

    /// <summary>Opens the rebuilt piece when its day has come.</summary>
    public static void ProcessStadiumUpgrade()
    {
        var game = Game.GetInstance();
        if (game.g_StadiumUpgradeInProgress && game.g_StadiumPieceConstructionFinish <= game.CurrentDate)
            CompleteUpgrade();
    }

    public static void CompleteUpgrade()
    {
        var place = GetUnderConstructionPiece()?.pieceLocation ?? StadiumPos.NORTH;
        MessageManager.StadiumExpansionCompletion(place, Game.GetInstance().CurrentManagedClub.SetUpgradedStadiumValues());
    }

    private static StadiumPiece[] Build(StadiumStaticData.StadiumBuilding layout)
    {
        var pieces = new StadiumPiece[layout.stands.Length];
        for (int i = 0; i < pieces.Length; i++)
        {
            var place = (StadiumPos)i;
            int level = layout.stands[i];
            pieces[i] = new(place, level == 1 && StadiumPiece.IsCornerAt(place) ? 2 : level) { roofType = layout.roof[i] };
        }
        CalculateEndCaps(pieces);
        return pieces;
    }

    // The end of a stand that was closed once never stands free again.
    private static void CalculateEndCaps(StadiumPiece[] pieces)
    {
        foreach (var stand in pieces.Where(piece => !piece.isCorner))
        {
            stand.leftCap &= !IsClosedBy(stand.GetSectionToLeft());
            stand.rightCap &= !IsClosedBy(stand.GetSectionToRight());
        }

        bool IsClosedBy(StadiumPos neighbour) => pieces[(int)neighbour] is { pieceLevel: >= 1, underConstruction: false };
    }
}
