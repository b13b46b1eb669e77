namespace Zor.World;

public partial class PlayerData
{
    private const int FitnessMax = 100;
    private const int AgeOfSlowRecovery = 32;
    private const int MostFitnessOfADay = 10;

    /// <summary>
    /// How much fitness a whole match costs and a day of rest restores, by the average of the user's players.
    /// </summary>
    private const int CostOfMatch = 17;
    private const int CostOfMatchInGoal = 11;
    private const int RestOfADay = 4;

    /// <summary>0 to 100. Stored for the user's players; all others have at least 90.</summary>
    public int Fitness => IsAtUserClub && Game.CurrentUserClub != null ? FindStatusInfo()?.Fitness ?? 0 : CalcFitness();

    public bool IsNotMatchFit => !IsGoalKeeper && Fitness <= LackingMatchTimeFitnessCap && NotPlayedInLastMonth;

    /// <summary>The fitness of a player whom the user does not manage. It changes once a day.</summary>
    public int CalcFitness()
    {
        int day = Game.GetInstance().CurrentDate.Date.GetEpochSeed();
        return 90 + new RNG(unchecked(PlayerSeed + day) % Constants.MAX_SEED).GetRand() % 11;
    }

    /// <summary>How much fitness some minutes of a match cost him.</summary>
    public int CostOf(int minutes) =>
        (IsGoalKeeper ? CostOfMatchInGoal : CostOfMatch) * Math.Min(minutes, EngineQuick.FullTime) / EngineQuick.FullTime;

    /// <summary>How much fitness a player gets back until a match if he only rests.</summary>
    public static int RestBefore(Fixture? match) =>
        match == null ? 0 : RestOfADay * Math.Max((match.Time.Date - Game.GetInstance().CurrentDate.Date).Days, 0);

    /// <summary>Applies a training day to his fitness. The gain is drawn if none is given.</summary>
    public void ProcessFitnessForTraining(int increaseAmount)
    {
        int amount = increaseAmount;
        if (increaseAmount <= 0)
            amount = Conditioned(2 + Game.GetInstance().Random.GetRand() % (Age < AgeOfSlowRecovery ? 5 : 3));
        if (increaseAmount == 0 && PreSeason.isPreseasonTournamentActive)
            amount = Conditioned(2 * amount);
        if (StatusInfo is { } status)
            status.Fitness = (byte)GetFitnessAfterTraining(Math.Min(amount, MostFitnessOfADay));

        static int Conditioned(int value) =>
            (int)UserManagerProfileController.ApplyAttributeModifier(ManagerAttributes.Conditioning, value);
    }

    /// <summary>His fitness after training. Without matches he cannot become fully fit, and a fully fit player declines.</summary>
    public int GetFitnessAfterTraining(int change)
    {
        if (FindStatusInfo() is not { } status)
            return 0;
        int fitness = status.Fitness;
        if (IsGoalKeeper || !NotPlayedInLastMonth)
            fitness += change;
        else if (fitness > LackingMatchTimeFitnessCap)
            fitness = Math.Max(fitness - change, LackingMatchTimeFitnessCap);
        else
            fitness = Math.Min(fitness + change, LackingMatchTimeFitnessCap);
        return Math.Min(fitness, FitnessMax);
    }

    public void ApplyFitnessBoost(int amount, PlayerStatusInfo? status = null)
    {
        if ((status ?? StatusInfo) is { } entry)
            entry.Fitness = (byte)Math.Clamp(entry.Fitness + amount, 0, FitnessMax);
    }

    public void SetFitness(int newFitness)
    {
        if (StatusInfo is { } status)
            status.Fitness = (byte)Math.Clamp(newFitness, 0, FitnessMax);
    }

    /// <summary>Lowers his fitness after an injury: the longer it lasts, the more, but not below 40.</summary>
    public void ReduceFitnessForInjury(int injuryLength)
    {
        if (StatusInfo is not { Fitness: > 50 } status)
            return;
        int fitness = status.Fitness - injuryLength - 11;
        status.Fitness = (byte)(fitness > 39 ? fitness : 40 + Game.GetInstance().Random.GetRand() % 10);
    }
}
