using Avalonia.Controls;
using Avalonia.Headless.XUnit;
using Avalonia.Input;
using Avalonia.VisualTree;

namespace Zor.Desktop.Tests;

public sealed class PlayerOutlookTests : IDisposable
{
    private static readonly DateTime Today = new(2026, 7, 8);

    private readonly DirectoryInfo folder = Directory.CreateTempSubdirectory("zor24-player-");
    private readonly Club club = new() { ID = 1, Name = "Northbridge" };
    private readonly Game game = new()
    {
        Seed = 7,
        StartDate = new DateTime(2023, 7, 1),
        CurrentDate = Today,
    };

    public PlayerOutlookTests()
    {
        DataFolder.Open(folder.FullName);
        Game.instance = game;
        game.g_ClubData[1] = club;
        game.g_CountryData[1] = new CountryData { Code = "ENG", Name = "England" };
        club.squad.ClubId = 1;
        for (int id = 1; id <= 3; id++)
        {
            game.g_PlayerData[id] = new PlayerData
            {
                Id = id,
                Forename = "Al",
                Surname = "Bo",
                CountryDataID = 1,
                ClubId = 1,
                Position = (int)PlayerPosition.FC,
                DateOfBirth = new DateTime(2004, 3, 2),
                StartRating = 70,
                CacheRating = 75,
                SupposedPotential = 90,
                GeneratedPotential = 90,
            };
            club.squad.AddPlayer(id, eSquadAction.Ignore);
        }
    }

    public void Dispose()
    {
        Game.instance = null;
        folder.Delete(true);
    }

    [AvaloniaFact]
    public void APressOnAPlayerOpensHisPageEveryTime()
    {
        var squad = new SquadPanel { Width = 1000 };
        using var window = new TestWindow(squad);
        squad.Show(club);
        window.Settle();
        for (int time = 0; time < 2; time++)
        {
            window.Click(squad.GetVisualDescendants().OfType<PlayerRow>().First());
            window.Pass(1);
            Assert.True(window.Modals.numModals == 1, $"{window.Modals.numModals} dialogs after press {time}");
            Assert.IsType<PlayerOutlookSheet>(window.Modals.Top);
            window.Press(PhysicalKey.Escape);
            window.Pass(1);
            Assert.False(window.Modals.IsModalDisplayed);
        }
    }

    [AvaloniaFact]
    public void TheSliderMovesTheFiguresAndLeavesTheWorldAlone()
    {
        var outlook = new PlayerOutlook(compact: false);
        using var window = new TestWindow(outlook);
        Assert.True(outlook.Show(1));
        window.Settle();
        float now = Rating();
        outlook.GoTo(Today.AddYears(5));
        Assert.True(Rating() > now);
        Assert.Equal((Today, 75), (game.CurrentDate, game.g_PlayerData[1].CacheRating));
        Assert.False(outlook.Show(4711));
        window.Settle();
        Assert.Single(outlook.GetVisualDescendants().OfType<EmptyNote>());

        float Rating() => outlook.GetVisualDescendants().OfType<RatingHexagon>().First().Rating;
    }

    [Fact]
    public void TheMatchesThatAnInjuredManMissesAreNamed()
    {
        game.g_ClubData[2] = new Club { ID = 2, Name = "Southbridge" };
        foreach (var (days, isHome) in new[] { (3, true), (6, false), (12, true) })
        {
            var match = new Fixture { competitiontype = (int)CompetitionType.League };
            match.SetTeams((short)(isHome ? 1 : 2), (short)(isHome ? 2 : 1));
            game.g_season.Schedule.AddFixture(match, Today.AddDays(days).AddHours(15));
        }
        game.g_injuredPlayers.Injuries[1] = new InjuredPlayer { Start = Today, End = Today.AddDays(10) };
        Assert.Equal(
            "Southbridge: Home, Sat 11 Jul\nSouthbridge: Away, Tue 14 Jul",
            ProfileFacts.MissedMatches(game.g_PlayerData[1].AbsenceFromNextMatch(GameMode.Club)!.Value)
        );
        Assert.Null(game.g_PlayerData[2].AbsenceFromNextMatch(GameMode.Club));
    }
}
