namespace Zor.Core;

public static partial class Constants
{
    public const int CONST_TACTICS_INST_AGGRESSION = 0;
    public const int CONST_TACTICS_INST_ATTACKINGSTYLE = 1;
    public const int CONST_TACTICS_INST_PASSINGSTYLE = 2;
    public const int CONST_TACTICS_INST_FOCUSPASSING = 3;
    public const int CONST_TACTICS_INST_TEMPO = 4;
    public const int CONST_TACTICS_INST_PRESSING = 5;
    public const int CONST_TACTICS_INST_COUNTERATTACK = 6;
    public const int CONST_TACTICS_INST_MENBEHINDBALL = 7;
    public const int CONST_TACTICS_INST_TIGHTMARKING = 8;
    public const int CONST_TACTICS_INST_PLAYOFFSIDE = 9;
    public const int CONST_TACTICS_INST_USEPLAYMAKER = 10;
    public const int CONST_TACTICS_INST_USETARGETMAN = 11;
    public const int CONST_TACTICS_INST_CAPTAIN = 12;
    public const int CONST_TACTICS_INST_PENALTYTAKER = 13;
    public const int CONST_TACTICS_INST_DEADBALLTAKER = 14;
    public const int CONST_TACTICS_INST_CORNERTAKER = 15;
    public const int CONST_TACTICS_INST_PLAYMAKER = 16;
    public const int CONST_TACTICS_INST_TARGETMAN = 17;
    public const int CONST_TACTICS_INST_FORMATION = 20;

    public const int CONST_TACTICS_UNCONFIRMED_SUB = 1;
    public const int CONST_TACTICS_CONFIRMED_SUB = 2;
}
