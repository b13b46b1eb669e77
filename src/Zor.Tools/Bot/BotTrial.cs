using Avalonia.Controls;
using Avalonia.Input;
using Avalonia.VisualTree;
using Zor.Desktop;
using Zor.World;
using Node = Zor.Desktop.Node;

namespace Zor.Tools;

/// <summary>
/// Presses every button of every page and dialog, the least pressed first, whatever it does. Only questions whether the career is to end are
/// answered with no.
/// </summary>
public sealed class BotTrial(Driver driver, BotAlbum album, BotDialogs dialogs)
{
    /// <summary>When every button of a dialog has been pressed so often, the bot leaves it.</summary>
    private const int PressesADay = 40,
        MostInDialog = 3,
        LongestWord = 16;

    /// <summary>Buttons that ask whether the career, the job or the game is to end.</summary>
    private static readonly string[] Ends = ["ExitBtn", "LeaveBtn", "ResignButton", "DeleteBtn"];

    /// <summary>Dialogs that want a figure before their buttons do anything.</summary>
    private static readonly string[] Talks = ["TransferBidsModal", "TransferBidsReceivedModal", "OfferContractModal", "HouseAdvertModal"];

    private readonly Dictionary<string, int> pressed = [];
    private DateTime last;
    private string origin = "";

    /// <summary>Tries out buttons once a day.</summary>
    public void Work()
    {
        var today = driver.Look(() => Game.GetInstance().CurrentDate.Date);
        if (today == last)
            return;
        last = today;
        for (int press = 0; press < PressesADay && driver.Look(IsAtHome); press++)
        {
            album.Visit();
            if (driver.Look(() => ModalController.Instance.Top is { } top && Talks.Contains(Node.GetId(top))))
                dialogs.AnswerTop();
            else if (driver.Look(Next) is not var (button, kind))
                driver.Strike(Key.Escape);
            else
            {
                pressed[kind] = pressed.GetValueOrDefault(kind) + 1;
                driver.Click(button);
                if (Ends.Any(end => kind.EndsWith(end, StringComparison.Ordinal)))
                    dialogs.CloseAll();
            }
        }
        dialogs.AnswerAll();
    }

    private static bool IsAtHome() => UI.Current != null && Game.instance?.Matchday.FlowPosition == FlowPosition.Off;

    private (Control Button, string Kind)? Next()
    {
        bool isDialog = ModalController.Instance.IsModalDisplayed;
        var next = ButtonCheck
            .Buttons(Driver.Scope)
            .Concat<Control>(
                Driver
                    .Scope.GetVisualDescendants()
                    .OfType<Tab>()
                    .Where(tab => tab is { IsEffectivelyVisible: true, IsEffectivelyEnabled: true })
            )
            .Where(button => Node.GetId(button) != "ContinueBtn")
            .Select(button => (Button: button, Kind: KindOf(button, isDialog)))
            // In a dialog, what leads on comes before what only closes it.
            .OrderBy(button => TimesOf(button.Kind))
            .ThenBy(button => !button.Button.Classes.Contains("primary"))
            .ThenBy(button => button.Kind.Contains("Close", StringComparison.Ordinal))
            .FirstOrDefault();
        if (next.Button == null || isDialog && TimesOf(next.Kind) >= MostInDialog)
            return null;
        if (!isDialog)
            origin = next.Kind;
        return next;
    }

    private int TimesOf(string kind) => pressed.GetValueOrDefault(kind);

    /// <summary>
    /// What a button is, without numbers and names, so that those of all rows of a list are the same. In a dialog it also counts from where
    /// that was opened: the same question is asked about many things.
    /// </summary>
    private string KindOf(Control button, bool isDialog)
    {
        string path = ButtonCheck.PathOf(button);
        // Buttons without an id of their own have to be told apart by what is written on them.
        if (Node.GetId(button) == null && ButtonCheck.NameOf(button) is { Length: <= LongestWord } word)
            path += " " + word;
        return (isDialog ? origin + " > " : "") + string.Concat(path.Where(letter => !char.IsDigit(letter)));
    }
}
