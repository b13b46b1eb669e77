using Avalonia.Controls;
using Avalonia.Headless.XUnit;
using Avalonia.Input;
using Avalonia.LogicalTree;

namespace Zor.Desktop.Tests;

/// <summary>The page of a club that the user does not manage.</summary>
public sealed class OtherClubTests : IDisposable
{
    private readonly CareerWindow career = new();
    private readonly UI hub = CareerWindow.Begin();
    private readonly short[] others;

    public OtherClubTests() => others = [.. Game.CurrentUserClubData!.League.ClubIDs.Where(id => id != Game.GetCurrentUserClubID())];

    public void Dispose() => career.Dispose();

    [AvaloniaFact]
    public void ItTellsTheSameWhoeverLooks()
    {
        var before = Read();
        Game.GetInstance().TakeClubJobOffer(others[1], Game.GetCurrentUserClubID());
        career.Test.Pass(1);
        Assert.Empty(Read().Except(before));

        List<string> Read()
        {
            hub.ChangeScreen(Constants.CLUB_OVERVIEW_SCREEN);
            var texts = Open().GetLogicalDescendants().OfType<TextBlock>().Select(text => text.Text ?? "");
            // This button depends on the user, not on the club.
            return [.. texts.Where(text => !text.StartsWith("Take over", StringComparison.Ordinal))];
        }
    }

    [AvaloniaFact]
    public void OffersOfOtherClubsAreNotTurnedDownUnread()
    {
        var jobs = Game.GetInstance().jobApplicationManager;
        jobs.OpenOffers = [.. others.Take(3)];
        JobOffersModal.Open();
        foreach (var key in new[] { PhysicalKey.Escape, PhysicalKey.Space })
        {
            career.Test.Press(key);
            career.Test.Settle();
            Assert.Equal((1, 3), (career.Test.Modals.numModals, jobs.OpenOffers.Count));
        }
        // He has not read them either while another dialog lay over them.
        career.Test.Modals.ShowConfirmModal("", "", () => { });
        career.Test.Pass(3);
        career.Test.Modals.CloseModal();
        career.Test.Pass(1.5);
        career.Test.Press(PhysicalKey.Space);
        Assert.Equal(3, jobs.OpenOffers.Count);
        career.Test.Pass(1);
        career.Test.Press(PhysicalKey.Space);
        career.Test.Settle();
        Assert.Equal((0, 0), (career.Test.Modals.numModals, jobs.OpenOffers.Count));
    }

    /// <summary>Each club can be asked only once.</summary>
    [AvaloniaFact]
    public void AClubThatWouldRefuseTheUserSaysWhyBeforeHeAsks()
    {
        var game = Game.GetInstance();
        game.CurrentDate = game.jobApplicationManager.applicationLimitDate.AddDays(8);
        game.g_ManagerController.HiringScheduler.AddClubLookingForManager(others[0]);
        var wanted = Enumerable.Range(1, 10).ToLookup(rating => IsWanted((byte)rating));
        Assert.All([true, false], isWanted => Assert.NotEmpty(wanted[isWanted]));

        bool IsWanted(byte rating)
        {
            game.g_ManagerController.UserManager.Rating = rating;
            var page = new JobVacanciesScreen(compact: false);
            Assert.True(page.Node("ApplyBtn").IsEnabled);
            return !page.GetLogicalDescendants().OfType<TextBlock>().Any(text => Node.GetId(text) == "Note");
        }
    }

    /// <summary>The calendar changes the data behind lists and tables.</summary>
    [AvaloniaFact]
    public void NoTabReadsTheWorldWhileTheDaysPass()
    {
        List<string> faults = [];
        var page = Open();
        var views = page.GetLogicalDescendants().OfType<Tabs>().First();
        for (int view = 0; view < views.ItemCount; view++)
        {
            views.SelectedIndex = view;
            career.Test.Settle();
            using var isDone = new ManualResetEventSlim();
            var days = hub.Work(isDone.Wait);
            var world = Game.instance;
            foreach (var tabs in page.GetLogicalDescendants().OfType<Tabs>().Skip(1).ToList())
            {
                // Any code that reads the world now fails.
                Game.instance = null;
                try
                {
                    tabs.SelectedIndex = 1;
                }
                catch (Exception fault)
                {
                    faults.Add($"{view} {tabs.Name}: {fault.GetType().Name}");
                }
                finally
                {
                    Game.instance = world;
                }
            }
            isDone.Set();
            while (!days.IsCompleted)
                career.Test.Settle();
        }
        Assert.Empty(faults);
    }

    private GamePage Open()
    {
        hub.ChangeScreen(Constants.UNMANAGED_OVERVIEW_SCREEN, others[0], forceRedraw: true);
        career.Test.Pass(1);
        return hub.Frame.GetLogicalDescendants().OfType<GamePage>().Last();
    }
}
