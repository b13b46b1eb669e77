namespace Zor.World;

/// <summary>The text keys of nationalities by the word under which the data keep them.</summary>
public static class Nationalities
{
    /// <summary>Nationalities whose text key is "nat-" and the word itself.</summary>
    // csharpier-ignore
    private static readonly string[] plain =
    [
        "Afghanistan", "Albanian", "Algerian", "Angolan", "Antiguan", "Armenian", "Aruba", "Azerbaijani", "Bahraini",
        "Barbadians", "Belarusian", "Belize", "Beninese", "Bermudan", "Bolivian", "Bosnian", "Bulgarian", "Burkinabe",
        "Burundian", "Cameroonian", "Canadian", "Cape Verdean", "Central African", "Chadian", "Comoros", "Congolese",
        "Costa Rican", "Cuban", "Curaçaoan", "Cypriot", "Dominican", "Ecuadorian", "Equatorial Guinean", "Eritrea",
        "Estonian", "Ethiopean", "Faroese", "Fiji", "French Guiana", "Gabonese", "Gambian", "Georgian", "Ghanaian",
        "Gibraltar", "Grenadian", "Guadeloupe", "Guatemalan", "Guinea-Bissau", "Guinean", "Guyanese", "Haitian", "Honduran",
        "Hong Konger", "Hungarian", "Icelandic", "Indian", "Indonesian", "Iranian", "Iraqi", "Israeli", "Ivorian", "Jamaican",
        "Jersey", "Kazakhstani", "Kenyan", "Kittian", "Kosovan", "Kyrgyzstan", "Lao", "Latvian", "Lebanese", "Liberian",
        "Libyan", "Liechtensteiner", "Lithuanian", "Luxembourger", "Macedonian", "Madagascan", "Maldives", "Malian",
        "Maltese", "Martinique", "Mauritania", "Mayotte", "Moldovian", "Montenegran", "Montserratian", "Moroccan",
        "Mozambican", "Namibian", "New Caledonia", "New Zealander", "Nicaraguan", "Nigerian", "Nigerien", "North Korean",
        "Northern Irish", "Palestinian Territory", "Panamanian", "Papua New Guinea", "Paraguayan", "Peruvian", "Philippines",
        "Puerto Rican", "Rwandan", "Réunion", "Saint Lucia", "Saint Vincent and the Grenadines", "Salvadoran", "Sammarinese",
        "Samoa", "Sao Tome and Principe", "Saudi Arabian", "Senegal", "Senegalese", "Sierra Leonean", "Slovak", "Slovenian",
        "South African", "Surinamese", "Syrian", "Tanzania", "Thai", "Timor-Leste", "Togolese", "Trinidadian", "Tunisian",
        "Turkmen", "Ugandan", "Uzbekistani", "Venezuelan", "Vietnam", "Welsh", "Zambian", "Zimbabwean",
    ];

    /// <summary>Nationalities whose text key uses the country. Some of the words end in a space that the key lacks.</summary>
    // csharpier-ignore
    private static readonly (string Word, string Key)[] odd =
    [
        ("American", "nat-United-States"),
        ("Argentinian", "nat-Argentina"),
        ("Australian", "nat-Australia"),
        ("Austrian", "nat-Austria"),
        ("Belgian", "nat-Belgium"),
        ("Brazilian", "nat-Brazil"),
        ("British Virgin Islands", "cn-British-Virgin-Islands"),
        ("Brunei Darussalam", "cn-Brunei-Darussalam"),
        ("Chilean", "nat-Chile"),
        ("Chinese", "nat-China"),
        ("Colombian", "nat-Colombia"),
        ("Croatian", "nat-Croatia"),
        ("Czech", "nat-Czech-Republic"),
        ("Danish", "nat-Denmark"),
        ("Dutch", "nat-Netherlands"),
        ("Egyptian", "nat-Egypt"),
        ("English", "nat-England"),
        ("Finnish", "nat-Finland"),
        ("French", "nat-France"),
        ("German", "nat-Germany"),
        ("Greek", "nat-Greece"),
        ("Guam", "cn-Guam"),
        ("Irish", "nat-Ireland"),
        ("Isle of Man", "cn-Isle-of-Man"),
        ("Italian", "nat-Italy"),
        ("Japanese", "nat-Japan"),
        ("Jordanian ", "nat-Jordanian"),
        ("Korean", "nat-Korea-Republic"),
        ("Macao", "cn-Macao"),
        ("Mauritian ", "nat-Mauritian"),
        ("Mexican", "nat-Mexico"),
        ("Norwegian", "nat-Norway"),
        ("Polish", "nat-Poland"),
        ("Portuguese", "nat-Portugal"),
        ("Qatari", "nat-Qatar"),
        ("Romanian", "nat-Romania"),
        ("Russian", "nat-Russia"),
        ("Scottish", "nat-Scotland"),
        ("Serbian", "nat-Serbia"),
        ("Solomon Islands", "cn-Solomon-Islands"),
        ("Spanish", "nat-Spain"),
        ("Swedish", "nat-Sweden"),
        ("Swiss", "nat-Switzerland"),
        ("Turkish", "nat-Turkey"),
        ("Ukrainian", "nat-Ukraine"),
        ("Uruguayan", "nat-Uruguay"),
    ];

    private static readonly Dictionary<string, string> keys = plain
        .Select(word => (Word: word, Key: "nat-" + word))
        .Concat(odd)
        .ToDictionary(StringComparer.Ordinal);

    public static IReadOnlyCollection<string> Words => keys.Keys;

    /// <summary>The key of a word, exactly as it is stored; null for a word that the game does not know.</summary>
    public static string? KeyOf(string word) => keys.GetValueOrDefault(word);
}
