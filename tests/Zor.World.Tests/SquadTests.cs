namespace Zor.World.Tests;

[Collection(ProcessWide.Name)]
public sealed class SquadTests : IDisposable
{
    private const short Own = 1;

    private readonly PlainWorld world = new();

    public void Dispose()
    {
        Shell.Current = new HeadlessShell();
        world.Dispose();
    }

    [Fact]
    public void TheBestStandAtTheEndOfEqualsTheLowerIdAndNobodyUnknown()
    {
        var squad = world.Club(Own).squad;
        foreach (var (id, rating) in new[] { (3, 80), (5, 70), (9, 80) })
            squad.AddPlayer(world.Player(PlayerPosition.MC, rating: (byte)rating, id: id, club: Own).Id, eSquadAction.Bought);
        Assert.Equal([5, 9, 3], squad.players);
        squad.players.Add(99);
        squad.RemovePlayer(9, eSquadAction.Sold);
        squad.RemovePlayer(9, eSquadAction.Sold);
        Assert.Equal([5, 3], squad.players);
    }

    [Theory]
    [InlineData(5, 80, 36, 1)]
    [InlineData(11, 74, 74, 1)]
    [InlineData(11, 75, 75, 2)]
    [InlineData(25, 90, 90, 4)]
    [InlineData(25, 91, 91, 5)]
    public void StarsCountEmptyPlaces(int players, byte rating, int team, int stars)
    {
        var squad = world.ClubWithSquad(Own, players, rating).squad;
        Assert.Equal((team, stars), (squad.AverageRatingOfTeam, squad.Rating));
    }

    [Theory]
    [InlineData(PlayerPosition.AnyDef, 20, 8)]
    [InlineData(PlayerPosition.AnyDef, 19, 7)]
    [InlineData(PlayerPosition.AnyDef, 12, 4)]
    [InlineData(PlayerPosition.Def, 15, 9999)]
    public void GreatClubsNeedMorePlayers(PlayerPosition group, int reputation, int required) =>
        Assert.Equal(required, world.Club(Own).squad.NumberOfPlayersRequiredForPosition(group, reputation));

    [Theory]
    // Available are two keepers and 22 others.
    [InlineData(25, 1, 0, 0)]
    [InlineData(25, 1, 4, 0)]
    [InlineData(25, 1, 7, 3)]
    [InlineData(19, 1, 0, 2)]
    [InlineData(25, 3, 0, 1)]
    public void AHealthCheckFillsUpASide(int players, int hurtKeepers, int hurtOthers, int added)
    {
        var club = world.ClubWithSquad(Own, players);
        foreach (
            var player in club
                .squad.playerData.Where(player => player.IsGoalKeeper)
                .Take(hurtKeepers)
                .Concat(club.squad.playerData.Where(player => !player.IsGoalKeeper).Take(hurtOthers))
        )
            world.Game.g_injuredPlayers.AddPlayerInjury(player.Id, PlainWorld.Start, PlainWorld.Start.AddDays(9), 100);
        club.SquadHealthCheck(null, true);
        Assert.Equal(players + added, club.squad.Count);
        club.SquadHealthCheck(null, true);
        Assert.Equal(players + added, club.squad.Count);
    }

    [Theory]
    // The squad has 21 outfield players, five of them injured.
    [InlineData(3, 0)]
    [InlineData(9, 2)]
    public void NobodyIsReplacedWhoIsBackForTheNextMatch(int days, int signed)
    {
        var club = world.ClubWithSquad(Own, 24);
        world.ManageClub(Own);
        foreach (var player in club.squad.playerData.Where(player => !player.IsGoalKeeper).Take(5))
            world.Game.g_injuredPlayers.AddPlayerInjury(player.Id, PlainWorld.Start, PlainWorld.Start.AddDays(days), 100);
        var next = new Fixture { Time = PlainWorld.Start.AddDays(7) };
        Matchday.CheckManagedPlayerAvailability(new(next.Time, next));
        Assert.Equal(24 + signed, club.squad.Count);
        Assert.Equal(signed, Game.CurrentUserClub!.messages.Count(letter => letter.TemplateID == MessageID.Chairman_Signs_Player));
    }

    [Theory]
    // A squad that is too small signs any player; a line that is too thin signs one for that line.
    [InlineData(17, PlayerPosition.FC, true, 1)]
    [InlineData(18, PlayerPosition.FC, false, 0)]
    [InlineData(17, PlayerPosition.GK, true, 1)]
    public void WhoLeavesIsReplacedWhenTheClubCannotDoWithoutHim(int players, PlayerPosition position, bool isShort, int signed)
    {
        var club = world.ClubWithSquad(Own, players);
        Assert.Equal(isShort, club.EnsureSquadAdequatePosition((int)position, false));
        Assert.Equal(players, club.squad.Count);
        club.EnsureSquadAdequatePosition((int)position, true);
        Assert.Equal(players + signed, club.squad.Count);
    }

    [Fact]
    public void TheUsersSquadKeepsTwoKeepersAndTwentyTwoMen()
    {
        var club = world.ClubWithSquad(Own, 21);
        world.ManageClub(Own);
        var user = Game.CurrentUserClub!;
        foreach (var player in club.squad.playerData)
            user.AddPlayer(player, false);
        var keepers = club.squad.playerData.FindAll(player => player.IsGoalKeeper);
        foreach (var keeper in keepers.Take(2))
            keeper.LoanParentClubId = 9;
        club.squad.HealthCheck();
        Assert.Equal(22, club.squad.playerData.Count(player => !player.IsOnLoan));
        Assert.Equal(2, club.squad.playerData.Count(player => player.IsGoalKeeper && !player.IsOnLoan));
        // New players join the first team at once, even if an older one could have moved up.
        Assert.InRange(club.squad.playerData.Count(player => player.IsFirstTeam), 22, 25);
        Assert.True(club.squad.playerData.Count(player => player.IsGoalKeeper && player.IsFirstTeam) >= 2);
    }

    /// <summary>The user himself decides who makes way, and does so for a better man if he is sensible.</summary>
    [Theory]
    [InlineData(71, true)]
    [InlineData(70, false)]
    public void WhoeverSignsWaitsInTheReservesWhileTheFirstTeamIsFull(byte rating, bool isBetter)
    {
        var club = world.ClubWithSquad(Own, 25, rating: 75);
        world.ManageClub(Own);
        var user = Game.CurrentUserClub!;
        foreach (var player in club.squad.playerData)
            user.AddPlayer(player, true);
        Assert.All(club.squad.playerData, player => Assert.True(player.IsFirstTeam));
        var outfield = club.squad.playerData.FindAll(player => !player.IsGoalKeeper);
        var (weakest, needed) = (outfield[0], outfield[1]);
        (weakest.StartRating, needed.StartRating, user.currentTactics.lineUp[5]) = (70, 65, needed.Id);
        var signing = world.Player((PlayerPosition)weakest.Position, rating: rating, id: 99, club: Own);
        club.squad.AddPlayer(signing.Id, eSquadAction.Bought);
        var shell = new HeadlessShell();
        List<string> toasts = [];
        Shell.Current = shell;
        shell.ToastShown += toasts.Add;
        user.AddPlayer(signing, true);
        Assert.Equal([signing], club.squad.playerData.Where(player => !player.IsFirstTeam));
        Assert.Equal([Translation.GetText("waits-in-reserves", ("Player Name", signing.ShortName))], toasts);
        Assert.Equal(isBetter ? signing : null, SensibleUser.BestOfReserves());
    }

    /// <summary>The second keeper is needed in every match, and still he is the one who makes way for a better one.</summary>
    [Fact]
    public void ABetterKeeperGetsTheSecondOnesPlaceOnTheBench()
    {
        var club = world.ClubWithSquad(Own, 24, rating: 75);
        world.ManageClub(Own);
        var user = Game.CurrentUserClub!;
        var second = world.Player(PlayerPosition.GK, rating: 60, id: 98, club: Own);
        club.squad.AddPlayer(second.Id, eSquadAction.Bought);
        foreach (var player in club.squad.playerData)
            user.AddPlayer(player, true);
        int bench = Team.Starters;
        user.currentTactics.lineUp[bench] = second.Id;
        var signing = Sign(80, 99);
        // The user did not ask for this one.
        Sign(85, 100);
        Assert.Equal(second, user.LeastNeeded(isKeeper: true));
        Assert.True(Player.MoveToReserveTeamNewPlayer(second.Id, signing.Id));
        Assert.Equal((signing.Id, true), (user.currentTactics.lineUp[bench], signing.IsFirstTeam));

        PlayerData Sign(byte rating, int id)
        {
            var keeper = world.Player(PlayerPosition.GK, rating: rating, id: id, club: Own);
            club.squad.AddPlayer(id, eSquadAction.Bought);
            user.AddPlayer(keeper, true);
            return keeper;
        }
    }

    [Fact]
    public void AMoraleBoostLosesAStepAWeek()
    {
        var club = world.ClubWithSquad(Own, 1);
        world.ManageClub(Own);
        Game.CurrentUserClub!.AddPlayer(club.squad.playerData[0], false);
        var status = club.squad.playerData[0].FindStatusInfo()!;
        (status.moraleBoost, status.moraleBoostDate) = (3, PlainWorld.Start);
        for (int day = 0; day <= 14; day++)
        {
            world.Game.CurrentDate = PlainWorld.Start.AddDays(day);
            club.squad.ProcessBoosts();
        }
        Assert.Equal(1, status.moraleBoost);
    }

    [Fact]
    public void MoneyAndNumbersFollowATransfer()
    {
        var buyer = world.ClubWithSquad(Own, 25);
        var seller = world.ClubWithSquad(2, 25);
        world.Game.ManagedClubCountryID = buyer.AssociationID;
        buyer.TransferBudget = 500;
        var player = seller.squad.playerData.Find(one => !one.IsGoalKeeper)!;
        player.SquadNo = 7;
        seller.SetSquadNoAvailability(7, false);
        world.ManageClub(Own);
        var move = new TransferBase
        {
            PlayerId = player.Id,
            ClubBidFromId = buyer.ID,
            ClubBidToId = seller.ID,
            Amount = 300,
        };
        Assert.True(new TransferPlayer(move, new ContractInfo()).CompleteDeal(true));
        Assert.Equal((200, 300), (buyer.TransferBudget, seller.TransferBudget));
        Assert.Equal((300, 300), (buyer.squad.SquadActivity.Expend, seller.squad.SquadActivity.Income));
        Assert.Contains((byte)7, seller.AvailableSquadNo);
        Assert.Equal((26, 24), (buyer.squad.Count, seller.squad.Count));
        // The user gives him his new number.
        Assert.Equal(0, player.SquadNo);
    }

    /// <summary>Thirty players from the best to the weakest; the last three are young, one of them with a high potential.</summary>
    [Fact]
    public void StatusesFollowRatingAndTheStrongestEleven()
    {
        var club = world.ClubWithSquad(Own, 30);
        foreach (var (place, player) in club.squad.playerData.OrderBy(player => player.Id).Index())
        {
            // Keepers are the 10th, 20th and 27th of the squad.
            int rank = place switch
            {
                0 => 9,
                1 => 19,
                2 => 26,
                <= 11 => place - 3,
                <= 20 => place - 2,
                <= 26 => place - 1,
                _ => place,
            };
            player.CacheRating = player.StartRating = (byte)(95 - rank);
            player.SupposedPotential = 70;
            if (place >= 27)
                player.DateOfBirth = PlainWorld.Start.AddYears(-18);
        }
        var boy = club.squad.playerData.MinBy(player => player.RatingQuick)!;
        boy.SupposedPotential = 95;
        club.squad.Sort();

        var statuses = new ClubSquadStatusManager().CalculateAllPlayerSquadStatusesForClub(Own).PlayerSquadStatus;

        var ranked = club.squad.playerData.OrderByDescending(player => player.RatingQuick).ToList();
        Assert.Equal(30, statuses.Count);
        Assert.All(ranked.Take(3), player => Assert.Equal(ePlayerSquadStatus.KeyPlayer, statuses[player.Id]));
        // Four players, and the goalkeeper of the eleven.
        Assert.Equal(5, statuses.Values.Count(status => status == ePlayerSquadStatus.FirstTeam));
        Assert.DoesNotContain(ranked.Where(player => player.IsGoalKeeper), player => statuses[player.Id] == ePlayerSquadStatus.Rotation);
        Assert.Equal(ePlayerSquadStatus.HotProspect, statuses[boy.Id]);
        Assert.Equal(2, statuses.Values.Count(status => status == ePlayerSquadStatus.Youngster));
        Assert.Equal(
            ePlayerSquadStatus.KeyPlayer,
            new ClubSquadStatusManager().GetProjectedSquadStatusForNewPlayer(Own, world.Player(PlayerPosition.MC, rating: 93, id: 999))
        );
    }

    [Fact]
    public void NumbersAreWornOnceTheyAreSaved()
    {
        var club = world.ClubWithSquad(Own, 22);
        var squad = club.squad.playerData;
        (squad[0].SquadNo, squad[1].SquadNo, squad[2].SquadNo) = (7, 7, 9);
        club.AvailableSquadNo.AddRange(Enumerable.Range(1, 99).Select(number => (byte)number).Except([(byte)7, (byte)9]));
        var sheet = new SquadNumberSheet(club);
        // The second player has lost his number at once.
        Assert.Equal((0, 20), ((int)squad[1].SquadNo, sheet.playersToSet.Count));
        sheet.SetPlayerNumber(9, squad[1].Id);
        Assert.Contains(squad[2].Id, sheet.playersToSet);
        Assert.Equal(9, squad[2].SquadNo);
        sheet.AutoPick();
        Assert.Empty(sheet.playersToSet);
        sheet.Submit();
        Assert.Equal((7, 9), ((int)squad[0].SquadNo, (int)squad[1].SquadNo));
        Assert.Equal(22, squad.Select(player => player.SquadNo).Where(number => number is > 0 and <= 99).Distinct().Count());
        Assert.Equal(99 - 22, club.AvailableSquadNo.Except(squad.Select(player => player.SquadNo)).Count());
    }

    /// <summary>A squad of three keepers and otherwise midfielders.</summary>
    [Fact]
    public void TheCoachSaysWhatIsWrongWithALineInOneBreath()
    {
        var club = world.ClubWithSquad(Own, 22);
        world.ManageClub(Own);
        foreach (var player in club.squad.playerData.Where(player => !player.IsGoalKeeper))
            (player.Position, player.PreferredPosition) = ((int)PlayerPosition.MC, (int)PlayerPosition.MC);
        var points = new SquadReportData(club.squad.playerData, Own).GetPositiveNegativePoints();
        Assert.Contains((true, Translation.GetText("squad-report-15")), points);
        Assert.Contains((false, Translation.GetText("squad-report-19")), points);
        Assert.Contains((false, Translation.GetText("squad-report-25")), points);
        Assert.Contains((false, $"{Translation.GetText("squad-report-28")} {Translation.GetText("squad-report-31")}"), points);
        Assert.DoesNotContain(points, point => point.Text == "");
    }

    [Fact]
    public void EachLineIsMeasuredByTheBestFifteen()
    {
        var club = world.ClubWithSquad(Own, 22);
        world.ManageClub(Own);
        foreach (var player in club.squad.playerData)
            player.CacheRating = player.StartRating = (byte)(
                SquadReportData.LineOf(player) switch
                {
                    BasicPosition.Forward => 60,
                    BasicPosition.Midfielder => 62,
                    _ => 90,
                }
            );
        string points = string.Join(' ', new SquadReportData(club.squad.playerData, Own).GetPositiveNegativePoints());
        Assert.All(
            new TextKey[] { "squad-report-22", "squad-report-27", "squad-report-31" },
            key => Assert.Contains(Translation.GetText(key), points)
        );
    }
}
