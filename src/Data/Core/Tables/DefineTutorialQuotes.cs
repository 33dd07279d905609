/*
 * Holds the faces, ids, names and timings for the tutorial's dialogue, and finds the name to show
 * for a speaker. CHARACTER_ID and CHARACTER_NAME are read by the same index, a CharaName, so an
 * entry has to be added to both at the same place. CharacterNameOrPlayerName reads the list only
 * for 0 and 1; any other number, even 7, gives the player's name and no index error.
 */
using Orvel.Engine;

namespace Orvel.Game;

/// <summary>What the tutorial's characters say, and how.</summary>
public static partial class DefineTutorialQuotes
{
    public const string SAD = "face_sad";
    public const string JOY = "face_joy";
    public const string TALK = "face_talk";
    public const string NORMAL = "face_normal";
    public const string SURPRISE = "face_surprise";
    /// <summary>
    /// This and the next are the ids at places 2 and 3 of CHARACTER_ID, those of Torni and Tore.
    /// </summary>
    public const int VOICE_MALE_CHARA_ID = 10100100;
    public const int VOICE_FEMALE_CHARA_ID = 10100200;
    public const float BGM_INIT_FADE_VOLUME = 0.5f;
    public const float BGM_INIT_FADE_TIME = 2f;
    public const string SELECT_PLAYER_RIGHT_SCROLL = "Tutorial_SelectPlayerCharacter_Right";
    public const string SELECT_PLAYER_LEFT_SCROLL = "Tutorial_SelectPlayerCharacter_Left";
    /// <summary>
    /// Counted in milliseconds, so 500 is half a second.
    /// </summary>
    public const int PLAY_WAIT_TIME_MILLISECONDS = 500;
    public const string TUTORIALDIALOG_TITLE_IMAGE = "Image_FixTitle";
    public const string TUTORIALDIALOG_DISPLAY_IMAGE = "Image_FixImage";

    /// <summary>By <see cref="CharaName"/>.</summary>
    public static readonly IReadOnlyList<int> CHARACTER_ID = [10100400, 10100300, 10100100, 10100200];

    /// <inheritdoc cref="CHARACTER_ID"/>
    public static readonly IReadOnlyList<string> CHARACTER_NAME = ["ラヴィール", "レオル", "トルニ", "トーレ"];

    /// <summary>The two heroes go by the name that the player has given them.</summary>
    public static string CharacterNameOrPlayerName(int number) =>
        number is (int)CharaName.Ravir or (int)CharaName.Reonni ? CHARACTER_NAME[number] : PlayerDataStore.DataStore.Player.name.AsPlain();
}
