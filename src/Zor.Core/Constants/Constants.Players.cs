namespace Zor.Core;

public static partial class Constants
{
    public const int DefensivePosMask = (int)(PlayerPosition.GK | PlayerPosition.AnyDef);
    public const int AttackingPosMask = (int)(PlayerPosition.Mid | PlayerPosition.AM | PlayerPosition.AnyFwd);
    public const int DefenceRightMask = (int)(PlayerPosition.DR | PlayerPosition.DMR);
    public const int DefenceLeftMask = (int)(PlayerPosition.DL | PlayerPosition.DML);
    public const int MidfieldRightMask = (int)(PlayerPosition.DMR | PlayerPosition.MR | PlayerPosition.AMR | PlayerPosition.FR);
    public const int MidfieldCentreMask = (int)(PlayerPosition.DMC | PlayerPosition.MC | PlayerPosition.AMC);
    public const int MidfieldLeftMask = (int)(PlayerPosition.DML | PlayerPosition.ML | PlayerPosition.AML | PlayerPosition.FL);
    public const int ForwardCentreMask = (int)PlayerPosition.AnyFwd;

    /// <summary>Defenders, midfielders, forwards.</summary>
    public static readonly int[] outfieldPos = [(int)PlayerPosition.Def, (int)PlayerPosition.AnyMid, (int)PlayerPosition.AnyFwd];

    // The player types: what kind of player somebody is in his position.
    public const byte DescKeeper = 1;
    public const byte DescModernKeeper = 2;
    public const byte DescStopper = 10;
    public const byte DescGeneralDef = 11;
    public const byte DescBallPlayingDef = 12;
    public const byte DescFullback = 13;
    public const byte DescWingback = 14;
    public const byte DescBallWinningMid = 20;
    public const byte DescDeepPlaymaker = 21;
    public const byte DescBoxToBoxMid = 22;
    public const byte DescGeneralMid = 23;
    public const byte DescPlayMaker = 24;
    public const byte DescWideMid = 25;
    public const byte DescWinger = 27;
    public const byte DescAdvPlaymaker = 28;
    public const byte DescSupportStriker = 29;
    public const byte DescTargetMan = 40;
    public const byte DescFinisher = 41;
    public const byte DescWideFwd = 42;
    public const byte DescDeepFwd = 43;
    public const byte DescGeneralFwd = 44;

    /// <summary>A new array at each call, in the order in which lists offer them.</summary>
    public static byte[] GetAllPlayerDescriptions() =>
        [
            DescKeeper,
            DescModernKeeper,
            DescStopper,
            DescGeneralDef,
            DescBallPlayingDef,
            DescFullback,
            DescWingback,
            DescBallWinningMid,
            DescDeepPlaymaker,
            DescBoxToBoxMid,
            DescGeneralMid,
            DescPlayMaker,
            DescWideMid,
            DescWinger,
            DescAdvPlaymaker,
            DescSupportStriker,
            DescTargetMan,
            DescFinisher,
            DescWideFwd,
            DescDeepFwd,
            DescGeneralFwd,
        ];
}
