using Avalonia.Controls;
using Zor.Desktop;
using Zor.World;
using Node = Zor.Desktop.Node;

namespace Zor.Tools;

/// <summary>What a manager does who leads a country beside his club: he takes one, looks after it every month, and goes back to his club.</summary>
public sealed class BotCountry(Driver driver, BotReport report, BotDialogs dialogs, BotAlbum album, BotPlan plan)
{
    private static readonly string[] Views = ["squad", "tactics", "schedule", "international-cups", "manager"];

    /// <summary>Whether a press of the top bar leads to the country now.</summary>
    private bool IsAtClub => driver.Look(() => UI.IsClubMode);

    public void Work()
    {
        // A draw fills the whole window.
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

    /// <summary>What he has won with countries.</summary>
    public void TellTitles()
    {
        if (plan.Career.Nation != "")
            report.Tell(driver.Look(() => $"titles with countries: {string.Join(", ", Titles().DefaultIfEmpty("none"))}"));
    }

    private static IEnumerable<string> Titles() =>
        from cabinet in Game.GetInstance().ManagedInternationalTeamProfile.WonTrophies
        from trophy in cabinet.Value.Trophies
        select $"{CountryData.GetName(cabinet.Key)} {Competition.GetName(trophy.CompID)} {trophy.TimesWon}×";

    /// <summary>The club's work begins at the club.</summary>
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

    /// <summary>The first time he goes where he wants to, and later, when he has been sacked, to whoever asks for him.</summary>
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
