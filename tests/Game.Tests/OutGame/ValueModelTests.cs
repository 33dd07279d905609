/*
 * Checks the small value types behind the screens: Status and its labels, the models with one
 * value for each key of an enum, toggle pairs and enemy weaknesses. Several cases fix the order of
 * enumeration, which the label and cast helpers rely on.
 */
using Orvel.OutGame;
using static Orvel.Game.DefineEtc;

namespace Orvel.Game.Tests.OutGame;

public class ValueModelTests
{
    [Fact]
    public void Status_is_counted_by_its_figures()
    {
        var status = new Status(10, 7, 1);

        // Results are rounded up: 3.5 becomes 4, 0.25 becomes 1 and -1.5 becomes -1.
        Assert.Equal(new Status(5, 4, 1), status * 0.5f);
        Assert.Equal(new Status(3, 2, 1), status / 4);
        Assert.Equal(new Status(-1, 0, 0), new Status(-3, 0, 0) * 0.5f);
        Assert.Equal([10, 7, 1, 18], status);
        Assert.Equal("hp:10,atk:7,ta1,total:18", status.ToString());
        Assert.Equal(18, status.GetValue(BATTLE_STATUS.TOTAL));
        // The total is derived, so GetValue knows it but the indexer refuses it.
        Assert.Throws<ArgumentOutOfRangeException>(() => status[BATTLE_STATUS.TOTAL]);
    }

    [Fact]
    public void Labels_meet_their_figures()
    {
        var labels = new Status_AddTotal<string> { HP = "hp", ATK = "atk", TA = "ta", TotalPower = "total" };
        var written = new List<string>();

        labels.DataAction_AddTotal(new Status(1, 2, 3), (label, value) => written.Add($"{label} {value}"));

        // Labels and figures are paired by kind, and the total is reckoned as 1 + 2 + 3.
        Assert.Equal(["hp 1", "atk 2", "ta 3", "total 6"], written);
        Assert.Equal(["hp", "atk", "ta", "total"], labels);
        Assert.Equal("total", labels.GetValue(BATTLE_STATUS.TOTAL));
    }

    [Fact]
    public void A_toggle_stands_for_the_number_of_its_key()
    {
        var toggle = new ExtendToggle();
        ITogglePair pair = new EnumTogglePair<CATEGORY_ATTRIBUTE> { Enum = CATEGORY_ATTRIBUTE.WATER, Obj = toggle };
        Assert.Equal((toggle, 3), (pair.TargetToggle, pair.TargetBitIndex));
    }

    [Fact]
    public void Models_have_a_value_for_each_key_and_for_no_other()
    {
        var attributes = new AttributeModel<int>(0) { [CATEGORY_ATTRIBUTE.FIRE] = 5 };
        // FIRE has the number 4, so name and number reach the same value.
        Assert.Equal((5, 0, 5), (attributes.Fire, attributes.Wind, attributes[4]));
        Assert.Throws<ArgumentOutOfRangeException>(() => attributes[7]);
        // Keys start at 1, which puts 4 at the fourth place.
        Assert.Equal([0, 0, 0, 10, 0, 0], attributes.GetCast(value => value * 2));
        Assert.False(attributes.AllEquals());
        Assert.False(AttributeModel.TryCastContainKey(7, out var none));
        Assert.Equal(CATEGORY_ATTRIBUTE.NONE, none);

        // The tens give the category: 21 and 20 fall under 2, the armors, and keep their order.
        var lists = EquipCategoryModel<int>.GetFilterCategoryLists([21, 10, 20, 30], piece => (EQUIP_CATEGORY)(piece / 10));
        Assert.Equal([21, 20], lists.armors);
        Assert.Equal("WEAPONS:1,ARMORS;2,ACCESSORIES:3", EquipCategoryModel.CategoryKeys.ToString());

        var week = new WeekModel<int> { Monday = 1 }.GetCast(value => value == 1);
        // Monday comes second in a week.
        Assert.Equal([false, true, false, false, false, false, false], week.Select(day => day.Item2));
    }

    /// <summary>
    /// The enemy is described only by what it is weak to. From water follows that it is strong
    /// against wood; its own element gives neither.
    /// </summary>
    [Theory]
    [InlineData(CATEGORY_ATTRIBUTE.WATER, EnemyWeakness.WeaknessType.Weak)]
    [InlineData(CATEGORY_ATTRIBUTE.FIRE, EnemyWeakness.WeaknessType.None)]
    [InlineData(CATEGORY_ATTRIBUTE.WOOD, EnemyWeakness.WeaknessType.Strong)]
    public void Enemies_of_fire_fear_water_and_beat_wood(CATEGORY_ATTRIBUTE attribute, EnemyWeakness.WeaknessType weakness) =>
        Assert.Equal(weakness, new EnemyWeakness((int)CATEGORY_ATTRIBUTE.WATER, 0, 0).GetWeakType(new CharacterCard.CharacterCardData { attribute = (int)attribute }));
}
