namespace Zor.World;

/// <summary>What the first ten levels of a manager ask for and give.</summary>
public sealed class ManagerLevelConfig : DebugDataController
{
    public static short ManagerLevel1PointsReq = 0;
    public static short ManagerLevel2PointsReq = 100;
    public static short ManagerLevel3PointsReq = 250;
    public static short ManagerLevel4PointsReq = 500;
    public static short ManagerLevel5PointsReq = 750;
    public static short ManagerLevel6PointsReq = 1000;
    public static short ManagerLevel7PointsReq = 1500;
    public static short ManagerLevel8PointsReq = 2000;
    public static short ManagerLevel9PointsReq = 2500;
    public static short ManagerLevel10PointsReq = 3000;

    public static int ManagerLevel1CreditReward = 0;
    public static int ManagerLevel2CreditReward = 10;
    public static int ManagerLevel3CreditReward = 10;
    public static int ManagerLevel4CreditReward = 10;
    public static int ManagerLevel5CreditReward = 20;
    public static int ManagerLevel6CreditReward = 20;
    public static int ManagerLevel7CreditReward = 20;
    public static int ManagerLevel8CreditReward = 25;
    public static int ManagerLevel9CreditReward = 25;
    public static int ManagerLevel10CreditReward = 25;

    public static int ManagerLevel1FitnessBoostReward = 0;
    public static int ManagerLevel2FitnessBoostReward = 1;
    public static int ManagerLevel3FitnessBoostReward = 1;
    public static int ManagerLevel4FitnessBoostReward = 1;
    public static int ManagerLevel5FitnessBoostReward = 2;
    public static int ManagerLevel6FitnessBoostReward = 2;
    public static int ManagerLevel7FitnessBoostReward = 2;
    public static int ManagerLevel8FitnessBoostReward = 3;
    public static int ManagerLevel9FitnessBoostReward = 3;
    public static int ManagerLevel10FitnessBoostReward = 3;

    public static int ManagerLevel1MoraleBoostReward = 0;
    public static int ManagerLevel2MoraleBoostReward = 0;
    public static int ManagerLevel3MoraleBoostReward = 0;
    public static int ManagerLevel4MoraleBoostReward = 0;
    public static int ManagerLevel5MoraleBoostReward = 1;
    public static int ManagerLevel6MoraleBoostReward = 1;
    public static int ManagerLevel7MoraleBoostReward = 1;
    public static int ManagerLevel8MoraleBoostReward = 2;
    public static int ManagerLevel9MoraleBoostReward = 2;
    public static int ManagerLevel10MoraleBoostReward = 2;

    public static int ManagerLevel1HealBoostReward = 0;
    public static int ManagerLevel2HealBoostReward = 1;
    public static int ManagerLevel3HealBoostReward = 1;
    public static int ManagerLevel4HealBoostReward = 1;
    public static int ManagerLevel5HealBoostReward = 2;
    public static int ManagerLevel6HealBoostReward = 2;
    public static int ManagerLevel7HealBoostReward = 2;
    public static int ManagerLevel8HealBoostReward = 3;
    public static int ManagerLevel9HealBoostReward = 3;
    public static int ManagerLevel10HealBoostReward = 3;

    public static int ManagerLevel1SuspensionReward = 0;
    public static int ManagerLevel2SuspensionReward = 0;
    public static int ManagerLevel3SuspensionReward = 0;
    public static int ManagerLevel4SuspensionReward = 0;
    public static int ManagerLevel5SuspensionReward = 1;
    public static int ManagerLevel6SuspensionReward = 1;
    public static int ManagerLevel7SuspensionReward = 1;
    public static int ManagerLevel8SuspensionReward = 2;
    public static int ManagerLevel9SuspensionReward = 2;
    public static int ManagerLevel10SuspensionReward = 2;
}
