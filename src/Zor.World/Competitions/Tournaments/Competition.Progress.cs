namespace Zor.World;

/// <remarks>Every morning and every evening, the competitions do whatever is due.</remarks>
public partial class Competition
{
    private const int TurnsOfQualifiers = 4;

    /// <summary>
    /// Begins editions and makes the draws that are due. A competition that fails does not hold up the others, and tries again the next
    /// day.
    /// </summary>
    public static void ProgressCompetitionIfRequired()
    {
        var game = Game.GetInstance();
        foreach (var competition in game.g_competitions.Values.ToList())
            game.Do(competition.Name, competition.Progress);
    }

    /// <summary>Stops the calendar for draws that concern the user's club.</summary>
    public static void DrawNextRoundIfDueDayArrived()
    {
        if (Game.CurrentUserClub is not { ClubID: var user })
            return;
        var game = Game.GetInstance();
        // Competitions without play-offs show their groups on the same day as the one before them in the list.
        int day = 1;
        foreach (var competition in game.g_competitions.Values.Where(competition => competition.IsClubMode))
        {
            if (IsCompetitionEuropean(competition))
                day = competition.Qualifiers.Turn is { Count: TurnsOfQualifiers } turns ? turns[^1].Date.Day + 1 : 0;
            if (
                competition.StartMonth == game.CurrentDate.Month + 1
                && day == game.CurrentDate.Day
                && competition.ClubIDs.Contains(user)
                && competition.Status == ContinentalCompStatus.GroupStage
            )
            {
                GameLoopController.Instance.PauseGameLoopForContinentalDraw(competition);
            }
            else if (competition.Qualifiers.InCup.Contains(user) && competition.Status == ContinentalCompStatus.AwaitingPlayoffDraw)
            {
                competition.DrawPlayoffRound();
                competition.Qualifiers.CurrentRound = 2;
                GameLoopController.Instance.PauseGameLoopForCupDraw(competition.Qualifiers);
            }
        }
    }

    private void Progress()
    {
        switch (Status)
        {
            case ContinentalCompStatus.NotInitialised or ContinentalCompStatus.InternationalFinal:
                // A competition that takes clubs from another one begins with that one's draw.
                if (Rules.BeginsWithKnockoutOf == null)
                    CreateCompetition(Game.GetInstance().g_season.SeasonID);
                if (
                    IsClubMode
                    && Status == ContinentalCompStatus.GroupStage
                    && Game.CurrentUserClub is { ClubID: var user }
                    && ClubIDs.Contains(user)
                )
                    GameLoopController.Instance.PauseGameLoopForContinentalDraw(this);
                break;
            case ContinentalCompStatus.GroupStageComplete:
                DrawCupFromGroups(ID);
                break;
            case ContinentalCompStatus.AwaitingCupDraw when IsOfOneCountry:
                DrawNextRoundForScottishLeagueCup(ID, CurrentCupTurnID);
                break;
            case ContinentalCompStatus.AwaitingCupDraw:
                DrawNextRound(ID, CurrentCupTurnID);
                break;
            case ContinentalCompStatus.AwaitingPlayoffDraw:
                DrawPlayoffRound();
                break;
        }
    }
}
