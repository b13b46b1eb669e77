using SQLite;

namespace Zor.World;

/// <summary>How many players a squad wants for a formation.</summary>
public sealed class FormationSquadPositionDataRec
{
    [PrimaryKey, AutoIncrement]
    public int Id { get; set; }

    public int FormationId { get; set; }

    public int NumGK { get; set; }

    public int NumDL { get; set; }

    public int NumDC { get; set; }

    public int NumDR { get; set; }

    public int NumDML { get; set; }

    public int NumDMC { get; set; }

    public int NumDMR { get; set; }

    public int NumML { get; set; }

    public int NumMC { get; set; }

    public int NumMR { get; set; }

    public int NumAML { get; set; }

    public int NumAMC { get; set; }

    public int NumAMR { get; set; }

    public int NumFL { get; set; }

    public int NumFC { get; set; }

    public int NumFR { get; set; }
}
