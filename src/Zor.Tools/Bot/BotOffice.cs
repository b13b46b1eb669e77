using Avalonia.Controls;
using Avalonia.VisualTree;
using Zor.Core;
using Zor.Desktop;
using Zor.World;
using Node = Zor.Desktop.Node;

namespace Zor.Tools;

/// <summary>Does a manager's work between matches: answers messages, trains, signs sponsors, and buys, sells and keeps players.</summary>
public sealed class BotOffice(Driver driver, BotReport report, BotDialogs dialogs, BotAlbum album, BotCountry country, bool hurries)
{
    /// <summary>The most entries of the task list that are done in a day; the others wait for the next day.</summary>
    private const int MostTasks = 3,
        MostDrills = 9,
        MostLetters = 20;

    private const int January = 1,
        July = 7;

    /// <summary>Buttons of a message that settle what it is about.</summary>
    private static readonly MessageButtonType[] Replies =
    [
        MessageButtonType.Respond_To_Offer,
        MessageButtonType.Respond_To_Loan_Bid,
        MessageButtonType.Negotiate_Contract,
        MessageButtonType.Set_Squad_Number,
        MessageButtonType.Loan_To_Buy_Reject,
    ];

    private DateTime last;

    /// <summary>Answers messages that stop the calendar, as long as the Continue button leads to one.</summary>
    public void AnswerLetters()
    {
        // The calendar has opened the first one itself.
        if (driver.Look(() => UI.Current!.g_currentscreen) == Constants.INBOX_SCREEN)
            Answer();
        string respond = Translation.GetText("respond");
        for (int letter = 0; letter < MostLetters && driver.Look(() => UI.Current!.ContinueState.Text == respond); letter++)
        {
            driver.Click("ContinueBtn");
            album.Visit();
            Answer();
        }
    }

    /// <summary>Does the work of a day.</summary>
    public void Work()
    {
        var today = driver.Look(() => Game.GetInstance().CurrentDate.Date);
        if (today == last || hurries && today.Month == last.Month && driver.Look(() => Game.CurrentUserClub != null))
            return;
        if (today.Month != last.Month)
            country.Work();
        country.GoTo(isClub: true);
        if (driver.Look(() => Game.CurrentUserClub == null))
        {
            last = today;
            FindClub();
            return;
        }
        bool isNewMonth = today.Month != last.Month;
        last = today;
        DoTasks();
        // In a hurried run the bot only deals twice a year, when the transfer windows open.
        if (!isNewMonth || hurries && today.Month is not (January or July))
            return;
        Spend();
        GoTo("transfers");
        DealWith(1, isOwn: false, PlayerActions.MakeTransferBid, PlayerActions.MakeLoanBid);
        GoTo("squad");
        FillFirstTeam();
        DealWith(3, isOwn: true, PlayerActions.OfferNewContract);
    }

    /// <summary>Accepts the first offer after a dismissal.</summary>
    private void FindClub()
    {
        driver.TryClick("ClubButton");
        album.Visit();
        if (driver.TryClick("OffersBtn"))
            dialogs.AnswerAll();
    }

    /// <summary>Spends money and credits: boosts the players, builds, and takes the free help of the day.</summary>
    private void Spend()
    {
        new BotShop(driver, dialogs, album).Visit();
        GoTo("tactics");
        // The page may still show the boosts from the last time.
        if (!driver.IsActiveInHierarchy("BoostFitness"))
            driver.TryClick("BoostsButton");
        if (driver.TryClick("BoostFitness") && driver.TryClick("BoostSquad"))
        {
            if (driver.Find(button => Node.GetId(button)?.StartsWith("BoostAll", StringComparison.Ordinal) == true) is { } all)
                driver.Click(all);
            album.Visit();
            driver.TryClick("ConfirmBtn");
            dialogs.CloseAll();
        }
        driver.TryClick("BoostsButton");
        GoTo("training");
        driver.TryClick("FreeSession");
        dialogs.AnswerAll();
        GoTo("scouting");
        driver.TryClick("FreeReturn");
        dialogs.AnswerAll();
        GoTo("club-zone");
        if (driver.Look(() => TabOf(ScreenNames.Of(Constants.CLUBZONE_UPGRADE_SCREEN))) is { } tab)
            driver.Click(tab);
        // A tutorial may lie over the page.
        dialogs.AnswerAll();
        driver.TryClick("UpgradeBtn");
        driver.TryClick("Confirm");
        album.Visit();
        driver.TryClick("FreeWeek");
        dialogs.AnswerAll();
    }

    private static Tab? TabOf(string? name) =>
        Driver.Scope.GetVisualDescendants().OfType<Tab>().FirstOrDefault(tab => tab.IsEffectivelyVisible && Equals(tab.Content, name));

    /// <summary>Makes room in the first team for the best man who waits in the reserves.</summary>
    private void FillFirstTeam()
    {
        if (driver.Look(SensibleUser.BestOfReserves) is not { } best)
            return;
        Open("reserve-team");
        if (driver.Look(() => RowOf(players => players.FirstOrDefault(player => player.Id == best.Id))) is { } row && driver.Click(row))
            driver.TryClick("MoveTeam");
        dialogs.AnswerAll();
        Open("first-team");

        void Open(TextKey name)
        {
            if (driver.Look(() => TabOf(Translation.GetText(name))) is { } tab)
                driver.Click(tab);
        }
    }

    /// <summary>Presses a row of the rail.</summary>
    private void GoTo(string name)
    {
        driver.TryClick($"SideBar/{name}");
        dialogs.AnswerAll();
        album.Visit();
    }

    private void DoTasks()
    {
        var done = new HashSet<string>();
        for (int task = 0; task < MostTasks; task++)
        {
            driver.TryClick("ClubButton");
            if (
                driver.Find(button => Node.GetId(button) is { } id && id.StartsWith("Task", StringComparison.Ordinal) && !done.Contains(id))
                is not { } row
            )
                return;
            done.Add(driver.Look(() => Node.GetId(row)!));
            driver.Click(row);
            dialogs.AnswerAll();
            album.Visit();
            Settle();
            dialogs.AnswerAll();
        }
    }

    /// <summary>Does the work for which the page of a task has opened.</summary>
    private void Settle()
    {
        switch (driver.Look(() => UI.Current!.g_currentscreen))
        {
            case Constants.INBOX_SCREEN:
                Answer();
                break;
            case Constants.TRAINING_DRILLS_SCREEN:
                Train();
                break;
            case Constants.CLUBZONE_REPORTS_SCREEN:
                if (driver.Find(button => Node.GetId(button)?.StartsWith("Sign", StringComparison.Ordinal) == true) is { } offer)
                {
                    driver.Click(offer);
                    driver.TryClick("Confirm");
                }
                break;
        }
    }

    /// <summary>Gives the first possible answer to a message that waits for one.</summary>
    private void Answer()
    {
        if (driver.TryClick("Answer1"))
            driver.Click("Confirm");
        else if (
            Replies.FirstOrDefault(reply => driver.IsInteractable(reply.ToString())) is var reply
            && driver.IsInteractable(reply.ToString())
        )
            driver.Click(reply.ToString());
        dialogs.AnswerAll();
    }

    /// <summary>Fills the free training slots of the week, and holds the session.</summary>
    private void Train()
    {
        for (int drill = 0; drill < MostDrills && driver.Look(HasFreePlace); drill++)
        {
            if (driver.Look(() => Driver.Scope.GetVisualDescendants().OfType<DrillTile>().ElementAtOrDefault(drill)) is not { } tile)
                break;
            driver.Click(tile);
        }
        if (driver.TryClick("StartTraining"))
            driver.WaitFor(() => UI.Current!.g_currentscreen == Constants.TRAINING_REPORTS_SCREEN, 20);
        driver.Settle();
        album.Visit();
    }

    private static bool HasFreePlace() =>
        Driver.Scope.GetVisualDescendants().OfType<DrillStation>().Any(station => station is { IsFree: true, IsHitTestVisible: true });

    /// <summary>The row of a player by his rank, which does not depend on how the list is sorted or scrolled.</summary>
    private static Control? RowOfBest(int place) =>
        RowOf(players => players.OrderByDescending(player => player.Rating).ThenBy(player => player.Id).ElementAtOrDefault(place));

    private static Control? RowOf(Func<IEnumerable<PlayerView>, PlayerView?> choose)
    {
        var lists = Driver.Scope.GetVisualDescendants().OfType<ListBox>();
        if (lists.FirstOrDefault(list => list.IsEffectivelyVisible && list.Items.FirstOrDefault() is PlayerView) is not { } list)
            return null;
        if (choose(list.Items.OfType<PlayerView>()) is not { } wanted)
            return null;
        list.ScrollIntoView(wanted);
        list.UpdateLayout();
        return list.ContainerFromItem(wanted);
    }

    /// <summary>Opens a player in the visible list, and does the first of the given actions that is possible.</summary>
    /// <param name="place">His rank among the best, counted from 0.</param>
    private void DealWith(int place, bool isOwn, params PlayerActions[] wishes)
    {
        if (driver.Look(() => RowOfBest(place)) is not { } player)
        {
            report.Step("no player in the list");
            return;
        }
        // A player of the own squad needs a double click: the first one only selects him.
        driver.Click(player, times: isOwn ? 2 : 1);
        dialogs.AnswerAll();
        album.Visit();
        if (wishes.Select(wish => wish.ToString()).FirstOrDefault(driver.IsInteractable) is { } action)
            driver.Click(action);
        dialogs.AnswerAll();
    }
}
