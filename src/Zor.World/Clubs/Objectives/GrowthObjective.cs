namespace Zor.World;

/// <summary>An objective about young players and the growth of the club.</summary>
public sealed class GrowthObjective : AmountObjective
{
    private const int BestFifteen = 15;

    public GrowthObjective() { }

    public GrowthObjective(GrowthObjective template)
        : base(template) { }

    public override bool IsLimit => SubType == ClubObjectiveSubType.ReduceAverageSquadAge;

    public override ClubObjectivesData Copy() => new GrowthObjective(this);

    public override void SetUniqueProperties()
    {
        switch (SubType)
        {
            case ClubObjectiveSubType.IncreaseClubValueShort or ClubObjectiveSubType.IncreaseClubValueLong:
                CurrentAmount = Game.CurrentUserClubData!.SquadValue;
                AmountNeeded = Raised(CurrentAmount);
                break;
            case ClubObjectiveSubType.InvestorIncreaseClubRating:
                CurrentAmount = Game.CurrentUserClubData!.GetTopFifteenTeamDisplayRating(BestFifteen);
                // The template names the rise, and the target may have been set from it before.
                double target =
                    CurrentAmount
                    + (ClubObjectives.StaticGrowthObjectives.Find(template => template.SubType == SubType)?.AmountNeeded ?? 0);
                if (AmountNeeded != target)
                    AmountNeeded += CurrentAmount;
                break;
        }
    }

    /// <param name="endSeason">Whether the season that is judged is over.</param>
    public override void UpdateObjectiveProgress(bool endSeason)
    {
        switch (SubType)
        {
            case ClubObjectiveSubType.YoungPlayerMinsShort or ClubObjectiveSubType.YoungPlayerMinsLong:
                string season = Season.GetCurrentSeasonID();
                CurrentAmount = Math.Max(
                    CurrentAmount,
                    Game.CurrentUserClubData!.YouthPlayedMinutes(endSeason ? Season.GetPreviousSeasonID(season) : season)
                );
                break;
            case ClubObjectiveSubType.IncreaseClubValueShort or ClubObjectiveSubType.IncreaseClubValueLong:
                CurrentAmount = Game.CurrentUserClubData!.SquadValue;
                break;
            case ClubObjectiveSubType.ReduceAverageSquadAge:
                CurrentAmount = Game.CurrentUserClubData!.AverageAge;
                break;
            case ClubObjectiveSubType.InvestorIncreaseClubRating:
                CurrentAmount = Game.CurrentUserClubData!.GetTopFifteenTeamDisplayRating(BestFifteen);
                break;
        }
    }

    public override void CheckObjectiveComplete()
    {
        if (IsOver)
            return;
        UpdateObjectiveProgress(true);
        Decide();
    }

    public override string GetCurrentAmountDisplayText() =>
        SubType switch
        {
            ClubObjectiveSubType.IncreaseClubValueShort or ClubObjectiveSubType.IncreaseClubValueLong => Money(CurrentAmount),
            _ => GetTitle() == "" ? "" : Plain(CurrentAmount),
        };

    public override string GetTitle() =>
        SubType switch
        {
            ClubObjectiveSubType.YoungPlayerMinsShort or ClubObjectiveSubType.YoungPlayerMinsLong => Translation.GetText(
                "club-obj-youthtime",
                ("number", Plain(AmountNeeded))
            ),
            ClubObjectiveSubType.YoungPlayerDevelopment => Translation.GetText("club-obj-youthgrow", ("number", Plain(AmountNeeded))),
            ClubObjectiveSubType.SignYoungPlayersShort or ClubObjectiveSubType.SignYoungPlayersLong => Translation.GetText(
                "club-obj-youthsign",
                ("number", Plain(AmountNeeded))
            ),
            ClubObjectiveSubType.FacilityUpgradeShort or ClubObjectiveSubType.FacilityUpgradeLong => Translation.GetText(
                "club-obj-upfac",
                ("number", Plain(AmountNeeded))
            ),
            ClubObjectiveSubType.IncreaseClubValueShort or ClubObjectiveSubType.IncreaseClubValueLong => Translation.GetText(
                "club-obj-s-clubval",
                ("number", Money(AmountNeeded))
            ),
            ClubObjectiveSubType.ReduceAverageSquadAge => Translation.GetText("club-obj-squadage", ("number", Plain(AmountNeeded))),
            ClubObjectiveSubType.InvestorIncreaseClubRating => Translation.GetText(
                "investor-objective-clubrating",
                ("x", Plain(AmountNeeded))
            ),
            _ => "",
        };
}
