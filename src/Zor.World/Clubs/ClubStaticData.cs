namespace Zor.World;

/// <summary>A club's identity and appearance as the shipped data give them.</summary>
public partial class ClubStaticData
{
    /// <summary>The club's id; 0 stands for no club everywhere.</summary>
    public short ID { get; set; }

    /// <summary>The club's id in data packs.</summary>
    public short ClubDataID { get; set; }

    public string Name { get; set; } = "";

    public short CountryDataID { get; set; }

    /// <summary>The association in whose leagues the club plays.</summary>
    public short AssociationID { get; set; }

    /// <summary>The key of the ground in the career's stadiums, despite the name.</summary>
    public short StadiumDataID { get; set; }

    public short YearFounded { get; set; }

    public PhotoFileURL photoFile { get; set; } = new();

    public string LogoFilename
    {
        get => photoFile.PhotoFileName;
        set => photoFile.PhotoFileName = value;
    }

    /// <summary>"TBC" in it means that there is none.</summary>
    public string ShortName { get; set; } = "";

    /// <summary>"TBC" in it means that there is none.</summary>
    public string MediumName { get; set; } = "";

    public int OrigFanbase { get; set; }

    /// <summary>0 when unknown.</summary>
    public byte OrigAverageRating { get; set; }

    public Kit HomeKit { get; } = new();

    public Kit AwayKit { get; } = new();

    public string HomeColour1
    {
        get => HomeKit.Colour1;
        set => HomeKit.Colour1 = value;
    }

    public string HomeColour2
    {
        get => HomeKit.Colour2;
        set => HomeKit.Colour2 = value;
    }

    public string AwayColour1
    {
        get => AwayKit.Colour1;
        set => AwayKit.Colour1 = value;
    }

    public string AwayColour2
    {
        get => AwayKit.Colour2;
        set => AwayKit.Colour2 = value;
    }

    public short KitID
    {
        get => HomeKit.KitID;
        set => HomeKit.KitID = value;
    }

    public short AwayKitID
    {
        get => AwayKit.KitID;
        set => AwayKit.KitID = value;
    }

    public string KitDesignFilename
    {
        get => HomeKit.KitDesignFilename;
        set => HomeKit.KitDesignFilename = value;
    }

    public string KitDesignAwayFilename
    {
        get => AwayKit.KitDesignFilename;
        set => AwayKit.KitDesignFilename = value;
    }

    public string HomeShortsColour1
    {
        get => HomeKit.ShortsColour1;
        set => HomeKit.ShortsColour1 = value;
    }

    public string HomeShortsColour2
    {
        get => HomeKit.ShortsColour2;
        set => HomeKit.ShortsColour2 = value;
    }

    public string AwayShortsColour1
    {
        get => AwayKit.ShortsColour1;
        set => AwayKit.ShortsColour1 = value;
    }

    public string AwayShortsColour2
    {
        get => AwayKit.ShortsColour2;
        set => AwayKit.ShortsColour2 = value;
    }

    public byte ShortsID
    {
        get => HomeKit.ShortsID;
        set => HomeKit.ShortsID = value;
    }

    public byte AwayShortsID
    {
        get => AwayKit.ShortsID;
        set => AwayKit.ShortsID = value;
    }
}
