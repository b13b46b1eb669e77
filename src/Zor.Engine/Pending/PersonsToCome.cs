namespace ME;

// Names only, so that teams and match can be written. Whoever brings a class deletes its line here.

public partial class cPerson;

public partial class cPlayer : cPerson;

public partial class cBall;

public partial class cUpdater;

public partial class cPlan;

public enum @actions
{
    SHOOT = 6,
    NONE = 7,
}

public partial interface IClipTable;
