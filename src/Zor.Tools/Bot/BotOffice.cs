using Avalonia.Controls;
using Avalonia.VisualTree;
using Zor.Core;
using Zor.Desktop;
using Zor.World;
using Node = Zor.Desktop.Node;

namespace Zor.Tools;

/// <summary>What a manager does between his matches: he answers, trains, signs sponsors, sells, buys and keeps his players.</summary>
public sealed class BotOffice(Driver driver, BotReport report, BotDialogs dialogs, BotAlbum album, BotCountry country, bool hurries)
{
    /// <summary>So many entries of the task list in a day; the rest waits for the next.</summary>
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

    /// <summary>As long as the button that moves time leads to a message instead, somebody waits for an answer.</summary>
    public void AnswerLetters()
    {
        string respond = Translation.GetText("respond");
        for (int letter = 0; letter < MostLetters && driver.Look(() => UI.Current!.ContinueState.Text == respond); letter++)
        {
            driver.Click("ContinueBtn");
            album.Visit();
            Answer();
        }
    }

    /// <summary>Once a day.</summary>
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
        // Who hurries deals twice a year, when the markets open.
        if (!isNewMonth || hurries && today.Month is not (January or July))
            return;
        Spend();
        GoTo("transfers");
        DealWith(1, isOwn: false, PlayerActions.MakeTransferBid, PlayerActions.MakeLoanBid);
        GoTo("squad");
        DealWith(3, isOwn: true, PlayerActions.OfferNewContract);
    }

    /// <summary>Who has lost his job takes the first one that is offered.</summary>
    private void FindClub()
    {
        driver.TryClick("ClubButton");
        album.Visit();
        if (driver.TryClick("OffersBtn"))
            dialogs.AnswerAll();
    }

    /// <summary>Boosts the man who stands first, builds, and takes the help that is free today.</summary>
    private void Spend()
    {
        new BotShop(driver, dialogs, album).Visit();
        GoTo("tactics");
        // The page remembers what somebody has looked at there.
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
        if (driver.Look(TabOfUpgrades) is { } tab)
            driver.Click(tab);
        driver.TryClick("UpgradeBtn");
        driver.TryClick("Confirm");
        album.Visit();
        driver.TryClick("FreeWeek");
        dialogs.AnswerAll();
    }

    private static Tab? TabOfUpgrades() =>
        Driver
            .Scope.FindShown("TopBar")
            ?.GetVisualDescendants()
            .OfType<Tab>()
            .FirstOrDefault(tab => tab.IsEffectivelyVisible && Equals(tab.Content, ScreenNames.Of(Constants.CLUBZONE_UPGRADE_SCREEN)));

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

    /// <summary>Does what the page of a task is for.</summary>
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

    /// <summary>Gives the first answer to whoever waits for one.</summary>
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

    /// <summary>Fills the free places of the week, and lets the squad train.</summary>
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

    private static bool HasFreePlace() => Driver.Scope.GetVisualDescendants().OfType<DrillStation>().Any(station => station.IsFree);

    /// <summary>The same man however the list was sorted and left.</summary>
    private static Control? RowOfBest(int place)
    {
        var lists = Driver.Scope.GetVisualDescendants().OfType<ListBox>();
        if (lists.FirstOrDefault(list => list.IsEffectivelyVisible && list.Items.FirstOrDefault() is PlayerView) is not { } list)
            return null;
        var players = list.Items.OfType<PlayerView>().OrderByDescending(player => player.Rating).ThenBy(player => player.Id);
        if (players.ElementAtOrDefault(place) is not { } wanted)
            return null;
        list.ScrollIntoView(wanted);
        list.UpdateLayout();
        return list.ContainerFromItem(wanted);
    }

    /// <summary>Opens a player of the list that is shown, and does the first of some things that can be done with him.</summary>
    /// <param name="place">Among the best, from 0.</param>
    private void DealWith(int place, bool isOwn, params PlayerActions[] wishes)
    {
        if (driver.Look(() => RowOfBest(place)) is not { } player)
        {
            report.Step("no player in the list");
            return;
        }
        // The first press chooses, a second soon after it opens.
        driver.Click(player, times: isOwn ? 2 : 1);
        dialogs.AnswerAll();
        album.Visit();
        if (wishes.Select(wish => wish.ToString()).FirstOrDefault(driver.IsInteractable) is { } action)
            driver.Click(action);
        dialogs.AnswerAll();
    }
}
