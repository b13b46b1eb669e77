using Avalonia.Controls;
using Zor.Desktop;
using Zor.World;
using Node = Zor.Desktop.Node;

namespace Zor.Tools;

/// <summary>Plays a manager who also leads a national team: he takes one, looks after it every month, and returns to his club.</summary>
public sealed class BotCountry(Driver driver, BotReport report, BotDialogs dialogs, BotAlbum album, BotPlan plan)
{
    private static readonly string[] Views = ["squad", "tactics", "schedule", "international-cups", "manager"];

    /// <summary>Whether the game shows the club now, so that the button in the top bar leads to the national team.</summary>
    private bool IsAtClub => driver.Look(() => UI.IsClubMode);

    public void Work()
    {
        // While a cup is being drawn, the top bar is hidden.
        if (plan.Career.Nation == "" || !driver.IsActiveInHierarchy("SwitchMode"))
            return;
        if (!driver.Look(() => Game.GetInstance().ManagesInternationalTeam))
        {
            Take();
            return;
        }
        GoTo(isClub: false);
        album.Visit();
        foreach (string row in Views)
        {
            driver.TryClick($"SideBar/{row}");
            album.Visit();
        }
        GoTo(isClub: true);
    }

    /// <summary>Reports the titles that he has won with national teams.</summary>
    public void TellTitles()
    {
        if (plan.Career.Nation != "")
            report.Tell(driver.Look(() => $"titles with countries: {string.Join(", ", Titles().DefaultIfEmpty("none"))}"));
    }

    private static IEnumerable<string> Titles() =>
        from cabinet in Game.GetInstance().ManagedInternationalTeamProfile.WonTrophies
        from trophy in cabinet.Value.Trophies
        select $"{CountryData.GetName(cabinet.Key)} {Competition.GetName(trophy.CompID)} {trophy.TimesWon}×";

    /// <summary>Switches to the club or to the national team.</summary>
    public void GoTo(bool isClub)
    {
        if (
            IsAtClub == isClub
            || !driver.IsActiveInHierarchy("SwitchMode")
            || !driver.Look(() => Game.GetInstance().ManagesInternationalTeam)
        )
            return;
        driver.Click("SwitchMode");
        if (IsAtClub != isClub)
            report.Find("the top bar does not lead to the other team");
        dialogs.AnswerAll();
    }

    /// <summary>Takes over a national team. The first time he chooses one; after a dismissal he accepts the first offer.</summary>
    private void Take()
    {
        driver.Click("SwitchMode");
        album.Visit();
        if (driver.Look(() => Game.GetInstance().ManagedInternationalTeamProfile.CareerHistory.Count > 0))
        {
            driver.Click("ViewOffers");
            album.Visit();
            driver.Click("AcceptBtn");
        }
        else
            Pick();
        driver.Click("ConfirmBtn");
        driver.WaitFor(() => Game.GetInstance().ManagesInternationalTeam && UI.Current is { IsBusy: false });
        driver.Settle();
        album.Visit();
        report.Tell(driver.Look(() => $"leads {Game.GetInstance().CurrentManagedInternationalTeam?.Name ?? "nobody"}"));
        GoTo(isClub: true);
    }

    private void Pick()
    {
        driver.Click("PickTeam");
        album.Visit();
        for (int region = 1; !driver.IsActiveInHierarchy(plan.Career.Nation); region++)
        {
            if (driver.Look(() => (Driver.Scope.FindShown("Continents") as Tabs)?.ContainerFromIndex(region)) is not { } tab)
            {
                report.Find($"{plan.Career.Nation} is not offered");
                return;
            }
            driver.Click(tab);
        }
        driver.Click(plan.Career.Nation);
        driver.Click("TakeControlBtn");
    }
}
