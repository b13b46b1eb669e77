namespace Zor.World;

public partial class Competition
{
    /// <summary>Writes down the winner, rewards both clubs and tells the user the result.</summary>
    private void EndFinal(Fixture fix)
    {
        var game = Game.GetInstance();
        bool isHomeWinner = fix.homeActualScore > fix.awayActualScore;
        var (winner, loser) = isHomeWinner ? (fix.HomeTeamID, fix.AwayTeamID) : (fix.AwayTeamID, fix.HomeTeamID);
        Cup.InCup.Remove(loser);
        string name = Helpers.GetCompetitionName(fix.competitiontype, ID);
        if (IsOfOneCountry)
        {
            Game.clubData(winner)!.WonDomesticCup(0);
        }
        else if (Rules.IsGreatTitle)
        {
            Game.clubData(winner)!.WonContinentalCup(name);
            Game.clubData(loser)!.ContinentalCupRunnerUp(name);
        }
        if (Game.GetCurrentUserClubID() is not 0 and var user)
            TellOfFinal(fix, user, winner);

        if (!game.g_continental_seasonlog.TryGetValue(ID, out var log))
            game.g_continental_seasonlog[ID] = log = new ContinentalSeasonLogDictionary();
        log.Add(SeasonID, winner);
        new HonoursHelper().AddWinnerToHonours(this, winner, game.g_season.SeasonID);
        if (ID == game.g_competitions.Keys.Min())
            Awards.CalculateAnnualContinentalAwards();
    }

    private void TellOfFinal(Fixture fix, short user, short winner)
    {
        if (user == winner)
        {
            var profile = Game.GetInstance().ManagedClubProfile;
            int prize = Award("WINNER");
            new CompetitionWin(CompetitionType.Continental, ID, prize).Celebrate();
            if (IsOfOneCountry)
                MessageManager.CupFinalWon(fix, prize);
            else
                MessageManager.ContiCupFinalWon(ID, fix, prize);
            ClubWorldCupMessageHandler.TriggerFinalMessage(fix, this, prize, managedClubWon: true);
            TasklistManager.CreateTask(TaskType.CompCompletion, true, Constants.INBOX_SCREEN, Messages.GetNewestMessage()?.Id ?? -1);
            profile.AddContinentalTrophy(ID);
            profile.CurrentClubConfidence.AwardCompetitionWinConfidence((int)CompetitionType.Continental);
        }
        else if (fix.IsForSpecificTeam(user))
        {
            ClubWorldCupMessageHandler.TriggerFinalMessage(fix, this, Award("RUNNER_UP"), managedClubWon: false);
            if (ID != (int)CompetitionID.ClubWorldCup)
                MessageManager.CupFinalLost(fix);
        }
        else
        {
            ClubWorldCupMessageHandler.TriggerNotInFinalMessage(fix, this);
        }
        MessageManager.ContiCupFinalResult(ID, fix);
    }
}
