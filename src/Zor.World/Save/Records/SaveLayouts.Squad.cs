namespace Zor.World;

/// <remarks>Tactics, training, scouts and the academy.</remarks>
internal static partial class SaveLayouts
{
    private static void AddSquad()
    {
        Record<cInstructions>()
            .Rows(
                c => c.formationid,
                c => c.attackingstyle.value,
                c => c.counterattack,
                c => c.menbehindball,
                c => c.mentality.value,
                c => c.passingstyleid.value,
                c => c.playoffside,
                c => c.pressingid.value,
                c => c.tacklingstyle.value,
                c => c.tempoid.value,
                c => c.tightmarking,
                c => c.useplaymaker,
                c => c.usetargetman,
                c => c.plyrinst
            )
            .Row(
                (writer, c) => writer.Write(Array.ConvertAll(c.playerRoles, role => role?.value ?? 0)),
                (reader, c) => c.playerRoles = Array.ConvertAll(reader.Read<int[]>(), value => (TacticsRole?)new TacticsRole(value)),
                c => c.playerRoles
            )
            .Rows(
                c => c.attforwards.value,
                c => c.attmidfielders.value,
                c => c.attwingers.value,
                c => c.width.value,
                c => c.backline.value,
                c => c.creativity.value,
                c => c.captain.value,
                c => c.penaltytaker.value,
                c => c.deadballtakerleft.value,
                c => c.deadballtakerright.value,
                c => c.cornertakerleft.value,
                c => c.cornertakerright.value,
                c => c.captainid,
                c => c.penaltytakerid,
                c => c.deadballtakerleftid,
                c => c.deadballtakerrightid,
                c => c.cornertakerleftid,
                c => c.cornertakerrightid,
                c => c.workrateid.value,
                c => c.formationFluidityid.value,
                c => c.attbuildupplay.value,
                c => c.timewasting.value,
                c => c.sweeperKeeper
            )
            // These are temporary changes during a match.
            .Forgets(c => c.mentality.modded, c => c.mentality.unmoddedValue)
            // This list contains the same instructions as above.
            .ForgetsHidden<cInstructions>("options");
        Record<cTactics>()
            .Rows(c => c.lineUp, c => c.time, c => c.pending, c => c.inst)
            .Since(25, c => c.captain)
            .Since(33, c => c.takersAway)
            .Since(34, c => c.isPicked);
        Record<CustomFormation>().Rows(c => c.Name, c => c.Formation, c => c.Instructions);
        Record<LoanReport>().Rows(l => l.PlayerID, l => l.StartRating);
        Record<Scout>()
            .Rows(s => s.id)
            .Since(19, s => s.Name)
            // A scout works these out from the squad before he judges a player.
            .ForgetsHidden<Scout>(
                "playerRatingEstimation",
                "squadMaxRating",
                "squadMinRating",
                "startingMaxRating",
                "startingMinRating",
                "youthMaxRating"
            );
        Record<ScoutManager>()
            .Rows(s => s.g_Scouts, s => s.g_ScoutingSearch, s => s.g_lastScoutSearch, s => s.g_lastScoutCountries, s => s.g_PlayersScouted);
        Record<ScoutSearch>()
            .Rows(
                s => s.searchid,
                s => s.staffid,
                s => s.datestart,
                s => s.dateend,
                s => s.type,
                s => s.id,
                s => s.positions,
                s => s.roleID,
                s => s.scoutfor,
                s => s.attributes,
                s => s.age,
                s => s.value,
                s => s.contractLength,
                s => s.transferStatus,
                s => s.league,
                s => s.country,
                s => s.club,
                s => s.nationality,
                s => s.countries,
                s => s.results,
                s => s.viewed,
                s => s.deleted
            );
        Record<ScoutSearchPlayer>()
            .Rows(s => s.playerid, s => s.recommendation, s => s.recommendationAttributes, s => s.prediction)
            // Two grades that were never used.
            .Gone<long>(20)
            .Rows(s => s.rating, s => s.deleted, s => s.lowerPotential, s => s.higherPotential, s => s.lowerRating, s => s.higherRating);
        Record<AttributeSearch>().Rows(a => a.attributeID, a => a.maximumValue, a => a.minimumValue);
        Record<TrainingManager>()
            .Rows(
                t => t.TrainingPlayer,
                t => t.Sessions,
                t => t.LastSessionDate,
                t => t.SessionCount,
                t => t.LastReportSummary,
                t => t.PlayerChanges,
                t => t.ImprovedPlayers,
                t => t.TrainingCreditCost,
                t => t.UsedRewardAd,
                t => t.ManagerTraitSession,
                t => t.LoanReports
            )
            // Developers switch this on until the game is closed.
            .Forgets(t => t.DebugYouthTraining);
        Record<TrainingPlayer>().Rows(t => t.attributeAlterations, t => t.DaysIncrease, t => t.DeclineDecrease, t => t.DeclineDelay);
        Record<TrainingPlayerChanges>().Rows(t => t.TrainingDate, t => t.PlayerChanges);
        Record<TrainingReportSummary>()
            .Rows(
                t => t.ImprovedPlayersAmount,
                t => t.PlayersAtPeakAmount,
                t => t.PlayersPastPeakAmount,
                t => t.InjuredPlayers,
                t => t.FitnessIncrease
            );
        Record<YouthManager>()
            .Rows(y => y.NewPromotedYouthPlayers)
            .Gone<List<int>>(5)
            .Since(5, y => y.CurrentIntakePlayers, y => y.NextTemporaryPlayerId)
            .Rows(y => y.YouthPlayers, y => y.YouthThisIntake, y => y.NextYouthIntakeDate, y => y.YouthPlayerPredictions);
        Record<YouthPredictedRatings>().Rows(y => y.LowerPotential, y => y.UpperPotential, y => y.LowerRating, y => y.UpperRating);
    }
}
