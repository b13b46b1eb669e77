namespace Zor.World;

/// <summary>
/// The academy of the user's club. Young players come for a trial in groups. The user can sign some; the others leave when the next group
/// comes.
/// </summary>
public static partial class YouthAcademy
{
    private const int DaysOfWeek = 7;
    private const int YoungestAge = 16;
    private const int OldestAge = 17;
    private const int MonthsAfterNewJob = 6;
    private const int ContractYears = 2;

    private static Game Game => World.Game.GetInstance();

    private static YouthManager Youth => Game.g_youthManager;

    private static int Level => Facilities.GetFacilityLevel(Facility.YouthAcademy);

    /// <summary>Creates the next players on trial when their day has come.</summary>
    /// <returns>Whether new boys have come.</returns>
    public static bool ProcessYouthIntake()
    {
        if (World.Game.CurrentUserClubData is not { } club || Youth.NextYouthIntakeDate.Date > Game.CurrentDate.Date)
            return false;
        Youth.ClearPreviousYouthIntake();
        // Players on trial are not added to the world, so its number of players stays the same.
        int players = Game.g_PlayerData.Count,
            size = GetIntakeSize(Level);
        for (int i = 0; i < size; i++)
        {
            var boy = MakeBoy(Game.g_PlayerData.GetAt(World.Game.RandomRange(0, players)), club);
            Youth.CurrentIntakePlayers.Add(boy);
            CreatePredictionsForPlayer(boy);
        }
        AnalyticsController.LogEvent("youthIntake");
        Youth.NextYouthIntakeDate = Youth.NextYouthIntakeDate.AddDays(GetYouthIntakeWeeks(Level) * DaysOfWeek);
        Youth.YouthThisIntake = 0;
        TasklistManager.CreateTask(TaskType.YouthIntake, true, Constants.YOUTH_PLAYERS_SCREEN);
        return true;
    }

    /// <summary>Estimates the range of a player's present rating and of his potential.</summary>
    public static void CreatePredictionsForPlayer(PlayerData player)
    {
        var prediction = new YouthPredictedRatings();
        SetPotentialRange(player, prediction);
        SetRatingRange(player, prediction);
        // The estimate of his rating must not be above that of his potential.
        prediction.UpperRating = Math.Min(prediction.UpperRating, prediction.UpperPotential);
        prediction.LowerRating = Math.Min(prediction.LowerRating, prediction.UpperRating);
        Youth.YouthPlayerPredictions.Add(player.Id, prediction);
    }

    public static void SetPotentialRange(PlayerData player, YouthPredictedRatings prediction) =>
        (prediction.LowerPotential, prediction.UpperPotential) = new YouthAcademyRatingEstimation().GetPotentialRangePrediction(player);

    public static void SetRatingRange(PlayerData player, YouthPredictedRatings prediction) =>
        (prediction.LowerRating, prediction.UpperRating) = new YouthAcademyRatingEstimation().GetCurrentRatingRangePrediction(player);

    /// <summary>What a player on trial earns a week if he signs now.</summary>
    public static int GetWage(PlayerData player)
    {
        var contract = new PlayerContract();
        // When he signs, his contract is drawn again, with the same random numbers.
        Game.Undisturbed(() => contract.Generate(player, World.Game.CurrentUserClubData!, ContractYears));
        return contract.Wage;
    }

    /// <summary>Makes a player on trial a member of the user's reserves.</summary>
    public static void PromoteYouthPlayer(PlayerData player)
    {
        Debug.Assert(YouthManager.IsTemporaryPlayerId(player.Id), $"{player.Name} is not on trial");
        if (PlayerRespawnController.RegisterYouthAcademySigning(player) == 0 || World.Game.CurrentUserClubData is not { } club)
            return;
        player.MoveTo(club.ID);
        club.squad.AddPlayer(player.Id, eSquadAction.Respawned);
        player.Contract.Generate(player, club, ContractYears);
        player.SquadStatus = ePlayerSquadStatus.Youngster;
        PlayerStatusInfo.Init(Game.CurrentManagedClub.PlayerStatus, player, 0, false);
    }

    public static bool IsPlayerInYouthAcademy(int playerID) => Youth.YouthPlayers.Contains(playerID);

    /// <summary>Resets the academy when the user takes a new job. The next players come some months later.</summary>
    public static void ClearYouthAcademy() =>
        Game.g_youthManager = new YouthManager { NextYouthIntakeDate = Game.CurrentDate.AddMonths(MonthsAfterNewJob) };

    private static PlayerData MakeBoy(PlayerData template, Club club)
    {
        byte potential = PlayerRespawnController.GenerateYouthPotential();
        int nationality = PlayerRespawnController.GetYouthAcademyRespawnNationality(potential, template.Position);
        if (nationality < 1)
            nationality = club.CountryDataID;
        var colour = PlayerRespawnController.GetColourForYouth();
        int id = Youth.GetNextTemporaryPlayerId();
        return PlayerRespawnController.RespawnYouthPlayerForClub(
            id,
            template,
            World.Game.RandomRange(YoungestAge, OldestAge + 1),
            nationality,
            potential,
            colour
        );
    }
}
