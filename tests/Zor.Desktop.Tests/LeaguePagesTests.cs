using Avalonia.Headless.XUnit;
using Avalonia.VisualTree;

namespace Zor.Desktop.Tests;

public sealed class LeaguePagesTests : IDisposable
{
    private readonly CareerWindow career = new();

    public void Dispose() => career.Dispose();

    /// <summary>All clubs but the American ones would count as eastern.</summary>
    [AvaloniaFact]
    public void AConferenceIsForgottenWithItsLeague()
    {
        var hub = CareerWindow.Begin(Association.UnitedStatesID);
        var american = Association.GetTopDivision(Association.UnitedStatesID)!;
        Open(american.Id);
        Assert.Equal(american.NumTeams, Rows());
        hub.Frame.GetVisualDescendants().OfType<OptionsBar>().Single().Children.OfType<ChoiceBox>().Last().Choose(1);
        career.Test.Settle();
        Assert.InRange(Rows(), 1, american.NumTeams - 1);
        hub.ChangeScreen(Constants.CLUB_OVERVIEW_SCREEN);
        Open(null);
        Assert.Equal(Game.CurrentUserClubData!.League.NumTeams, Rows());

        void Open(int? league)
        {
            hub.ChangeScreen(Constants.LEAGUE_TABLE_SCREEN, league);
            career.Test.Settle();
        }

        int Rows() => hub.Frame.GetVisualDescendants().OfType<StandingsTable>().Single().Items.Cast<object>().Count();
    }
}
