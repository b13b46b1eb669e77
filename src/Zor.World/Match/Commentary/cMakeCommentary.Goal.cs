namespace Zor.World;

/// <content>Lines for goals.</content>
public static partial class cMakeCommentary
{
    public static readonly cEditCommentary[] Goal = Read<goalFlags>(
        "goalc-",
        """
        OffPost: HSW-0
        Dived: HSW-1
        !Touched: HSW-2
        Dived !OffPost !Touched: HSW-3
        OverKeeper !OffPost !OffBar !Touched: HSW-4-0
        !OffPost !OffBar: HSW-4-1
        Dived !Touched: HSW-5
        OffPost OverKeeper !Touched: HSW-6
        Dived Corner Top !OffPost !OffBar !Touched: HSW-7
        !OffPost !OffBar: HSW-8
        !OffPost !OffBar !Touched: HSW-9
        Dived: HSW-10-0
        !Touched: HSW-10-1
        OffPost: HSP-0
        !Touched: HSP-1
        !OffPost !OffBar: HSP-2
        Dived !OffPost !OffBar !Touched: HSP-3
        Touched: HSP-4
        !OffPost !OffBar !Touched: HSP-5 HSP-6
        !OffPost !OffBar: HSP-7 HSP-8
        Touched: HSP-9
        Corner !OffPost !OffBar: HSP-10
        Corner Top !OffPost !OffBar: HSP-11
        !OffPost !OffBar !Touched: HSP-12
        Corner Top !OffPost !OffBar: HSP-13
        Fast !Touched: HSP-14
        !Touched: HSP-15
        Dived !Touched: HSP-16
        Touched Fast !OffPost !OffBar: HSP-17
        Dived: HSP-18-0
        !OffPost !OffBar: HSP-18-1 HSP-19
        Top !OffPost !OffBar: HSP-20
        Corner !OffPost !OffBar: HSP-21
        !OffPost !OffBar !Touched: HSP-22
        OFF: HSP-23
        !OffPost !OffBar !Top !Fast: HCW-0
        OverKeeper !OffPost !OffBar: HCW-1
        !OffPost !OffBar: HCW-2
        OverKeeper !OffPost !OffBar: HCW-3
        Touched !OffPost !OffBar: HCW-4
        OverKeeper !OffPost !OffBar: HCW-5 HCW-6
        !Touched: HCW-7-0
        OverKeeper !OffPost !OffBar: HCW-7-1
        !Touched: HCW-8-0
        !OffPost !OffBar: HCW-8-1
        Top !OffPost !OffBar: HCW-9
        OverKeeper !OffPost !OffBar !Touched: HCW-10-0
        Top !OffPost !OffBar: HCW-10-1
        OverKeeper !OffPost !OffBar: HCW-11-0
        Top !OffPost !OffBar: HCW-11-1
        OverKeeper !OffPost !OffBar: HCW-12-0
        Top !OffPost !OffBar: HCW-12-1
        OverKeeper !OffPost !OffBar !Touched: HCW-13-0
        Fast !OffPost !OffBar: HCW-13-1 HCP-0
        !Touched: HCP-1
        Touched: HCP-2
        OverKeeper !OffPost !OffBar: HCP-3 HCP-4 HCP-5
        !OffPost !OffBar: HCP-6
        Touched: HCP-7-0
        Fast !OffPost !OffBar: HCP-7-1
        !Touched: HCP-8 LSW-0
        always: LSW-1
        !OffPost !OffBar !Touched: LSW-2
        OverKeeper: LSW-3-0
        !Touched: LSW-3-1
        !OffPost !OffBar !Touched !Top: LSW-4
        Corner !OffPost !OffBar: LSW-5
        !OffPost !OffBar !Fast: LSW-6
        Corner !OffPost !OffBar !Touched: LSW-7
        OffPost: LSW-8
        !OffPost !OffBar !Touched: LSW-9
        Touched: LSW-10
        Corner !OffPost !OffBar: LSW-11
        !Touched: LSP-0
        !OffPost !OffBar !Touched: LSP-1 LSP-2
        Dived !Touched: LSP-3
        !Touched: LSP-4 LSP-5
        Dived !Touched: LSP-6
        OverKeeper !OffPost !OffBar: LSP-7
        Dived !OffPost !OffBar !Touched: LSP-8
        !OffPost !OffBar: LSP-9
        Corner !OffPost !OffBar !Top: LSP-10
        Dived !Touched: LSP-11
        !OffPost !OffBar !Touched: LSP-12
        OverKeeper !Top: LCW-0
        Touched: LCW-1
        OverKeeper: LCW-2
        !Fast: LCW-3
        OverKeeper: LCW-4 LCW-5
        !Touched: LCW-6
        OverKeeper: LCW-7
        Touched: LCW-8
        OverKeeper !OffPost !OffBar: LCW-9
        OverKeeper Fast: LCP-0
        OverKeeper: LCP-1
        Dived !Touched: LCP-2
        !OffPost !OffBar !Dived !Touched: LCP-3
        OverKeeper !OffPost !OffBar !Touched: LCP-4
        Touched !OffPost !OffBar: LCP-5
        Fast !OffPost !OffBar: LCP-6
        !OffPost !OffBar !OverKeeper: LCP-7
        OverKeeper Dived: LCP-8
        Touched: LCP-9
        OverKeeper Fast: LCP-10
        !OffPost !OffBar: LCP-11
        OverKeeper Fast: LCP-12
        OverKeeper Corner !OffPost !OffBar !Top: SLOT-0
        OverKeeper Dived !OffPost !OffBar !Touched: SLOT-1
        Touched: SLOT-2-0
        always: SLOT-2-1
        Touched !OffPost !OffBar: SLOT-3
        !Fast: SLOT-4
        Touched: SLOT-5-0
        !OffPost !OffBar !Fast: SLOT-5-1
        !OffPost !OffBar !Touched: SLOT-6
        !OffPost !OffBar !Top !Fast: SLOT-7
        OverKeeper Corner !OffPost !OffBar !Top !Fast: SLOT-8
        Dived !OffPost !OffBar: PENCH-0
        !OffPost !OffBar: PENCH-1
        Dived: PENCH-2
        Top !OffPost !OffBar: PENCH-3
        Touched: PENCH-4
        OverKeeper !OffPost !OffBar: PENCH-5
        Touched: PENCH-6
        OFF !OffPost !OffBar: PENCL-0 PENCL-1
        Touched !OffPost !OffBar: PENCL-2
        OFF !OffPost !OffBar: PENCL-3
        !Touched: PENCL-4 PENSH-0
        always: PENSH-1
        OFF !OffPost !OffBar: PENSH-2
        !OffPost !OffBar !Touched: PENSH-3
        !OffPost !OffBar: PENSH-4
        always: PENSH-5
        !Touched: PENSH-6
        OFF !OffPost !OffBar: PENSH-7
        OFF: PENSH-8
        OffBar: PENSH-9
        OffPost: PENSH-10
        !OffPost !OffBar !Touched: PENSH-11
        Touched !OffPost !OffBar: PENSL-0
        OFF: PENSL-1 PENSL-2
        OffPost: PENSL-3
        OverKeeper !Touched: PENSL-4
        !OverKeeper !Touched: PENSL-5
        Corner !OffPost !OffBar !Fast: PENSL-6
        OverKeeper !OffPost !OffBar: PENSL-7
        !Touched: PENSL-8
        OFF: PENSL-9 PENSL-10
        Corner Fast !OffPost !OffBar: FKH-0
        Fast !OffPost !OffBar: FKH-1
        Touched !OffPost !OffBar: FKH-2
        OverKeeper !OffPost !OffBar: FKH-3
        OFF: FKH-4
        Dived: FKH-5-0
        Fast !OffPost !OffBar: FKH-5-1
        Dived Corner Top !OffPost !OffBar: FKH-6
        !Touched: FKL-0
        Corner !OffPost !OffBar: FKL-1
        OFF: FKL-2
        Corner !OffPost !OffBar !Top: FKL-3
        OFF: FKL-4
        Touched: FKL-5
        OFF: OG_BACKPASS-0-0 OG_BACKPASS-0-1 OG_BACKPASS-1-0 OG_BACKPASS-1-1 OG_BACKPASS-2-0
        !OffPost !OffBar !Fast: OG_BACKPASS-2-1
        OFF: OG_BACKPASS-3-0 OG_BACKPASS-3-1 OG_BACKPASS-4-0 OG_BACKPASS-4-1 OG_CROSS-0-0 OG_CROSS-0-1 OG_CROSS-1-0 OG_CROSS-1-1
            OG_CROSS-2-0 OG_CROSS-2-1 OG_CROSS-2-2 OG_CROSS-3-0 OG_CROSS-3-1 OG_CROSS-4-0 OG_CROSS-4-1
        !OffPost !OffBar: CORNER_GOAL-0
        OverKeeper !OffPost !OffBar !Touched: CORNER_GOAL-1
        OverKeeper !OffPost !OffBar: CORNER_GOAL-2 CORNER_GOAL-3
        Touched: CORNER_GOAL-4
        """
    );
}
