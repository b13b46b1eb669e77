namespace Zor.World;

public sealed partial class Training
{
    private const int MostChemistry = 20;

    /// <summary>The players whose strength or speed the last session has raised, by attribute.</summary>
    public OrderedDictionary<int, List<int>> attributeIncrease { get; } = [];

    /// <summary>Trains the user's squad once with the drills of the week.</summary>
    /// <returns>Whether it was the regular session of the week, not an extra one.</returns>
    public static bool Process()
    {
        Game.GetInstance().g_futureRespQueue.RemoveAll(reaction => reaction.type is 1 or 2);
        GetInstance().RunTrainingDrills();
        return CanTrainingBeRun();
    }

    public static int GetAttributeAlterationCap() => TrainingConfig.AttributeCap;

    public void RunTrainingDrills()
    {
        var squad = Game.CurrentUserClubData!.squad;
        AddMissingTrainingPlayers();
        Train(squad);
        squad.RefreshPlayerCachedRatings();
    }

    public void AddMissingTrainingPlayers()
    {
        foreach (var player in Game.CurrentUserClubData!.squad.playerData)
            AddTrainingPlayer(player);
    }

    /// <summary>
    /// Credits the days of a session to a player. Depending on his age they make him better, lengthen his peak or slow his decline.
    /// </summary>
    public void ApplyTrainingIncrease(float days, PlayerData player)
    {
        var record = Manager.TrainingPlayer[player.Id];
        var summary = Manager.LastReportSummary;
        switch (player.RatingState)
        {
            case PlayerRatingState.INCREASING:
                record.DaysIncrease += days;
                record.DeclineDelay += Math.Max(days - TrainingConfig.IncreaseDaysAmount, 0);
                summary.ImprovedPlayersAmount++;
                break;
            case PlayerRatingState.PEAK:
                record.DeclineDelay += days;
                summary.PlayersAtPeakAmount++;
                break;
            default:
                record.DeclineDecrease += Math.Max(days - TrainingConfig.DeclineDecreaseAmount, 0);
                summary.PlayersPastPeakAmount++;
                break;
        }
    }

    private void Train(PlayerSquad squad)
    {
        var summary = Manager.LastReportSummary = new TrainingReportSummary();
        attributeIncrease.Clear();
        var group = squad.playerData.FindAll(player => !player.IsInjured);
        summary.InjuredPlayers = squad.playerData.Count - group.Count;
        int[] drills = TrainingManager.GetIncreaseAmounts();
        summary.FitnessIncrease = Manager.IsTrainingAvailable() ? Manager.GetFitnessIncrease() : TrainingReportSummary.NoFitness;
        if (summary.FitnessIncrease > 0)
            squad.ProcessFitness(summary.FitnessIncrease);
        int tactical = CountOf(TrainingSession.TACTICAL, drills);
        foreach (var player in group)
        {
            if (tactical > 0)
                ApplyTeamChemistryIncrease(
                    player,
                    1 + (double)Facilities.GetDrillIncrease(FacilitiesConstants.TRAINING_TACTICAL) * tactical / 100
                );
            ApplyTrainingIncrease(GetTrainingIncrease(player, drills), player);
            ApplyPhyscialAttributesIncrease(player, CountOf(TrainingSession.PHYSICAL, drills));
        }
    }

    private static void ApplyTeamChemistryIncrease(PlayerData player, double factor)
    {
        if (player.TeamCohesion is { } cohesion)
            cohesion.AlterTrainingCohesion(Math.Clamp((int)(cohesion.Total * factor) - cohesion.Total, 1, MostChemistry));
    }

    private void ApplyPhyscialAttributesIncrease(PlayerData player, int drills)
    {
        float[] alterations = Manager.TrainingPlayer[player.Id].attributeAlterations;
        foreach (byte attribute in AttributesFunctions.GetPhysicalAttributesDisplayOrder(player.IsGoalKeeper))
        {
            if (!attributeIncrease.TryGetValue(attribute, out var players))
                attributeIncrease[attribute] = players = [];
            players.Add(player.Id);
            alterations[attribute] = Math.Min(
                alterations[attribute] + TrainingConfig.PhysicalAttrIncrease * drills,
                GetAttributeAlterationCap()
            );
        }
    }
}
