namespace Zor.Core;

public static partial class Helpers
{
    /// <summary>The lines of a team from back to front, each with the key of its code and its places right, left and centre.</summary>
    // csharpier-ignore
    private static readonly (TextKey key, PlayerPosition right, PlayerPosition left, PlayerPosition centre)[] Lines =
    [
        ("pos-D", PlayerPosition.DR, PlayerPosition.DL, PlayerPosition.DC),
        ("pos-DM", PlayerPosition.DMR, PlayerPosition.DML, PlayerPosition.DMC),
        ("pos-M", PlayerPosition.MR, PlayerPosition.ML, PlayerPosition.MC),
        ("pos-AM", PlayerPosition.AMR, PlayerPosition.AML, PlayerPosition.AMC),
        ("pos-F", PlayerPosition.FR, PlayerPosition.FL, PlayerPosition.FC),
    ];

    public static BasicPosition GetPlayerBasicPosition(int position) =>
        (PlayerPosition)position switch
        {
            var p when (p & PlayerPosition.GK) != 0 => BasicPosition.Keeper,
            var p when (p & PlayerPosition.AnyDef) != 0 => BasicPosition.Defender,
            var p when (p & PlayerPosition.AnyMid) != 0 => BasicPosition.Midfielder,
            _ => BasicPosition.Forward,
        };

    /// <summary>All positions in the same part of the team; those of a defensive midfielder are the defenders'.</summary>
    public static int GetPlayerBasicPositionMask(int position) =>
        (int)(
            GetPlayerBasicPosition(position) switch
            {
                BasicPosition.Keeper => PlayerPosition.GK,
                BasicPosition.Defender => PlayerPosition.Def,
                BasicPosition.Midfielder => PlayerPosition.AnyMid,
                _ => PlayerPosition.AnyFwd,
            }
        );

    /// <summary>A short name of the position that is the same in every language.</summary>
    public static string GetBasicPositionAnalyticString(int position) =>
        GetPlayerBasicPosition(position) switch
        {
            BasicPosition.Keeper => "GK",
            BasicPosition.Defender => "D",
            BasicPosition.Midfielder => "M",
            _ => "F",
        };

    /// <summary>
    /// All of a player's places, lines from back to front: "D,DMC" for a centre back who also plays before the defence.
    /// Neighbouring lines with the same sides share one set of side letters. The text is the same with and without acronym.
    /// </summary>
    public static string GetPlayerPositionString(int position, bool acronym) => Places(position, "");

    /// <summary>The same with a space before the sides, "D,DM C", which is easier to read.</summary>
    public static string GetSpacedPositionString(int position) => Places(position, " ");

    private static string Places(int position, string gap)
    {
        var places = (PlayerPosition)position;
        if ((places & PlayerPosition.GK) != 0)
            return Translation.GetText("pos-GK");

        char comma = Constants.usingRTL ? '،' : ',';
        string text = "",
            sides = "";
        foreach (var line in Lines)
        {
            string lineSides = gap + Side(line.right, "pos-R") + Side(line.left, "pos-L") + Side(line.centre, "pos-C");
            if ((places & (line.right | line.left | line.centre)) == 0)
                continue;
            string code = Translation.GetText(line.key);
            if (text.Length == 0)
                text = code;
            else if (lineSides == sides)
                text += comma + code.Trim();
            else
                text += sides + comma + code;
            sides = lineSides;
        }
        return (text + sides).Replace("(", "").Replace(")", "");

        string Side(PlayerPosition place, TextKey key) => (places & place) != 0 ? Translation.GetText(key) : "";
    }

    /// <summary>The name of a style of play; empty for a number that stands for none.</summary>
    public static string GetPlayerDescriptionString(int desc)
    {
        TextKey key = desc switch
        {
            Constants.DescKeeper => "playerdesc-keeper",
            Constants.DescModernKeeper => "playerdesc-modernkeeper",
            Constants.DescStopper => "playerdesc-stopper",
            Constants.DescGeneralDef => "playerdesc-generalDef",
            Constants.DescBallPlayingDef => "playerdesc-ballPlayingDef",
            Constants.DescFullback => "playerdesc-fullback",
            Constants.DescWingback => "playerdesc-wingback",
            Constants.DescBallWinningMid => "playerdesc-ballWinningMid",
            Constants.DescDeepPlaymaker => "playerdesc-deepLyingPlaymaker",
            Constants.DescBoxToBoxMid => "playerdesc-boxToBoxMid",
            Constants.DescGeneralMid => "playerdesc-generalMid",
            Constants.DescPlayMaker => "playerdesc-playmaker",
            Constants.DescWideMid => "playerdesc-wideMid",
            Constants.DescWinger => "playerdesc-winger",
            Constants.DescAdvPlaymaker => "playerdesc-advancedPlaymaker",
            Constants.DescSupportStriker => "playerdesc-supportStriker",
            Constants.DescTargetMan => "playerdesc-targetMan",
            Constants.DescFinisher => "playerdesc-finisher",
            Constants.DescWideFwd => "playerdesc-wideFwd",
            Constants.DescDeepFwd => "playerdesc-deepLyingFwd",
            Constants.DescGeneralFwd => "playerdesc-generalFwd",
            _ => "",
        };
        return key == "" ? "" : Translation.GetText(key);
    }

    public static PlayerMainRole IsPlayerAttackingDefendingOrBoth(int desc) =>
        desc switch
        {
            Constants.DescKeeper => PlayerMainRole.GoalKeeper,
            Constants.DescBoxToBoxMid => PlayerMainRole.Both,
            Constants.DescWideMid or Constants.DescWinger or Constants.DescAdvPlaymaker or >= Constants.DescTargetMan =>
                PlayerMainRole.Attack,
            _ => PlayerMainRole.Defensive,
        };

    public static string GetPreferredFootString(int foot) =>
        Translation.GetText(
            foot switch
            {
                1 => "left",
                2 => "either",
                _ => "right",
            }
        );

    /// <summary>The same with the word "foot", as in "Left foot", for places without a heading.</summary>
    public static string GetPreferredFootInWords(int foot) =>
        Translation.GetText(
            foot switch
            {
                1 => "foot-left",
                2 => "foot-either",
                _ => "foot-right",
            }
        );

    /// <summary>A formation's column counted from the middle of the pitch.</summary>
    public static int SwitchPosXFormationDataLeftToRight(int posX) => posX is >= 0 and <= 6 ? posX - 3 : 0;

    /// <summary>The same column seen from the other side.</summary>
    public static int SwitchPosXFormationData(int posX) => -SwitchPosXFormationDataLeftToRight(posX);
}
