namespace Zor.Desktop;

/// <summary>Tells pictures how the people of the open world look.</summary>
public static class Portraits
{
    public static FaceRecipe Of(PlayerData player) => new(
        player.PlayerDataID, player.Age, player.SkinColour, player.HairColour, player.HairStyle, player.FacialHair, ClubLooks.Of(player.ClubId));
}
