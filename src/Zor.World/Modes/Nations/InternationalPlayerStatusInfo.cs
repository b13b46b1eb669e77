namespace Zor.World;

/// <summary>What is kept about a player of the user's national team, beside what his club knows.</summary>
public sealed class InternationalPlayerStatusInfo : PlayerStatusInfo
{
    private const int DailyFitnessIncreaseCap = 10,
        AgeOfSlowRecovery = 32,
        LeastRecovery = 2,
        FullFitness = 100;

    private InternationalPlayerTeamCohesion cohesion = new();

    public int PlayerId { get; set; }

    /// <summary>How well he has settled in the team, worked out anew each time it is asked for.</summary>
    public override PlayerTeamCohesion Cohesion
    {
        get
        {
            if (PlayerId != 0)
                cohesion.Set(PlayerData);
            return cohesion;
        }
        set => cohesion = (InternationalPlayerTeamCohesion)value;
    }

    public PlayerData PlayerData => Game.playerData(PlayerId);

    /// <summary>Begins with the fitness that he has at his club.</summary>
    public void Init(int playerId)
    {
        PlayerId = playerId;
        Fitness = (byte)PlayerData.Fitness;
    }

    /// <summary>Once a day.</summary>
    public void ProcessFitness()
    {
        var player = PlayerData;
        if (player.IsInjured)
        {
            Fitness = (byte)player.Fitness;
            return;
        }
        int gain = LeastRecovery + Game.GetInstance().Random.GetRand() % (player.Age < AgeOfSlowRecovery ? 5 : 3);
        gain = (int)UserManagerProfileController.ApplyAttributeModifier(ManagerAttributes.Conditioning, gain);
        Fitness = (byte)Math.Min(FullFitness, Fitness + Math.Min(gain, DailyFitnessIncreaseCap));
    }
}
