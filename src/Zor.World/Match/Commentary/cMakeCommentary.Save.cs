namespace Zor.World;

/// <content>Lines for saves.</content>
public static partial class cMakeCommentary
{
    public static readonly cEditCommentary[] Save = Read<saveFlags>(
        "savec-",
        """
        OFF: HSW-0
        !Catch: HSW-1
        Catch !Dive: HSW-2
        !Dive !Catch: HSW-3
        Catch: HSW-4
        Dive !Catch: HSW-5
        Catch: HSW-6
        Dive Catch: HSW-7
        Dive: HSW-8
        always: HSW-9 HSW-10
        Dive: HSP-0
        !Catch: HSP-1
        Dive: HSP-2
        !Catch: HSP-3
        Dive !Catch: HSP-4
        Catch: HSP-5
        Dive !Catch: HSP-6
        always: HSP-7 HSP-8
        Dive: HSP-9-0
        Post !Catch: HSP-9-1-0
        Bar !Catch: HSP-9-1-1 HSP-9-1-2
        Post !Catch: HSP-9-1-3
        !Catch: HCW-0 HCW-1 HCW-2
        Catch: HCW-3
        Catch High: HCW-4
        Catch: HCW-5 HCW-6 HCW-7 HCW-8
        High: HCW-9
        !Catch: HCP-0
        always: HCP-1
        Catch !Dive: HCP-2
        !Catch: HCP-3
        Catch: HCP-4
        OFF: HCP-5
        Catch: HCP-6
        !Catch: HCP-7
        always: HCP-8
        Corner !Catch: LSW-0
        Catch: LSW-1 LSW-2
        Dive: LSW-3
        !Catch: LSW-4-0
        always: LSW-4-1
        Dive: LSW-5
        Dive !High: LSW-6
        !Dive: LSW-7
        OFF: LSW-8
        Dive Catch: LSW-9
        Catch !High: LSW-10
        !Catch: LSW-11
        Dive !Catch: LSW-12
        Catch !Dive: LSW-13
        always: LSP-0
        Dive !Catch: LSP-1
        !Catch !High: LSP-2
        !Catch: LSP-3
        Dive: LSP-4
        Dive !High: LSP-5
        Dive: LSP-6
        !Catch !High: LSP-7
        Catch: LSP-8
        Catch !Dive: LCW-0
        !Catch !High: LCW-1
        Catch !High: LCW-2
        !Dive !Catch: LCW-3
        Catch !High: LCW-4
        always: LCW-5 LCW-6
        Catch: LCW-7
        !Catch !High: LCP-0
        !High: LCP-1
        Catch: LCP-2
        OFF: LCP-3
        Dive: LCP-4
        !Catch !High: LCP-5 SLOT-0
        Dive: SLOT-1
        always: SLOT-2
        !Catch: SLOT-3 SLOT-4 SLOT-5 SLOT-6 PENCH-0
        Catch !Dive: PENCH-1
        always: PENCH-2 PENCH-3
        !Catch: PENCH-4
        Catch: PENCH-5
        always: PENCH-6
        !Catch !High: PENCL-0 PENCL-1
        Catch: PENCL-2
        always: PENCL-3
        !Catch !High: PENCL-4
        always: PENCL-5
        Catch !Dive: PENCL-6
        !Dive: PENCL-7
        Catch !Dive: PENCL-8
        Dive: PENSH-0 PENSH-1
        always: PENSH-2
        Dive: PENSH-3
        always: PENSH-4 PENSH-5
        Dive !Catch: PENSH-6
        Dive: PENSL-0 PENSL-1
        Catch !Dive: PENSL-2
        !High: PENSL-3
        Dive !High: PENSL-4
        Dive: PENSL-5
        always: PENSL-6
        Dive: PENSL-7
        !Catch: PENSL-8
        Dive: FKH-0
        !Catch: FKH-1
        Dive: FKH-2
        !Catch: FKH-3
        Dive !Catch: FKH-4
        !Catch: FKH-5
        always: FKL-0
        Dive !Catch: FKL-1
        !Catch !High: FKL-2
        always: FKL-3
        OFF: OG_BACKPASS-0-0 OG_BACKPASS-0-1 OG_BACKPASS-1-0 OG_BACKPASS-1-1 OG_BACKPASS-2-0 OG_BACKPASS-2-1 OG_BACKPASS-3-0
            OG_BACKPASS-3-1 OG_BACKPASS-4-0 OG_BACKPASS-4-1 OG_CROSS-0-0 OG_CROSS-0-1 OG_CROSS-1-0 OG_CROSS-1-1 OG_CROSS-2-0 OG_CROSS-2-1
            OG_CROSS-2-2 OG_CROSS-3-0 OG_CROSS-3-1 OG_CROSS-4-0 OG_CROSS-4-1 CORNER_GOAL-0 CORNER_GOAL-1 CORNER_GOAL-2 CORNER_GOAL-3
        """
    );
}
