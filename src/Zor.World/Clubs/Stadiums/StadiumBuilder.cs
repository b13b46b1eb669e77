namespace Zor.World;

/// <summary>What the user is told before he builds at his ground, and what he pays for it.</summary>
public static class StadiumBuilder
{
    private const int DaysOfWeek = 7,
        CreditsForWeek = 25,
        CreditsForLastWeek = 13;

    private const double BestRating = 99,
        PriceForSeat = 150,
        PriceForAddedSeat = 2500;

    /// <summary>The rating that the club would have in a great future.</summary>
    private const float GreatRating = 95;

    /// <summary>The price of a piece at another level: more for seats that are new, and less for small clubs.</summary>
    public static double GetStandCost(StadiumPiece piece, int level)
    {
        int seats = StadiumStaticData.GetStadiumPieceCapacity(level, piece.pieceLocation);
        return Math.Pow(Game.CurrentUserClubData!.AverageRatingPrecise / (float)BestRating, 8)
            * (PriceForAddedSeat * GetAddedSeats(piece, level) + PriceForSeat * seats);
    }

    public static int GetAddedSeats(StadiumPiece piece, int level) =>
        StadiumStaticData.GetStadiumPieceCapacity(level, piece.pieceLocation)
        - StadiumStaticData.GetStadiumPieceCapacity(piece.pieceLevel, piece.pieceLocation);

    /// <summary>The cheapest piece that brings so many seats; null when no single one does.</summary>
    public static (StadiumPos Place, int Level, double Cost)? FindSeats(double seats)
    {
        var plans = (
            from piece in Stadium.yourStadium
            from level in Enumerable.Range(piece.pieceLevel + 1, Math.Max(0, Stadium.MAX_STAND_LEVEL - piece.pieceLevel))
            where !(piece.isCorner && level == 1) && GetAddedSeats(piece, level) >= seats
            select (Place: piece.pieceLocation, Level: level, Cost: GetStandCost(piece, level))
        ).ToList();
        return plans.Count == 0 ? null : plans.MinBy(plan => plan.Cost);
    }

    /// <summary>The price of the cheapest piece that brings so many seats; 0 when no single piece does.</summary>
    public static double GetCostOfSeats(double seats) => FindSeats(seats)?.Cost ?? 0;

    /// <summary>The fans of the user's club if the whole ground stood at its highest level and the club were great.</summary>
    public static int GetMaxFanbase()
    {
        var club = Game.CurrentUserClubData!;
        int seats = Enum.GetValues<StadiumPos>().Sum(place => StadiumStaticData.GetStadiumPieceCapacity(Stadium.MAX_STAND_LEVEL, place));
        int top = Association.GetAllLeagues(club.AssociationID).FindLast(league => league.LeagueData.Division == 1)?.LeagueData.Id ?? 0;
        float league = LeagueData.GetRatingQuick(top == 0 ? club.LeagueID : top),
            rating = club.AverageRatingOrig;
        return (int)(
            Math.Pow((float)seats / StadiumData.GetSizeOrig(club.StadiumDataID), Club.PullOfSeats)
            * Math.Pow(GreatRating / rating, 4)
            * Math.Pow(league / rating, 4)
            * club.OrigFanbase
        );
    }

    /// <summary>How many came to the club's league matches at home this season; 0 before the first.</summary>
    public static int GetAverageAttendance(short clubID) =>
        (int)
            Game.GetInstance()
                .g_season.Schedule.Index.OfTeam(clubID, GameMode.Club)
                .Where(match => match.IsPlayed && match.competitiontype == (int)CompetitionType.League && match.HomeTeamID == clubID)
                .Select(match => match.attendance)
                .DefaultIfEmpty()
                .Average();

    /// <summary>Begins to rebuild a piece and pays for it. Its old seats stay closed meanwhile.</summary>
    /// <returns>False while something is being built already, for a level that is no more than today's, and for a club without the money.</returns>
    public static bool UpgradePiece(StadiumPos place, int level)
    {
        var game = Game.GetInstance();
        var piece = Stadium.yourStadium[(int)place];
        if (game.g_StadiumUpgradeInProgress || level <= piece.pieceLevel || level > Stadium.MAX_STAND_LEVEL || piece.isCorner && level == 1)
            return false;
        double cost = GetStandCost(piece, level);
        if (Game.CurrentUserClub is not { } user || user.Balance < cost)
            return false;
        user.Balance -= cost;
        user.currentBalanceSheet().OtherOutgoings += cost;
        game.g_BuildingSeats = StadiumStaticData.GetStadiumPieceCapacity(piece.pieceLevel, place);
        Stadium.UpgradePiece(place, level);
        game.g_StadiumPieceConstructionFinish = game.CurrentDate.AddDays(StadiumStaticData.GetStadiumPieceBuildDays(level));
        game.g_StadiumUpgradeInProgress = true;
        AnalyticsController.LogEvent(
            "stadiumUpgrade",
            (
                "upgradeSection",
                piece.isCorner ? "corner"
                : place is StadiumPos.EAST or StadiumPos.WEST ? "goal"
                : "stand"
            ),
            EventParam.SaveID
        );
        AnalyticsController.LogCashOutEvent(cost, "stadiumUpgrade");
        return true;
    }

    /// <summary>What it costs to have the builders finish today: by the whole weeks that are left, and half a week's price in the last one.</summary>
    public static int GetFinishNowCost()
    {
        var game = Game.GetInstance();
        int days = (game.g_StadiumPieceConstructionFinish - game.CurrentDate).Days;
        return days < DaysOfWeek ? CreditsForLastWeek : days / DaysOfWeek * CreditsForWeek;
    }

    /// <summary>The builders work a week's worth at once, for nothing.</summary>
    public static void TakeFreeWeek(Action done)
    {
        if (Game.GetInstance().g_StadiumUpgradeInProgress)
            FreeHelp.Take(
                FreeHelp.Kind.Stadium,
                () =>
                {
                    AnalyticsController.LogEvent("stadiumBuildingRushedRewardAd");
                    AnalyticsController.LogEvent("adReward_stadiumBuild");
                    Game.GetInstance().g_StadiumPieceConstructionFinish = Game.GetInstance()
                        .g_StadiumPieceConstructionFinish.AddDays(-DaysOfWeek);
                    Stadium.ProcessStadiumUpgrade();
                    done();
                }
            );
    }

    /// <summary>Has the builders finish today, for credits.</summary>
    public static void FinishNow(Action done)
    {
        if (!Game.GetInstance().g_StadiumUpgradeInProgress)
            return;
        int cost = GetFinishNowCost();
        CustomerDataController.ConsumeItem(
            0,
            cost,
            "stadiumWorks",
            () =>
            {
                AnalyticsController.LogEvent("stadiumBuildingRushedCredits", ("goldSpent", cost));
                AnalyticsController.LogInGamePurchaseEvent("stadiumupgrade", cost);
                Stadium.CompleteUpgrade();
                done();
            }
        );
    }
}
