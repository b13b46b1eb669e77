namespace Zor.World;

/// <summary>The state of contract talks after an offer.</summary>
public enum TalksResult
{
    /// <summary>The player has refused, but waits for a better offer.</summary>
    GoOn,
    Signed,

    /// <summary>The player has ended the talks.</summary>
    BrokenOff,

    /// <summary>The player would sign, but the club cannot pay the transfer fee and the signing fee.</summary>
    NoMoney,
}
