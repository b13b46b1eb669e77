using Avalonia.Controls;
using Avalonia.Input;
using Avalonia.VisualTree;
using Zor.Desktop;
using Zor.World;
using Node = Zor.Desktop.Node;

namespace Zor.Tools;

/// <summary>
/// Presses every button of every page and dialog, the least pressed first, whatever it does. Only questions whether the career, the job or
/// the game is to end are answered with no.
/// </summary>
public sealed class BotTrial(Driver driver, BotAlbum album, BotDialogs dialogs)
{
    private const int PressesADay = 150,
        PressesAtTitle = 60;

    /// <summary>When every button of a dialog has been pressed so often, the bot leaves it.</summary>
    private const int MostInDialog = 3;

    private const int LongestWord = 16,
        OwnPlayers = 10;

    private static readonly string[] Ends = ["ExitBtn", "LeaveBtn", "ResignButton", "DeleteBtn", "BtnDelete"];

    /// <summary>Dialogs that want a figure before their buttons do anything.</summary>
    private static readonly string[] Talks = ["TransferBidsModal", "TransferBidsReceivedModal", "OfferContractModal", "HouseAdvertModal"];

    private readonly Dictionary<string, int> pressed = [];
    private DateTime last;
    private string origin = "";

    /// <summary>Tries out buttons of a career, once a day.</summary>
    public void Work()
    {
        var today = driver.Look(() => Game.GetInstance().CurrentDate.Date);
        if (today == last)
            return;
        last = today;
        // Most can be done with a player of one's own, so each day begins with another.
        driver.TryClick("SideBar/squad");
        if (
            driver.Look(() => Driver.Scope.GetVisualDescendants().OfType<ListBoxItem>().ElementAtOrDefault(today.Day % OwnPlayers)) is
            { } row
        )
            driver.Click(row);
        driver.TryClick("Actions");
        Press(PressesADay, () => UI.Current != null && Game.instance?.Matchday.FlowPosition == FlowPosition.Off);
        dialogs.AnswerAll();
    }

    /// <summary>Tries out buttons of the title page, until one of them opens a career.</summary>
    public void WorkAtTitle() => Press(PressesAtTitle, () => UI.Current == null);

    private void Press(int times, Func<bool> goesOn)
    {
        for (int press = 0; press < times && driver.Look(goesOn); press++)
        {
            // While the drills run or players are searched for, the page is covered. The rows of the side bar may cover it, too.
            driver.WaitFor(() => (Driver.Scope.FindShown("InputBlocker") ?? Driver.Scope.FindShown("CancelSearch")) == null);
            if (driver.Look(() => Driver.Scope.FindDescendantOfType<SideBarSheet>() != null))
                driver.Strike(Key.Escape);
            album.Visit();
            if (driver.Look(() => ModalController.Instance.Top is { } top && Talks.Contains(Node.GetId(top))))
                dialogs.AnswerTop();
            else if (driver.Look(Next) is not var (button, kind))
                driver.Strike(Key.Escape);
            else
            {
                driver.Click(button);
                // What opens a menu is pressed again, until everything in the menu has been.
                if (!driver.Look(() => Driver.Menu != null && Next() is var (_, entry) && TimesOf(entry) == 0))
                    pressed[kind] = TimesOf(kind) + 1;
                if (Ends.Any(end => kind.EndsWith(end, StringComparison.Ordinal)))
                    dialogs.CloseAll();
            }
        }
    }

    private (Control Button, string Kind)? Next()
    {
        bool isDialog = ModalController.Instance.IsModalDisplayed;
        var others = Driver.Scope.GetVisualDescendants().OfType<Control>().Where(part => part is Tab or ListBoxItem);
        var next = ButtonCheck
            .Buttons(Driver.Scope)
            .Concat(others.Where(part => part is { IsEffectivelyVisible: true, IsEffectivelyEnabled: true }))
            .Where(button => Node.GetId(button) != "ContinueBtn")
            .Select(button => (Button: button, Kind: KindOf(button)))
            // What changes something comes first, and last what only closes a dialog.
            .OrderBy(button => TimesOf(button.Kind))
            .ThenBy(button => button.Kind.Contains("Close", StringComparison.Ordinal))
            .ThenBy(button => !button.Button.Classes.Any(look => look is "primary" or "danger"))
            .ThenBy(button => !BotTour.IsDeed(button.Button))
            .FirstOrDefault();
        if (next.Button == null || isDialog && TimesOf(next.Kind) >= MostInDialog)
            return null;
        if (!isDialog)
            origin = next.Kind;
        return next;
    }

    private int TimesOf(string kind) => pressed.GetValueOrDefault(kind);

    /// <summary>What a button is, without numbers and names, so that those of all rows of a list are the same.</summary>
    private string KindOf(Control button)
    {
        string path = ButtonCheck.PathOf(button);
        // One country or position is like another.
        if (path.Split(':') is [var owner, ..] && owner.EndsWith("Picker", StringComparison.Ordinal))
            return owner;
        // Buttons without an id of their own have to be told apart by what is written on them.
        if (Node.GetId(button) == null && button is not ListBoxItem && ButtonCheck.NameOf(button) is { Length: <= LongestWord } word)
            path += " " + word;
        // The same dialog asks about many things.
        if (path.StartsWith(nameof(ConfirmModal), StringComparison.Ordinal))
            path = $"{origin} > {path}";
        return string.Concat(path.Where(letter => !char.IsDigit(letter)));
    }
}
