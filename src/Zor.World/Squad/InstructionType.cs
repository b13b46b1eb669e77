namespace Zor.World;

/// <summary>The instructions that a team can be given.</summary>
public enum InstructionType
{
    Tackle = 0,
    Passing = 1,
    Tempo = 2,
    Workrate = 3,
    FormationFluidity = 4,
    BuildUpPlay = 5,
    CounterAttack = 6,
    TimeWasting = 7,
    SweeperKeeper = 8,
    Width = 9,
    Mentality = 10,
    AttackingStyle = 11,
    PressingStyle = 12,
    CreativeStyle = 13,
    Forwards = 14,
    Midfielders = 15,
    Wingers = 16,
    Backline = 17,
}
