using SkiaSharp;

namespace Zor.Desktop.Tests;

public class PictureTests
{
    // Two pixels differ when the eye sees the difference; two pictures differ when this many pixels do.
    private const int Visible = 60,
        AtBadgeSize = 20,
        AtFaceSize = 60;

    [Fact]
    public void OfAThousandClubsInTheSameColoursNoTwoHaveBadgesAlike()
    {
        var badges = Enumerable
            .Range(1, 1000)
            .AsParallel()
            .AsOrdered()
            .Select(id => Pixels(new BadgeRecipe(new ClubLook(id, "Club", "#1D4FD8", "#FFFFFF")), 24))
            .ToArray();
        Assert.Empty(Alike(badges, AtBadgeSize));
    }

    [Fact]
    public void MenWithTheSameCodesHaveFacesOfTheirOwn()
    {
        var squad = Enumerable
            .Range(500, 25)
            .Select(id => Pixels(new FaceRecipe(id, 25, Skin: 1, HairColour: 2, Hair: 1, Beard: 1), 40))
            .ToArray();
        Assert.Empty(Alike(squad, AtFaceSize));
    }

    [Fact]
    public void ClubsOfAboutTheSameStrengthNeverShareAFigure()
    {
        // All are named after a port, so an anchor would suit all of them.
        var clubs = BadgeDesigner
            .WithoutTwins(Enumerable.Range(1, 120).Select(id => new ClubLook(id, "Port " + id, "#1D4FD8", "#FFFFFF")), [])
            .ToList();
        for (int first = 0; first + 24 <= clubs.Count; first++)
            Assert.Equal(24, clubs.Skip(first).Take(24).Select(club => BadgeDesigner.Design(club).Motif).Distinct().Count());
    }

    /// <summary>A failure here ends the whole run without a message, as it would end the game.</summary>
    [Fact]
    public async Task NothingIsClearedAwayWhileItIsDrawnWith()
    {
        using var end = new CancellationTokenSource(TimeSpan.FromSeconds(2));
        var clearing = Task.Run(
            () =>
            {
                while (!end.IsCancellationRequested)
                {
                    GC.Collect(0);
                    GC.WaitForPendingFinalizers();
                }
            },
            TestContext.Current.CancellationToken
        );
        int drawn = 0;
        while (!end.IsCancellationRequested)
            foreach (string country in (string[])["USA", "CHN", "BRA", "AUS"])
            {
                Pixels(new FlagRecipe(country), 96);
                drawn++;
            }
        await clearing;
        Assert.True(drawn > 0);
    }

    [Fact]
    public void TheSameRecordGivesTheSamePicture()
    {
        var club = new ClubLook(7, "Port Ardley", "#C4122F", "#FFFFFF", ClubKitStyle.Stripes);
        PictureRecipe[] recipes =
        [
            new BadgeRecipe(club),
            new FaceRecipe(9, 30, Club: club),
            new KitRecipe(club, Number: 10, Name: "Vallorin"),
            new FlagRecipe("WAL"),
            new TrophyRecipe(TrophyKind.Cup, 3),
            new BuildingRecipe(BuildingKind.Stadium, 0, club, Crowded: true, Ground: GroundLook.Sample.Code),
            new MarkRecipe(4, "NC"),
            new NationalBadgeRecipe("SCG"),
            new ContinentRecipe(5),
        ];
        foreach (var recipe in recipes)
        {
            var copies = Enumerable.Range(0, 8).AsParallel().Select(_ => Pixels(recipe, 90)).ToList();
            Assert.All(copies, copy => Assert.Equal(copies[0], copy));
            Assert.Contains(copies[0], pixel => pixel != default);
        }
    }

    [Theory]
    [InlineData("COUNTRYFLAGS/flagENG", typeof(FlagRecipe))]
    [InlineData("COUNTRYFLAGS/flagXYZ", null)]
    [InlineData("Trophies/Leagues/League - 5", typeof(TrophyRecipe))]
    [InlineData("Trophies/Cup/ENG - 12", typeof(TrophyRecipe))]
    [InlineData("Trophies/International/nothing", typeof(TrophyRecipe))]
    [InlineData("Continents/05Africa", typeof(ContinentRecipe))]
    [InlineData("DUVSponsors/KitBanners/Halvard", typeof(SponsorRecipe))]
    [InlineData("IconImages/icon_league", typeof(IconRecipe))]
    [InlineData("IconImages/icon_nothing", null)]
    [InlineData("noimagefoundclub", typeof(PlaceholderRecipe))]
    public void PathsNamePictures(string path, Type? recipe) => Assert.Equal(recipe, PackagedPictures.Find(path)?.GetType());

    [Fact]
    public void TheLeastUsedPicturesGoFirst()
    {
        var cache = new LeastUsedCache<string, int>(10, size => size);
        cache.Add("a", 4);
        cache.Add("b", 4);
        Assert.True(cache.TryGet("a", out _));
        cache.Add("c", 4);
        Assert.Equal((true, false, true, 8L), (cache.TryGet("a", out _), cache.TryGet("b", out _), cache.TryGet("c", out _), cache.Size));
        Assert.Equal(4, cache.Add("a", 1));
        cache.Add("huge", 11);
        Assert.Equal((0, 0L), (cache.Count, cache.Size));
    }

    private static SKColor[] Pixels(PictureRecipe recipe, int size)
    {
        using var picture = Pictures.Draw(recipe, size, size);
        return picture.Pixels;
    }

    private static IEnumerable<(int, int)> Alike(SKColor[][] pictures, int least) =>
        from first in Enumerable.Range(0, pictures.Length).AsParallel()
        from second in Enumerable.Range(first + 1, pictures.Length - first - 1)
        where Difference(pictures[first], pictures[second], least) < least
        select (first, second);

    private static int Difference(SKColor[] one, SKColor[] other, int enough)
    {
        int found = 0;
        for (int i = 0; i < one.Length && found < enough; i++)
        {
            SKColor a = one[i],
                b = other[i];
            if (Math.Abs(a.Red - b.Red) + Math.Abs(a.Green - b.Green) + Math.Abs(a.Blue - b.Blue) > Visible)
                found++;
        }
        return found;
    }
}
