using System.Diagnostics;
using Avalonia.Controls;
using Avalonia.VisualTree;
using Zor.Core;
using Zor.Desktop;
using Zor.World;

namespace Zor.Tools;

/// <remarks>
/// Does everything that a player can do with his career, in random order, while another program kills the game at some moment.
/// </remarks>
public sealed partial class ZorBot
{
    private const int StepsBetween = 8;

    private void TakeTurns()
    {
        Action[] turns = [LetDaysPass, LetDaysPass, SeeMatch, SeeMatch, GoBackToGoodSave, ChangeLanguage, BeginAnother, LoseJob];
        for (var clock = Stopwatch.StartNew(); clock.Elapsed < plan.Turns; )
        {
            var turn = turns[Random.Shared.Next(turns.Length)];
            report.Tell($"{clock.Elapsed.TotalSeconds:0} s: {turn.Method.Name}");
            turn();
        }
        driver.Do(LastSave.Make);
    }

    private void OpenCareer()
    {
        WaitForWorld();
        if (driver.Look(() => UI.Current == null))
            LoadGame();
    }

    private void LetDaysPass()
    {
        OpenCareer();
        for (int step = 0; step < StepsBetween; step++)
        {
            Now();
            Step();
            WaitForWorld();
        }
    }

    private void SeeMatch()
    {
        OpenCareer();
        GoToMatch();
        while (IsInMatch)
            LetDaysPass();
    }

    /// <summary>Returns to an older save, as a user can after an error in the calendar.</summary>
    private void GoBackToGoodSave()
    {
        OpenCareer();
        driver.Look(() =>
        {
            Save.KeepGoodSave();
            return ModalController.Instance.ShowAutomatedErrorModal(_ => { }, ModalController.Instance.CloseModal);
        });
        driver.Click("BackBtn");
        driver.WaitFor(() => UI.Current != null);
    }

    private void ChangeLanguage()
    {
        GoToTitle();
        driver.Click("LanguageBtn");
        var languages = driver.Look(() => Driver.Scope.GetVisualDescendants().OfType<ListBoxItem>().ToList());
        driver.Click(languages[Random.Shared.Next(languages.Count)]);
    }

    private void BeginAnother()
    {
        GoToTitle();
        StartNewGame();
    }

    /// <summary>Loses the job. This is done in another career, since hardly any club would want the manager afterwards.</summary>
    private void LoseJob()
    {
        BeginAnother();
        LetDaysPass();
        driver.Do(() =>
        {
            if (Game.CurrentUserClub != null)
                Game.GetInstance().LeaveManagedClub();
            UI.Current?.ChangeScreen(Constants.CLUB_OVERVIEW_SCREEN, forceRedraw: true);
            SackedModal.Open();
        });
        LetDaysPass();
    }
}
