using System.Collections;

namespace Orvel.Game;

/// <summary>How header, footer, back key and background look while a screen is on top, and what music it has.</summary>
public sealed partial class InitMenuData
{
    /// <summary>Behind screens that belong to no place.</summary>
    public static readonly BackGroundData PlainBackground = new(DefinePaths.MENU_PLAIN_BACKGROUND_PATH, IsFourSlice: false, IsSprite: true, DefinePaths.PNG_EXTENSION);

    /// <summary>Behind screens without the player's data in the header.</summary>
    public static readonly BackGroundData PaleBackground = new(DefinePaths.GRID_BG_001, IsFourSlice: false, IsSprite: true, DefinePaths.PNG_EXTENSION);

    public TYPE_BGMASK m_TypeBgMask { get; set; }

    /// <summary>Without one the background of the screen below stays.</summary>
    public BackGroundData? m_BackGroundData { get; set; }

    /// <summary>Home's unless the screen has its own. With NONE the music of the screen below goes on.</summary>
    public DefineAudio.BGM_ID m_Music { get; set; } = DefineAudio.BGM_ID.OUT_HOME;

    public ACTIVE_FOOTER_MENU m_ActiveFooterMenu { get; set; }

    public bool m_DisplayOffFooter { get; set; }

    public bool m_DisplayOffHeader { get; set; }

    public bool m_DisplayOffBackKey { get; set; }

    public bool m_DisplayOffHeaderStatus { get; set; }

    /// <summary>Footer buttons are shown and do nothing. Always false.</summary>
    public bool m_DisableFooterButton { get; set; }

    /// <summary>The back button is shown and does nothing. Always false.</summary>
    public bool m_DisableBackKeyButton { get; set; }

    /// <summary>Called when header or footer lead away from the screen, and before it is removed.</summary>
    public Action? m_FooterHeaderMoveCallback { get; set; }

    /// <summary>Steps that run to their end before that, and before the program ends: they save what the player has edited.</summary>
    public Func<IEnumerator>? m_FooterHeaderMoveRoutine { get; set; }

    /// <summary>Asked by header and footer before they do anything.</summary>
    public Func<bool>? m_FooterHeaderEventApproval { get; set; }

    /// <summary>The screen stays active below others. Always false.</summary>
    public bool m_PermanentActive { get; set; }

    public bool m_LoginBonusFotter { get; set; }

    /// <summary>What a screen that opens above this one begins with: the same look, but none of the calls.</summary>
    public InitMenuData GetMenuData()
    {
        var copy = (InitMenuData)MemberwiseClone();
        copy.NotTakeOver();
        return copy;
    }

    public void NotTakeOver() =>
        (m_FooterHeaderMoveCallback, m_FooterHeaderMoveRoutine, m_FooterHeaderEventApproval) = (null, null, null);
}
