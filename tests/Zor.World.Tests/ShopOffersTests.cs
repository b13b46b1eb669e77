using System.Globalization;
using Zor.Core;

namespace Zor.World.Tests;

/// <summary>The shop's offers for a career: players, bundles, and prizes for correct predictions.</summary>
[Collection(ProcessWide.Name)]
public sealed class ShopOffersTests : IDisposable
{
    private const short Own = 1;

    private readonly PlainWorld world = new();
    private readonly TimeProvider before = AppState.Clock;

    public ShopOffersTests()
    {
        AppState.Clock = TimeProvider.System;
        UserManagerProfileData.Forget();
        world.ClubWithSquad(Own, 16);
        world.ClubWithSquad(2, 3);
        for (short id = 3; id <= 8; id++)
            world.ClubWithSquad(id, 0);
        world.ManageClub(Own);
        world.PlayLeague(1);
        world.Game.ChosenCountries = [1];
        foreach (var row in Enum.GetValues<SpotlightRow>())
            Settings.SetInt(row == SpotlightRow.Main ? "spotlightseed" : "spotlightseedYouth", 0);
    }

    private static UserDataContainer User => CustomerDataController.CustomerDataHolder.Userdata;

    public void Dispose()
    {
        AppState.Clock = before;
        UserManagerProfileData.Forget();
        world.Dispose();
    }

    /// <summary>The world has only three suitable players, and looking at them uses none of the career's random numbers.</summary>
    [Fact]
    public void ASmallWorldHasFewPlayersToOffer()
    {
        var seeds = (Game.Rand.GetSeed(), world.Game.Random.GetSeed());
        var offered = SpotlightController.GetPlayers(SpotlightRow.Main);
        Assert.Equal(3, offered.DistinctBy(player => player.Id).Count());
        Assert.All(offered, player => Assert.Equal(2, player.ClubId));
        Assert.Equal(offered, SpotlightController.GetPlayers(SpotlightRow.Main));
        Assert.Empty(SpotlightController.GetPlayers(SpotlightRow.Youth));
        Assert.Equal(seeds, (Game.Rand.GetSeed(), world.Game.Random.GetSeed()));
    }

    /// <summary>A weaker club pays more for the same player, but not while the spotlight offers him.</summary>
    [Fact]
    public void APriceInTheSpotlightStays()
    {
        var player = SpotlightController.GetPlayers(SpotlightRow.Main)[0];
        int price = SpotlightController.GetPlayerCost(player, discount: true),
            elsewhere = SpotlightController.GetPlayerCost(player, discount: false);
        world.Game.CurrentManagedClub.StartFifteenth = 40;
        Assert.True(SpotlightController.GetPlayerCost(player, discount: false) > elsewhere);
        Assert.Equal(price, SpotlightController.GetPlayerCost(player, discount: true));
    }

    [Fact]
    public void TheOfferOfTheDayIsSoldOnce()
    {
        (User.Credits, User.RegistrationDate) = (2000, CustomerDataController.ServerTime.ToTimestamp());
        var offer = SpecialOffer.Current!;
        Assert.InRange(offer.Cost, 1, offer.Bundle.Cost - 1);
        var answers = new List<bool>();
        CustomerDataController.BuyNonIapItem(offer.OfferID, answers.Add);
        CustomerDataController.BuyNonIapItem(offer.OfferID, answers.Add);
        Assert.Equal([true, false], answers);
        Assert.Null(SpecialOffer.Current);
        // The next one comes three days after the first.
        User.RegistrationDate -= 2 * 24 * 60 * 60 * 1000;
        User.PurchasedShopItems.Clear();
        Assert.Equal((null, 1), (SpecialOffer.Current, SpecialOffer.DaysToNext));
        User.RegistrationDate -= 24 * 60 * 60 * 1000;
        Assert.NotEqual(offer.ProductID, SpecialOffer.Current!.ProductID);
        Assert.Equal((2000 - offer.Cost, 5 + offer.Bundle.Boosts, offer.Bundle.Cash), (User.Credits, User.Boosts, User.CashToAdd));
    }

    [Theory]
    [InlineData(MatchResultType.Draw, true)]
    [InlineData(MatchResultType.Home, false)]
    public void OnlyWhoForetellsEveryResultIsPaid(MatchResultType second, bool isPaid)
    {
        var day = world.Game.CurrentDate.Date.AddDays(3).AddHours(15);
        Fixture[] matches = [Match(3, 4, day), Match(5, 6, day), Match(7, 8, day), Match(Own, 2, day)];
        Match(3, 5, day.AddDays(7));
        Match(4, 7, day.AddDays(7));
        Match(6, 8, day.AddDays(7));
        Assert.Equal(matches[..3], Days[0].Fixtures.OrderBy(match => match.HomeTeamID));
        Assert.Equal(
            [(MatchdayState.CanPredict, 3), (MatchdayState.WaitUntilCanPredict, 3)],
            Days.Select(day => (day.State, day.DaysLeft))
        );
        bool? answer = null;
        for (int time = 0; time < 2; time++)
            PredictorController.SubmitPredictions(
                new Dictionary<Fixture, MatchResultType>
                {
                    [matches[2]] = MatchResultType.Home,
                    [matches[0]] = MatchResultType.Away,
                    [matches[1]] = second,
                },
                isTaken => answer = isTaken
            );
        Assert.False(answer);
        Assert.Equal(MatchdayState.PredictedAwaitingResults, Days[0].State);
        Assert.Equal([matches[2], matches[0], matches[1]], Days[0].Fixtures);

        (matches[0].score, matches[0].isPlayed) = ([0, 2], true);
        (matches[1].score, matches[1].isPlayed) = ([1, 1], true);
        (matches[2].score, matches[2].isPlayed) = ([3, 1], true);
        Assert.Equal(isPaid ? MatchdayState.CanClaim : MatchdayState.PredictedAndLost, Days[0].State);
        Assert.Equal((isPaid, isPaid ? 3 : 2), (PredictorController.HasPrize, Days[0].Right));
        // A user who has moved to another league since still gets his prize.
        var club = World.Game.clubData(Own)!;
        (short league, club.LeagueID) = (club.LeagueID, 0);
        Assert.Equal(isPaid, PredictorController.HasPrize);
        club.LeagueID = league;
        for (int time = 0; time < 2; time++)
            CustomerDataController.ClaimPredictionsPrize(Days[0].Made!, _ => { });
        Assert.Equal(isPaid ? 200 : 100, User.Credits);
        Assert.Equal(isPaid ? MatchdayState.Claimed : MatchdayState.PredictedAndLost, Days[0].State);

        world.Game.CurrentDate = day.AddDays(7);
        Assert.Equal(MatchdayState.MissedPredictionWindow, Days[1].State);
    }

    /// <summary>A tournament comes before a later match day of the league, and its knockout matches can't end in a draw.</summary>
    [Fact]
    public void TournamentsOfNationalTeamsAreForetoldToo()
    {
        var day = world.Game.CurrentDate.Date.AddDays(3);
        foreach (short home in new short[] { 3, 5, 7 })
            Match(home, (short)(home + 1), day.AddHours(15));
        var final = new Fixture
        {
            MatchType = (int)GameMode.International,
            competitiontype = (int)CompetitionType.International,
            StageName = InternationalConfig.Final,
            Time = day.AddDays(-1),
        };
        final.SetTeams(3, 4);
        world.Game.g_season.Schedule.AddFixture(final, final.Time);
        Assert.Equal([final], Days[0].Fixtures);
        Assert.False(PredictorController.CanEndInDraw(final));
        PredictorController.SubmitPredictions(new Dictionary<Fixture, MatchResultType> { [final] = MatchResultType.Away }, Assert.True);
        (final.score, final.penalty, final.isPlayed) = ([1, 1], [3, 4], true);
        Assert.Equal(MatchdayState.CanClaim, Days[0].State);
    }

    /// <summary>A weak club gets less than the full amount of a pack, and the user can only buy what he can pay for.</summary>
    [Fact]
    public void ThePackForAPoorClubIsTheLargestThatTheUserCanPay()
    {
        var items = CustomerDataController.CustomerDataHolder.Metadata.InGameItems;
        double second = Shop.GetCashAmount(items.Cash["zor24_cash_2"].Cash);
        User.Credits = 99;
        Assert.InRange(second, 1, items.Cash["zor24_cash_1"].Cash - 1);
        Assert.Equal("zor24_cash_2", items.GetRecommendedCashProduct(second));
        Assert.Null(items.GetRecommendedCashProduct(second + 1));
        User.Credits = 1000;
        Assert.Equal("zor24_cash_6", items.GetRecommendedCashProduct(second + 1));
        // Where he is told what he lacks, the smallest pack that is enough comes first, whatever it costs.
        User.Credits = 0;
        Assert.Equal("zor24_cash_3", items.GetRecommendedCashItem(second + 1));
        Assert.Equal("zor24_cash_1", items.GetRecommendedCashItem(double.MaxValue));
    }

    /// <summary>The user may predict the winner of each tournament once, in the two weeks before it.</summary>
    [Fact]
    public void TheUserSaysWhoWinsATournament()
    {
        var today = world.Game.CurrentDate;
        var euros = new Competition
        {
            ID = (int)CompetitionID.Euros,
            Mode = GameMode.International,
            StartDate = today.AddDays(15),
        };
        world.Game.g_competitions[euros.ID] = euros;
        Assert.Null(WinnerPrediction.Due);
        world.Game.CurrentDate = today.AddDays(2);
        Assert.Same(euros, WinnerPrediction.Due);
        DataFolder.Open(Directory.CreateTempSubdirectory("zor-winner").FullName);
        UserManagerProfileData.LoadUserManagerProfile();
        WinnerPrediction.Refuse(euros);
        // Nor is he asked again when he starts the game the next time.
        UserManagerProfileData.LoadUserManagerProfile();
        Assert.Null(WinnerPrediction.Due);
        Assert.Equal([WinnerPrediction.Pick(euros, 1)!.ID], User.Looks);
        Assert.Equal(1, WinnerPrediction.GuessFor(euros.ID));
        euros.StartDate = euros.StartDate.AddYears(4);
        world.Game.CurrentDate = euros.StartDate.AddDays(-1);
        Assert.Same(euros, WinnerPrediction.Due);
    }

    private static List<PredictorMatchday> Days => PredictorController.GetMatchdays();

    private Fixture Match(short home, short away, DateTime time)
    {
        var match = new Fixture
        {
            TeamIDs = [home, away],
            competitiontype = (int)CompetitionType.League,
            CompetitionID = 1,
            countryid = 1,
            Time = time,
        };
        match.CacheClubs();
        world.Game.g_season.Schedule.AddFixture(match, time);
        return match;
    }
}
