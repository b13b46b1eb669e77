using SkiaSharp;

namespace Zor.Desktop;

/// <summary>
/// The measures and colours of one person's head. They all come from his id and his codes, so that he has the same face in every picture.
/// </summary>
sealed class FaceFeatures
{
    private static readonly SKColor[] Skins =
    [
        .. ((string[])["#E7B897", "#B07C54", "#5E3B27", "#CFA072", "#855538", "#F2D0B8"]).Select(Shade.Of),
    ];
    private static readonly SKColor[] Hairs =
    [
        .. ((string[])["#17130F", "#5A3A22", "#D9B36A", "#A8501F", "#33211A", "#7E2F1B", "#B48A55", "#8A8A88"]).Select(Shade.Of),
    ];
    private static readonly SKColor[] LightEyes = [.. ((string[])["#2E2118", "#4A3524", "#3F5E72", "#5F7F8C", "#56664A"]).Select(Shade.Of)];
    private static readonly SKColor DarkEyes = Shade.Of("#1C1512"),
        Shadow = Shade.Of("#2B0A18"),
        Blood = Shade.Of("#8E2F33");

    private const byte Black = 1,
        DarkBrown = 5,
        Grey = 8;
    private const byte Bald = 4,
        Cropped = 8;
    private const byte CleanShaven = 1,
        Stubble = 2;
    private const int FirstShave = 18,
        Grown = 21;

    public FaceFeatures(FaceRecipe recipe)
    {
        var picks = new Picks(recipe.Id);
        var skin = recipe.Skin is >= 1 and <= 6 ? recipe.Skin : (byte)(1 + picks.Below(6));
        var isDark = skin is 3 or 5;
        var hairColour = recipe.HairColour is >= 1 and <= 8
            ? recipe.HairColour
            : skin switch
            {
                3 or 5 => Black,
                2 or 4 => picks.From<byte>([1, 1, 5, 5, 2]),
                _ => picks.From<byte>([1, 2, 2, 3, 4, 5, 5, 6, 7]),
            };
        Hair =
            recipe.Hair is >= 1 and <= 12 ? recipe.Hair
            : recipe.Dress == FaceDress.Shirt ? picks.From<byte>([1, 1, 7, 7, 12, 8, 8, 9, 2, 3, 10, 5, 4, 6])
            : picks.From<byte>([1, 1, 7, 7, 7, 12, 12, 8, 9, 4]);
        Beard = recipe.Beard is >= 1 and <= 6 ? recipe.Beard : picks.From<byte>([1, 1, 1, 2, 2, 3, 5, 4]);
        // Youth players look like older ones, but without grey hair, a bald head or a full beard.
        if (recipe.Age < Grown)
        {
            Hair = Hair == Bald ? Cropped : Hair;
            Beard = recipe.Age < FirstShave ? CleanShaven : Math.Min(Beard, Stubble);
            hairColour = hairColour == Grey ? DarkBrown : hairColour;
        }
        // These choices are made for every age and code, in the same order. So a person keeps his face when he turns grey or shaves.
        picks = new Picks(recipe.Id * 31L + 7);
        var greyFrom = 34 + picks.Next() * 24;
        if (recipe.Age >= greyFrom)
            hairColour = Grey;
        Age = recipe.Age;

        Skin = Skins[skin - 1];
        HairColour = Shade.Mix(Hairs[hairColour - 1], picks.Next() < .5 ? SKColors.Black : SKColors.White, picks.Next() * .08);
        BeardColour = HairColour;
        if (recipe.Own is { } own)
        {
            (Skin, HairColour, BeardColour) = (own.Skin, own.Hair, own.Beard);
            (Hair, Beard) = (own.Head == HeadAssetID.None ? own.HairCode : Bald, own.BeardCode);
            hairColour = 0;
        }
        Shaded = Shade.Mix(Skin, Shadow, .34);
        Deep = Shade.Mix(Skin, Shadow, .5);
        Lit = Shade.Mix(Skin, Shade.Of("#FFF2DC"), .35);
        Brows = Shade.Mix(HairColour, hairColour is 3 or Grey ? Shade.Of("#5A4630") : HairColour, .5);
        Iris = skin is 2 or 3 or 5 ? DarkEyes : picks.From<SKColor>(LightEyes);

        var young = Math.Clamp((23 - recipe.Age) / 6.0, 0, 1);
        Young = young;
        Width = 28.6 + picks.Next() * 5.2 + young * .8;
        Jaw = 20.5 + picks.Next() * (7.5 - young * 3) - young * 1.5;
        Chin = 129.5 + picks.Next() * (8 - young * 3) - young * 4.5;
        EyeLine = 89.5 + picks.Next() * 4 + young * 1.5;
        EyeGap = 11.9 + picks.Next() * 2.3 + young * .4;
        EyeSize = .9 + picks.Next() * .2 + young * .16;
        NoseLength = 16.5 + picks.Next() * 5 - young * 3.5;
        NoseWidth = (isDark ? 1.1 : .85) + picks.Next() * .45;
        MouthWidth = 7.8 + picks.Next() * 3.6;
        Lips = (isDark ? 3 : 1.3) + picks.Next() * 1.7;
        MouthBend = picks.Next() * 3.2 - .4;
        BrowWeight = 2.2 + picks.Next() * (2 - young) - young * .4;
        BrowSlant = picks.Next() * 3.6 - 1.2;
        BrowHeight = 8.4 + picks.Next() * 2;
        Ears = .85 + picks.Next() * .4;
        HairHeight = .95 + picks.Next() * .12;
        HairMirrored = picks.Next() < .5;
        Faded = Hair is 1 or 5 or 7 or 8 or 12 && picks.Next() < .65;
        if (recipe.Own != null)
            (HairMirrored, Faded) = (false, Hair == 1);
    }

    public byte Hair { get; }
    public byte Beard { get; }
    public int Age { get; }

    public SKColor Skin { get; }
    public SKColor Shaded { get; }
    public SKColor Deep { get; }
    public SKColor Lit { get; }
    public SKColor LipColour => Shade.Mix(Skin, Blood, .3);
    public SKColor HairColour { get; }
    public SKColor BeardColour { get; }
    public SKColor Brows { get; }
    public SKColor Iris { get; }

    /// <summary>From 1 for a boy of 17 to 0 for a grown man.</summary>
    public double Young { get; }

    /// <summary>
    /// Half the width of the head at the cheeks; all measures are in the units of the drawing, with x = 0 in the middle of the face.
    /// </summary>
    public double Width { get; }
    public double Jaw { get; }
    public double Chin { get; }
    public double EyeLine { get; }
    public double EyeGap { get; }
    public double EyeSize { get; }
    public double NoseLength { get; }
    public double NoseWidth { get; }
    public double MouthWidth { get; }
    public double MouthLine => EyeLine + NoseLength + 9;
    public double MouthBend { get; }
    public double Lips { get; }
    public double BrowWeight { get; }
    public double BrowSlant { get; }
    public double BrowHeight { get; }
    public double Ears { get; }

    /// <summary>Stretches the hair upwards from the forehead.</summary>
    public double HairHeight { get; }

    /// <summary>Whether the parting is on the other side.</summary>
    public bool HairMirrored { get; }

    /// <summary>Whether the sides are cut shorter than the top.</summary>
    public bool Faded { get; }
}
