namespace Zor.Desktop;

/// <summary>What the board thinks of the user, and the investor who takes its place at a club that the user has founded.</summary>
public sealed class BoardGalleryPage() : CareerPage("Board", Constants.BOARD_SCREEN, 217)
{
    public override IReadOnlyList<GalleryScene> Scenes =>
        [
            new("hardly any trust", LoseTrust),
            new("investor", () => MeetInvestor(Building())),
            new("investor after a miss", () => MeetInvestor(Building(isMissed: true))),
            new("investor of a place", () => MeetInvestor(InvestorObjective.GenerateObjectives()[0].Objective!)),
        ];

    private static void LoseTrust()
    {
        var confidence = Game.GetInstance().ManagedClubProfile.CurrentClubConfidence;
        int before = confidence.BoardConfidence;
        confidence.BoardConfidence = 0;
        UI.GetInstance().ChangeScreen(Constants.BOARD_SCREEN, forceRedraw: true);
        confidence.BoardConfidence = before;
    }

    internal static AmountObjective Building(bool isMissed = false)
    {
        var wish = (AmountObjective)
            ClubObjectives.StaticClubObjectives.Find(template => template.SubType == ClubObjectiveSubType.InvestorTrainingUpgrade)!.Copy();
        wish.UpdateObjectiveProgress(false);
        (wish.Length, wish.AmountNeeded, wish.Failed) = (
            ClubObjectiveLength.Short,
            Facilities.GetFacilityLevel(Facility.Training) + 1,
            isMissed
        );
        return wish;
    }

    /// <summary>Draws a page of a founded club with an investor, and restores the career at once for the next page.</summary>
    internal static void MeetInvestor(ClubObjectivesData wish, int page = Constants.BOARD_SCREEN)
    {
        var game = Game.GetInstance();
        var (profile, seasons) = (game.ManagedClubProfile, game.NumSeasonsPlayedThisSave);
        profile.CurInvestorObjective = new InvestorObjective
        {
            InvestorName = "Harbour & Finch",
            InvestorImage = SponsorUIData.GetLogoFileName(3),
            InitialInvestment = 500_000,
            CompletionReward = 1_000_000,
            Objectives = new ClubObjectivesList { ClubObjectives = [wish] },
        };
        (game.IsCreateClubSave, game.NumSeasonsPlayedThisSave) = (true, 0);
        UI.GetInstance().ChangeScreen(page, forceRedraw: true);
        (game.IsCreateClubSave, game.NumSeasonsPlayedThisSave) = (false, seasons);
        profile.CurInvestorObjective = new InvestorObjective();
    }
}
