using System.ComponentModel;
using System.Globalization;
using Spectre.Console;
using Spectre.Console.Cli;
using Zor.Core;
using Zor.World;
using static Zor.Tools.LeverTrial;

namespace Zor.Tools;

/// <summary>
/// Tests each skill, trait and building: plays a club with and without it, and compares the effect with what the game promises.
/// </summary>
public sealed class LeversVerb : Command<LeversVerb.Options>
{
    public sealed class Options : VerbOptions
    {
        [CommandOption("--club <NAME>")]
        [Description("The club's name, or its id; to the best of the world nobody better could come")]
        [DefaultValue("Brighton United")]
        public string Club { get; init; } = "";

        [CommandOption("--seed <SEED>")]
        [Description("Where the career's chance begins")]
        [DefaultValue(7)]
        public int Seed { get; init; }
    }

    private const int Low = 3,
        High = 10;

    /// <summary>How many days of the season are over at the test. Half of it has been played, so that boards judge the manager.</summary>
    private const int DaysOfSeason = 196;

    private static Club Club => Game.CurrentUserClubData!;

    public override int Execute(CommandContext context, Options options, CancellationToken cancellation)
    {
        var game = WorldLoader.Load();
        Save.CurrentSlot = -1;
        if (World.Club.Find(options.Club) is not { } club || LeagueData.GetLeague(club.LeagueID) == null)
        {
            Console.Error.WriteLine($"No league has a club {options.Club}.");
            return ExitCodes.WrongUse;
        }
        using (var run = new CareerRun(game, new CareerPlan(CountryData.GetCode(club.AssociationID), club.ID, options.Seed, "")))
            run.To(Association.GetSeasonStartDate(club.AssociationID, Season.GetCurrentSeasonID()).AddDays(DaysOfSeason));
        UserManagerProfileData.UserManagerProfile.UsersObtainedTraits.Clear();
        var table = new Table { Border = TableBorder.Simple };
        table.AddColumns("lever", "promised", "found", "");
        int broken = 0;
        foreach (var lever in Buildings().Concat(Works()).Concat(Drills()).Concat(Skills()).Concat(Traits()).Concat(Boosts()))
        {
            broken += lever.KeepsItsWord ? 0 : 1;
            table.AddRow(lever.Name, Text(lever.Promised, lever.IsShare), Text(lever.Found, lever.IsShare), lever.KeepsItsWord ? "" : "!");
        }
        AnsiConsole.Write(table);
        Console.WriteLine(broken == 0 ? "every lever keeps its word" : $"{broken} levers do not keep their word");
        return broken == 0 ? ExitCodes.Success : ExitCodes.Findings;
    }

    private static string Text(double value, bool isShare) =>
        value.ToString(isShare ? "+0.0%;-0.0%;0%" : "+#,0.##;-#,0.##;0", CultureInfo.InvariantCulture);

    private static IEnumerable<ClubLever> Buildings()
    {
        yield return new(
            "training ground 10: midfielders in the week's panel",
            Growth(OfBuilding(Facility.Training, Low, High, () => Panel(BasicPosition.Midfielder))),
            Growth(
                OfBuilding(
                    Facility.Training,
                    Low,
                    High,
                    () => ClubPlays.DaysOfGrowth(player => player.BasicPosition == BasicPosition.Midfielder)
                )
            )
        );
        yield return new(
            "academy 10: training of the boys",
            Steps(Facility.YouthAcademy, FacilitiesConstants.YOUTH_TRAINING, FacilitiesConfig.YOUTH_TRAINING_EFFECT),
            Growth(OfBuilding(Facility.YouthAcademy, Low, High, () => ClubPlays.DaysOfGrowth(player => player.Age < 24)))
        );
        yield return new(
            "academy 10: boys on trial",
            Growth((Boys(Low), Boys(High))),
            Growth(OfBuilding(Facility.YouthAcademy, Low, High, () => ClubPlays.Boys().Count))
        );
        yield return new(
            "scouting 10: days for a report",
            Scouting.GetScoutReportReturnTime(High) - Scouting.GetScoutReportReturnTime(Low),
            Gain(OfBuilding(Facility.Scouting, Low, High, ClubPlays.DaysOfScout)),
            IsShare: false
        );
        yield return new(
            "club zone 10: fewer injuries",
            -(High - Low) * FacilitiesConfig.CLUB_INJURY_PREVENTION_EFFECT / 100,
            Growth(OfBuilding(Facility.ClubZone, Low, High, () => ClubPlays.Injuries().Count))
        );
        yield return new(
            "club zone 10: shorter breaks",
            -(High - Low) * FacilitiesConfig.CLUB_INJURY_RECOVERY_EFFECT / 100,
            Growth(OfBuilding(Facility.ClubZone, Low, High, () => ClubPlays.Injuries().Days))
        );
        yield return new(
            "club zone 4: money a season",
            Economy.CalcNextLevelTicketIncome()
                + Economy.CalcNextLevelTVIncome()
                + Economy.GetNextLevelMerchIncome()
                + Economy.GetNextLevelHospitalityIncome(),
            Gain(OfBuilding(Facility.ClubZone, Low, Low + 1, ClubPlays.Season)),
            IsShare: false
        );

        static double Boys(int level) => YouthAcademy.GetIntakeSize(level) / (double)YouthAcademy.GetYouthIntakeWeeks(level);
    }

    private static IEnumerable<ClubLever> Works()
    {
        var smallest = Stadium.yourStadium.Where(piece => !piece.isCorner).MinBy(piece => piece.pieceLevel)!;
        int level = Math.Min(smallest.pieceLevel + 2, Stadium.MAX_STAND_LEVEL),
            seats = StadiumBuilder.GetAddedSeats(smallest, level);
        if (seats > 0)
            yield return new(
                "two levels more on the lowest stand: money a season",
                Economy.GetSeasonOfGround(Club, seats) - Economy.GetSeasonOfGround(Club, 0),
                Play(() =>
                {
                    Facilities.AddStadiumSeats(Club.ID, seats);
                    return ClubPlays.Season();
                }) - Play(ClubPlays.Season),
                IsShare: false
            );
    }

    private static IEnumerable<ClubLever> Drills()
    {
        yield return new(
            "tactical drill: chemistry",
            Facilities.GetDrillIncrease(FacilitiesConstants.TRAINING_TACTICAL) / 100,
            Growth((Chemistry(null), Chemistry(Training.TrainingSession.TACTICAL)))
        );
        yield return new(
            "physical drill: fitness",
            Training.GetSessionFitnessIncrease(Training.TrainingSession.PHYSICAL),
            Gain((Fitness(null), Fitness(Training.TrainingSession.PHYSICAL))),
            IsShare: false
        );

        static double Chemistry(Training.TrainingSession? drill) =>
            Play(() => ClubPlays.AfterSession(drill, player => player.TeamCohesion!.Total));

        static double Fitness(Training.TrainingSession? drill) => Play(() => ClubPlays.AfterSession(drill, player => player.Fitness));
    }

    private static IEnumerable<ClubLever> Skills()
    {
        foreach (
            var (skill, line) in new[]
            {
                (ManagerAttributes.TrainingDef, BasicPosition.Defender),
                (ManagerAttributes.TrainingMid, BasicPosition.Midfielder),
                (ManagerAttributes.TrainingAtt, BasicPosition.Forward),
            }
        )
            yield return new($"skill {skill}", 0.25, OfSkill(skill, () => ClubPlays.DaysOfGrowth(player => player.BasicPosition == line)));
        yield return new("skill ManManagement: worries", -0.2, OfSkill(ManagerAttributes.ManManagement, ClubPlays.Worries));
        yield return new(
            "skill InjuryPrevention: injuries",
            -0.4,
            OfSkill(ManagerAttributes.InjuryPrevention, () => ClubPlays.Injuries().Count)
        );
        yield return new(
            "skill Transfers: signing-on fees",
            -0.2,
            OfSkill(ManagerAttributes.TransferNegotiator, () => ClubPlays.OfNewcomers(player => player.CalculatePlayerSigningFee(Club.ID)))
        );
        yield return new(
            "skill Wages",
            -0.1,
            OfSkill(
                ManagerAttributes.WageNegotiator,
                () => ClubPlays.OfNewcomers(player => player.GetAcceptableNewContractWage(Club.ID, 3))
            )
        );
        yield return new("skill Sponsors", 0.2, OfSkill(ManagerAttributes.Sponsorship, ClubPlays.Sponsors));
        yield return new("skill Fan shop", 0.2, OfSkill(ManagerAttributes.Merchandise, ClubPlays.Merchandise));
        yield return new("skill Conditioning: fitness regained", 0.5, OfSkill(ManagerAttributes.Conditioning, ClubPlays.Rest));
    }

    private static IEnumerable<ClubLever> Traits()
    {
        yield return Share(ManagerTraitArea.StartingBalance, () => Economy.CalcStartBalance(Club));
        yield return Share(ManagerTraitArea.FacilityBuildTime, () => StadiumStaticData.GetStadiumPieceBuildDays(Stadium.MAX_STAND_LEVEL));
        // Only players below this value are measured, since cohesion cannot exceed 100 and many are near it after half a season.
        double room = 100 / (1 + AmountOf(ManagerTraitArea.TeamChemistry));
        yield return Share(
            ManagerTraitArea.TeamChemistry,
            () =>
                Club
                    .squad.playerData.ConvertAll(player => player.TeamCohesion!)
                    .FindAll(chemistry => chemistry.RGYBAmount + chemistry.MatchAmount + chemistry.TrainingAmount <= room)
                    .Average(chemistry => chemistry.Total)
        );
        yield return Share(ManagerTraitArea.PlayerPatience, ClubPlays.Worries);
        yield return Share(
            ManagerTraitArea.TrainingRate,
            () =>
                ClubPlays.DaysOfGrowth(player =>
                    player.DisplayRating >= UserManagerProfileController.GetTraitMinPlayerRating(ManagerTraitArea.TrainingRate)
                )
        );
        yield return Points(ManagerTraitArea.FutureStar, () => ClubPlays.Boys().Potential);
        yield return Points(
            ManagerTraitArea.PlayerLoyalty,
            () => Club.squad.playerData.Average(player => player.HiddenAttributes.GetLoyaltyValue(player))
        );
        var name = OfTrait(ManagerTraitArea.TopTalent, ClubPlays.BestToJoin);
        yield return new("trait TopTalent: the best who would join", ManagerTraitData.TopTalentRatings[^1], Gain(name), IsShare: false);
        yield return new(
            "trait BigGamePlayers: nervous men",
            -1,
            Growth(OfTrait(ManagerTraitArea.BigGamePlayers, () => BigGamePlayersEvent.Nervous.Count))
        );
        // Without this trait boards judge nobody in his first season. So the highest level is compared with the lowest one.
        var patience = UserManagerProfileController.StaticTraits[(int)ManagerTraitArea.BoardPatience].Levels;
        yield return new(
            "trait BoardPatience: highest level beside the lowest",
            (1 + patience[^1].AffectAmount) / (1 + patience[0].AffectAmount) - 1,
            Growth(
                (
                    OfTrait(ManagerTraitArea.BoardPatience, ClubPlays.WeeksToDismissal, 0).With,
                    OfTrait(ManagerTraitArea.BoardPatience, ClubPlays.WeeksToDismissal).With
                )
            )
        );
    }

    private static IEnumerable<ClubLever> Boosts()
    {
        yield return Boost(BoostType.Fitness, 10, player => player.Fitness);
        yield return Boost(BoostType.Chemistry, 10, player => player.TeamCohesion!.Total);
        yield return Boost(BoostType.Morale, 1, player => player.Morale);
    }

    private static ClubLever Boost(BoostType kind, double promised, Func<PlayerData, double> look) =>
        new(
            $"boost {kind}",
            promised,
            Play(() =>
            {
                var player = Club.squad.playerData.First(player => !player.IsInjured);
                player.SetFitness(60);
                (player.TeamCohesion!.TrainingAmount, player.TeamCohesion.MatchAmount) = (0, 0);
                double before = look(player);
                PlayerBoosts.Give(player, kind, 1);
                return look(player) - before;
            }),
            IsShare: false
        );

    private static ClubLever Share(ManagerTraitArea area, Func<double> measure) =>
        new($"trait {area}", AmountOf(area), Growth(OfTrait(area, measure)));

    private static ClubLever Points(ManagerTraitArea area, Func<double> measure) =>
        new($"trait {area}", AmountOf(area), Gain(OfTrait(area, measure)), IsShare: false);

    private static double AmountOf(ManagerTraitArea area) => UserManagerProfileController.StaticTraits[(int)area].Levels[^1].AffectAmount;

    private static double Gain((double Before, double After) of) => of.After - of.Before;

    /// <summary>The effect of the usual drills on a line of the team, as the game shows it.</summary>
    private static double Panel(BasicPosition line)
    {
        WeeklyTraining.FillSlots();
        var drill = line == BasicPosition.Midfielder ? Training.TrainingSession.TECHNICAL : Training.TrainingSession.DEFENDING;
        int times = TrainingManager.GetIncreaseAmounts()[drill - Training.TrainingSession.ATTACKING];
        return 1 + times * Facilities.GetDrillIncrease(Training.GetSessionConstant(drill)) / 100;
    }

    /// <summary>The effect of an upgrade between two levels, at so many percent for each step.</summary>
    private static double Steps(Facility facility, byte upgrade, double percent) =>
        Gain(OfBuilding(facility, Low, High, () => Facilities.GetUpgradeLevel(upgrade))) * percent / 100;
}
