using static Zor.Core.Translation;

namespace Zor.World;

/// <remarks>The keys of all texts, grouped by subject.</remarks>
public sealed partial class AssistantManagerText
{
    private static readonly TextKey[] EvenlyMatchedTeams = ["am-evenmatch1", "am-evenmatch2", "am-evenmatch3"];
    private static readonly TextKey[] SlightPlayerAdvantage = ["am-playeradv1", "am-playeradv2", "am-playeradv3"];
    private static readonly TextKey[] SlightOpponentAdvantage = ["am-oppadv1", "am-oppadv2", "am-oppadv3"];
    private static readonly TextKey[] LargePlayerAdvantage = ["am-playerlrgadv1", "am-playerlrgadv2"];
    private static readonly TextKey[] LargeOpponentAdvantage = ["am-opplrgadv1", "am-opplrgadv2"];
    private static readonly TextKey[] Freindly = ["am-fixturefren1", "am-fixturefren2"];
    private static readonly TextKey[] Final = ["am-fixturefinal1"];
    private static readonly TextKey[] LeftFlankAdvantage = ["am-leftflankadv1", "am-leftflankadv2", "am-leftflankadv3"];
    private static readonly TextKey[] LeftFlankDisadvantage = ["am-leftflankdis1", "am-leftflankdis2"];
    private static readonly TextKey[] RightFlankAdvantage = ["am-rightadv1", "am-rightadv2", "am-rightadv3"];
    private static readonly TextKey[] RightFlankDisadvantage = ["am-rightdis1", "am-rightdis2"];
    private static readonly TextKey[] CenterAdvantage = ["am-centeradv1", "am-centeradv2", "am-centeradv3"];
    private static readonly TextKey[] CenterDisadvantage = ["am-centerdis1"];
    private static readonly TextKey[] DefendersDoingWellWinning = ["am-defenderwellwin1", "am-defenderwellwin2"];
    private static readonly TextKey[] DefendersDoingWellDrawing = ["am-defenderwelldraw1", "am-defenderwelldraw2"];
    private static readonly TextKey[] DefendersDoingWellLosing = ["am-defenderwelllose1", "am-defenderwelllose2"];
    private static readonly TextKey[] DefendersDoingPoorlyWinning = ["am-defenderpoorwin1", "am-defenderpoorwin2"];
    private static readonly TextKey[] DefendersDoingPoorlyDrawing = ["am-defenderpoordraw1"];
    private static readonly TextKey[] DefendersDoingPoorlyLosing = ["am-defenderpoorlose1"];
    private static readonly TextKey[] DefendersLettingShotsIn = ["am-defenderslettinginshots1", "am-defenderslettinginshots2"];
    private static readonly TextKey[] DefendersNotIntercepting = ["am-defenderscantintercept1", "am-defenderscantintercept2"];
    private static readonly TextKey[] AttackersDoingWellWinning = ["am-attackerwellwin1", "am-attackerwellwin2"];
    private static readonly TextKey[] AttackersDoingWellDraw = ["am-attackerwelldraw1", "am-attackerwelldraw2"];
    private static readonly TextKey[] AttackersDoingWellLosing = ["am-attackerwelllose1"];
    private static readonly TextKey[] AttackersDoingPoorlyLosing = ["am-attackerspoorlose1", "am-attackerspoorlose2"];
    private static readonly TextKey[] AttackersDoingPoorlyDraw = ["am-attackerspoordraw1", "am-attackerspoordraw2"];
    private static readonly TextKey[] AttackersDoingPoorlyWinning = ["am-attackerspoorwin1", "am-attackerspoorwin2"];
    private static readonly TextKey[] AttackerPoorPossession = ["am-attackerspoorpos1"];
    private static readonly TextKey[] AttackerPoorAccuracy = ["am-attackerspooracc1", "am-attackerspooracc2"];
    private static readonly TextKey[] AttackersIntercepted = ["am-attackerintercept1", "am-attackerintercept2"];
    private static readonly TextKey[] HalfTimeDrawingText = ["am-halftimedraw1", "am-halftimedraw2"];
    private static readonly TextKey[] HalfTimeWinningText = ["am-halftimewin1", "am-halftimewin2"];
    private static readonly TextKey[] HalfTimeLosingText = ["am-halftimelose1", "am-halftimelose2"];
    private static readonly TextKey[] NearEndDrawingText = ["am-nearenddraw1", "am-nearenddraw2"];
    private static readonly TextKey[] NearEndWinningText = ["am-nearendwin1", "am-nearendwin2"];
    private static readonly TextKey[] NearEndLosingText = ["am-nearendloss1", "am-nearendloss2"];
    private static readonly TextKey[] HopelessLoss = ["am-hopelessloss1", "am-hopelessloss2"];
    private static readonly TextKey[] EasyVictory = ["am-easywin1", "am-easywin2"];
    private static readonly TextKey[] RatingsText = ["am-playerlowrating1", "am-playerlowrating2"];
    private static readonly TextKey[] CardWarningText = ["am-yellowcard1", "am-yellowcard2"];
    private static readonly TextKey[] InjuryWarningText = ["am-injury1", "am-injury2"];
    private static readonly TextKey[] FitnessWarningText = ["am-playertired1", "am-playertired2", "am-playertired3"];
    private static readonly TextKey[] FitnessSubWarningText = ["am-playervtired1", "am-playervtired2"];
    private static readonly TextKey[] PlayerAttackersOutnumberDefence = ["am-playeratkadv1"];
    private static readonly TextKey[] PlayerAttackersOutnumberdDefence = ["am-playeratkdis1", "am-playeratkdis2"];
    private static readonly TextKey[] PlayerDefenceOutnumberAttackers = ["am-playerdefadv1", "am-playerdefadv2"];
    private static readonly TextKey[] PlayerDefenceOutnumberdAttackers = ["am-playerdefdis1"];
    private static readonly TextKey[] PlayerMidfieldOutnumberOppMidfield = ["am-playermidadv1"];
    private static readonly TextKey[] PlayerMidfieldOutnumberedByOppMidfield = ["am-playermiddis1"];
    private static readonly TextKey[] MidfieldDoingWellWin = ["am-midfieldwellwin1", "am-midfieldwellwin2"];
    private static readonly TextKey[] MidfieldDoingWellDraw = ["am-midfieldwelldraw1", "am-midfieldwelldraw2"];
    private static readonly TextKey[] MidfieldDoingWellLose = ["am-midfieldwelllose1", "am-midfieldwelllose2"];
    private static readonly TextKey[] MidfieldDoingPoorlyDraw = ["am-midfieldpoordraw1", "am-midfieldpoordraw2"];
    private static readonly TextKey[] MidfieldDoingPoorlyLose = ["am-midfieldpoorlose1", "am-midifeldpoorlose2"];
    private static readonly TextKey[] MidfieldersNotMovingBall = ["am-midfieldball1", "am-midfieldball2"];
    private static readonly TextKey[] MidfieldPoorPossession = ["am-midfieldpoorpos1", "am-midfieldpoorpos2"];
    private static readonly TextKey[] MidfieldPoorAccuracy = ["am-midfieldpooracc2", "am-midfieldpooracc1"];
    private static readonly TextKey[] OnLowShots = ["am-numshots1", "am-numshots2"];
    private static readonly TextKey[] Aggressive = ["am-aggressive1", "am-aggressive2"];
    private static readonly TextKey[] Defensive = ["am-defensive1", "am-defensive2"];
}
