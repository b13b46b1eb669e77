namespace Zor.World;

/// <content>Lines for fouls.</content>
public static partial class cMakeCommentary
{
    public static readonly cEditCommentary[] Foul = Read<foulFlags>(
        "",
        """
        BoxEdge !InArea: comm-15-0
        OFF: comm-15-1 comm-15-2
        BoxEdge !InArea: comm-15-3 comm-15-5
        OFF: comm-15-6 comm-15-7 comm-15-8 comm-15-9
        !InArea: comm-15-10
        BoxEdge !InArea: comm-15-12 comm-15-13 comm-15-15
        InArea: comm-17-0 comm-17-2 comm-17-3
        OFF: comm-17-5 comm-17-6 comm-18-0 comm-18-1
        BoxEdge !InArea: comm-18-2 comm-18-3
        !InArea !BoxEdge: comm-18-4
        BoxEdge !InArea: comm-18-5
        OFF: comm-18-6 comm-18-7
        BoxEdge !InArea: comm-18-8
        OFF: comm-18-9 comm-18-10 comm-18-11
        !InArea: comm-18-12
        BoxEdge !InArea: comm-18-15 comm-18-16
        InArea: comm-20-0 comm-20-1 comm-20-2 comm-20-3 comm-20-4 comm-20-5 comm-20-6
        !InArea: foulc-0-2 foulc-0-3 foulc-0-4
        always: foulc-0-5 foulc-0-6 foulc-1-0
        OFF: foulc-1-1
        always: foulc-1-2 foulc-1-3 foulc-1-4 foulc-1-5 foulc-1-8 foulc-1-9 foulc-1-10 foulc-1-11 foulc-1-12 foulc-2-0
        OFF: foulc-2-1
        always: foulc-2-2 foulc-2-3 foulc-2-4 foulc-2-5 foulc-2-6 foulc-2-7 foulc-2-8 foulc-2-9 foulc-2-10 foulc-2-11 foulc-2-12
        BoxEdge !InArea: foulc-15-0
        OFF: foulc-15-1 foulc-15-2
        !InArea: foulc-15-3 foulc-15-4 foulc-15-5
        OFF: foulc-15-6 foulc-15-7 foulc-15-8 foulc-15-9
        InArea: foulc-17-0 foulc-17-2 foulc-17-3 foulc-17-6
        OFF: foulc-18-0 foulc-18-1
        BoxEdge !InArea: foulc-18-2 foulc-18-3
        !InArea !BoxEdge: foulc-18-4
        BoxEdge !InArea: foulc-18-5
        OFF: foulc-18-6 foulc-18-7
        !InArea: foulc-18-8
        OFF: foulc-18-9 foulc-18-10
        !InArea: foulc-18-11
        InArea: foulc-20-0 foulc-20-1 foulc-20-2 foulc-20-3 foulc-20-4 foulc-20-5 foulc-20-6
        OFF: foulc-211-0
        always: foulc-211-1 foulc-211-2 foulc-211-3 foulc-211-4 foulc-212-0
        OFF: foulc-212-1
        always: foulc-212-2 foulc-212-3 foulc-212-4
        OFF: foulc-212-5 foulc-212-6 foulc-212-7 foulc-212-8 foulc-212-9 foulc-212-10 foulc-213-0 foulc-213-1
        always: foulc-213-2 foulc-213-3
        OFF: foulc-213-4
        always: foulc-213-5
        InArea: foulc-214-0 foulc-214-1
        OFF: foulc-214-2
        InArea: foulc-214-3
        always: foulc-214-4
        OFF: foulc-216-3
        InArea: foulc-216-4
        always: foulc-217-0 foulc-218-0 foulc-218-1 foulc-218-2 foulc-218-3 foulc-218-5 foulc-218-6 foulc-218-7 foulc-219-0 foulc-219-1
            foulc-219-2 foulc-219-3 foulc-219-4 foulc-219-5
        """
    );
}
