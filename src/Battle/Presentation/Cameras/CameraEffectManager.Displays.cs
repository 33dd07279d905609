using System.Collections;

namespace Orvel.InGame;

/// <summary>The displays make way for an attack and come back after it.</summary>
public sealed partial class CameraEffectManager
{
    private const string Footer = "footer", NextBlock = "NextBlock";

    private readonly List<SlidingDisplay> _displays = [];

    /// <summary>The party is back on its places.</summary>
    public bool PartyMembersIN_Finish() => Find(Footer) is not { IsComing: true };

    /// <summary>Told by the clips.</summary>
    public void AttackAnimation_UI_OUT()
    {
        foreach (var display in _displays)
            display.SlideOut();
        _battle.SwitchNextBlock(false);
        _battle.uiController.ViewOnOff_Etc(false);
    }

    /// <summary>Told by the clips. After the last wave only what belongs to the result comes back.</summary>
    public void AttackAnimation_UI_IN()
    {
        if (CheckEnemyStatus() == FinishStatus.None)
            BringBack(static _ => true);
        else
        {
            _battle.HideLastBlockAndUI();
            _battle.uimanager.HideAnnouncements();
            foreach (var display in _displays)
                if (display.ReturnsAtEnd)
                    BringBack(display);
        }
        _battle.AllOrvelAlphaHidden(false);
    }

    /// <summary>The party is cheered alone.</summary>
    internal void LeaveOnlyParty()
    {
        foreach (var display in _displays)
            if (display.Name != Footer)
                display.SlideOut();
        _battle.SwitchNextBlock(false);
        _battle.uiController.ViewOnOff_Etc(false);
        _battle.LineManagerObj.UnvisibleLine(false);
    }

    internal void SlideInFooter() => Find(Footer)?.SlideIn();

    /// <summary>At once, without a move.</summary>
    public void GameStart_UI_OUT()
    {
        foreach (var display in _displays)
            if (display.IsOutAtStart)
                display.SlideOut(atOnce: true);
        _battle.SwitchNextBlock(false);
    }

    public void GameStart_UI_IN() => BringBack(static x => x.IsOutAtStart);

    private void BringBack(Predicate<SlidingDisplay> isMeant)
    {
        foreach (var display in _displays)
            if (isMeant(display))
                BringBack(display);
        _battle.uiController.ViewOnOff_Etc(true);
        Start(ShowNextBlock());
    }

    /// <summary>Once the battle is won, only the party comes.</summary>
    private void BringBack(SlidingDisplay display)
    {
        if (_battle.uimanager.isWinUIView && display.Name != Footer)
            return;
        display.IsExpected = true;
        if (display.WaitsForDamage && _battle.uimanager.IsShowingDamage)
            Start(BringBackWhenRead(display));
        else
            display.SlideIn();
    }

    /// <summary>Behind the last blow it would only flash up, for the victory sends all displays away.</summary>
    private IEnumerator BringBackWhenRead(SlidingDisplay display)
    {
        while (_battle.uimanager.IsShowingDamage)
            yield return null;
        if (display.IsExpected && !_battle.uimanager.isWinUIView && CheckEnemyStatus() == FinishStatus.None)
            display.SlideIn();
    }

    /// <summary>The block appears when its frame has arrived.</summary>
    private IEnumerator ShowNextBlock()
    {
        while (Find(NextBlock) is { IsComing: true })
            yield return null;
        _battle.SwitchNextBlock(true);
    }

    private SlidingDisplay? Find(string name) => _displays.Find(x => x.Name == name);
}
