using Avalonia;
using Avalonia.Controls;
using Avalonia.Headless.XUnit;
using Avalonia.Input;
using Avalonia.VisualTree;

namespace Zor.Desktop.Tests;

/// <summary>The award shows, opened from the message that invites to them.</summary>
public sealed class AwardShowTests : IDisposable
{
    private static readonly Point Beside = new(40, 300);

    private readonly CareerWindow window = new();
    private readonly UI hub = CareerWindow.Begin();
    private readonly List<PlayerData> squad = Game.CurrentUserClubData!.squad.playerData;

    public void Dispose() => window.Dispose();

    [AvaloniaFact]
    public void NobodyKnowsTheWinnerBeforeTheEnvelopeIsOpen()
    {
        var nominees = squad[..3].OrderByDescending(player => player.Surname, StringComparer.Ordinal).ToList();
        MessageManager.ClubPlayerMonth(nominees.Select(player => player.Id));
        hub.ChangeScreen(Constants.INBOX_SCREEN, Messages.GetNewestMessage()!.Id, forceRedraw: true);
        window.Test.Pass(.5);
        window.Test.Click(hub.Frame.FindShown(nameof(MessageButtonType.Show_Award_Nominations))!);
        string[] names = [.. nominees.Select(player => player.FullName)];
        // The first press only skips the entrance.
        window.Test.Click(Beside);
        Assert.Equal(names.Reverse(), Cards());
        window.Test.Click(Beside);
        window.Test.Pass(3);
        Assert.Equal(names[..1], Cards());
        window.Test.Click(Beside);
        Assert.False(window.Test.Modals.IsModalDisplayed);
    }

    [AvaloniaFact]
    public void OnlyWhatSomebodyHasChosenIsShownAndLeadsToItsPlayers()
    {
        window.Test.Modals.ShowTeamOfMonth(9, Game.CurrentUserClubData!.LeagueID, "");
        window.Test.Modals.ShowTeamOfYear(Game.CurrentUserClubData!.LeagueID);
        window.Test.Settle();
        Assert.False(window.Test.Modals.IsModalDisplayed);
        foreach (var player in squad[..5])
            player.AddAward(AwardType.Goal50, 0, 1, 0);
        window.Test.Modals.ShowTop50Modal(AwardType.Goal50);
        window.Test.Pass(1);
        Assert.Equal(
            squad[..5].Select(player => player.Id),
            window.Test.Modals.Top!.GetVisualDescendants().OfType<RankedRow>().Select(row => row.Item!.Player.Id)
        );
        window.Test.Click(window.Test.Modals.Top!.GetVisualDescendants().OfType<RankedRow>().Last());
        Assert.False(window.Test.Modals.IsModalDisplayed);
        Assert.Equal(Constants.PLAYER_PROFILE_SCREEN, hub.g_currentscreen);
    }

    [AvaloniaFact]
    public void InSummerTheTaskShowsTheLastTeamOfTheSeasonAndTheSpaceBarLeadsOn()
    {
        var game = Game.GetInstance();
        var best = squad[..2].ConvertAll(player => new PlayerForBestTeam { playerId = player.Id, clubId = Game.GetCurrentUserClubID() });
        var team = new BestTeamDictionary();
        foreach (
            int position in new[]
            {
                (int)PlayerPosition.GK,
                Constants.DefenceLeftMask,
                (int)PlayerPosition.DC,
                Constants.DefenceRightMask,
                Constants.MidfieldLeftMask,
                Constants.MidfieldCentreMask,
                Constants.MidfieldRightMask,
                Constants.ForwardCentreMask,
            }
        )
            team.Add(position, best);
        SQLiteService.Current.bestTeamAwardTbl.Add(
            Season.GetPreviousSeasonID(game.g_season.SeasonID),
            5,
            game.CurrentManagedLeagueId,
            (int)CompetitionType.League,
            team
        );
        foreach (int month in new[] { 3, 6 })
        {
            TasklistManager.CreateTask(TaskType.TeamMonthAward, true, Constants.LEAGUE_HISTORY_SCREEN);
            game.App.g_taskListManager.Tasklist[^1].StartDate = new DateTime(2023, month, 1);
        }
        hub.ChangeScreen(Constants.CLUB_OVERVIEW_SCREEN, forceRedraw: true);
        window.Test.Settle();
        ((Button)hub.Frame.FindShown("TaskTeamMonthAward")!).Press();
        window.Test.Pass(2);
        Assert.IsType<TeamOfTheDurationModal>(window.Test.Modals.Top);
        window.Test.Press(PhysicalKey.Space);
        Assert.False(window.Test.Modals.IsModalDisplayed);
    }

    private IEnumerable<string> Cards() =>
        window
            .Test.Modals.Top!.GetVisualDescendants()
            .OfType<PlayerCard>()
            .Where(card => card.IsEffectivelyVisible)
            .OrderBy(card => card.TranslatePoint(default, window.Test.Window)!.Value.X)
            .Select(card => Avalonia.Automation.AutomationProperties.GetName(card)!);
}
