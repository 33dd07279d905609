/*
 * Holds the tutorial's dialogue as constants that pair up by number: QUOTES7 is spoken with
 * QUOTES_VOICE7. Twenty voices stand against twenty-one texts, because the fifth line comes in two
 * parts. Nothing ties a text to its voice but the number in its name, so a line put in between
 * means renumbering both rows.
 */
namespace Orvel.Game;

/// <summary>The lines in their order, and the voice of each; 0 is silent. The player's name stands between the parts of the fifth.</summary>
public static partial class DefineTutorialQuotes
{
    /// <summary>
    /// The line breaks are set by hand, and no line has more than three rows, counting the fifth as
    /// one when it is joined. A longer text needs its breaks placed anew.
    /// </summary>
    public const string QUOTES1 = "この子…気を失っているわね。\n空から落ちてきたけど、\nいったい何者なのかしら？";
    public const string QUOTES2 = "ふむ…話を聞くためにも、\nとりあえず、私の家に連れて行くか";
    public const string QUOTES3 = "そうね。でも道中にはモンスターも出るし、\n私たちだけじゃ危なくないかしら？";
    public const string QUOTES4 = "うむ、確かに道中の護衛は必要か。\nとりあえず、数人ほど応援を呼んでおこう。\nその程度ならすぐに集められるはずだ";
    /// <summary>
    /// Ends in the middle of the second row, so the name follows directly. With the name Ann, that
    /// row reads だったらAnn、 and grows with the length of the name.
    /// </summary>
    public const string QUOTES5_1 = "あら、気が利くじゃない、レオル。\nだったら";
    /// <summary>
    /// Begins with the comma that follows the name and then the break to the third row, so it makes
    /// no sense when shown alone.
    /// </summary>
    public const string QUOTES5_2 = "、\nその間に報酬を受け取りに行きましょうか";
    public const string QUOTES6 = "え？報酬ですか？";
    public const string QUOTES7 = "ほら、今回の依頼の報酬よ。\nそこの『ミッション』が光ってるでしょ？\n忘れずに取りに行かなくちゃ！";
    public const string QUOTES8 = "ここには新米積み手のあなたが\n成長するための様々な課題…\n『ミッション』があるわ！";
    public const string QUOTES9 = "あなたが『ミッション』を達成すれば、\n様々な報酬を受け取ることが出来るのよ。\nさ、あなたの報酬を受け取りなさい！";
    public const string QUOTES10 = "何をしたら良いかわからなくなった時は、\n『ミッション』を見てみると良いわよ";
    public const string QUOTES11 = "さて、これで報酬ももらえたし、\nホームに戻りましょうか";
    public const string QUOTES12 = "おお、戻ったね。護衛の方は手配済みだよ。\nただ、急いで集めたから、少々戦力の方は\n心もとない形になってしまったが…";
    public const string QUOTES13 = "この短時間で集まっただけでも上等よ。\n不安なら、後で『ガチャ』を使って\n仲間を探してみるのも手かもね";
    public const string QUOTES14 = "『ガチャ』ですか？";
    public const string QUOTES15 = "ええ。『ガチャ』では『オーブ』を使って\n強力な仲間と出会うことができるの";
    public const string QUOTES16 = "『オーブ』はさっきの『ミッション』報酬で\nもらえたものがあるから、落ち着いたら\n『ガチャ』を試すのも良いかもしれないわね";
    public const string QUOTES17 = "さて、それでは準備も整ったし、\nそろそろ出発するとしようか";
    public const string QUOTES18 = "ええ、そうね！\n『クエスト』を押して街に向かいましょ！";
    public const string QUOTES19 = "『クエスト』を進めていけば、\nストーリーが進んでいって\n彼女も目を覚ましてくれるはずよ";
    public const string QUOTES20 = "うむ！ それでは出発だ！\n行くぞ我が子よ！\nいざ『クエスト』へ！";

    public const int QUOTES_VOICE1 = 4110;
    public const int QUOTES_VOICE2 = 4010;
    public const int QUOTES_VOICE3 = 4010;
    public const int QUOTES_VOICE4 = 4030;
    /// <summary>
    /// One voice for both parts of the fifth line; it has to be started once, not again for the
    /// second part.
    /// </summary>
    public const int QUOTES_VOICE5 = 4030;
    public const int QUOTES_VOICE6 = 4020;
    public const int QUOTES_VOICE7 = 4000;
    public const int QUOTES_VOICE8 = 4010;
    public const int QUOTES_VOICE9 = 9500;
    public const int QUOTES_VOICE10 = 0;
    public const int QUOTES_VOICE11 = 5130;
    public const int QUOTES_VOICE12 = 4170;
    public const int QUOTES_VOICE13 = 3080;
    public const int QUOTES_VOICE14 = 4020;
    public const int QUOTES_VOICE15 = 0;
    public const int QUOTES_VOICE16 = 4010;
    public const int QUOTES_VOICE17 = 3120;
    public const int QUOTES_VOICE18 = 9490;
    public const int QUOTES_VOICE19 = 4010;
    public const int QUOTES_VOICE20 = 3020;
}
