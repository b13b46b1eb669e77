using Avalonia.Controls;
using Avalonia.VisualTree;
using Zor.Core;
using Zor.Desktop;
using Zor.World;
using Node = Zor.Desktop.Node;

namespace Zor.Tools;

/// <summary>Opens every page that the bars lead to and every dialog behind its buttons, without changing anything.</summary>
public sealed class BotTour(Driver driver, BotAlbum album, BotDialogs dialogs)
{
    /// <summary>Parts of the ids of buttons that change something. The tour does not press them.</summary>
    private static readonly string[] Deeds =
    [
        "Accept",
        "Add",
        "Answer",
        "Apply",
        "Assign",
        "AutoPick",
        "Btn",
        "Buy",
        "ChangeNumber",
        "Clear",
        "Confirm",
        "Continue",
        "Credit",
        "Delete",
        "Finish",
        "Free",
        "LoanList",
        "Make",
        "Move",
        "Mow",
        "Negotiate",
        "Offer",
        "Recall",
        "Reject",
        "Release",
        "Remove",
        "Replace",
        "Request",
        "Respond",
        "Save",
        "Set",
        "Sign",
        "Start",
        "Submit",
        "Terminate",
        "TransferList",
        "Withdraw",
    ];

    private readonly HashSet<string> pressed = [];

    /// <summary>Visits all pages, by rows of the side bar and tabs, and returns home.</summary>
    public void Walk()
    {
        for (int row = 0; PressNth<Button>("SideBar", row, IsPage); row++)
        {
            LookAround();
            var (tabs, open) = driver.Look(() => (Beside, UI.Current!.g_currentscreen));
            for (int tab = 0; tab < tabs.Count; tab++)
                // Reading a message completes its task, which would change something, so the inbox is left out.
                if (tabs[tab] != open && tabs[tab] != Constants.INBOX_SCREEN && PressNth<Tab>("TopBar", tab, _ => true))
                    LookAround();
        }
        driver.TryClick("ClubButton");
    }

    public static bool IsDeed(Control button) =>
        Node.GetId(button) is { } id && Deeds.Any(deed => id.Contains(deed, StringComparison.Ordinal));

    private static bool IsPage(Control row) =>
        Node.GetId(row) is { } id && SideBarRow.Now.SelectMany(block => block).Any(page => page.Name.Name == id);

    private bool PressNth<T>(string bar, int number, Func<T, bool> counts)
        where T : Control =>
        driver.Look(() =>
            Driver
                .Scope.FindShown(bar)
                ?.GetVisualDescendants()
                .OfType<T>()
                .Where(part => part.IsEffectivelyVisible && counts(part))
                .ElementAtOrDefault(number)
        )
            is { } part
        && driver.Click(part);

    /// <summary>Checks a page and its own tabs, and opens what is behind its buttons, each kind once in a run.</summary>
    private void LookAround()
    {
        album.Visit();
        // Some pages show an explanation when they are first opened.
        dialogs.CloseAll();
        int strips = driver.Look(() => Strips.Count());
        for (int strip = 0; strip < strips; strip++)
            TurnOver(strip);
        for (int look = 0; look < 30 && driver.Look(NextCurious) is { } button; look++)
        {
            int page = driver.Look(() => UI.Current!.g_currentscreen);
            driver.Click(button);
            album.Visit();
            dialogs.CloseAll();
            int now = driver.Look(() => UI.Current!.g_currentscreen);
            // Pages of players, clubs and matches are not in the bars, so they are checked here.
            if (now != page && driver.Look(() => Beside.Count == 0) && pressed.Add($"page {now}"))
                LookAround();
            if (driver.Look(() => UI.Current!.g_currentscreen) != page)
                driver.Strike(Avalonia.Input.Key.Escape);
            // Returning to the main page can open a dialog.
            dialogs.CloseAll();
            if (driver.Look(() => UI.Current!.g_currentscreen) != page)
                return;
        }
    }

    /// <summary>
    /// Opens every tab of a row, and at the end the one that was open before. Pages can be drawn again meanwhile, so each tab is searched
    /// for again.
    /// </summary>
    private void TurnOver(int strip)
    {
        var (open, count) = driver.Look(() => Strips.ElementAtOrDefault(strip) is { } tabs ? (tabs.SelectedIndex, tabs.ItemCount) : (0, 0));
        foreach (int place in Enumerable.Range(0, count).Where(place => place != open).Append(open))
        {
            if (driver.Look(() => Strips.ElementAtOrDefault(strip)?.ContainerFromIndex(place)) is not { IsEffectivelyEnabled: true } tab)
                return;
            driver.Click(tab);
            album.Visit();
        }
    }

    private Button? NextCurious() =>
        Page == null
            ? null
            : ButtonCheck
                .Buttons(Page)
                .FirstOrDefault(button => !button.Classes.Contains("primary") && !IsDeed(button) && pressed.Add(KindOf(button)));

    /// <summary>A button's path without digits. Buttons in numbered rows have the same one, so only the first is pressed.</summary>
    private static string KindOf(Button button) => string.Concat(ButtonCheck.PathOf(button).Where(letter => !char.IsDigit(letter)));

    private static IEnumerable<Tabs> Strips =>
        Page?.GetVisualDescendants().OfType<Tabs>().Where(tabs => tabs is { IsEffectivelyVisible: true, IsEffectivelyEnabled: true }) ?? [];

    /// <summary>The pages that the bar offers now.</summary>
    private static List<int> Beside => [.. UI.Current!.Registry.TabsOf(UI.Current.g_currentscreen)];

    private static GamePage? Page => UI.Current?.Frame.FindDescendantOfType<GamePage>();
}
