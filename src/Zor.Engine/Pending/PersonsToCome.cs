namespace ME;

// Names only, so that teams and match can be written. Whoever brings a class deletes its line here.

public partial class cPlan;
