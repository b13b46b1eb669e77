using Avalonia.Controls;
using Avalonia.VisualTree;
using Zor.Core;
using Zor.Desktop;
using Zor.World;
using Node = Zor.Desktop.Node;

namespace Zor.Tools;

/// <summary>Takes the shop's gifts, predicts the next matches, looks at every page and buys the cheapest things.</summary>
public sealed class BotShop(Driver driver, BotDialogs dialogs, BotAlbum album)
{
    private const string SmallestBoosts = "zor24_boost_1",
        SmallestCash = "zor24_cash_1";

    public void Visit()
    {
        if (!Open())
            return;
        Take("FreePackOpen", "ConfirmBtn");
        Take("DailyLogin", "ClaimButton");
        Foretell();
        for (int page = 0; Turn(page); page++)
        {
            album.Visit();
            Buy(SmallestBoosts);
            Buy(SmallestCash);
        }
        dialogs.CloseAll();
    }

    private bool Open()
    {
        driver.TryClick($"SideBar/{"shop"}");
        album.Visit();
        return driver.Look(() => ModalController.Instance.IsModalDisplayed);
    }

    private void Take(string tile, string button)
    {
        if (!driver.TryClick(tile))
            return;
        album.Visit();
        driver.TryClick(button);
        CloseAllButTheShop();
    }

    /// <summary>Predicts that all home teams win.</summary>
    private void Foretell()
    {
        if (!driver.TryClick("Predictions"))
            return;
        int matches = driver.Look(() => Choices.Count());
        for (int match = 0; match < matches; match++)
            if (driver.Look(() => Choices.ElementAtOrDefault(match)?.ContainerFromIndex(0)) is { } host)
                driver.Click(host);
        album.Visit();
        driver.TryClick("SubmitButton");
        album.Visit();
        CloseAllButTheShop();
    }

    private bool Turn(int page) =>
        driver.Look(() => Driver.Scope.FindShown("SideBar") is Tabs tabs ? tabs.ContainerFromIndex(page) : null) is { } tab
        && driver.Click(tab);

    private void Buy(string product)
    {
        if (!driver.TryClick(product))
            return;
        album.Visit();
        driver.TryClick("ConfirmBtn");
        CloseAllButTheShop();
    }

    private void CloseAllButTheShop()
    {
        dialogs.CloseAll();
        Open();
    }

    private static IEnumerable<Tabs> Choices =>
        Driver.Scope.GetVisualDescendants().OfType<Tabs>().Where(tabs => Node.GetId(tabs) == "Options" && tabs.IsEffectivelyEnabled);
}
