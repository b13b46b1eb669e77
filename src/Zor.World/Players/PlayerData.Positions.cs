namespace Zor.World;

public partial class PlayerData
{
    public bool IsGoalKeeper => Position == (int)PlayerPosition.GK;

    /// <summary>The line of his preferred place; without one he counts as a forward.</summary>
    public BasicPosition BasicPosition => Helpers.GetPlayerBasicPosition(PreferredPosition);

    /// <summary>All places of the line in which he can play furthest back.</summary>
    public int PositionMask =>
        (int)(
            (PlayerPosition)Position switch
            {
                var places when (places & PlayerPosition.GK) != 0 => PlayerPosition.GK,
                var places when (places & PlayerPosition.AnyDef) != 0 => PlayerPosition.AnyDef,
                var places when (places & PlayerPosition.AnyMid) != 0 => PlayerPosition.AnyMid,
                _ => PlayerPosition.AnyFwd,
            }
        );

    public ePlayerPosition PrimaryRole =>
        (PlayerPosition)PreferredPosition switch
        {
            PlayerPosition.GK => ePlayerPosition.Goalkeeper,
            PlayerPosition.DL
            or PlayerPosition.DC
            or PlayerPosition.DR
            or PlayerPosition.DLC
            or PlayerPosition.DRC
            or PlayerPosition.Def
            or PlayerPosition.DML
            or PlayerPosition.DMC
            or PlayerPosition.DM
            or PlayerPosition.AnyDef => ePlayerPosition.Defender,
            PlayerPosition.FL or PlayerPosition.FC or PlayerPosition.FR or PlayerPosition.AnyFwd => ePlayerPosition.Attacker,
            _ => ePlayerPosition.Midfielder,
        };

    public int FavouredPosition() => PreferredPosition != 0 ? PreferredPosition : Position;

    /// <summary>His player type, from his position when the data name none.</summary>
    public byte GetDescription() => Description != 0 ? Description : GetPlayerDescriptionFromPosition(FavouredPosition());

    /// <summary>The player type from which rating and career length follow. <see cref="Attribs"/> has its own rules for this.</summary>
    public static byte GetPlayerDescriptionFromPosition(int position)
    {
        var places = (PlayerPosition)position;
        if (Has(PlayerPosition.GK))
            return Constants.DescKeeper;
        if (Has(PlayerPosition.DC))
            return Has(PlayerPosition.DL | PlayerPosition.DR | PlayerPosition.DML | PlayerPosition.DMR)
                ? Constants.DescGeneralDef
                : Constants.DescStopper;
        if (Has(PlayerPosition.DL | PlayerPosition.DR))
        {
            if (Has(PlayerPosition.DR | PlayerPosition.DMR))
                return Constants.DescGeneralDef;
            return Has(PlayerPosition.DML) ? Constants.DescWingback : Constants.DescFullback;
        }
        if (Has(PlayerPosition.DM))
            return Has(PlayerPosition.DMC) ? Constants.DescBallWinningMid : Constants.DescWingback;
        if (Has(PlayerPosition.AMC))
            return Has(PlayerPosition.AnyFwd) ? Constants.DescDeepFwd : Constants.DescAdvPlaymaker;
        if (Has(PlayerPosition.AM))
            return Constants.DescWinger;
        if (Has(PlayerPosition.Mid))
            return Has(PlayerPosition.MC) ? Constants.DescGeneralMid : Constants.DescWideMid;
        if (Has(PlayerPosition.FL) && Has(PlayerPosition.FC))
            return Constants.DescGeneralFwd;
        if (Has(PlayerPosition.FL | PlayerPosition.FR))
            return Constants.DescWideFwd;
        return Has(PlayerPosition.FC) ? Constants.DescTargetMan : (byte)0;

        bool Has(PlayerPosition any) => (places & any) != 0;
    }
}
