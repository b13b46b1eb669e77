using Avalonia.Headless.XUnit;
using Avalonia.LogicalTree;

namespace Zor.Desktop.Tests;

/// <summary>The window of a manager whom his club has sacked.</summary>
public sealed class OutOfWorkTests : IDisposable
{
    private const int Slot = 1;

    private readonly CareerWindow career = new();
    private readonly UI hub;
    private readonly short old;

    public OutOfWorkTests()
    {
        hub = CareerWindow.Begin();
        old = Game.GetCurrentUserClubID();
        Game.GetInstance().LeaveManagedClub();
    }

    public void Dispose() => career.Dispose();

    [AvaloniaFact]
    public void EveryPageOpens()
    {
        int player = Game.clubData(old)!.squad.players[0];
        List<int> faults = [];
        foreach (int screen in Enumerable.Range(0, byte.MaxValue).Where(ScreenRegistry.All.Has))
        {
            hub.ChangeScreen(screen, SubjectOf(screen, player), forceRedraw: true);
            career.Test.Settle();
            Look(screen);
            var page = hub.Frame.GetLogicalDescendants().OfType<GamePage>().Last();
            foreach (var tabs in page.GetLogicalDescendants().OfType<Tabs>().ToList())
                for (int i = 0; i < tabs.ItemCount; i++)
                {
                    tabs.SelectedIndex = i;
                    career.Test.Settle();
                    Look(screen);
                }
        }
        Assert.Empty(faults.Distinct());

        void Look(int screen)
        {
            if (hub.Frame.GetLogicalDescendants().OfType<FaultNote>().Any())
                faults.Add(screen);
        }
    }

    [AvaloniaFact]
    public void TheCareerIsOnlyLeftAfterAQuestion()
    {
        var game = Game.instance;
        SackedModal.Open();
        career.Test.Settle();
        ((Avalonia.Controls.Button)career.Test.Modals.Top!.FindShown("ExitBtn")!).Press();
        career.Test.Settle();
        Assert.Same(game, Game.instance);
        career.Test.Press(Avalonia.Input.PhysicalKey.Escape);
        Assert.IsType<SackedModal>(career.Test.Modals.Top);
    }

    [AvaloniaFact]
    public void WhoReturnsToAClubReadsHisSeasonsInOrder()
    {
        short other = Game.clubData(old)!.League.ClubIDs.First(club => club != old);
        var profile = Game.GetInstance().ManagedClubProfile;
        profile.CareerHistory = new() { [old] = Job(old, "2023/2024", "2025/2026"), [other] = Job(other, "2024/2025") };
        Assert.Equal(["2025/2026", "2024/2025", "2023/2024"], CareerSeason.Of(profile).Select(season => season.Season));

        static CareerEntry Job(short club, params string[] seasons) =>
            new()
            {
                ClubID = club,
                seasonHistory = new(seasons.Select(id => KeyValuePair.Create(id, new SeasonHistory(id) { GamesPlayed = 1 }))),
            };
    }

    [AvaloniaFact]
    public void HisOldClubIsOneOfTheOthers()
    {
        hub.OpenClub(old);
        Assert.Equal(Constants.UNMANAGED_OVERVIEW_SCREEN, hub.g_currentscreen);
        var calendar = Game.GetInstance().g_season.Schedule;
        var friendly = calendar.Index.OfTeam(old, GameMode.Club).First(match => match.competitiontype == (int)CompetitionType.Friendly);
        UserFriendlies.Cancel(friendly);
        Assert.Contains(friendly, calendar.Index.OfTeam(old, GameMode.Club));
        Assert.False(UserFriendlies.Arrange(friendly.OpponentId(old), friendly.Time.AddDays(1)));
    }

    [AvaloniaFact]
    public void TheCareerGoesOnUnderTheNameOfTheLastClub()
    {
        Save.SaveData(Slot, showAnimation: false, firstSave: true);
        Assert.Equal((old, Club.GetName(old, false, false)), (Save.LoadMetaData(Slot)!.ClubID, Save.LoadMetaData(Slot)!.Name));
        Assert.True(Save.LoadData(Slot));
        Assert.Equal((old, 0), (Game.LastUserClub!.ClubID, Game.GetCurrentUserClubID()));
    }

    private object? SubjectOf(int screen, int player) =>
        screen switch
        {
            Constants.PLAYER_PROFILE_SCREEN or Constants.UNMANAGED_PLAYER_PROFILE_SCREEN or Constants.PLAYER_COMPARE_SCREEN => player,
            _ when ScreenRegistry.All.IsAboutOne(screen) => (object)old,
            _ => null,
        };
}
