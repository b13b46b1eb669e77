using SQLite;

namespace Zor.World;

/// <summary>The weeks in which a league plays its weekend or its midweek rounds.</summary>
public sealed class LeagueScheduleRec
{
    [PrimaryKey, AutoIncrement]
    public int Id { get; set; }

    public short leagueId { get; set; }

    public bool isMidweek { get; set; }

    public byte week01 { get; set; }

    public byte week02 { get; set; }

    public byte week03 { get; set; }

    public byte week04 { get; set; }

    public byte week05 { get; set; }

    public byte week06 { get; set; }

    public byte week07 { get; set; }

    public byte week08 { get; set; }

    public byte week09 { get; set; }

    public byte week10 { get; set; }

    public byte week11 { get; set; }

    public byte week12 { get; set; }

    public byte week13 { get; set; }

    public byte week14 { get; set; }

    public byte week15 { get; set; }

    public byte week16 { get; set; }

    public byte week17 { get; set; }

    public byte week18 { get; set; }

    public byte week19 { get; set; }

    public byte week20 { get; set; }

    public byte week21 { get; set; }

    public byte week22 { get; set; }

    public byte week23 { get; set; }

    public byte week24 { get; set; }

    public byte week25 { get; set; }

    public byte week26 { get; set; }

    public byte week27 { get; set; }

    public byte week28 { get; set; }

    public byte week29 { get; set; }

    public byte week30 { get; set; }

    public byte week31 { get; set; }

    public byte week32 { get; set; }

    public byte week33 { get; set; }

    public byte week34 { get; set; }

    public byte week35 { get; set; }

    public byte week36 { get; set; }

    public byte week37 { get; set; }

    public byte week38 { get; set; }

    public byte week39 { get; set; }

    public byte week40 { get; set; }

    public byte week41 { get; set; }

    public byte week42 { get; set; }

    public byte week43 { get; set; }

    /// <summary>All columns, those after the last week with 0.</summary>
    public List<byte> BuildWeekList() =>
        [
            week01,
            week02,
            week03,
            week04,
            week05,
            week06,
            week07,
            week08,
            week09,
            week10,
            week11,
            week12,
            week13,
            week14,
            week15,
            week16,
            week17,
            week18,
            week19,
            week20,
            week21,
            week22,
            week23,
            week24,
            week25,
            week26,
            week27,
            week28,
            week29,
            week30,
            week31,
            week32,
            week33,
            week34,
            week35,
            week36,
            week37,
            week38,
            week39,
            week40,
            week41,
            week42,
            week43,
        ];
}
