/*
 * Numbers the spoken lines of characters by situation, so that callers needn't know any cue names.
 * A caller hands one of these ids, together with a character's id, to AudioManager.PlayVoice,
 * which has CharacterVoiceManager make a cue name of the two and plays it. Several situations
 * share a number, so an id can't be traced back to its situation. Mixed in are ints that are no
 * lines: a character's id, two step widths and a few priorities.
 */
namespace Orvel.Game;

/// <summary>What characters say, by situation. The thousands of an id decide the cue sheet.</summary>
public static partial class DefineAudio
{
    public const int VOICE_ID_TITLECALLUNIT = 1000;
    public const int VOICE_ID_HOMETOUCH1 = 6000;
    public const int VOICE_ID_HOMETOUCH2 = 6010;
    public const int VOICE_ID_HOMETOUCH3 = 6020;
    public const int VOICE_ID_HOMETOUCH4 = 6030;
    public const int VOICE_ID_HOMETOUCH5 = 6040;
    public const int VOICE_ID_HOMETOUCH6 = 6050;
    /// <summary>
    /// These go up by a hundred, unlike the six before them, which go up by ten; no single formula
    /// covers both groups.
    /// </summary>
    public const int VOICE_ID_HOMETOUCHEX1 = 6100;
    public const int VOICE_ID_HOMETOUCHEX2 = 6200;
    public const int VOICE_ID_HOMETOUCHEX3 = 6300;
    public const int VOICE_ID_HOMETOUCHEX4 = 6400;
    /// <summary>
    /// This group and the next run on without a gap: a fourth step of ten from here is 6530,
    /// already the first DERE line.
    /// </summary>
    public const int VOICE_ID_HOMETOUCH_SINNAI1 = 6500;
    public const int VOICE_ID_HOMETOUCH_SINNAI2 = 6510;
    public const int VOICE_ID_HOMETOUCH_SINNAI3 = 6520;
    public const int VOICE_ID_HOMETOUCH_DERE1 = 6530;
    public const int VOICE_ID_HOMETOUCH_DERE2 = 6540;
    public const int VOICE_ID_HOMETOUCH_DERE3 = 6550;
    public const int VOICE_ID_CHARALVUP = 5000;
    public const int VOICE_ID_CHARAEVOLUTION = 5010;
    public const int VOICE_ID_AWAKENING = 5020;
    public const int VOICE_ID_AWAKENINGMAX = 5030;
    public const int VOICE_ID_SKILLUPNORMAL = 5040;
    /// <summary>
    /// Stands outside the run of its neighbours, since 5060 and 5070 belong to the gacha lines
    /// further down.
    /// </summary>
    public const int VOICE_ID_SKILLUPSPECIAL = 5080;
    public const int VOICE_ID_EQUIPUP = 5050;
    /// <summary>
    /// Solo and multi have the same id. As case labels of one switch the two would not compile.
    /// </summary>
    public const int VOICE_ID_QUESTSTART_SOLO = 5100;
    public const int VOICE_ID_QUESTSTART_MULTI = 5100;
    /// <summary>
    /// Start and end of an expedition both use 5000, which is also VOICE_ID_CHARALVUP; a new number
    /// for one leaves the others as they are.
    /// </summary>
    public const int VOICE_ID_EXPEDITIONSTART = 5000;
    public const int VOICE_ID_EXPEDITIONEND = 5000;
    public const int VOICE_ID_RANKUP = 5110;
    public const int VOICE_ID_RANKUP_HIGHER = 5120;
    public const int VOICE_ID_QUESTBATTLE_START1 = 3000;
    public const int VOICE_ID_QUESTBATTLE_START2 = 3010;
    public const int VOICE_ID_QUESTBATTLE_BOSSWAVE1 = 3020;
    public const int VOICE_ID_QUESTBATTLE_BOSSWAVE2 = 3030;
    public const int VOICE_ID_QUESTBATTLE_TRICKPOINT = 3040;
    public const int VOICE_ID_QUESTBATTLE_TRICKPOINT_HIGH = 3050;
    public const int VOICE_ID_QUESTBATTLE_TRICKPOINT_VERYHIGH = 3060;
    /// <summary>
    /// Only three combos have a line: counting on by ten, a fourth would get 3100, which is
    /// BLOCKFALL.
    /// </summary>
    public const int VOICE_ID_QUESTBATTLE_TRICKPOINT_COMBO1 = 3070;
    public const int VOICE_ID_QUESTBATTLE_TRICKPOINT_COMBO2 = 3080;
    public const int VOICE_ID_QUESTBATTLE_TRICKPOINT_COMBO3 = 3090;
    public const int VOICE_ID_QUESTBATTLE_BLOCKFALL = 3100;
    public const int VOICE_ID_QUESTBATTLE_ATTACK1 = 3110;
    public const int VOICE_ID_QUESTBATTLE_ATTACK2 = 3120;
    public const int VOICE_ID_QUESTBATTLE_ATTACK3 = 3130;
    public const int VOICE_ID_QUESTBATTLE_ATTACK4 = 3140;
    public const int VOICE_ID_QUESTBATTLE_ORVELHEIGHT_1 = 3150;
    public const int VOICE_ID_QUESTBATTLE_ORVELHEIGHT_2 = 3160;
    public const int VOICE_ID_QUESTBATTLE_ORVELHEIGHT_3 = 3170;
    public const int VOICE_ID_QUESTBATTLE_DISTURB_RECEIVE = 3180;
    public const int VOICE_ID_QUESTBATTLE_DISTURB_SEND = 3190;
    public const int VOICE_ID_QUESTBATTLE_SKILLCUTIN1 = 3200;
    /// <summary>
    /// Here the order of the names leaves that of the numbers: 3210 to 3270 are taken by the lines
    /// below, so look through the whole group before choosing a new id.
    /// </summary>
    public const int VOICE_ID_QUESTBATTLE_SKILLMOTIONSTART = 3280;
    public const int VOICE_ID_QUESTBATTLE_100MLINEATTACK = 3290;
    public const int VOICE_ID_QUESTBATTLE_DAMAGE1 = 3210;
    public const int VOICE_ID_QUESTBATTLE_DAMAGE2 = 3220;
    public const int VOICE_ID_QUESTBATTLE_DAMAGE3 = 3230;
    public const int VOICE_ID_QUESTBATTLE_ENEMYDEFEAT = 3240;
    public const int VOICE_ID_QUESTBATTLE_BOSSDEFEAT = 3250;
    public const int VOICE_ID_QUESTBATTLE_RESULT_NORMAL = 3260;
    public const int VOICE_ID_QUESTBATTLE_RESULT_BOSS = 3270;
    /// <summary>
    /// All three share 3000 with VOICE_ID_QUESTBATTLE_START1.
    /// </summary>
    public const int VOICE_ID_QUESTBATTLE_RESULT_EX1 = 3000;
    public const int VOICE_ID_QUESTBATTLE_RESULT_EX2 = 3000;
    public const int VOICE_ID_QUESTBATTLE_RESULT_EX3 = 3000;
    /// <summary>
    /// The gacha lines lie in two thousands, 5000 and 1000, so a screen that plays both kinds needs
    /// both sheets loaded.
    /// </summary>
    public const int VOICE_ID_GACHA_CHARA_APPEAR = 5060;
    public const int VOICE_ID_GACHA_CHARA_CONFIRM = 5070;
    public const int VOICE_ID_GACHA_CHARA_TYPE_A = 1010;
    public const int VOICE_ID_GACHA_CHARA_TYPE_B = 1010;
    public const int VOICE_ID_GACHA_CHARA_TYPE_C = 1020;
    public const int VOICE_ID_GACHA_CHARA_TYPE_D = 1030;
    public const int VOICE_ID_GACHA_EVENT_START = 1070;
    public const int VOICE_ID_GACHA_EVENT_RESULT = 1080;
    public const int VOICE_ID_MISSION_REWARD_RECEIVE = 5130;
    public const int VOICE_ID_ADV_SATISFACTION = 4000;
    public const int VOICE_ID_ADV_AGREE = 4010;
    public const int VOICE_ID_ADV_QUESTION = 4020;
    public const int VOICE_ID_ADV_UNDERSTAND = 4030;
    public const int VOICE_ID_ADV_HAPPY = 4040;
    public const int VOICE_ID_ADV_SAD = 4050;
    public const int VOICE_ID_ADV_IRRITATION = 4060;
    public const int VOICE_ID_ADV_ANGER = 4070;
    public const int VOICE_ID_ADV_LAUGHTER = 4080;
    public const int VOICE_ID_ADV_DERE = 4090;
    public const int VOICE_ID_ADV_EMBARRASSMENT = 4100;
    public const int VOICE_ID_ADV_FRIGHTENED = 4110;
    public const int VOICE_ID_ADV_SURPRISE = 4120;
    public const int VOICE_ID_ADV_GENTLYBLESSED = 4130;
    public const int VOICE_ID_ADV_GENTLYSUPPORT = 4140;
    public const int VOICE_ID_ADV_SMEARING = 4150;
    public const int VOICE_ID_ADV_THANKS = 4160;
    public const int VOICE_ID_ADV_CALM = 4170;
    public const int VOICE_ID_ADV_CALL = 4180;
    public const int VOICE_ID_ADV_TIPS = 4190;

    /// <summary>The character who gives beginners advice, not a line.</summary>
    public const int VOICE_ID_QUESTBATTLE_BIGINNER_SUPPORT_CHARA_GRAID = 11900100;

    /// <summary>
    /// Lines again, unlike the id above. PlayVoice takes the character first and the line second,
    /// both as int, so the compiler won't notice if they are swapped.
    /// </summary>
    public const int VOICE_ID_QUESTBATTLE_BIGINNER_SUPPORT_1 = 3340;
    public const int VOICE_ID_QUESTBATTLE_BIGINNER_SUPPORT_2 = 3350;
    public const int VOICE_ID_QUESTBATTLE_BIGINNER_SUPPORT_3 = 3360;
    /// <summary>
    /// Later appearances are reached by adding the step below: the second is 7091 + 10 = 7101, the
    /// third 7111.
    /// </summary>
    public const int VOICE_ID_QUESTBATTLE_BOSS_APPEAR_COUNT1 = 7091;

    /// <summary>From one appearance of a boss to the next.</summary>
    public const int VOICE_ID_QUESTBATTLE_BOSS_APPEAR_COUNT_OFFSET = 10;

    public const int VOICE_ID_QUESTBATTLE_BOSS_NORMAL_ATTACK1 = 8030;
    public const int VOICE_ID_QUESTBATTLE_BOSS_NORMAL_ATTACK2 = 8040;
    public const int VOICE_ID_QUESTBATTLE_BOSS_NORMAL_ATTACK3 = 8050;
    /// <summary>
    /// Debuff and plain skill attacks adjoin: 8110 + 10 is already SKILL_ATTACK1.
    /// </summary>
    public const int VOICE_ID_QUESTBATTLE_BOSS_SKILLDEBUFF_ATTACK1 = 8090;
    public const int VOICE_ID_QUESTBATTLE_BOSS_SKILLDEBUFF_ATTACK2 = 8100;
    public const int VOICE_ID_QUESTBATTLE_BOSS_SKILLDEBUFF_ATTACK3 = 8110;
    public const int VOICE_ID_QUESTBATTLE_BOSS_SKILL_ATTACK1 = 8120;
    public const int VOICE_ID_QUESTBATTLE_BOSS_SKILL_ATTACK2 = 8130;
    public const int VOICE_ID_QUESTBATTLE_BOSS_SKILL_ATTACK3 = 8140;
    public const int VOICE_ID_QUESTBATTLE_BOSS_DAMAGE1 = 8234;
    public const int VOICE_ID_QUESTBATTLE_BOSS_DAMAGE2 = 8244;
    public const int VOICE_ID_QUESTBATTLE_BOSS_DAMAGE3 = 8254;
    /// <summary>
    /// Counted like the appearances: the second defeat is 8321 + 10 = 8331.
    /// </summary>
    public const int VOICE_ID_QUESTBATTLE_BOSS_DEFEAT_COUNT1 = 8321;

    /// <summary>From one defeat of a boss to the next.</summary>
    public const int VOICE_ID_QUESTBATTLE_BOSS_DEFEAT_COUNT_OFFSET = 10;

    /// <summary>
    /// Ranks from 0 to 3, not ids of lines, though they are ints too and would pass as such.
    /// </summary>
    public const int VOICE_PRIORITY_NONE = 0;
    public const int VOICE_PRIORITY_TRICKPOINT = 1;
    public const int VOICE_PRIORITY_TRICKCOMBO = 2;
    public const int VOICE_PRIORITY_ORVELHEIGHT = 3;
}
