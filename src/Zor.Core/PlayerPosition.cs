namespace Zor.Core;

/// <summary>The sixteen positions on the pitch. Several can be combined, for a player who can play in more than one.</summary>
[Flags]
public enum PlayerPosition
{
    NONE = 0,
    GK = 1,
    DL = 2,
    DC = 4,
    DR = 8,
    DML = 16,
    DMC = 32,
    DMR = 64,
    ML = 128,
    MC = 256,
    MR = 512,
    AML = 1024,
    AMC = 2048,
    AMR = 4096,
    FL = 8192,
    FC = 16384,
    FR = 32768,

    DLC = DL | DC,
    DRC = DR | DC,
    Def = DL | DC | DR,
    DM = DML | DMC | DMR,
    Mid = ML | MC | MR,
    AM = AML | AMC | AMR,
    AnyFwd = FL | FC | FR,
    AnyDef = Def | DM,
    AnyMid = DM | Mid | AM,
    AnyOutField = AnyDef | AnyMid | AnyFwd,
    Left = DL | DML | ML | AML | FL,
    Centre = DC | DMC | MC | AMC | FC,
    Right = DR | DMR | MR | AMR | FR,
}
