namespace ME;

/// <content>Challenges for the ball.</content>
public sealed partial class cPlayer
{
    /// <summary>Pokes the ball away and sees who gets it.</summary>
    public cPlayResult tackle(cActionTackle action) => throw new NotImplementedException();

    /// <summary>Who wins a ball that two opponents reach together.</summary>
    public cTackleRes tackle(cPlayer interceptPlayer, cPlayer opposingPlayer, v3d tacklePos, float timeOffset) => throw new NotImplementedException();

    /// <summary>How an opponent goes for the ball at this dribbler's feet.</summary>
    public tackleTypes getTackleType(cInterception interception, v3d ballPos, float interval) => throw new NotImplementedException();

    public PlayerAnimation GetTackledAnim() => throw new NotImplementedException();

    /// <summary>The user's opponents who are close to a point.</summary>
    public List<cPlayer> GetPlayersWhoCouldBeChallenging(float interval, v3d position) => throw new NotImplementedException();
}
