using System.Numerics;
using Avalonia.Controls;
using Avalonia.Headless.XUnit;

namespace Zor.Desktop.Tests;

/// <summary>Stadiums as they are drawn, and the page on which the user builds.</summary>
public class GroundTests
{
    [Fact]
    public void APressOnASeatMeansTheStandThatItBelongsTo()
    {
        foreach (var bay in Bay.All)
        foreach (float back in (ReadOnlySpan<float>)[1, 12, 30])
        foreach (float part in (ReadOnlySpan<float>)[.05f, .5f, .95f])
            Assert.Equal(bay.Piece, Bay.PieceAt(bay.At(part, back, 0).X, bay.At(part, back, 0).Z));
        Assert.Null(Bay.PieceAt(0, 0));
    }

    [Theory]
    [InlineData("#FFFFFF", "#000000", .25f, .25f, .25f)]
    [InlineData("#CC0000", "#FFFFFF", 1, .25f, .25f)]
    [InlineData("#1D4FD8", "#FFFFFF", .114f, .31f, .847f)]
    public void SeatsHaveTheClubsColourButAreNeverWhiteNorBlack(string first, string second, float red, float green, float blue) =>
        Assert.True(Vector3.Distance(new(red, green, blue), GroundDress.SeatColour(Of(first), Of(second))) < .01f);

    [Theory]
    [InlineData(0, 3, 3, false)]
    [InlineData(0, 3, 2, true)]
    [InlineData(4, 2, 2, false)]
    public void AnOpenCornerHasAMastUnlessTheStandsBesideItAreHigh(int level, int left, int right, bool has) =>
        Assert.Equal(
            has,
            StadiumPieceModel.HasFloodlight(
                new(StadiumPos.NORTH_EAST, level, false, level),
                new(StadiumPos.NORTH, left, false, left),
                new(StadiumPos.EAST, right, false, right)
            )
        );

    [Fact]
    public void NobodyWithAFlagOrAFlareSharesHisSeat()
    {
        const int flags = 84,
            flares = 44;
        var stands = new StadiumGenerator(SampleClubs.League[0], SampleClubs.League[1]);
        stands.GenerateStadium(GroundLook.Sample, showCrowd: false);

        var models = new Supporters(SampleClubs.League[0], stands.SeatsOf(isAway: false), flags, flares).Models.ToList();

        var seats = new[] { Look.Flag, Look.Halo }.SelectMany(look => models.First(model => model.Look == look).Copies);
        Assert.Equal(flags + flares, seats.Select(copy => copy.Place with { Y = 0 }).Distinct().Count());
    }

    [Fact]
    public void OnANeutralGroundEachSideHasHalfOfThePeople()
    {
        var stands = new StadiumGenerator(SampleClubs.League[0], SampleClubs.League[1], isNeutral: true);
        stands.GenerateStadium(GroundLook.Sample, showCrowd: true);

        int[] people = [.. new[] { false, true }.Select(isAway => SizeOf(stands.PeopleOf(isAway).Where(row => row.Look == Look.Crowd)))];
        Assert.InRange(people[0], people[1] * .98, people[1] * 1.02);

        static int SizeOf(IEnumerable<SceneModel> models) => models.Sum(model => model.Shape.Vertices.Count);
    }

    [Fact]
    public void EveryPatternIsHalfLightAndEndsWithThePitch()
    {
        for (int i = 0; i < MowingPattern.Count; i++)
        {
            var parts = MowingPattern.Of(i);
            Assert.All(
                parts.SelectMany(part => part),
                corner =>
                    Assert.True(
                        MathF.Abs(corner.X) <= MowingPattern.HalfLength + .01f && MathF.Abs(corner.Y) <= MowingPattern.HalfWidth + .01f
                    )
            );
            float light = parts.Sum(Area) / (4 * MowingPattern.HalfLength * MowingPattern.HalfWidth);
            Assert.InRange(light, .35f, .65f);
        }

        static float Area(Vector2[] part) =>
            MathF.Abs(part.Select((corner, i) => corner.X * part[(i + 1) % part.Length].Y - part[(i + 1) % part.Length].X * corner.Y).Sum())
            / 2;
    }

    [Theory]
    [InlineData(0, 18, -62)]
    [InlineData(-50, 21, -60)]
    public void TheRoofIsTakenAwayBeforeTheCameraThatStandsOnItOrLooksOverIt(float x, float y, float z)
    {
        var stands = new StadiumGenerator(SampleClubs.League[0], SampleClubs.League[1]);
        stands.GenerateStadium(
            new([.. Enum.GetValues<StadiumPos>().Select(place => new PieceLook(place, 3, true, 3))], 0),
            showCrowd: true
        );
        var all = stands.Models.ToList();
        stands.ShowFor(new(x, y, z));
        Assert.DoesNotContain(all, model => model.IsShown && HasMainRoof(model));
        stands.ShowFor(Vector3.Zero);
        Assert.DoesNotContain(all, model => !model.IsShown);
        Assert.Contains(all, HasMainRoof);

        static bool HasMainRoof(SceneModel model) =>
            model.Look == Look.Solid
            && model.Shape.Vertices.Any(vertex =>
                vertex.Place.Y > StandProfile.Of(3).RoofBack + .1f && vertex.Place.Z < -40 && MathF.Abs(vertex.Place.X) < 40
            );
    }

    [AvaloniaFact]
    public void TheUserBuildsACornerAndSeesTheSiteAndTheMatchIsPlayedThere()
    {
        using var window = new CareerWindow();
        var game = WorldLoader.Load();
        game.ChosenCountries = [Association.EnglandID];
        game.InitialiseAll(LeagueData.GetLeague(1, Association.EnglandID, false)!.ClubIDs[0], seed: 7, gameLoading: false);
        var hub = OpenCareer.Show();
        hub.ChangeScreen(Constants.STADIUM_SCREEN);
        window.Test.Settle();
        var place = Stadium.yourStadium.First(piece => piece.pieceLevel < Stadium.MAX_STAND_LEVEL).pieceLocation;
        game.CurrentManagedClub.Balance = 1e9;
        Press(place.ToString());
        ((StepBar)hub.Frame.FindShown("StandSlider")!).Choose(Stadium.MAX_STAND_LEVEL - 1);
        window.Test.Settle();
        Press("BuildButton");
        ModalController.Instance.Top!.Node<Button>("BottomPanel/Panel/ConfirmBtn").Press();
        window.Test.Settle();

        Assert.False(ModalController.Instance.IsModalDisplayed);
        Assert.Null(hub.Frame.FindShown("BuildButton"));
        Assert.Equal(place, Stadium.GetUnderConstructionPiece()?.pieceLocation);
        short own = game.CurrentManagedClubId;
        var match = game
            .g_season.Schedule.Index.OfTeam(own, GameMode.Club)
            .First(match => match.HomeTeamID == own && match.competitiontype == (int)CompetitionType.League);
        match.attendance = Club.GetStadiumSize(own) / 2;
        var ground = GroundLook.Of(match);
        Assert.True(ground[place].IsSite);
        Assert.Equal(GroundLook.Of(own).Pieces, ground.Pieces);
        Assert.Equal(.5f, ground.Fill, 2);

        void Press(string id)
        {
            ((Button)hub.Frame.FindShown(id)!).Press();
            window.Test.Settle();
        }
    }

    private static Vector3 Of(string hex)
    {
        var colour = Shade.Of(hex);
        return new Vector3(colour.Red, colour.Green, colour.Blue) / 255;
    }
}
