namespace Zor.World;

/// <summary>What several objectives are about, of which a board asks for one.</summary>
public enum ObjectiveSubject
{
    None,
    Title,
    Promotion,
    PlayOffs,
    StayingUp,
    Profit,
    Wages,
    Seats,

    /// <summary>The club zone among them.</summary>
    Facilities,
    SquadValue,
    YoungMinutes,
    YoungSignings,
}
