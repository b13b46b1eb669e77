using System.Text.Json.Nodes;
using Zor.Core;

namespace Zor.World.Tests;

/// <summary>In practice mode events are written to a file; without it they cost nothing.</summary>
[Collection(ProcessWide.Name)]
public sealed class AnalyticsTests : IDisposable
{
    private readonly PlainWorld world = new();
    private readonly string file = Path.GetTempFileName();

    public AnalyticsTests()
    {
        UserManagerProfileData.Forget();
        world.ClubWithSquad(1, 16);
        world.ClubWithSquad(2, 3);
        world.ManageClub(1);
        OnlineServices.Analytics = new AnalyticsFile(file);
    }

    private string[] Names => [.. Lines.Select(line => (string)line["event"]!)];

    private JsonObject[] Lines => [.. File.ReadLines(file).Select(line => JsonNode.Parse(line)!.AsObject())];

    public void Dispose()
    {
        OnlineServices.Analytics = null;
        File.Delete(file);
        UserManagerProfileData.Forget();
        world.Dispose();
    }

    [Fact]
    public void AnEventHasItsParametersByName()
    {
        CustomerDataController.CustomerDataHolder.Userdata.Credits = 100;
        AnalyticsController.LogScreenChange(Constants.SHOP_HOME_SCREEN);
        AnalyticsController.LogInGamePurchaseEvent("scoutreport", 50);
        Assert.Equal(["visitshophome", "screen_view", "inGamePurchase"], Names);
        Assert.Equal(
            ["scoutreport", "Shop Home Screen", "noSaveLoaded", "50", "noSaveLoaded", "150"],
            Lines[^1].Skip(2).Select(parameter => (string)parameter.Value!)
        );
    }

    /// <summary>Both events have all their values, and each value its own name.</summary>
    [Fact]
    public void AFoundedClubAndANewTalentAreWrittenDown()
    {
        var design = CreatedClubData.Begin("Old Town");
        CreateClub.OverrideClubData(world.Club(3), design);
        UserManagerProfileController.GetUserManagerProfileCurrent().ManagerPoints = 100;
        Assert.True(UserManagerProfileController.PurchaseTrait(ManagerTraitArea.FutureStar));
        Assert.Equal(
            ["selectTeamName", "selectStadiumName", "selectHomeKit", "selectAwayKit", "selectBadge", "managerTraitUpgrade"],
            Names
        );
        Assert.Equal("Old Town", (string)Lines[0]["name"]!);
        Assert.EndsWith($"_{(KitStyleAssetID)design.HomeKit.Style}", (string)Lines[2]["shirt"]!);
        Assert.Equal("traitLevel_0", (string)Lines[^1]["traitLevel"]!);
    }

    [Theory]
    [InlineData(eType.Transfer, 1, 2, "playerSigned playerSigned_cashTransfer")]
    [InlineData(eType.Transfer, 2, 1, "playerSold_cashTransfer")]
    [InlineData(eType.Loan, 1, 2, "playerSigned_Loan")]
    [InlineData(eType.Loan, 2, 1, "playerSold_Loan")]
    [InlineData(eType.LoanReturn, 1, 2, "")]
    [InlineData(eType.Transfer, 2, 3, "")]
    public void ADealIsToldFromTheSideOfTheUsersClub(eType type, short to, short from, string first)
    {
        var player = Game.clubData(2)!.squad.playerData[0];
        AnalyticsController.TrackPlayerTransfer(
            new TransferPlayer
            {
                PlayerId = player.Id,
                ClubBidFromId = to,
                ClubBidToId = from,
                Type = type,
            }
        );
        Assert.StartsWith(first, string.Join(' ', Names));
        Assert.Equal(first == "", Names.Length == 0);
    }

    [Fact]
    public void WithoutSomebodyWhoWritesNothingIsWorkedOut()
    {
        OnlineServices.Analytics = null;
        AnalyticsController.LogEvent("x", ("value", (Func<string>)(() => throw new InvalidOperationException())));
    }
}
