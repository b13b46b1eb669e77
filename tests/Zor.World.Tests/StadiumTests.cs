namespace Zor.World.Tests;

/// <summary>How the user extends his stadium.</summary>
[Collection(ProcessWide.Name)]
public sealed class StadiumTests : IClassFixture<FewCountries>
{
    private const StadiumPos EmptyCorner = StadiumPos.SOUTH_EAST;

    private readonly Game game;
    private readonly Club club;

    public StadiumTests(FewCountries world)
    {
        Assert.NotNull(world);
        game = FewCountries.NewCareer();
        club = Game.CurrentUserClubData!;
        // Whatever stadium the world's data give the club, here it begins with one open corner and a low stand.
        Stadium.yourStadium[(int)EmptyCorner].pieceLevel = 0;
        Stadium.yourStadium[(int)StadiumPos.WEST].pieceLevel = 3;
        game.CurrentManagedClub.Balance = 500_000_000;
    }

    [Fact]
    public void ARebuiltStandIsPaidAtOnceClosedForMonthsAndThenFull()
    {
        int before = Club.GetStadiumSize(club.ID),
            fans = club.FanbaseToday;
        double promised = Gain();
        int crowd = Economy.GetCrowdWith(club, 0, closedSeats: 2930);
        double price = StadiumBuilder.GetStandCost(Stadium.yourStadium[(int)StadiumPos.WEST], 8);
        Assert.True(StadiumBuilder.UpgradePiece(StadiumPos.WEST, 8));
        Assert.Equal(
            (500_000_000 - price, price),
            (game.CurrentManagedClub.Balance, game.CurrentManagedClub.currentBalanceSheet().OtherOutgoings)
        );
        Assert.Equal((before, 2930, 3), (Club.GetStadiumSize(club.ID), game.g_BuildingSeats, game.g_PrevStandLevel));
        Assert.Equal(crowd, Economy.GetCrowdWith(club, 0));
        // What the closed stand loses until it opens again is no merit of another stand.
        Assert.InRange(Gain(), 0, 1.2 * promised);

        game.CurrentDate = game.g_StadiumPieceConstructionFinish.AddHours(-1);
        Stadium.ProcessStadiumUpgrade();
        Assert.Equal(StadiumPos.WEST, Stadium.GetUnderConstructionPiece()!.pieceLocation);
        game.CurrentDate = game.CurrentDate.AddHours(1);
        Stadium.ProcessStadiumUpgrade();
        Assert.Null(Stadium.GetUnderConstructionPiece());
        Assert.Equal(
            (before + 16_000 - 2930, 0, false),
            (Club.GetStadiumSize(club.ID), game.g_BuildingSeats, game.g_StadiumUpgradeInProgress)
        );
        Assert.True(club.FanbaseToday > fans);
        Assert.Contains(game.CurrentManagedClub.messages, message => message.TemplateID == MessageID.Stadium_Expansion_Completion);

        double Gain() => Economy.GetSeasonOfGround(club, 1000) - Economy.GetSeasonOfGround(club, 0);
    }

    [Fact]
    public void MoreSeatsInAFullGroundEarnWhatIsPromised()
    {
        const int Seats = 10_000;
        club.OrigFanbase = (int)((double)club.OrigFanbase * Club.GetStadiumSize(club.ID) / club.FanbaseToday);
        double promised = Economy.GetSeasonOfGround(club, Seats) - Economy.GetSeasonOfGround(club, 0),
            before = Season();
        Facilities.AddStadiumSeats(club.ID, Seats);
        Assert.InRange(Season() - before, 0.8 * promised, 1.2 * promised);

        double Season()
        {
            game.Random.SetSeed(1);
            var user = game.CurrentManagedClub;
            user.Attendance = Economy.CalcClubAttendance(club, false);
            user.BalanceSheet = [new BalanceSheet()];
            user.CurrentBalanceSheet = 0;
            for (int match = 0; match < club.League.NumHomeMatches; match++)
                Economy.ApplyPostMatchFinanaces(true, Economy.GetCrowdWith(club, 0), CompetitionType.League);
            for (int week = 0; week < 52; week++)
                user.WeeklyBalanceSheetUpdate();
            return user.BalanceSheet.Sum(week =>
                    week.GateReceipts - week.GroundMaintenance + week.Merchandise + week.Hospitality + week.OtherIncome
                ) + Economy.CalcSeasonTicketSales(club);
        }
    }

    [Theory]
    [InlineData(1, true)]
    [InlineData(Stadium.MAX_STAND_LEVEL, false)]
    public void TheBoardWantsMoreSeatsWhereTheGroundHasRoom(int level, bool isWanted)
    {
        foreach (var piece in Stadium.yourStadium)
            piece.pieceLevel = level;
        var asked = Enumerable.Range(0, 60).SelectMany(_ => ClubObjectives.PopulateFinancialObjectives().ClubObjectives);
        Assert.Equal(isWanted, asked.Any(objective => objective.SubType == ClubObjectiveSubType.UpgradeStadiumCapacity));
    }

    /// <summary>Each week of work costs 25 credits, and a part of a week half of that.</summary>
    [Theory]
    [InlineData(14, 50)]
    [InlineData(13, 25)]
    [InlineData(6, 13)]
    public void CreditsFinishTheWorksToday(int days, int cost)
    {
        int finished = 0;
        StadiumBuilder.UpgradePiece(StadiumPos.WEST, 4);
        game.g_StadiumPieceConstructionFinish = game.CurrentDate.AddDays(days);
        CustomerDataController.SetCreditAmount(cost - 1, "");
        StadiumBuilder.FinishNow(() => finished++);
        CustomerDataController.SetCreditAmount(cost, "");
        StadiumBuilder.FinishNow(() => finished++);
        Assert.Equal((0, false), (CustomerDataController.Credits, game.g_StadiumUpgradeInProgress));
        StadiumBuilder.FinishNow(() => finished++);
        Assert.Equal(1, finished);
    }

    [Theory]
    [InlineData(StadiumPos.WEST, 3, 500e6, false)]
    [InlineData(StadiumPos.WEST, 9, 500e6, false)]
    [InlineData(EmptyCorner, 1, 500e6, false)]
    [InlineData(EmptyCorner, 2, 500e6, true)]
    [InlineData(StadiumPos.WEST, 8, 1000, false)]
    public void BuildersComeForHigherLevelsThatTheClubCanPay(StadiumPos place, int level, double balance, bool comes)
    {
        game.CurrentManagedClub.Balance = balance;
        Assert.Equal(comes, StadiumBuilder.UpgradePiece(place, level));
        Assert.Equal(comes, game.CurrentManagedClub.Balance < balance);
        Assert.False(StadiumBuilder.UpgradePiece(place, 4) && comes, "they are busy already");
    }

    [Fact]
    public void WhoeverHasNoGroundOfHisOwnPlaysInOneAsLarge()
    {
        // A corner of level 1 in the tables is built as level 2.
        var own = StadiumStaticData.StadiumList[club.ClubDataID];
        byte corner = own.stands[1];
        own.stands[1] = 1;
        Assert.Equal(2, Stadium.SetupStadium(Stadium.Yours, forceRegen: true)[1].pieceLevel);
        own.stands[1] = corner;

        var other = game.g_ClubData.Values.First(other => other.ID != club.ID && StadiumData.GetSizeOrig(other.StadiumDataID) > 20_000);
        int seats = Stadium
            .SetupNeutralGround(StadiumData.GetSizeOrig(other.StadiumDataID))
            .Sum(piece => StadiumStaticData.GetStadiumPieceCapacity(piece.pieceLevel, piece.pieceLocation));
        Assert.Equal(StadiumData.GetSizeOrig(other.StadiumDataID), seats);
    }

    [Fact]
    public void AClubThatTheUserLeavesKeepsWhatStandsAndSendsTheBuildersHome()
    {
        StadiumBuilder.UpgradePiece(EmptyCorner, 4);
        Stadium.CompleteUpgrade();
        int seats = Club.GetStadiumSize(club.ID);
        StadiumBuilder.UpgradePiece(StadiumPos.WEST, 8);
        var next = game.g_ClubData.Values.First(other => other.ID != club.ID && other.LeagueID == club.LeagueID);
        game.TakeClubJobOffer(next.ID, club.ID);
        Assert.Equal(
            (3, false),
            (Stadium.SetupStadium(club.ID, forceRegen: false)[(int)StadiumPos.WEST].pieceLevel, game.g_StadiumUpgradeInProgress)
        );
        Assert.Equal(
            StadiumData.GetSizeOrig(next.StadiumDataID),
            Stadium.yourStadium.Sum(piece => StadiumStaticData.GetStadiumPieceCapacity(piece.pieceLevel, piece.pieceLocation))
        );

        game.TakeClubJobOffer(club.ID, next.ID);
        Assert.Equal((seats, 4), (Club.GetStadiumSize(club.ID), Stadium.yourStadium[(int)EmptyCorner].pieceLevel));
    }

    [Fact]
    public void RoofsComeWhereTwoStandsHaveOne()
    {
        foreach (var piece in Stadium.yourStadium)
            piece.roofType = piece.pieceLocation == StadiumPos.NORTH || piece.isCorner ? 1 : 0;
        Stadium.UpgradePiece(StadiumPos.WEST, 4);
        Assert.Equal(0, Stadium.yourStadium[(int)StadiumPos.WEST].roofType);
        Stadium.yourStadium[(int)StadiumPos.SOUTH].roofType = 1;
        Stadium.UpgradePiece(StadiumPos.WEST, 5);
        Assert.Equal(1, Stadium.yourStadium[(int)StadiumPos.WEST].roofType);
    }
}
