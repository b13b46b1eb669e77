namespace Zor.World;

/// <summary>The kits in which clubs play their matches.</summary>
public static class LicencedKitData
{
    private const int HexLength = 6;

    private static readonly List<KitData> loadedMaterials = [];

    public enum KitType
    {
        HOME = 0,
        AWAY = 1,
        GOALKEEPER = 2,
        GOALKEEPER_2 = 3,
    }

    /// <summary>The look of a name or a number on a kit.</summary>
    public readonly record struct KitTextData(Colour primary, Colour secondary, bool useOutline, float outlineThickness);

    /// <summary>A kit as the match view dresses its players.</summary>
    public sealed class KitData
    {
        private byte[]? kitMaterial;

        public KitData(
            string? shirtPrimary,
            string? shirtSecondary,
            ClubKitStyle shirtPattern,
            string? shortsColour,
            string? socksColour,
            KitTextData nameTextData,
            KitTextData numberTextData,
            KitTextData shortsNumberTextData,
            string kitFont,
            string kitMaterialName
        )
        {
            shirtPrimaryHex = Digits(shirtPrimary);
            shirtSecondaryHex = Digits(shirtSecondary);
            shortsColourHex = Digits(shortsColour);
            socksColourHex = Digits(socksColour);
            shirtPrimaryColour = HexToColour(shirtPrimary);
            shirtSecondaryColour = HexToColour(shirtSecondary);
            this.shortsColour = HexToColour(shortsColour);
            this.socksColour = HexToColour(socksColour);
            this.shirtPattern = shirtPattern;
            this.nameTextData = nameTextData;
            this.numberTextData = numberTextData;
            this.shortsNumberTextData = shortsNumberTextData;
            this.kitFont = kitFont;
            this.kitMaterialName = kitMaterialName;
        }

        public string? shirtPrimaryHex { get; }

        public Colour shirtPrimaryColour { get; }

        public string? shirtSecondaryHex { get; }

        public Colour shirtSecondaryColour { get; }

        public ClubKitStyle shirtPattern { get; }

        public string? shortsColourHex { get; }

        public Colour shortsColour { get; }

        public string? socksColourHex { get; }

        public Colour socksColour { get; }

        public Colour trimPrimary { get; init; }

        public Colour trimSecondary { get; init; }

        public KitTextData nameTextData { get; }

        public KitTextData numberTextData { get; }

        public KitTextData shortsNumberTextData { get; }

        public string kitFont { get; }

        public string kitMaterialName { get; }

        public bool kitLoaded { get; private set; }

        /// <summary>The ready-made picture of the kit, read when it is first asked for; null when there is none.</summary>
        public byte[]? KitMaterial
        {
            get
            {
                if (!kitLoaded)
                {
                    kitMaterial = kitMaterialName == "" ? null : Assets.Bytes(kitMaterialName);
                    kitLoaded = true;
                    loadedMaterials.Add(this);
                }
                return kitMaterial;
            }
        }

        public void UnloadKitMaterial()
        {
            kitMaterial = null;
            kitLoaded = false;
        }
    }

    /// <summary>Kits live for one match.</summary>
    public static void UnloadAllKitMaterials()
    {
        foreach (var kit in loadedMaterials)
            kit.UnloadKitMaterial();
        loadedMaterials.Clear();
    }

    /// <summary>White for no text and for one that is no colour.</summary>
    public static Colour HexToColour(string? hex)
    {
        if (Digits(hex) is not { } digits)
            return Colour.White;
        if (digits.Length >= HexLength && digits.All(char.IsAsciiHexDigit))
            return Colour.FromHex(digits.Length == HexLength + 2 ? digits : digits[..HexLength]);
        Debug.LogError($"ERROR PARSING {digits} | it is no colour");
        return Colour.White;
    }

    public static bool DoWeOverrideGettingKit(int clubID) => clubID < 0;

    /// <summary>None for keepers, whose kits belong to no club.</summary>
    public static KitData? GetLicencedKitForClub(int clubID, KitType type) =>
        type is KitType.GOALKEEPER or KitType.GOALKEEPER_2 ? null : KitLoader.GetPlaceholderData(clubID, type == KitType.HOME);

    private static string? Digits(string? hex) => hex?.Replace("#", "").Replace("\"", "").Replace("'", "");
}
