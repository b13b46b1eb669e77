using Avalonia.Controls;
using Avalonia.VisualTree;
using Zor.Core;
using Zor.Desktop;
using Zor.World;
using Node = Zor.Desktop.Node;

namespace Zor.Tools;

/// <summary>Opens every page that the bars lead to and every dialog behind its buttons, as somebody who is only curious.</summary>
public sealed class BotTour(Driver driver, BotAlbum album, BotDialogs dialogs)
{
    /// <summary>Buttons that do something. Whoever only looks leaves them alone.</summary>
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

    /// <summary>Row by row and tab by tab, and back home.</summary>
    public void Walk()
    {
        for (int row = 0; PressNth<Button>("SideBar", row, IsPage); row++)
        {
            LookAround();
            var (tabs, open) = driver.Look(() => (Beside, UI.Current!.g_currentscreen));
            for (int tab = 0; tab < tabs.Count; tab++)
                // Whoever reads a letter ticks off its task, which is more than looking.
                if (tabs[tab] != open && tabs[tab] != Constants.INBOX_SCREEN && PressNth<Tab>("TopBar", tab, _ => true))
                    LookAround();
        }
        driver.TryClick("ClubButton");
    }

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

    /// <summary>Checks a page, its own tabs, and once in a run what its buttons open.</summary>
    private void LookAround()
    {
        album.Visit();
        // Some pages explain themselves when they open first.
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
            // Players, clubs and matches have no place in the bars.
            if (now != page && driver.Look(() => Beside.Count == 0) && pressed.Add($"page {now}"))
                LookAround();
            if (driver.Look(() => UI.Current!.g_currentscreen) != page)
                driver.Strike(Avalonia.Input.Key.Escape);
            // At home something may have waited for the user.
            dialogs.CloseAll();
            if (driver.Look(() => UI.Current!.g_currentscreen) != page)
                return;
        }
    }

    /// <summary>Every tab once, and in the end the one that was open. Pages draw themselves anew meanwhile, so each is looked for again.</summary>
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
                .FirstOrDefault(button =>
                    !button.Classes.Contains("primary")
                    && !Deeds.Any(deed => Node.GetId(button)?.Contains(deed, StringComparison.Ordinal) == true)
                    && pressed.Add(KindOf(button))
                );

    /// <summary>What stands in rows and numbers its parts is looked at once.</summary>
    private static string KindOf(Button button) => string.Concat(ButtonCheck.PathOf(button).Where(letter => !char.IsDigit(letter)));

    private static IEnumerable<Tabs> Strips =>
        Page?.GetVisualDescendants().OfType<Tabs>().Where(tabs => tabs is { IsEffectivelyVisible: true, IsEffectivelyEnabled: true }) ?? [];

    /// <summary>The pages that the bar offers now.</summary>
    private static List<int> Beside => [.. UI.Current!.Registry.TabsOf(UI.Current.g_currentscreen)];

    private static GamePage? Page => UI.Current?.Frame.FindDescendantOfType<GamePage>();
}
