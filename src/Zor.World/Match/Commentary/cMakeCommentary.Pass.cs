namespace Zor.World;

/// <content>Lines for passes.</content>
public static partial class cMakeCommentary
{
    public static readonly cEditCommentary[] Pass = Read<passFlags>(
        "comm-3-",
        """
        high toWing: DEF_WMID-0-0
        toWing header: DEF_WMID-1-0
        always: DEF_WMID-2-0
        toSpace: DEF_WMID-3-0
        high toWing: DEF_WDEF-0-0
        high toSpace: DEF_WDEF-2-0
        high toWing counterAttack: DEF_WDEF-4-0
        toWing toSpace longPass !high: DEF_WDEF-8-0
        forward: DEF_WDEF-9-0
        high toSpace: DEF_MID-2-0
        toWing movingForward !high: DEF_WMID-8-0-1
        !high: DEF_WMID-9-0-1
        longPass toRunner !high: DEF_WMID-10-0
        high intoPenArea: DEF_FWD-0-0
        header forward: DEF_FWD-1-0
        forward: DEF_FWD-2-0
        header forward: DEF_FWD-3-0
        forward movingForward throughBall: DEF_FWD-8-0-1
        forward throughBall: DEF_FWD-9-0-1
        longPass forward toRunner !high: DEF_FWD-10-0
        infield !high: WDEF_DEF-0-0
        toSpace crossfield: WDEF_WDEF-0-0
        always: WDEF_WDEFS-0-0
        forward: WDEF_MID-0-0
        crossfield: WDEF_WMID-0-0
        forward throughBall: WDEF_WMIDS-0-0
        longPass forward: WDEF_FWD-0-0 WDEF_FWD-1-0 WDEF_FWD-2-0
        longPass: WDEF_FWD-3-0-1
        forward onWing: WDEF_FWD-4-0
        backward underPressure: MID_DEF-0-0
        !longPass: MID_DEF-1-0
        !high: MID_DEF-2-0
        !forward: MID_DEF-3-0-1
        forward: MID_DEF-4-0
        toWing underPressure 2097152 !backward: MID_WDEF-0-0
        oneTwo: MID_MID-0-0
        forward throughBall: MID_MID-1-0
        2097152: MID_MID-2-0
        always: MID_MID-3-0
        bothInBox: MID_MID-4-0
        high toWing: MID_WMID-0-0
        toWing !high: MID_WMID-1-0
        OFF: MID_WMID-2-0
        longPass toRunner: MID_FWD-0-0
        throughBall: MID_FWD-1-0
        forward throughBall !high: MID_FWD-2-0
        OFF: MID_FWD-3-0
        always: MID_FWD-4-0-1
        forward throughBall: MID_FWD-5-0
        toRunner: MID_FWD-6-0-1
        OFF: MID_FWD-7-0 MID_FWD-8-0
        OFF bothInBox: MID_FWD-9-0
        OFF: MID_FWD-10-0-0
        always: MID_FWD-10-0-1 MID_FWD-11-0
        forward throughBall: MID_FWD-12-0
        throughBall toRunner: MID_FWD-13-0
        oneTwo: MID_FWD-14-0
        OFF: MID_FWD-19-0
        backward underPressure: WMID_DEF-0-0
        backward: WMID_DEF-1-0
        square infield underPressure: WMID_DEF-2-0
        infield underPressure: WMID_DEF-3-0
        square: WMID_DEF-4-0
        crossfield: WMID_WDEF-0-0
        crossfield toRunner: WMID_WDEF-1-0
        OFF: WMID_WDEF-2-0
        toWing: WMID_WDEF-3-0
        throughBall toRunner: WMID_WDEFS-0-0
        oneTwo: WMID_WDEFS-1-0
        !longPass: WMID_WDEFS-2-0
        oneTwo: WMID_WDEFS-3-0
        infield onWing: WMID_WDEFS-4-0
        forward toRunner: WMID_WDEFS-5-0
        high: WMID_MID-2-0
        high forward: WMID_MID-3-0
        square underPressure: WMID_MID-4-0
        intoPenArea underPressure !bothInBox: WMID_MID-5-0
        crossfield: WMID_WMID-1-0
        toSpace crossfield: WMID_WMID-2-0
        infield onWing: WMID_WMID-3-0
        high crossfield: WMID_WMID-4-0
        crossfield: WMID_WMID-5-0
        OFF: WMID_WMID-6-0
        !high !longPass: WMID_WMIDS-0-0
        always: WMID_WMIDS-1-0
        forward toRunner: WMID_WMIDS-2-0
        movingForward onWing: WMID_WMIDS-3-0
        always: WMID_WMIDS-4-0
        !high: WMID_FWD-5-0
        underPressure !high: WMID_FWD-6-0
        2097152 !longPass: WMID_FWD-7-0
        OFF: WMID_FWD-8-0-0
        bothInBox !longPass: WMID_FWD-9-0
        OFF: WMID_FWD-10-0-0
        intoPenArea 2097152: WMID_FWD-10-0-1
        intoPenArea: WMID_FWD-11-0
        onWing toRunner: WMID_FWD-12-0
        OFF: FWD_DEF-0-0 FWD_DEF-1-0
        backward: FWD_DEF-2-0
        toSpace forward: FWD_WDEF-0-0
        toRunner: FWD_WDEF-1-0
        OFF: FWD_WDEF-2-0 FWD_WDEF-3-0
        !backward: FWD_WDEF-4-0
        !high !backward: FWD_MID-0-0
        OFF: FWD_MID-1-0
        header !longPass: FWD_MID-2-0
        OFF: FWD_MID-3-0 FWD_MID-4-0 FWD_MID-5-0 FWD_MID-6-0 FWD_MID-7-0
        always: FWD_MID-8-0
        OFF: FWD_MID-12-0
        toRunner !backward: FWD_WMID-0-0
        toWing: FWD_WMID-1-0
        toWing toSpace !backward: FWD_WMID-2-0
        OFF: FWD_WMID-3-0 FWD_WMID-4-0 FWD_WMID-5-0
        toWing !backward: FWD_WMID-6-0
        OFF: FWD_WMID-7-0
        underPressure !high: FWD_WMID-8-0
        forward !high: FWD_WMID-9-0
        forward throughBall toRunner: FWD_WMID-10-0
        OFF: FWD_WMID-11-0 FWD_WMID-12-0
        oneTwo: FWD_WMID-13-0
        oneTwo toRunner: FWD_WMID-14-0
        forward throughBall toRunner: FWD_FWD-0-0
        OFF: FWD_FWD-1-0 FWD_FWD-2-0 FWD_FWD-3-0
        underPressure 2097152: FWD_FWD-4-0
        OFF: FWD_FWD-5-0
        high forward: FWD_FWD-6-0
        OFF: FWD_FWD-7-0 FWD_FWD-8-0
        high intoPenArea !bothInBox: FWD_FWD-12-0-1
        high throughBall !backward: FWD_FWD-13-0-0
        OFF: FWD_FWD-13-0-1
        oneTwo: FWD_FWD-14-0
        OFF: FWD_FWD-15-0
        high: FWD_FWD-16-0
        forward throughBall !high: FWD_FWD-17-0
        bothInBox: FWD_FWD-18-0
        always: FWD_FWD-19-0
        toSpace: FWD_FWD-20-0 FWD_FWD-21-0-0
        underPressure: FWD_FWD-21-0-1
        !longPass: FWD_FWD-24-0
        OFF: FWD_FWD-26-0
        """
    );
}
