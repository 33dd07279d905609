using Orvel.Engine;
using Orvel.Masters;

namespace Orvel.Game;

/// <summary>Whom the player is in the game: the boy or the girl, by the player's own name. Before there is an account, who he has said to be.</summary>
public static class PlayerHero
{
    /// <summary>What the names of the girl's pictures end with, where the boy's have none.</summary>
    private const string Girl = "_girl";

    public static string Name => (PlayerDataStore.DataStore.Player is { name: not (null or "") and var name } ? name : Tutorial.Instance.Name).AsPlain();

    public static DefineEtc.PLAYER_GENDER Gender =>
        PlayerDataStore.DataStore.Player is { gender: not 0 } player ? (DefineEtc.PLAYER_GENDER)player.gender : Tutorial.Instance.Gender;

    /// <summary>The number of his pictures.</summary>
    public static int Looks => DefineEtc.GET_PLAYER_SKELSKELETONDATA_ID(Gender);

    /// <summary>Whatever is called "hero", and each picture that shows him among others, is the player's own from now on.</summary>
    public static void TakeTheStage() => Resources.Variant = Gender == DefineEtc.PLAYER_GENDER.FEMALE ? Girl : "";

    extension(_SD_CharaMaster friend)
    {
        /// <summary>What the player calls a friend.</summary>
        public string ShownName => friend.ID == DefineMasterID.CHARA_PROTAGONIST ? Name : friend.name;
    }

    extension(_SD_ItemMaster item)
    {
        /// <summary>A soul is called as the player calls the friend whose it is.</summary>
        public string ShownName => Rename(item, item.name);

        public string ShownText => Rename(item, item.exp_text);
    }

    private static string Rename(_SD_ItemMaster item, string text) =>
        MasterDataStore.Instance.GetCharaData(DefineMasterID.CHARA_PROTAGONIST) is { } hero && hero.awaken_item_id == item.ID
            ? text.Replace(hero.name, Name, StringComparison.Ordinal)
            : text;
}
