using System.Diagnostics;
using Avalonia.Input;
using Zor.Core;
using Zor.Desktop;

namespace Zor.Tools;

/// <remarks>Presses at random, in a career and in its matches, and returns to the club in between.</remarks>
public sealed partial class ZorBot
{
    private const int PressesAtOnce = 100,
        MostStepsBack = 60,
        MostStepsToMatch = 400;

    private void GoWild()
    {
        var wild = new BotWild(driver, plan.Career.Seed);
        var clock = Stopwatch.StartNew();
        int presses = 0;
        for (int round = 1; clock.Elapsed < plan.Wild; round++)
        {
            // Every second round is played in a match.
            if (round % 2 == 0)
                GoToMatch();
            for (int press = 0; press < PressesAtOnce && clock.Elapsed < plan.Wild; press++, presses++)
            {
                Now();
                wild.Do();
                if (IsInMatch)
                    matches.Pass();
                if (driver.Look(() => StallWatch.IsSignShown))
                {
                    report.Find("the game asks for patience for more than a minute");
                    return;
                }
            }
            wild.Restore();
            if (!ComeBack())
                return;
        }
        report.Tell($"{presses} presses at random");
    }

    private bool IsInMatch => driver.Look(() => UI.Current?.g_currentscreen == Constants.MATCH_SCREEN);

    private void GoToMatch()
    {
        for (int step = 0; step < MostStepsToMatch && !IsInMatch; step++)
        {
            WaitForWorld();
            Now();
            Step();
        }
    }

    /// <summary>Returns to the club from any page. There must always be a way.</summary>
    /// <returns>False when nothing does, which is a finding.</returns>
    private bool ComeBack()
    {
        for (int step = 0; step < MostStepsBack; step++)
        {
            WaitForWorld();
            if (dialogs.AnswerTop())
                continue;
            if (IsInMatch)
                matches.Leave();
            else if (driver.Look(() => UI.Current != null))
            {
                if (driver.IsInteractable("ContinueBtn"))
                    return true;
                driver.Strike(Key.Escape);
            }
            else if (!driver.Look(() => Stage.Current!.Page.Shown is LandingPage))
                driver.Strike(Key.Escape);
            else if (driver.IsInteractable("LoadGameBtn"))
                LoadGame();
            else
                StartNewGame();
        }
        report.Find($"nothing leads back from {Where()}");
        return false;
    }
}
