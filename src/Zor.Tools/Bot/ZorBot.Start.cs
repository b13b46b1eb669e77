using Avalonia.Controls;
using Avalonia.VisualTree;
using Zor.Core;
using Zor.Desktop;
using Zor.World;

namespace Zor.Tools;

/// <remarks>Starting and loading careers from the title page.</remarks>
public sealed partial class ZorBot
{
    private const string ManagerName = "Robin Bott";

    /// <summary>Starts a career, like a new player.</summary>
    private void StartNewGame()
    {
        // If there are adverts, the game first asks about them.
        dialogs.AnswerAll();
        string start = plan.Career.Founded == null ? Translation.GetText("new-career") : Translation.GetText("create-club-title");
        if (driver.Find(button => ButtonCheck.NameOf(button).Contains(start, StringComparison.Ordinal)) is not { } way)
        {
            report.Find("the title page offers no new career");
            return;
        }
        driver.Click(way);
        AnswerFirstQuestions();
        if (plan.Career.Founded is { } founded)
            FoundClub(founded.ClubName);
        else
        {
            driver.WaitFor(() => Driver.Scope.FindShown("ClubPicker") != null);
            driver.Settle();
            album.Visit();
            PickClub();
            driver.Click("TakeControlBtn");
            album.Visit();
        }
        // The slot may already contain a career, which has to be replaced.
        if (driver.TryClick("BtnSave"))
            driver.TryClick("ConfirmBtn");
        driver.WaitFor(() => UI.Current != null);
        WaitForWorld();
        report.Tell(
            driver.Look(() =>
                $"{Game.CurrentUserClubData!.Name} from {Game.GetInstance().CurrentDate:yyyy-MM-dd}, seed {Game.GetInstance().Seed}"
            )
        );
    }

    /// <summary>
    /// Answers the questions about the manager, his skills and the data pack. Each comes only once, and only if there is a choice.
    /// </summary>
    private void AnswerFirstQuestions()
    {
        if (driver.IsActiveInHierarchy("UsernameInputField"))
        {
            album.Visit();
            driver.Type(ManagerName);
            driver.Click("ConfirmBtn");
            // The room of the managers is still being prepared then.
            driver.WaitFor(() => Driver.Scope.FindShown("ManagerSelect") != null);
            driver.Settle();
        }
        if (driver.IsActiveInHierarchy("ManagerSelect"))
        {
            album.Visit();
            // Without 3D this first press already chooses.
            driver.Click($"{ManagerType.TacticalManager}");
            if (driver.WaitFor(() => Driver.Scope.FindShown("ManagerSelect") == null || Driver.Scope.FindShown("SelectBtn") != null))
                driver.TryClick("SelectBtn");
            driver.Settle();
        }
        if (driver.IsActiveInHierarchy("BottomPanel/SearchText"))
        {
            album.Visit();
            // The game's own names are the first choice.
            if (
                driver.Look(() => ButtonCheck.Buttons(Driver.Scope).LastOrDefault(button => Desktop.Node.GetId(button) == "Select")) is
                { } pack
            )
                driver.Click(pack);
        }
    }

    /// <summary>Designs a club, and changes something at each step.</summary>
    private void FoundClub(string name)
    {
        driver.WaitFor(() => Driver.Scope.FindShown("CreateClub") != null);
        driver.Settle();
        driver.Type(name);
        int league = driver.Look(() => CreateClub.SelectableLeagues.First(id => LeagueData.GetAssocID(id) == plan.Career.CountryId));
        foreach (
            string[] choices in (string[][])
                [
                    [],
                    ["Circle", "Anchor", "D3202E"],
                    ["Hoops", "Section1", "F2C230"],
                    ["Halves"],
                    [$"League{league}"],
                ]
        )
        {
            foreach (string choice in choices)
                if (!driver.TryClick(choice))
                    report.Find($"{choice} cannot be chosen for a new club");
            album.Visit();
            driver.Click("ConfirmBtn");
            driver.Settle();
        }
    }

    private void PickClub()
    {
        int country = driver.Look(() => plan.Career.CountryId);
        string code = plan.Career.Country;
        int region = driver.Look(() => Enumerable.Range(0, 3).First(part => ClubChoice.CodesOf(part).Contains(code)));
        if (region > 0 && driver.Look(() => Driver.Scope.GetVisualDescendants().OfType<Tab>().ElementAtOrDefault(region)) is { } tab)
            driver.Click(tab);
        if (driver.Find(button => button.Tag is int id && id == country) is { } flag)
            driver.Click(flag);
        else
            report.Find($"{code} is not offered");
        if (plan.Career.Club == 0)
            return;
        while (driver.Find(button => button.Tag is Club club && club.ID == plan.Career.Club) is not { } box || !driver.Click(box))
        {
            if (!driver.TryClick("LeagueRightBtn"))
                return;
            if (driver.Find(button => button.Tag is Club club && club.ID == plan.Career.Club) is { } found)
            {
                driver.Click(found);
                return;
            }
        }
    }

    /// <summary>Saves the career and returns to the title page.</summary>
    private void GoToTitle()
    {
        if (driver.Look(() => UI.Current) != null)
        {
            SaveGame();
            driver.Click("SideBar/Settings");
            driver.Click("LeaveBtn");
            driver.Click("ConfirmBtn");
        }
        // After an update the game shows what has changed.
        dialogs.CloseAll();
    }

    /// <summary>Returns to the title page and loads the career that was saved last.</summary>
    private void LoadGame()
    {
        GoToTitle();
        driver.Click("LoadGameBtn");
        driver.Click("BtnLoad");
        driver.WaitFor(() => UI.Current != null);
        WaitForWorld();
    }

    private void SaveGame()
    {
        dialogs.AnswerAll();
        // Returning to the club can open a dialog.
        driver.TryClick("ClubButton");
        dialogs.AnswerAll();
        driver.Click("SideBar/Settings");
        driver.Click("SaveBtn");
        WaitForWorld();
    }
}
