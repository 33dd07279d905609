/*
 * Numbers genders from 1; GET_PLAYER_SKELSKELETONDATA_ID treats other numbers like FEMALE.
 */
namespace Orvel.Game;

public static partial class DefineEtc
{
    public enum PLAYER_GENDER
    {
        MALE = 1,
        FEMALE = 2,
    }
}
