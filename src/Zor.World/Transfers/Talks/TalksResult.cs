namespace Zor.World;

/// <summary>How contract talks stand after an offer.</summary>
public enum TalksResult
{
    /// <summary>He wants to hear a better offer.</summary>
    GoOn,
    Signed,

    /// <summary>He has heard enough.</summary>
    BrokenOff,

    /// <summary>He would sign, but the club can't pay fee and signing-on fee.</summary>
    NoMoney,
}
