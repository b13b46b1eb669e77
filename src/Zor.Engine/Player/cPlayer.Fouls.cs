namespace ME;

/// <content>Fouls and what they do to the man who is fouled.</content>
public sealed partial class cPlayer
{
    /// <summary>Leaves a challenge for the referee to judge when the next state starts.</summary>
    public void createFoulCheck(cPlayer tackledPlayer, cPlayer tackler, tackleTypes type, StateInfo info) =>
        info.checkFoul = new cFoul(tackledPlayer, tackler, type);

    /// <summary>Judges a challenge; nothing when play goes on.</summary>
    public cPlayResult? checkFoul(cFoul foul) => throw new NotImplementedException();

    /// <summary>Whether a foul injures, with which injury and for how many days.</summary>
    public (bool isInjured, int injID, int injLen) checkForInjury(cInjuryProps props, cPlayer tackledPlayer) => throw new NotImplementedException();

    public PlayerAnimation GetTacklerAnim() => throw new NotImplementedException();
}
