using ME;

namespace Zor.World.Tests;

public class FixtureKitTests
{
    [Theory]
    [InlineData("1D4FD8", "1D4FD8", "F2C230", false, "F2C230")] // the same blue: they change
    [InlineData("1D4FD8", "F0A01E", "F4F4F0", true, "F0A01E")] // the second kit is hardly clearer than the first
    [InlineData("1D4FD8", "C4122F", "C4122F", false, "FFFFFF")] // two shirts alike: plain white against what is dark
    [InlineData("F4F4F0", "C4122F", "C4122F", false, "000000")]
    [InlineData("C8102E", "0B7A3E", "1D4ED8", false, "1D4ED8")] // green against red: not everybody sees which is which
    [InlineData("C8102E", "1D4ED8", "0B7A3E", true, "1D4ED8")]
    [InlineData("7A1F3D", "1D4ED8", "0B7A3E", true, "1D4ED8")] // blue is clear enough, though white would be clearer
    [InlineData("C8102E", "0B7A3E", "7A1F3D", true, "0B7A3E")] // neither can be told from red by everybody: they have no third kit
    public void TheVisitorsChangeOnlyWhenThatStandsOutClearlyBetter(string home, string first, string second, bool inHomeKit, string worn)
    {
        var kits = Kits(home, first, second);
        Assert.Equal(inHomeKit, kits.isAwayUsingHomeKit);
        Assert.Equal(worn, FixtureKitHelper.ColorToHex(kits.awayColour1));
    }

    [Fact]
    public void KeepersAndRefereeWearWhatNobodyElseDoes()
    {
        var kits = Kits("FFFFFF", "FF0000", "00FF00");
        Assert.Equal(new Colour(.725f, 1f, 0f), kits.homeKeeperColour);
        Assert.Equal(new Colour(.776f, 0f, 1f), kits.awayKeeperColour);
        Assert.Equal(Colour.Black, kits.refShirtColour);
    }

    [Fact]
    public void TheRefereeIsTakenForNobodyWhereOnlyTheColoursOfKeepersAreLeft()
    {
        var kits = Kits("FFD500", "111111", "FFFFFF");
        foreach (var shirt in new[] { kits.homeColour1, kits.awayColour1, kits.homeKeeperColour, kits.awayKeeperColour })
            Assert.True(ColourSight.Difference(kits.refShirtColour, shirt) > 50f);
    }

    /// <summary>Black and white stripes leave the referee only the colours of keepers, and so does white beside teal against black.</summary>
    [Theory]
    [InlineData("111111", ClubKitStyle.Stripes, "FFD200")]
    [InlineData("0E2A47", ClubKitStyle.Stripes, "FFD200")]
    [InlineData("1A7F8E", ClubKitStyle.HalfHalf, "111111")]
    public void AKeeperWhoMakesRoomForTheRefereeLooksLikeNobody(string home, ClubKitStyle style, string away)
    {
        var kits = new FixtureKitHelper(
            new SeFixtureInfoData
            {
                home = new SeFixtureInfoTeamData
                {
                    colour = home,
                    numberColour = "FFFFFF",
                    kitID = $"{Club.GetKitOf(style)}",
                },
                away = new SeFixtureInfoTeamData { colour = away, colourAway = "C8102E" },
            }
        );
        var (first, keeper) = (kits.homeColour1, kits.homeKeeperColour);
        // From afar, stripes and halves look like the mixture of their colours.
        Colour[] others =
        [
            new((first.r + 1f) / 2f, (first.g + 1f) / 2f, (first.b + 1f) / 2f),
            first,
            kits.awayColour1,
            kits.awayKeeperColour,
        ];
        Assert.All(others, other => Assert.False(ColourSight.AreMistaken(keeper, other)));
        Assert.All(others, other => Assert.False(ColourSight.AreMistakenByTheColourBlind(keeper, other)));
    }

    [Fact]
    public void LettersCanBeReadOnTheirGround()
    {
        var kit = Kits("FFFF00", "0000FF", "00FF00").GetColourUsingPlayerType(PitchPlayerType.HOME_PLAYER);
        Assert.Equal(Colour.Black, kit[FixtureKitHelper.NUMBER_1]);
        Assert.Equal(Colour.White, FixtureKitHelper.GetBlackOrWhite(new(.85f, .85f, .85f)));
        Assert.Equal(kit[FixtureKitHelper.SECONDARY], kit[FixtureKitHelper.SHORTS]);
        Assert.Equal(kit[FixtureKitHelper.PRIMARY], kit[FixtureKitHelper.SOCKS]);
    }

    [Fact]
    public void ADesignedKitIsWornDownToTheSocks()
    {
        var kits = new FixtureKitHelper(
            new SeFixtureInfoData
            {
                home = new SeFixtureInfoTeamData { colour = "1D4FD8", numberColour = "FFFFFF" },
                away = new SeFixtureInfoTeamData
                {
                    colour = "1D4FD8",
                    colourAway = "F2C230",
                    kitIDAway = CreateClubKitData.GetStyleIDFromIndex((byte)KitStyleAssetID.Hoops).ToString(),
                    shortsColourAway = "112233",
                    socksColourAway = "445566",
                },
            }
        );
        var worn = kits.GetColourUsingPlayerType(PitchPlayerType.AWAY_PLAYER);
        Assert.Equal("112233", FixtureKitHelper.ColorToHex(worn[FixtureKitHelper.SHORTS]));
        Assert.Equal("445566", FixtureKitHelper.ColorToHex(worn[FixtureKitHelper.SOCKS]));
        Assert.Equal(ClubKitStyle.Hoops, kits.GetKitPattern(PitchPlayerType.AWAY_PLAYER));
    }

    /// <summary>The opponents' shirts must not show the user's sponsor.</summary>
    [Fact]
    public void NobodyWearsTheSponsorOfTheUsersClubAgainstIt()
    {
        for (int sponsor = 1; sponsor <= Sponsor.TotalSponsors; sponsor++)
        {
            var kits = new FixtureKitHelper(
                new SeFixtureInfoData
                {
                    home = new SeFixtureInfoTeamData
                    {
                        colour = "1D4FD8",
                        isAI = true,
                        clubDataID = 6,
                    },
                    away = new SeFixtureInfoTeamData
                    {
                        colour = "C4122F",
                        colourAway = "FFFFFF",
                        sponsorID = sponsor,
                    },
                }
            );
            Assert.Equal(sponsor, kits.awaySponsor);
            Assert.NotEqual(sponsor, kits.homeSponsor);
            Assert.InRange(kits.homeSponsor, 1, Sponsor.TotalSponsors);
        }
    }

    private static FixtureKitHelper Kits(string home, string awayFirst, string awaySecond) =>
        new(
            new SeFixtureInfoData
            {
                home = new SeFixtureInfoTeamData { colour = home, numberColour = "101010" },
                away = new SeFixtureInfoTeamData
                {
                    colour = awayFirst,
                    numberColour = "FFFFFF",
                    colourAway = awaySecond,
                    numberColourAway = "000000",
                },
            }
        );
}
