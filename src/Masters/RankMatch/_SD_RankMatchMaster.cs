/*
 * Holds one row of versus settings in plain public fields; nothing here checks a value or a range.
 */
namespace Orvel.Masters;

/// <summary>The settings of a versus battle.</summary>
public class _SD_RankMatchMaster
{
    public int ID;
    public int battle_bg;
    public int battle_time;
    public int stagemaster_id;
    /// <summary>Until the attack line has reached the height of randomgimmick_switching, in metres.</summary>
    public int randomgimmick_w;
    /// <summary>From then on.</summary>
    public int randomgimmick_s;
    /// <summary>
    /// With 500 here, randomgimmick_w holds at 499 metres and randomgimmick_s from 500.
    /// </summary>
    public int randomgimmick_switching;
    /// <summary><see cref="rankmatchmaster_damage_type_DEF"/></summary>
    public int battle_dropdamage_type;
    public int battle_dropdamage_num;
    public int rankpoint_win;
    public int rankpoint_lose;
    /// <summary>
    /// Null until filled, as the class gives it no initial array.
    /// </summary>
    public double[] rankpoint_coefficent;
    /// <summary>
    /// The eleven corrections, from here to point_correction_five_allunder, are separate fields and
    /// not an array, so code that chooses one must name it.
    /// </summary>
    public double point_correction_five_allover;
    public double point_correction_four_over;
    public double point_correction_three_over;
    public double point_correction_two_over;
    public double point_correction_one_over;
    public double point_correction_same;
    public double point_correction_one_under;
    public double point_correction_two_under;
    public double point_correction_three_under;
    public double point_correction_four_under;
    public double point_correction_five_allunder;
    public string bgm_id;
    public int losing_streak;
    public int past_reference_num;
    public int defeat_num;
}
