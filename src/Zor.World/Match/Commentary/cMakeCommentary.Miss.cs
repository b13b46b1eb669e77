namespace Zor.World;

/// <content>Lines for shots that miss.</content>
public static partial class cMakeCommentary
{
    public static readonly cEditCommentary[] Miss = Read<missFlags>(
        "missc-",
        """
        Wide NearPost: HSW-0
        OverBar NearPost NearBar: HSW-1
        OverBar !Wide: HSW-2
        Wide NearPost: HSW-3
        OverBar Wide NearPost NearBar: HSW-4
        Wide NearPost: HSW-5
        OverBar NearBar !Wide: HSW-6 HSW-7
        Wide !NearPost: HSW-8
        Wide: HSW-9
        OverBar NearBar !Wide: HSW-10
        OverBar !Wide: HSW-11-0 HSW-11-1 HSW-12
        OverBar Wide: HSW-13
        Wide: HSW-14
        Wide NearPost: HSW-15-0 HSW-15-1
        OverBar NearBar Dived: HSW-16
        Wide NearPost: HSP-0
        OverBar NearBar: HSP-1
        Wide NearPost: HSP-2
        Wide NearPost Dived: HSP-3-0
        Wide NearPost: HSP-3-1
        OverBar !Wide: HSP-4
        OFF: HSP-5
        Wide NearPost: HSP-6
        OverBar !Wide: HSP-7
        Dived: HSP-8-0
        OverBar NearBar !Wide: HSP-8-1 HSP-9
        OverBar Wide NearPost NearBar: HSP-10
        Dived: HSP-11-0
        OverBar NearBar !Wide: HSP-11-1
        Wide !NearPost !Dived: HSP-12
        OverBar Wide: HSP-13
        OverBar NearBar !Wide: HCW-0 HCW-1
        OverBar !Wide: HCW-2 HCW-3
        NearPost NearBar: HCW-4-0
        OverBar NearPost: HCW-4-1
        NearPost NearBar: HCW-5-0
        OverBar !Wide: HCW-5-1
        OFF: HCW-6 HCW-7-0
        OverBar NearBar !Wide: HCW-7-1
        OFF: HCW-8-0
        OverBar NearPost: HCW-8-1
        OverBar Dived !Wide: HCW-9-0
        OverBar NearBar !Wide: HCW-9-1
        OverBar !Wide: HCW-10 HCW-11
        OverBar NearBar !Wide: HCW-12
        OverBar !Wide: HCP-0 HCP-1 HCP-2 HCP-3 HCP-4 HCP-5 HCP-6
        OverBar NearPost !NearBar: HCP-7
        OverBar NearPost NearBar !Wide: HCP-8
        Wide !Fast: LSW-0
        Wide NearPost: LSW-1 LSW-2 LSW-3
        Wide NearPost Dived: LSW-4
        Wide NearPost: LSW-5
        always: LSW-6
        NearPost NearBar: LSW-7
        Wide NearPost: LSW-8
        OFF: LSW-9
        Wide NearPost Fast: LSP-0
        Wide NearPost: LSP-1
        Wide Dived: LSP-2
        OFF: LSP-3
        Wide NearPost: LSP-4
        Wide Dived: LSP-5
        Wide NearPost: LSP-6
        Wide NearPost !OverBar: LSP-7
        Wide: LSP-8
        Wide NearPost !OverBar: LCW-0
        Wide: LCW-1
        Wide !Fast: LCW-2
        OFF: LCW-3 LCP-0
        Fast: LCP-1
        Wide NearPost !OverBar: LCP-2
        Wide NearPost: LCP-3
        Wide !OverBar !Fast: SLOT-0
        OFF: SLOT-1
        Wide NearPost: SLOT-2 SLOT-3
        OFF: SLOT-4
        Wide !Dived: SLOT-5
        OFF: SLOT-6
        OverBar !Wide: PENCH-0 PENCH-1 PENCH-2
        OFF: PENCH-3
        OverBar !Wide: PENCH-4 PENCH-5
        OverBar NearBar !Wide: PENCH-6
        OverBar !Wide: PENCH-7
        OFF: PENCH-8
        always: PENCL-0
        OverBar !Wide: PENCL-1
        Wide: PENSH-0
        Wide WrongWay: PENSH-1
        OverBar Fast !Wide: PENSH-2
        Wide NearPost Dived: PENSH-3 PENSH-4
        Wide NearPost: PENSH-5
        always: PENSH-6
        OverBar NearBar !Wide: PENSH-7
        Wide: PENSL-0
        Wide NearPost WrongWay: PENSL-1
        always: PENSL-2
        Wide NearPost Dived: PENSL-3 PENSL-4
        Wide NearPost !OverBar: PENSL-5
        Wide: PENSL-6
        Wide NearPost: PENSL-7
        OverBar !Wide: FKH-0 FKH-1
        OverBar Fast !NearBar: FKH-2
        OverBar !Wide: FKH-3
        OverBar NearBar !Wide: FKH-4
        OverBar NearPost: FKH-5
        OverBar NearBar !Wide: FKH-6
        OverBar NearPost: FKH-7 FKH-8
        OverBar Wide: FKH-9
        Wide NearPost: FKL-0 FKL-1
        Wide NearPost Dived: FKL-2
        always: FKL-3
        OFF: FKL-4
        Wide NearPost Dived: FKL-5
        Wide: FKL-6
        Wide NearPost: FKL-7
        OFF: FKL-8 CORNER_GOAL-0 CORNER_GOAL-1 CORNER_GOAL-2 CORNER_GOAL-3
        """
    );
}
