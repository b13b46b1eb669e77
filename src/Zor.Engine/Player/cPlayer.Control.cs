namespace ME;

/// <content>Receiving the ball: bringing it under control, laying it ready, turning with it and playing it on.</content>
public sealed partial class cPlayer
{
    public cPlayResult control(cActionControl action) => throw new NotImplementedException();

    public cPlayResult positionBall(cActionPositionBall action) => throw new NotImplementedException();

    public cPlayResult turnToAngle(cActionTurn action) => throw new NotImplementedException();

    public cPlayResult deflection(cActionDeflection action) => throw new NotImplementedException();

    /// <summary>What he does with a ball that comes at the height of his head.</summary>
    public cPlan makeControlHeaderPlan(float relSpeed, float interval) => throw new NotImplementedException();
}
