namespace ME;

/// <content>Whom a long ball could find.</content>
public sealed partial class cTeam
{
    public cLongBallResult? longBallScore(cPlayer kicker, specialShotTypes kickType, cControlInfo? controlInfo, float interceptTime, float interval) => throw new NotImplementedException();
}
