namespace Zor.Core;

public static partial class Constants
{
    public const byte CONST_GOALTYPE_OPENPLAY = 0;
    public const byte CONST_GOALTYPE_PENALTY = 1;
    public const byte CONST_GOALTYPE_SETPIECE = 2;
    public const byte CONST_GOALTYPE_CORNER = 3;
    public const byte CONST_GOALTYPE_OWNGOAL = 4;

    public const byte CONST_ASSISTTYPE_OPENPLAY = 0;
    public const byte CONST_ASSISTTYPE_SETPIECE = 1;
    public const byte CONST_ASSISTTYPE_CORNER = 2;
}
