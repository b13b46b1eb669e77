namespace ME;

/// <summary>How far the ball is knocked ahead.</summary>
public enum DribbleKickDistance
{
    CLOSE = 0,
    AVERAGE = 1,
    FAR = 2,
}
