namespace Zor.World;

/// <content>Lines for shots.</content>
public static partial class cMakeCommentary
{
    public static readonly cEditCommentary[] Shot = Read<shotFlags>(
        "shotc-",
        """
        !Header !Penalty: 2ALA-12-0
        !Header: 2AHA-7-0-1 2AHA-10-0-1 3ALM-6-0
        !Header !Penalty: 3ALM-10-0
        !Header: 3ALA-17-0 3ALA-19-0 3ALA-20-0
        !Header !Penalty: 3AHA-4-0-0
        !Header: 3AHA-4-0-1
        !Header !Penalty: 4ALO-0-0 4ALO-3-0
        !Header: 4ALO-4-0 4ALO-5-0 4ALO-6-0
        !Header !Penalty: 4ALO-7-0
        !Header: 4ALO-8-0 4ALO-9-0 4ALO-10-0 4ALO-11-0 4ALO-12-0 4ALO-13-0 4DLO-9-0
        !Header !Penalty: 4DLO-11-0 4DLO-12-0
        !Header: 4DLO-13-0
        FirstTouch !Header !Penalty: 4DLO-14-0
        !Header !Penalty: 4DLO-15-0
        !Header: 4DHO-1-0-1
        !Header !Penalty: 4SLO-3-0
        !Header: 4SLO-6-0 4SLO-7-0
        !Header !FirstTouch !Penalty: 4SLO-9-0
        !Header: 4SLO-25-0 4SLO-26-0 4SLO-27-0 4AHD-12-0-1-1 4AHD-12-0-1-2
        !Header !Penalty: 4AHD-13-0-1-1
        !Header: 4AHD-13-0-1-2 4ALD-0-0
        !FirstTouch !Penalty: 4ALD-2-0
        !Header: 4ALD-5-0 4ALD-7-0 4ALD-8-0 4ALD-9-0 4ALD-10-0 4ALD-11-0
        !Header !Penalty: 4ALD-12-0 4ALD-13-0
        !Header !FirstTouch !Penalty: 2AHA-8-0-0
        !Header: 3ALD-2-0
        !Header !Penalty: 3ALD-5-0
        !FirstTouch !Penalty: 4DLO-2-0
        FirstTouch !Header !Penalty: 3ALM-4-0 4SLO-5-0 4ALD-4-0
        !Header !FirstTouch !Penalty: 1AHA-1-0
        ChestDown !Header: 2AHA-0-0 3AHM-5-0 3AHM-8-0 3AHA-0-0 3AHA-3-0-0 4AHD-2-0 1AHA-0-0-0
        FirstTouch !Header !Penalty: 2AHA-7-0-0
        ChestDown !Header: 4SHO-4-0 4SHO-5-0
        Header: 3AHM-0-0 3AHM-1-0 3AHM-2-0 3AHM-3-0 3AHM-6-0 4SHO-0-0 4SHO-3-0 4SHO-6-0 4SHO-7-0 4SHO-10-0 4SHO-11-0 4SHO-12-0 4SHO-14-0
            4SHO-15-0 4SHO-16-0 4AHD-0-0 4AHD-1-0 4AHD-3-0 4AHD-4-0 4AHD-5-0 4AHD-6-0 4AHD-8-0 4AHD-9-0-0 4AHD-10-0 4DHO-7-0-0
        !Header !LongRange !GoalTop !Penalty: 4SLO-4-0
        GoalCorner GoalTop !Header: 1ALA-0-0
        GoalCorner GoalTop: 1ALA-4-0-1
        GoalCorner GoalTop !Header !FirstTouch !Penalty: 3ALM-2-0
        FirstTouch GoalCorner GoalTop !Header !Penalty: 3ALM-8-0
        GoalCorner GoalTop !Header: 3ALA-2-0
        GoalCorner GoalTop !ShortRange: 3ALA-5-0-1
        GoalCorner GoalTop !Header: 4SLO-2-0
        Header GoalCorner GoalTop: 4SHO-8-0 4AHD-9-0-1
        GoalCorner GoalTop !Header: 4AHD-13-0-1-0
        !Header !ShortRange !GoalTop: 1ALA-6-0-1
        !Header !GoalTop: 2ALA-7-0 2ALA-16-0-1 2ALA-17-0-1
        !Header !FirstTouch !GoalTop !Penalty: 3ALD-0-0
        !Header !GoalTop: 4DHO-9-0-1 4AHD-12-0-1-0
        GoalCorner !GoalTop: 2ALA-14-0-1 2ALA-15-0-1
        GoalCorner !Header !GoalTop: 2AHA-3-0-1
        GoalCorner !Header !FirstTouch !GoalTop !Penalty: 3ALM-1-0
        FirstTouch GoalCorner !Header !GoalTop !Penalty: 3ALM-7-0
        GoalCorner !Header !FirstTouch !GoalTop !Penalty: 3AHA-5-0
        !Penalty: 2AHA-2-0
        OFF: 4ALD-6-0 2AHA-11-0-1 4SHO-13-0 2AHA-8-0-1 2AHA-12-0-1
        !Header !GoalCorner: 2AHA-9-0-1
        OFF: 2ALA-2-0
        ChestDown GoalCorner !Header: 2AHA-6-0
        ChestDown GoalCorner !Header !GoalTop: 3AHM-4-0
        !Header !FirstTouch !GoalTop !Penalty: 3ALA-0-0
        OFF: 3AHA-6-0
        GoalCorner !LongRange !GoalTop !Penalty: 4ALO-14-0
        ChestDown GoalCorner !Header !FirstTouch !GoalTop: 4DHO-2-0
        !Header !GoalTop !Penalty: 4DLO-6-0
        !Header !FirstTouch !GoalTop !Penalty: 4DHO-4-0
        NarrowAngle !Header !GoalTop: 2ALA-1-0-1-0 2ALA-1-0-1-1 2AHA-1-0-1
        NarrowAngle ChestDown !Header: 4SHO-18-0
        OFF: 3ALM-0-0 3ALA-3-0-1
        LongRange !Header: 3ALD-1-0 3ALD-3-0 3ALD-6-0 3ALD-7-0 3ALD-9-0 3ALD-10-0 3ALD-11-0 3ALD-13-0 3ALD-15-0 3ALD-16-0 3ALD-18-0
            3ALD-19-0 3ALD-21-0 3ALD-23-0 3ALD-24-0 3ALA-1-0 3ALA-6-0 3ALA-8-0
        LongRange !Header !FirstTouch: 3ALA-10-0
        LongRange !Header: 3ALA-11-0 3ALA-12-0 3ALA-13-0 3ALA-16-0 3ALA-18-0 4DLO-10-0
        LongRange FarOut !Header: 1ALA-5-0 3ALD-4-0 3ALD-8-0 3ALD-12-0 3ALD-14-0 3ALD-17-0 3ALD-20-0 3ALD-22-0 3ALA-7-0 3ALA-9-0 3ALA-14-0
            3ALA-15-0
        ShortRange !Header: 4SLO-10-0 4SLO-11-0
        ShortRange: 4SLO-12-0 4SLO-13-0
        !Penalty: 4SLO-14-0
        !LongRange !Penalty: 4SLO-15-0 4SLO-16-0
        ShortRange: 4SLO-17-0
        ShortRange !Header: 4SLO-18-0
        ShortRange: 4SLO-19-0 4SLO-20-0
        !LongRange !Penalty: 4SLO-21-0
        !Header !LongRange: 4SLO-22-0
        !LongRange !Penalty: 4SLO-23-0
        !Header !LongRange: 4SLO-24-0
        OFF: 1ALA-1-0 1ALA-7-0 1AHA-0-0-1 2ALA-3-0 2ALA-5-0
        FirstTouch !Penalty: 2ALA-6-0
        OFF: 2ALA-8-0 2ALA-9-0 2ALA-10-0 3ALA-4-0-1
        GoalCorner !Header !FirstTouch !GoalTop !Penalty: 4DHO-8-0-1
        OFF: 4AHD-12-0-0 4AHD-13-0-0
        FirstTouch !Header !Penalty: 4AHD-14-0
        OFF: 1ALA-6-0-0 2ALA-15-0-0 2ALA-16-0-0
        ChestDown !Header: 2AHA-4-0-0
        OFF: 2AHA-12-0-0 3ALA-3-0-0 3ALA-4-0-0 2AHA-9-0-0 2AHA-5-0-1
        NarrowAngle: 2ALA-1-0-0
        OFF: 2ALA-13-0 2ALA-14-0-0 3ALA-5-0-0 3AHA-3-0-1 2ALA-0-0 2ALA-4-0 2ALA-11-0 2ALA-18-0 2AHA-1-0-0 2AHA-3-0-0 3ALM-3-0 3ALM-5-0
            3ALM-9-0 3AHM-7-0 3AHA-1-0 3AHA-2-0 4ALO-1-0 4ALO-2-0 4ALO-15-0 4ALO-16-0
        FirstTouch !Header !Penalty: 4DLO-1-0
        OFF: 4DLO-5-0 4DHO-0-0
        ChestDown !Header: 4DHO-1-0-0
        OFF: 4DHO-5-0-0 4DHO-5-0-1 4DHO-6-0-0 4DHO-7-0-1 4DHO-8-0-0 4DHO-9-0-0 4SLO-1-0 4SHO-1-0 4SHO-2-0 4SHO-9-0 4SHO-17-0 4AHD-7-0
            4ALD-3-0 1ALA-3-0-0 1ALA-4-0-0 2ALA-17-0-0 2AHA-5-0-0 2AHA-10-0-0 2AHA-11-0-0 2AHA-4-0-1 4ALO-17-0 4DLO-4-0 4DLO-7-0 4DLO-8-0
            4SLO-0-0 4SLO-8-0 4ALD-1-0 4DHO-3-0 1ALA-3-0-1 1ALA-2-0 4DLO-0-0 4AHD-11-0 4DLO-3-0 4DLO-16-0 4DHO-6-0-1
        """
    );
}
